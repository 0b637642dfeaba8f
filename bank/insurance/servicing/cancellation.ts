import { printedDay } from '../../documents/printed.ts';
import { invalidInput } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import { executeOnce } from '../../frame/executeOnce.ts';
import type { CancelInsurancePolicyInput } from '../../frame/schema.generated.ts';
import { tellOfDeed } from '../../identity/stepUp.ts';
import { notify } from '../../notifications/notify.ts';
import { cancelPolicy, isRefundedWhenCancelled } from '../lifecycle.ts';
import { planNameOf } from '../plans.ts';
import { isActive, isForOneTrip, nextPremiumOf, ownPolicy, type Policy } from '../policies.ts';
import { refusal } from '../refusal.ts';

declare module '../../frame/domain.ts' {
  interface BankState {
    /** The answers to the questionnaire, by policy. */
    cancellationReasons: Record<string, Omit<CancelInsurancePolicyInput, 'policyId' | 'requestId' | 'reviewedRefund'>>;
  }
}

declare module '../../notifications/notify.ts' {
  interface NotificationData {
    BANCASSURANCE_POLICY_CANCEL: Record<string, string>;
  }
}

const MAX_FREE_TEXT = 100;

/** Cancelling stops the premiums to come, or refunds a year of cover that has not begun. */
export function isCancellable(bank: Bank, policy: Policy): boolean {
  if (!isActive(policy) || isForOneTrip(policy)) return false;
  return policy.renews || nextPremiumOf(policy) !== undefined || bank.clock.today() < policy.startDay;
}

function tellOfCancellation(bank: Bank, policy: Policy) {
  const name = planNameOf(policy);
  const day = printedDay(policy.endDay);
  notify(bank, policy.customerId, 'BANCASSURANCE_POLICY_CANCEL', {
    title: { en: 'Policy cancelled', zh: '保單已取消' },
    body: {
      en: `Your ${name.en} policy is cancelled. You stay covered until ${day.en}, and no more premiums will be taken.`,
      zh: `你的${name.zh}保單已取消，保障至 ${day.zh}仍然有效，我們不會再收取保費。`,
    },
    data: {},
  });
}

export const cancelOnRequest = (
  bank: Bank,
  customerId: string,
  { policyId, requestId, reviewedRefund, ...reason }: CancelInsurancePolicyInput,
) =>
  executeOnce(bank, { customerId, operation: 'cancelInsurancePolicy', requestId }, () => {
    const policy = ownPolicy(bank, customerId, policyId);
    if ((reason.questionnaireAnswerFreeText?.length ?? 0) > MAX_FREE_TEXT) throw invalidInput('The text is too long.');
    if (!isCancellable(bank, policy)) throw refusal('NOT_CANCELLABLE');
    if (reviewedRefund && !isRefundedWhenCancelled(bank, policy)) throw refusal('NOT_REFUNDED');

    cancelPolicy(bank, policy);
    bank.state.cancellationReasons[policyId] = reason;
    if (policy.productId === 'PERSONAL_ACCIDENT') tellOfCancellation(bank, policy);
    const [customer, { en, zh }] = [bank.state.customers[customerId], planNameOf(policy)];
    // Whoever thinks that they are covered finds out only when they need it.
    if (customer)
      tellOfDeed(bank, customer, { en: `Cancel your ${en} policy ${policyId}`, zh: `取消你的${zh}保單 ${policyId}` });
    return { policyId };
  });
