import { BankAccounts, post } from '../../activities/ledger.ts';
import { findLiveCreditAccount } from '../../credit/creditAccounts.ts';
import type { Bank } from '../../frame/bank.ts';
import { addDays, addMonths, HOUR, later, startOfDay } from '../../frame/time.ts';
import { priceLoan } from '../pricing/priceLoan.ts';
import { takeEarnings, updateHold } from './bookings.ts';
import { closeLoan } from './closeLoan.ts';
import { startLoan } from './decisions.ts';
import { KINDS_ON_LINE } from './kinds.ts';
import { createLoan, type Loan, type LoanOrder, loanAccountId } from './loans.ts';

type SeededOrder = Omit<LoanOrder, 'pricing' | 'creditAccountId'> & { tenor: number };

/** An application that waits, and that the bank does not decide by itself. */
export function seedApplication(bank: Bank, { tenor, ...order }: SeededOrder, status: Loan['status']): Loan {
  const creditAccountId = KINDS_ON_LINE[order.kind] && findLiveCreditAccount(bank, order.customerId)?.id;
  const loan = createLoan(bank, { ...order, creditAccountId, pricing: priceLoan(order.kind, order.principal, tenor) });
  loan.status = status;
  updateHold(bank, loan);
  return loan;
}

/**
 * A loan that started `months` and five days ago, with that many instalments behind it, of which the last `overdue`
 * are unpaid. Its past runs through another bank, so that it changes none of the customer's balances.
 */
export function seedLoan(bank: Bank, order: SeededOrder, months: number, overdue = 0): Loan {
  const startedAt = later(startOfDay(addMonths(addDays(bank.clock.today(), -5), -months)), 12 * HOUR);
  const loan = bank.clock.at(startedAt, () => {
    const started = seedApplication(bank, order, 'SUBMITTED');
    startLoan(bank, started);
    post(bank, { from: loanAccountId(started), to: BankAccounts.otherBanks, unit: 'HKD', amount: order.principal });
    return started;
  });

  for (const instalment of loan.instalments.filter(({ month }) => month <= months)) {
    instalment.isCharged = true;
    if (instalment.month > months - overdue) continue;
    bank.clock.at(instalment.dueAt, () => {
      post(bank, { from: BankAccounts.otherBanks, to: loanAccountId(loan), unit: 'HKD', amount: instalment.total });
      takeEarnings(bank, loan, instalment.interest, instalment.fee);
      instalment.isPaid = true;
      if (instalment.number === order.tenor) closeLoan(bank, loan);
    });
  }
  updateHold(bank, loan);
  return loan;
}
