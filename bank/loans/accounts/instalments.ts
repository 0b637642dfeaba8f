import { mainAccountOf } from '../../accounts/accounts.ts';
import { book } from '../../activities/activities.ts';
import { canAfford, sum, type Transfer } from '../../activities/ledger.ts';
import { countInstalment } from '../../credit/loanHolds.ts';
import { mayCollectFrom } from '../../customer/mayMoveMoney.ts';
import type { Bank } from '../../frame/bank.ts';
import type { DueWork } from '../../frame/domain.ts';
import { DAY, later } from '../../frame/time.ts';
import { describeLoan, lineOf, principalIn, takeEarnings, updateHold } from './bookings.ts';
import { closeLoan } from './closeLoan.ts';
import { rulesOf } from './kinds.ts';
import {
  type Instalment,
  isActive,
  type Loan,
  loanAccountId,
  nextInstalmentOf,
  overdueInstalmentsOf,
} from './loans.ts';
import { tellOfOverdue, tellOfPaidArrears } from './notifications.ts';

function payerOf(bank: Bank, loan: Loan, { total }: Instalment): string | undefined {
  if (loan.creditAccountId) return loan.creditAccountId;
  if (loan.repayFrom === null || !mayCollectFrom(bank, loan.customerId)) return undefined;
  const accountId = loan.repayFrom ?? mainAccountOf(bank, loan.customerId).id;
  return canAfford(bank, accountId, 'HKD', total) ? accountId : undefined;
}

function pay(bank: Bank, loan: Loan, instalment: Instalment, from: string) {
  book(
    bank,
    { from, to: loanAccountId(loan), unit: 'HKD', amount: instalment.total },
    {
      ...describeLoan(loan),
      ...principalIn(loan, instalment.principal),
      __typename: 'ActivityLoCInstalmentChargingTransaction',
      category: loan.category ?? 'LoanRepayment',
      movement: 'DEBIT',
      instalmentNumber: instalment.number,
      totalNumberOfInstalments: loan.instalments.length,
    },
  );
  takeEarnings(bank, loan, instalment.interest, instalment.fee);
  instalment.isPaid = true;
  const line = lineOf(bank, loan);
  if (line) countInstalment(bank, line, instalment.total);
  for (const { onInstalment } of rulesOf(bank, loan)) onInstalment?.(bank, loan);
}

/**
 * Takes what is due, oldest first. What a personal loan's account cannot pay stays overdue, and is tried daily. The
 * customer is told on the day of each instalment, not of each try, and once all arrears are paid.
 */
export function collectInstalments(bank: Bank, loan: Loan, dueToday?: Instalment): void {
  loan.collectAt = undefined;
  const due = overdueInstalmentsOf(loan);
  for (const instalment of due) {
    const payer = payerOf(bank, loan, instalment);
    if (!payer) {
      loan.collectAt = later(bank.clock.now(), DAY);
      if (dueToday) tellOfOverdue(bank, loan, dueToday.total);
      break;
    }
    pay(bank, loan, instalment, payer);
  }
  const arrears = due.filter((instalment) => instalment !== dueToday);
  if (arrears.length > 0 && overdueInstalmentsOf(loan).length === 0) {
    tellOfPaidArrears(bank, loan, sum(arrears.map(({ total }) => total)));
  }
  updateHold(bank, loan);
  if (isActive(loan) && loan.instalments.every(({ isPaid }) => isPaid)) closeLoan(bank, loan);
}

/** Of a personal loan. The credit line pays for those on it. */
function movesOf(bank: Bank, loan: Loan, instalments: readonly Instalment[]): Transfer[] {
  if (loan.creditAccountId || loan.repayFrom === null) return [];
  const from = loan.repayFrom ?? mainAccountOf(bank, loan.customerId).id;
  return instalments.map(({ total }) => ({ from, to: loanAccountId(loan), unit: 'HKD', amount: total }));
}

export function* dueInstalments(bank: Bank): Iterable<DueWork> {
  for (const loan of bank.state.loans) {
    if (loan.collectAt) {
      yield {
        at: loan.collectAt,
        run: () => collectInstalments(bank, loan),
        moves: () => movesOf(bank, loan, overdueInstalmentsOf(loan)),
      };
    }
    const next = nextInstalmentOf(loan);
    if (!next) continue;
    yield {
      at: next.dueAt,
      run() {
        next.isCharged = true;
        collectInstalments(bank, loan, next);
      },
      moves: () => movesOf(bank, loan, [next]),
    };
  }
}
