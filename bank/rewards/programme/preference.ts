/*
 * Works out what a switch of reward programme costs and carries it out. showFee answers the app
 * and stores the amount; setPreference charges that stored amount, or asks feeOf if there is none,
 * and deletes it after the switch. The change runs inside executePayment with the request's id,
 * and choosing the programme that is already set costs nothing.
 */
import { Decimal } from 'decimal.js';
import { mainAccountOf } from '../../accounts/accounts.ts';
import { book } from '../../activities/activities.ts';
import { executePayment } from '../../activities/executePayment.ts';
import { BankAccounts, canAfford } from '../../activities/ledger.ts';
import { type Customer, currentCustomer } from '../../customer/customer.ts';
import { BankError } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import type { Context } from '../../frame/domain.ts';
import { nothingLeftOf } from '../../frame/executeOnce.ts';
import type { CvpProgramPreferenceInput } from '../../frame/schema.generated.ts';
import { addDays, addMonths, dayOf, endOfDay, firstOfMonth } from '../../frame/time.ts';
import { changeMemberships, membershipsOf } from '../memberships.ts';
import { notifyMissingMembership } from '../partnerMemberships/notifications.ts';
import { zephyrMembershipOf } from '../partnerMemberships/zephyr.ts';

/** In Hong Kong dollars. */
export const SWITCHING_FEE = new Decimal(100);

declare module '../../frame/domain.ts' {
  interface BankState {
    /** By customer: the fee that their app showed last, which is the one that they agree to. */
    shownSwitchingFees: Record<string, string>;
  }
}

declare module '../../frame/events.ts' {
  interface EventPayloads {
    CvpProgramUpdatedEvent: Record<never, never>;
    UnlimitedCashbackUpdatedEvent: Record<never, never>;
  }
}

/**
 * A function and not one shared error, as it is thrown in `execute` and also handed to
 * executePayment as the refusal to expect.
 */
const lacksMoney = () => new BankError('ERR_CVP_002', 'The main account cannot pay the fee.');

/** The month of joining and the next one. */
export const freeSelectionUntil = ({ onboardedAt }: Customer): string | null =>
  onboardedAt && endOfDay(addDays(addMonths(firstOfMonth(dayOf(onboardedAt)), 2), -1));

function feeOf(bank: Bank, customer: Customer): Decimal {
  const { programme, kivPlusPlan } = membershipsOf(bank, customer.id);
  // Someone who joined on 10 January chooses freely until the end of the last day of February.
  // Without a date of joining this is null, and no free time applies.
  const freeUntil = freeSelectionUntil(customer);
  const isFree = !programme || kivPlusPlan === 'KIV_PLUS' || (freeUntil && bank.clock.now().toISOString() <= freeUntil);
  if (isFree) return new Decimal(0);
  // The trial plan halves the fee to 50 dollars; the full plan has already returned 0 above.
  return kivPlusPlan === 'KIV_PLUS_TRIAL' ? SWITCHING_FEE.dividedBy(2) : SWITCHING_FEE;
}

export function showFee(bank: Bank, customer: Customer): Decimal {
  const fee = feeOf(bank, customer);
  // Replaces an earlier amount, so the fee shown last holds even when the free time runs out
  // before the customer decides.
  bank.state.shownSwitchingFees[customer.id] = fee.toFixed();
  // The customer pays what they were shown. Nothing else saves the answer to a question.
  bank.save();
  return fee;
}

export async function setPreference(
  context: Context,
  { customerCvpProgramTypeChoice: choice, reviewedFee }: CvpProgramPreferenceInput,
): Promise<boolean> {
  const { id: customerId } = currentCustomer(context);
  await executePayment(context, {
    operation: 'setCvpPreference',
    requestId: context.requestId,
    amount: null,
    knownRefusal: lacksMoney,
    // The checks and the fee come before the change of programme, so a refusal leaves both the
    // programme and the shown fee as they were.
    execute({ bank, customer }) {
      const memberships = membershipsOf(bank, customer.id);
      if (memberships.programme === choice) return {};

      const fee = bank.state.shownSwitchingFees[customer.id] ?? feeOf(bank, customer).toFixed();
      // Without a `reviewedFee` the optional call gives undefined, which passes. Only an amount
      // that was sent and differs stops the switch.
      if (reviewedFee?.eq(fee) === false) {
        throw new BankError('ERR_CVP_003', 'The fee is not the one that the customer reviewed.');
      }
      const { id: from } = mainAccountOf(bank, customer.id);
      // A free switch books nothing, which keeps fees of 0 dollars out of the activities.
      if (Number(fee) > 0) {
        if (!canAfford(bank, from, 'HKD', fee)) throw lacksMoney();
        book(
          bank,
          { from, to: BankAccounts.fees, unit: 'HKD', amount: fee },
          {
            __typename: 'ActivityFeeTransaction',
            customerId: customer.id,
            movement: 'DEBIT',
            category: 'FeesCharges',
            activityFeeType: 'PROGRAMME_SWITCH',
          },
        );
      }
      // Used up by this switch. If it stayed, a first free choice would leave a 0 behind that the
      // next switch would be charged by.
      delete bank.state.shownSwitchingFees[customer.id];
      changeMemberships(bank, customer.id, { programme: choice });
      bank.publish(customer.id, 'CvpProgramUpdatedEvent', {});
      // A missing membership does not prevent the choice; the customer is just told about it.
      if (choice === 'ZEPHYR' && !zephyrMembershipOf(bank, customer.id)) notifyMissingMembership(bank, customer.id);
      return {};
    },
  });
  // The programme that is now set decides the answer, not the mere return of executePayment.
  if (membershipsOf(context.bank, customerId).programme !== choice) throw nothingLeftOf(context.requestId);
  return true;
}
