/*
 * Takes money for direct debits, by two ways that meet in `collect`. Debits with a rhythm come up
 * as due work: running a turn moves `runs` on, and the next day is counted from that. Ad hoc ones
 * have no days of their own and are taken when `collectAdHoc` is called. For a confirmed debit,
 * either way leaves one activity, booked or failed, and one message to the customer.
 */
import { randomUUID } from 'node:crypto';
import { AccountStatus, ownAccount } from '../../accounts/accounts.ts';
import { book, type Description, recordFailure } from '../../activities/activities.ts';
import { BankAccounts, canAfford } from '../../activities/ledger.ts';
import { mayMoveMoney } from '../../customer/mayMoveMoney.ts';
import { printedMoney } from '../../documents/printed.ts';
import type { Bank } from '../../frame/bank.ts';
import type { DueWork } from '../../frame/domain.ts';
import { notify } from '../../notifications/notify.ts';
import { REASONS, withReason } from '../../notifications/reasons.ts';
import { nextDayOf, runTimeOf } from '../transfers/instructions.ts';
import { type DirectDebit, directDebitsOf } from './directDebits.ts';

declare module '../../notifications/notify.ts' {
  interface NotificationData {
    INWARD_EDDA: Record<string, never>;
  }
}

/** Nothing for one whose merchant picks the days. */
function nextTurnOf({ startDate, frequency, runs }: DirectDebit): string | undefined {
  return frequency === 'ADHOC' ? undefined : nextDayOf({ schedule: { startDate, frequency }, runs });
}

export const nextCollectionOf = (debit: DirectDebit) => (debit.status === 'CONFIRMED' ? nextTurnOf(debit) : undefined);

/** The customer's limits are for what they send themselves, so a collection does not count against them. */
function collect(bank: Bank, debit: DirectDebit) {
  const { customerId, fromAccountId, toCustomerName: merchant, amount, status } = debit;
  // Neither caller looks at the status, so this line is what keeps suspended and merely created
  // debits from taking money.
  if (status !== 'CONFIRMED') return;
  const transactionId = randomUUID();
  const money = printedMoney(amount, 'HKD');
  const transfer = { from: fromAccountId, to: BankAccounts.merchants, unit: 'HKD', amount } as const;
  const description: Description = {
    __typename: 'ActivityFpsPaymentTransaction',
    customerId,
    originalId: transactionId,
    movement: 'DEBIT',
    category: 'BillsUtilities',
    counterPartyName: merchant,
  };

  const isOpen = ownAccount(bank, customerId, fromAccountId).status === AccountStatus.Open;
  const obstacles = {
    account: !isOpen,
    details: !mayMoveMoney(bank, customerId),
    funds: !canAfford(bank, fromAccountId, 'HKD', amount),
  };
  // Only the first obstacle is told, in this order: with a closed account that is also short of
  // funds, the customer hears about the account.
  const obstacle = (['account', 'details', 'funds'] as const).find((reason) => obstacles[reason]);
  if (obstacle) {
    recordFailure(bank, transfer, description, REASONS[obstacle]);
    notify(bank, customerId, 'INWARD_EDDA', {
      title: { en: 'Direct debit not paid', zh: '未能完成直接扣賬' },
      body: withReason(
        { en: `${merchant} couldn’t collect ${money}.`, zh: `${merchant} 未能收取 ${money}。` },
        REASONS[obstacle],
      ),
      data: {},
    });
    return;
  }

  book(bank, transfer, description);
  notify(bank, customerId, 'PAYMENT_TRANSACTION', {
    title: { en: 'Direct debit paid', zh: '已完成直接扣賬' },
    body: { en: `${merchant} collected ${money}.`, zh: `${merchant} 已收取 ${money}。` },
    data: { transactionId },
  });
}

/** Each merchant that picks its own days takes the most that it may. */
export function collectAdHoc(bank: Bank, customerId: string): void {
  for (const debit of directDebitsOf(bank, customerId)) if (debit.frequency === 'ADHOC') collect(bank, debit);
}

/**
 * The turn is counted before the outcome is known, so a day that fails or finds the debit
 * suspended is used up and not tried again. Without the count, the same day would stay due.
 */
function takeTurn(bank: Bank, debit: DirectDebit) {
  debit.runs += 1;
  collect(bank, debit);
}

export function* dueCollections(bank: Bank): Iterable<DueWork> {
  for (const debit of bank.state.directDebits) {
    const day = nextTurnOf(debit);
    // One turn for each debit at a time: the day after it shows up once `runs` has moved on and
    // the work is asked for again.
    if (day) yield { at: runTimeOf(day), run: () => takeTurn(bank, debit) };
  }
}
