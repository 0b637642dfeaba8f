import { randomInt } from 'node:crypto';
import { Decimal } from 'decimal.js';
import { findMainAccount } from '../accounts/accounts.ts';
import { book, type Description } from '../activities/activities.ts';
import type { Transfer } from '../activities/ledger.ts';
import { findLiveCreditAccount } from '../credit/creditAccounts.ts';
import { mayCollectFrom, mayMoveMoney } from '../customer/mayMoveMoney.ts';
import type { Bank } from '../frame/bank.ts';
import { findPayingAccount, paymentMethodOf } from './paymentMethods.ts';
import { planNameKeyOf, planNameOf } from './plans.ts';
import type { Policy, Premium } from './policies.ts';

export const INSURER_ACCOUNT = 'bank:insurer';

function describe(policy: Policy, movement: 'DEBIT' | 'CREDIT'): Description {
  const name = planNameOf(policy);
  return {
    __typename: 'ActivityInsurance',
    customerId: policy.customerId,
    category: 'Insurance',
    movement,
    keywords: [policy.id, name.en, name.zh],
    transactionId: `INS-${randomInt(10_000_000, 100_000_000)}`,
    customFields: [
      { keyString: 'BANCASSURANCE_POLICY_ID', fieldValue: policy.id },
      { keyString: 'BANCASSURANCE_BUY_PRODUCT_PLAN_NAME', fieldValue: `${name.en}_${policy.planId}` },
      { keyString: 'BANCASSURANCE_BUY_PRODUCT_PLAN_NAME_CONTENTFUL_ID', fieldValue: planNameKeyOf(policy) },
    ],
  };
}

/** A rebate or a refund: onto the credit line if that paid and is still there, else into the main account. */
export function payBack(
  bank: Bank,
  policy: Policy,
  amount: Decimal.Value,
  { paidFrom, paymentId }: Pick<Premium, 'paidFrom' | 'paymentId'>,
): void {
  const line = findLiveCreditAccount(bank, policy.customerId);
  const to = line && line.id === paidFrom ? line.id : findMainAccount(bank, policy.customerId)?.id;
  if (!to || new Decimal(amount).isZero()) return;
  const credit = { ...describe(policy, 'CREDIT'), relatedActivityId: paymentId };
  book(bank, { from: INSURER_ACCOUNT, to, unit: 'HKD', amount }, credit);
}

const countPaid = ({ premiums }: Policy) => premiums.filter(({ status }) => status === 'PAID').length;

function payRebateIfEarned(bank: Bank, policy: Policy, { paidFrom }: Premium) {
  const { rebate } = policy;
  if (rebate?.afterPremiums === countPaid(policy)) payBack(bank, policy, rebate.amount, { paidFrom });
}

const hasEarnedRebate = (policy: Policy) => countPaid(policy) >= (policy.rebate?.afterPremiums ?? 0);

export const rebateEarned = (policy: Policy): string =>
  policy.rebate && hasEarnedRebate(policy) ? policy.rebate.amount : '0';

/** Whoever cancels before it is earned gives it up. */
export const rebateToCome = (policy: Policy): string =>
  policy.rebate && !hasEarnedRebate(policy) ? policy.rebate.amount : '0';

/** The credit line pays without a look at the customer's accounts. */
export function premiumFromAccount(bank: Bank, policy: Policy, { amount }: Premium): Transfer[] {
  const main = findMainAccount(bank, policy.customerId);
  if (!main || paymentMethodOf(bank, policy) === 'CREDIT') return [];
  return [{ from: main.id, to: INSURER_ACCOUNT, unit: 'HKD', amount }];
}

/** Takes the premium by the policy's payment method, and says whether that worked. */
export function collect(bank: Bank, policy: Policy, premium: Premium): boolean {
  const { amount } = premium;
  if (!new Decimal(amount).isZero()) {
    // Nobody loses cover that runs because the bank waits for their details.
    const mayTake = policy.status === 'PENDING_APPROVAL' ? mayMoveMoney : mayCollectFrom;
    const from = mayTake(bank, policy.customerId) ? findPayingAccount(bank, policy, amount) : undefined;
    if (!from) {
      premium.status = 'FAILED';
      return false;
    }
    const transfer = { from, to: INSURER_ACCOUNT, unit: 'HKD', amount } as const;
    premium.paymentId = book(bank, transfer, describe(policy, 'DEBIT')).id;
    premium.paidFrom = from;
  }
  premium.status = 'PAID';
  premium.paidAt = bank.clock.now().toISOString();
  payRebateIfEarned(bank, policy, premium);
  return true;
}
