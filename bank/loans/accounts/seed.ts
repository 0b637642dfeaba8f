import { BankAccounts, post } from '../../activities/ledger.ts';
import { CAST } from '../../customer/cast.ts';
import type { Bank } from '../../frame/bank.ts';
import { daysAgo, seededSettlement } from '../../frame/seeding.ts';
import { DAY, later } from '../../frame/time.ts';
import type { LoanKind } from '../pricing/tariffs.ts';
import { takeEarnings, updateHold } from './bookings.ts';
import { closeLoan } from './closeLoan.ts';
import { earlyRepaymentQuoteOf } from './earlyRepayment.ts';
import { type Loan, loanAccountId } from './loans.ts';
import { seedApplication, seedLoan } from './seedLoan.ts';

const daniels = (kind: LoanKind, name: string, principal: string, tenor: number) => ({
  customerId: CAST.daniel.id,
  kind,
  name,
  principal,
  tenor,
});

function repayFromElsewhere(bank: Bank, loan: Loan) {
  const quote = earlyRepaymentQuoteOf(bank, loan);
  post(bank, { from: BankAccounts.otherBanks, to: loanAccountId(loan), unit: 'HKD', amount: quote.totalAmount });
  takeEarnings(bank, loan, quote.accruedInterest, quote.earlyRepaymentFee);
  loan.earlyRepayment = { ...quote, requestId: null, requestedAt: bank.clock.now().toISOString(), isRejected: false };
  return quote;
}

function seedTopUp(bank: Bank) {
  const topUp = seedLoan(bank, daniels('TOP_UP', 'New kitchen', '48000', 24), 4);
  topUp.replacedLoans = bank.clock.at(topUp.createdAt, () =>
    [daniels('CASH', 'Evening course', '12000', 12), daniels('CASH', 'Dentist', '9000', 18)].map((order) => {
      const loan = seedLoan(bank, order, 5);
      const { outstandingPrincipal } = repayFromElsewhere(bank, loan);
      closeLoan(bank, loan);
      return { id: loan.id, name: loan.name, outstandingPrincipal };
    }),
  );
}

function seedLoansOnLine(bank: Bank) {
  seedLoan(bank, daniels('CASH', 'Osaka trip', '9000', 6), 14);
  seedTopUp(bank);
  seedLoan(bank, daniels('CASH', 'Wedding banquet', '30000', 36), 7);
  seedLoan(bank, daniels('SPLIT_STATEMENT', 'Summer statement', '7200', 12), 3);
  seedLoan(bank, daniels('BALANCE_TRANSFER', 'Summit Card', '18000', 18), 2);
  seedLoan(bank, daniels('PAYMENT_HOLIDAYS', 'Salaries tax', '12000', 3), 1);
  const sofa = { category: 'Shopping', merchantLogo: 'furniture' };
  seedLoan(bank, { ...daniels('SPLIT_PURCHASE', 'Oak & Linen', '5400', 12), ...sofa }, 2);
  const laptop = { category: 'Shopping', merchantLogo: 'electronics' };
  seedLoan(bank, { ...daniels('MERCHANT_INSTALMENT', 'Circuit Lane', '9600', 24), ...laptop }, 9);

  const closing = seedLoan(bank, { ...daniels('SPLIT_PURCHASE', 'Seaview Hotel', '3600', 6), category: 'Travel' }, 2);
  repayFromElsewhere(bank, closing);
  closing.status = 'PENDING_CLOSURE';
  closing.closedAt = seededSettlement(bank);
  updateHold(bank, closing);

  const flight = { ...daniels('SPLIT_PURCHASE', 'Zephyr Air', '4200', 6), refinanced: '4200' };
  const unsettled = { ...flight, category: 'Travel', merchantLogo: 'airline' };
  const waiting = seedApplication(bank, unsettled, 'PENDING_TRANSACTION_SETTLED');
  // The airline never charges it.
  waiting.decision = { outcome: 'REJECT', reason: 'EXPIRED', at: later(waiting.createdAt, 7 * DAY) };
  daysAgo(bank, 3, () => seedApplication(bank, daniels('CASH', 'Home office', '22000', 24), 'VERIFY'));
}

function seedPersonalLoans(bank: Bank) {
  const byDirectDebit = { repayFrom: BankAccounts.otherBanks };
  seedLoan(bank, daniels('INSTALMENT_LOAN', 'Instalment loan', '24000', 12), 16);
  seedLoan(bank, daniels('INSTALMENT_LOAN', 'Instalment loan', '12000', 12), 8);
  seedLoan(bank, daniels('INSTALMENT_LOAN', 'Instalment loan', '36000', 24), 6, 1).repayFrom = null;
  Object.assign(
    seedLoan(bank, daniels('BALANCE_CONSOLIDATION', 'Debt consolidation', '380000', 72), 10),
    byDirectDebit,
  );
  const barred = seedLoan(bank, daniels('INSTALMENT_LOAN', 'Instalment loan', '20000', 36), 0);
  Object.assign(barred, byDirectDebit, { isEarlyRepaymentBarred: true });
}

export function seed(bank: Bank): void {
  bank.state.loans = [];
  seedLoan(bank, { customerId: CAST.ada.id, kind: 'CASH', name: 'Piano', principal: '8000', tenor: 12 }, 0);
  seedLoansOnLine(bank);
  seedPersonalLoans(bank);
  bank.state.loans.sort((a, b) => a.createdAt.localeCompare(b.createdAt));
}
