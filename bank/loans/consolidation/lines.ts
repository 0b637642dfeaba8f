import { randomUUID } from 'node:crypto';
import { Decimal } from 'decimal.js';
import { mainAccountOf } from '../../accounts/accounts.ts';
import { type Activity, book, recordsOf } from '../../activities/activities.ts';
import { BankAccounts, sum } from '../../activities/ledger.ts';
import { MERCHANTS } from '../../bills/merchants.ts';
import type { Wording } from '../../content/DomainContent.ts';
import type { Bank } from '../../frame/bank.ts';
import type { PersonalLoanLineToConsolidateStatus } from '../../frame/schema.generated.ts';
import { findBank } from '../../payments/payees/banks.ts';
import { disburse } from '../accounts/bookings.ts';
import type { Loan } from '../accounts/loans.ts';
import { tellOfPlannedBesides } from '../accounts/plannedBesides.ts';
import { forgetDebts } from '../card/borrowers.ts';

/** A debt at another lender, as the credit report names it. */
interface Line {
  readonly id: string;
  readonly customerId: string;
  readonly bankCode?: string;
  readonly merchantNo?: string;
  readonly accountNumber: string;
  readonly reportedAt: string;
  /** The report bears out what the customer said. */
  readonly isDeclared?: boolean;
  amount: string;
  status: PersonalLoanLineToConsolidateStatus;
}

declare module '../../frame/domain.ts' {
  interface BankState {
    linesToConsolidate: Line[];
  }
}

const PAID_OUT = 'LoanRepayment';

export function addLine(bank: Bank, line: Omit<Line, 'id' | 'reportedAt' | 'status'>): void {
  const reportedAt = bank.clock.now().toISOString();
  bank.state.linesToConsolidate.push({ ...line, id: randomUUID(), reportedAt, status: 'ACTIVE' });
}

export const linesOf = (bank: Bank, customerId: string, statuses: readonly Line['status'][] = ['ACTIVE']) =>
  bank.state.linesToConsolidate.filter((line) => line.customerId === customerId && statuses.includes(line.status));

/** For a customer whom the credit report does not know, it bears out what they declared last. */
export function reportDeclared(bank: Bank, customerId: string, amount: string): void {
  const isOutdated = (line: Line) => line.customerId === customerId && line.status === 'ACTIVE' && line.isDeclared;
  bank.state.linesToConsolidate = bank.state.linesToConsolidate.filter((line) => !isOutdated(line));
  if (linesOf(bank, customerId).length > 0 || new Decimal(amount).isZero()) return;
  addLine(bank, { customerId, bankCode: '801', accountNumber: '5307', amount, isDeclared: true });
}

/** The payments of consolidations are off the line's amount already. */
function isPaymentBesides({ merchantNo, bankCode, accountNumber }: Line, payment: Activity): boolean {
  const { status, movement, currencyCode, category } = payment;
  if (status !== 'COMPLETED' && status !== 'PENDING') return false;
  if (movement !== 'DEBIT' || currencyCode !== 'HKD' || category === PAID_OUT) return false;
  if (payment.__typename === 'ActivityBillPaymentTransaction') {
    return payment.merchantNo === merchantNo && payment.billAccount.endsWith(accountNumber);
  }
  return (
    'counterPartyBankCode' in payment &&
    payment.counterPartyBankCode === bankCode &&
    payment.counterPartyBankAccountNumber?.endsWith(accountNumber) === true
  );
}

/** What the report says, less what the customer has paid there since. */
export function owedOn(bank: Bank, line: Line): Decimal {
  const payments = recordsOf(bank, line.customerId, { from: line.reportedAt });
  const paid = sum(payments.filter((payment) => isPaymentBesides(line, payment)).map(({ amount }) => amount));
  return Decimal.max(0, Decimal.sub(line.amount, paid));
}

export function splitOf(bank: Bank, customerId: string, principal: string) {
  const owed = sum(linesOf(bank, customerId).map((line) => owedOn(bank, line)));
  const amountToLenders = Decimal.min(owed, principal);
  return {
    amountToLenders,
    amountToCustomer: Decimal.sub(principal, amountToLenders),
    remainingDebt: owed.minus(amountToLenders),
  };
}

function nameOf({ merchantNo, bankCode = '' }: Line): Wording {
  const merchant = MERCHANTS.find((known) => known.merchantNo === merchantNo);
  const { bankName, bankNameTC } = findBank(bankCode) ?? { bankName: bankCode, bankNameTC: bankCode };
  return merchant?.merchantName ?? { en: bankName, zh: bankNameTC };
}

function payLender(bank: Bank, line: Line, amount: Decimal) {
  const { customerId, bankCode = '', merchantNo, accountNumber } = line;
  const money = { from: mainAccountOf(bank, customerId).id, unit: 'HKD', amount } as const;
  const about = { customerId, category: PAID_OUT, movement: 'DEBIT' } as const;
  const { en, zh } = nameOf(line);
  if (merchantNo) {
    const bill = { merchantNo, merchantName: en, merchantNameTC: zh, billAccount: `**** ${accountNumber}` };
    book(
      bank,
      { ...money, to: BankAccounts.merchants },
      { ...about, ...bill, __typename: 'ActivityBillPaymentTransaction' },
    );
    return;
  }
  const lender = {
    counterPartyName: en,
    counterPartyBankName: en,
    counterPartyBankCode: bankCode,
    keywords: [zh],
  };
  book(
    bank,
    { ...money, to: BankAccounts.otherBanks },
    { ...about, ...lender, __typename: 'ActivityFpsPaymentTransaction' },
  );
}

/** Through the main account, so that the customer sees each payment. The lines are paid in order, as far as it goes. */
export function payOutConsolidation(bank: Bank, loan: Loan): void {
  disburse(bank, loan);
  let left = new Decimal(loan.principal);
  for (const line of linesOf(bank, loan.customerId)) {
    const owed = owedOn(bank, line);
    const amount = Decimal.min(left, owed);
    if (amount.gt(0)) payLender(bank, line, amount);
    left = left.minus(amount);
    if (amount.eq(owed)) line.status = 'SETTLED';
    else line.amount = Decimal.sub(line.amount, amount).toFixed();
    // Of a debt that is only paid in part, the customer goes on to pay the rest.
    if (amount.gt(0) && amount.eq(owed)) tellOfPlannedBesides(bank, loan.customerId, { ...line, name: nameOf(line) });
  }
  forgetDebts(bank, loan.customerId);
}
