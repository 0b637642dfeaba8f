import { Decimal } from 'decimal.js';
import { book } from '../activities/activities.ts';
import type { ActivityKind } from '../activities/kinds.ts';
import { BankAccounts, canAfford, movementsOf, sum } from '../activities/ledger.ts';
import { mayMoveMoney } from '../customer/mayMoveMoney.ts';
import type { Bank } from '../frame/bank.ts';
import type { DueWork } from '../frame/domain.ts';
import { addDays, dayOf, daysBetween, endOfDay, startOfDay } from '../frame/time.ts';
import { DAYS_TO_PAY, endOf, lastCutOff, nextCutOff } from '../statements/periods.ts';
import { dated, INTEREST_RATE, owedBefore, paidIn, pastDueOf, statementOf } from './billing.ts';
import { announceCreditChange, type CreditAccount, isLive, isOnHold, maySpend } from './creditAccounts.ts';
import { warnNearLimit } from './limits/nearLimit.ts';
import { notifyDueSoon, notifyHold, notifyOverdue, notifyStatement } from './notifications.ts';
import { activeRulesOf } from './repayments/rules.ts';

declare module '../frame/domain.ts' {
  interface BankState {
    /** The day whose end the credit accounts wait for. */
    creditBillingDay: string;
  }
}

export const HIGHEST_LATE_FEE = 250;
/** At the end of that day before the due day, as the app begins to show it too. */
const REMINDER_DAY = 5;

function charge(
  bank: Bank,
  account: CreditAccount,
  to: string,
  amount: Decimal,
  kind: ActivityKind & { category: string },
) {
  if (amount.lte(0)) return;
  book(
    bank,
    { from: account.id, to, unit: 'HKD', amount },
    { ...kind, customerId: account.customerId, movement: 'DEBIT' },
  );
}

/**
 * What the running period has cost so far, the debt of `lastDay` included. Its cut-off asks for it, or the closing of the
 * line.
 */
export function interestOf(bank: Bank, account: CreditAccount, lastDay = bank.clock.today()): Decimal {
  const last = statementOf(bank, account);
  const paidInTime = last && paidIn(bank, account, endOf(last.period), { until: startOfDay(addDays(last.dueDay, 1)) });
  if (!last || paidInTime?.gte(last.balance)) return new Decimal(0);

  const cutOff = lastCutOff(bank);
  const debts = Array.from({ length: daysBetween(cutOff, lastDay) }, (_, index) =>
    owedBefore(bank, account, startOfDay(addDays(cutOff, index + 2))),
  );
  return sum(debts).times(INTEREST_RATE).div(365).toDecimalPlaces(2, Decimal.ROUND_DOWN);
}

/** What the next statement asks for even if everything is repaid now. Until the due date, that saves all of it. */
export function lateInterestOf(bank: Bank, account: CreditAccount): Decimal {
  const today = bank.clock.today();
  const last = statementOf(bank, account);
  return last && last.dueDay < today ? interestOf(bank, account, addDays(today, -1)) : new Decimal(0);
}

export function chargeInterest(bank: Bank, account: CreditAccount): Decimal {
  const amount = interestOf(bank, account);
  charge(bank, account, BankAccounts.interest, amount, {
    __typename: 'ActivityOtherTransaction',
    category: 'Interest',
  });
  return amount;
}

function cutOff(bank: Bank, account: CreditAccount) {
  const amount = chargeInterest(bank, account);
  account.dueInFull.push(dated(bank, amount));
  if (account.arrears) account.dueInFull.push(dated(bank, pastDueOf(bank, account)));
  const balance = owedBefore(bank, account, startOfDay(addDays(bank.clock.today(), 1)));
  if (balance.gt(0)) notifyStatement(bank, account, balance, addDays(bank.clock.today(), DAYS_TO_PAY));
}

/** For whoever has forgotten it. Enough that is planned by the due day needs no word, if there is money for it. */
function remindOfMinimum(bank: Bank, account: CreditAccount, dueDay: string, minimum: Decimal) {
  const planned = activeRulesOf(bank, account.id)
    .filter(({ nextRunDate }) => nextRunDate && dayOf(nextRunDate) <= dueDay)
    .filter(({ fromAccount }) => canAfford(bank, fromAccount, 'HKD', minimum))
    .map(({ amountType, amount }) => (amountType === 'CUSTOM_AMOUNT' ? amount : minimum));
  if (sum(planned).lt(minimum) && !account.arrears) notifyDueSoon(bank, account);
}

function checkMinimumPayment(bank: Bank, account: CreditAccount, day: string) {
  const statement = statementOf(bank, account);
  if (!statement || statement.remainingMinimum.isZero()) return;
  if (daysBetween(day, statement.dueDay) === REMINDER_DAY) {
    remindOfMinimum(bank, account, statement.dueDay, statement.remainingMinimum);
  }
  if (statement.dueDay !== day) return;
  account.arrears = {
    ...dated(bank, statement.remainingMinimum),
    firstMissedDay: account.arrears?.firstMissedDay ?? day,
  };
  // Whom the bank itself keeps from repaying by hand is not charged for it.
  const fee = mayMoveMoney(bank, account.customerId) ? Decimal.min(HIGHEST_LATE_FEE, statement.minimumDue) : undefined;
  if (fee) {
    charge(bank, account, BankAccounts.fees, fee, {
      __typename: 'ActivityFeeTransaction',
      category: 'FeesCharges',
      activityFeeType: 'LATE_PAYMENT',
    });
  }
  const notifyMissed = isOnHold(account) ? notifyHold : notifyOverdue;
  notifyMissed(bank, account, statement.remainingMinimum, fee);
}

function setDaysPastDue(bank: Bank, account: CreditAccount, days: number) {
  const couldSpend = maySpend(account);
  account.currentDpd = days;
  if (couldSpend === maySpend(account)) return;
  announceCreditChange(bank, account.customerId);
  if (couldSpend) notifyHold(bank, account, pastDueOf(bank, account));
}

const areArrearsPaid = (bank: Bank, account: CreditAccount) => account.arrears && pastDueOf(bank, account).isZero();

/** Paying what was missed ends the overdue state at once. */
export function reviewArrears(bank: Bank, account: CreditAccount): void {
  if (!areArrearsPaid(bank, account)) return;
  account.arrears = undefined;
  setDaysPastDue(bank, account, 0);
}

function endDay(bank: Bank, day: string) {
  bank.state.creditBillingDay = addDays(day, 1);
  for (const account of bank.state.creditAccounts.filter(isLive)) {
    checkMinimumPayment(bank, account, day);
    if (day === nextCutOff(bank)) cutOff(bank, account);
    if (account.arrears) setDaysPastDue(bank, account, daysBetween(account.arrears.firstMissedDay, day) + 1);
    warnNearLimit(bank, account);
  }
}

export function* dueBilling(bank: Bank): Iterable<DueWork> {
  const day = bank.state.creditBillingDay;
  // The day's last instant, so that interest stands on the statement that it belongs to.
  yield { at: endOfDay(day), run: () => endDay(bank, day) };

  // A refund, a split or a repayment that was pending can pay the arrears too.
  for (const account of bank.state.creditAccounts) {
    const last = areArrearsPaid(bank, account) && movementsOf(bank, account.id, 'HKD').at(-1);
    if (last) yield { at: last.at, run: () => reviewArrears(bank, account) };
  }
}
