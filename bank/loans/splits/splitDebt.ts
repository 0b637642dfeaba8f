import { Decimal } from 'decimal.js';
import { activitiesOf } from '../../activities/activities.ts';
import { movementsOf, sum } from '../../activities/ledger.ts';
import { statementOf } from '../../credit/billing.ts';
import { type CreditAccount, owedOn } from '../../credit/creditAccounts.ts';
import { countSplit } from '../../credit/loanHolds.ts';
import type { Bank } from '../../frame/bank.ts';
import type { DueWork } from '../../frame/domain.ts';
import { endOf } from '../../statements/periods.ts';
import { disburse, lineOf } from '../accounts/bookings.ts';
import { decideLoan } from '../accounts/decisions.ts';
import { isUndecided, type Loan, type LoanOrder, loansOf } from '../accounts/loans.ts';
import { refinanceLess } from '../pricing/refinanceLess.ts';
import { TARIFFS } from '../pricing/tariffs.ts';

const isWaitingSplit = (loan: Loan) =>
  isUndecided(loan) && (loan.kind === 'SPLIT_PURCHASE' || loan.kind === 'SPLIT_STATEMENT');

/** What is owed on the line and not yet on its way into instalments. No debt is split twice. */
export function unsplitDebtOf(bank: Bank, line: CreditAccount): Decimal {
  const waiting = loansOf(bank, line.customerId).filter(isWaitingSplit);
  return Decimal.max(0, owedOn(bank, line).minus(sum(waiting.map(({ refinanced }) => refinanced ?? 0))));
}

/** What the line was charged for since its latest statement, however long before that it was bought. */
function unbilledOf(bank: Bank, { customerId, transactionIds = [] }: Loan, line: CreditAccount): Decimal {
  const statement = statementOf(bank, line);
  const isNew = (postedAt: string) => !statement || postedAt >= endOf(statement.period);
  const purchases = activitiesOf(bank, customerId).filter(
    ({ id, fromAccountId, timestamp, settledAt = timestamp }) =>
      transactionIds.includes(id) && fromAccountId === line.id && isNew(settledAt),
  );
  return sum(purchases.map(({ amount }) => amount));
}

/** Takes the debt off the line. A purchase that the main account paid is paid back to it. */
export function payOutSplit(bank: Bank, loan: Loan): void {
  const line = lineOf(bank, loan);
  const onLine = new Decimal(loan.refinanced ?? 0);
  if (line && onLine.gt(0)) {
    const unbilled = Decimal.min(onLine, unbilledOf(bank, loan, line));
    disburse(bank, loan, onLine, line.id);
    countSplit(bank, line, onLine, { unbilled, paymentIds: loan.transactionIds ?? [] });
  }
  if (onLine.lt(loan.principal)) disburse(bank, loan, Decimal.sub(loan.principal, onLine));
}

/** How much of its debt is still owed, after the splits that were asked for before. */
function leftToSplit(bank: Bank, loan: Loan, line: CreditAccount): Decimal {
  const waiting = loansOf(bank, loan.customerId).filter(isWaitingSplit);
  const before = sum(waiting.slice(0, waiting.indexOf(loan)).map(({ refinanced }) => refinanced ?? 0));
  const owed = owedOn(bank, line).minus(before);
  // Also after the next cut-off, what was bought since is no part of it.
  const statement = loan.statementId ? statementOf(bank, line, loan.statementId) : undefined;
  const ofStatement = statement?.remaining ?? owed;
  return Decimal.max(0, Decimal.min(loan.refinanced ?? 0, owed, ofStatement));
}

/** Nobody borrows what they have repaid while their split waited. */
export function fitToDebt(bank: Bank, loan: Loan): Partial<LoanOrder> {
  const line = lineOf(bank, loan);
  return line ? refinanceLess(loan, leftToSplit(bank, loan, line)) : {};
}

function isRepaid(bank: Bank, loan: Loan, line: CreditAccount): boolean {
  // What the main account has paid is not owed on the line.
  const { kind, principal, refinanced = '0' } = loan;
  if (new Decimal(refinanced).isZero()) return false;
  const left = leftToSplit(bank, loan, line);
  return left.isZero() || Decimal.sub(principal, refinanced).plus(left).lt(TARIFFS[kind].minAmount);
}

/** The customer pays what is due while a split waits. Once too little is left, there is nothing to put off. */
export function* dueRepaidSplits(bank: Bank): Iterable<DueWork> {
  for (const loan of bank.state.loans.filter(isWaitingSplit)) {
    const line = lineOf(bank, loan);
    if (!line || !isRepaid(bank, loan, line)) continue;
    const { at = loan.createdAt } = movementsOf(bank, line.id, 'HKD').at(-1) ?? {};
    yield { at, run: () => decideLoan(bank, loan, { outcome: 'REJECT', reason: 'EXPIRED' }) };
  }
}
