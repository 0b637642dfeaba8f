import { Decimal } from 'decimal.js';
import { activitiesOf } from '../../activities/activities.ts';
import { movementsOf, sum } from '../../activities/ledger.ts';
import { statementOf } from '../../credit/billing.ts';
import { availableCredit, type CreditAccount, owedOn } from '../../credit/creditAccounts.ts';
import { countSplit } from '../../credit/loanHolds.ts';
import type { Bank } from '../../frame/bank.ts';
import type { DueWork } from '../../frame/domain.ts';
import { endOf } from '../../statements/periods.ts';
import { disburse, lineOf } from '../accounts/bookings.ts';
import { decideLoan } from '../accounts/decisions.ts';
import { isUndecided, type Loan, loansOf } from '../accounts/loans.ts';

const isWaitingSplit = (loan: Loan) =>
  isUndecided(loan) && (loan.kind === 'SPLIT_PURCHASE' || loan.kind === 'SPLIT_STATEMENT');

/** What is owed on the line and not yet on its way into instalments. No debt is split twice. */
export function unsplitDebtOf(bank: Bank, line: CreditAccount): Decimal {
  const waiting = loansOf(bank, line.customerId).filter(isWaitingSplit);
  const owed = Decimal.sub(line.creditLimit, availableCredit(bank, line)).minus(sum(Object.values(line.loanHolds)));
  return Decimal.max(0, owed.minus(sum(waiting.map(({ refinanced }) => refinanced ?? 0))));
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

function isRepaid(bank: Bank, { refinanced = '0', statementId }: Loan, line: CreditAccount): boolean {
  // What the main account has paid is not owed on the line.
  if (new Decimal(refinanced).isZero()) return false;
  const statement = statementOf(bank, line);
  return owedOn(bank, line).isZero() || Boolean(statement?.id === statementId && statement?.remaining.isZero());
}

/** The customer pays what is due while a split waits. Once all of it is paid, nothing is left to put off. */
export function* dueRepaidSplits(bank: Bank): Iterable<DueWork> {
  for (const loan of bank.state.loans.filter(isWaitingSplit)) {
    const line = lineOf(bank, loan);
    if (!line || !isRepaid(bank, loan, line)) continue;
    const { at = loan.createdAt } = movementsOf(bank, line.id, 'HKD').at(-1) ?? {};
    yield { at, run: () => decideLoan(bank, loan, { outcome: 'REJECT', reason: 'EXPIRED' }) };
  }
}
