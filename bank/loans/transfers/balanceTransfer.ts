import { Decimal } from 'decimal.js';
import { amend, book, isKind, recordsOf, restate } from '../../activities/activities.ts';
import { BankAccounts, sum } from '../../activities/ledger.ts';
import { merchantNamesOf } from '../../bills/billNumbers.ts';
import { type BillOrder, checkBillOrder, limitUseOf } from '../../bills/billOrders.ts';
import { FINANCIAL_CATEGORY, isSameBill, termsOf, toAddress } from '../../bills/merchants.ts';
import { describeBillPayment } from '../../bills/payBill.ts';
import { billRefusal } from '../../bills/refusal.ts';
import type { CreditAccount } from '../../credit/creditAccounts.ts';
import type { Bank } from '../../frame/bank.ts';
import type { DueWork } from '../../frame/domain.ts';
import type { BalanceTransferApplicationInput } from '../../frame/schema.generated.ts';
import { later, SECOND } from '../../frame/time.ts';
import { releaseLimits, spendLimits } from '../../payments/limits/limits.ts';
import { rememberNames } from '../../payments/payees/knownNames.ts';
import { decideLoan, receiveApplication } from '../accounts/decisions.ts';
import type { LoanKindRules } from '../accounts/kinds.ts';
import { isUndecided, type Loan, type LoanOrder, loanAccountId } from '../accounts/loans.ts';
import { tellOfPlannedBesides } from '../accounts/plannedBesides.ts';
import { capacityOf, isLimitedByTenor } from '../card/capacity.ts';
import { checkApplicationOnLine } from '../card/eligibility.ts';
import { checkReviewedPricing, outsideTariff, priceLoan } from '../pricing/priceLoan.ts';

export type TransferKind = 'BALANCE_TRANSFER' | 'PAYMENT_HOLIDAYS';

declare module '../accounts/loans.ts' {
  interface LoanOrder {
    /** What a balance transfer pays. */
    bill?: BillOrder;
  }
}

/** A credit boost is for cash loans only. */
export function transferCapacityOf(bank: Bank, line: CreditAccount, kind: TransferKind) {
  const capacity = capacityOf(bank, line, kind);
  const maxAmount = capacity.maxAmountToBorrowWithoutBoost;
  return {
    maxAmount,
    minAmount: capacity.minAmount,
    availableCredit: capacity.maxTotalRepaymentWithoutBoost,
    loanAmounts: capacity.loanAmounts.map(({ tenor, maxLoanAmountCanBorrow }) => ({
      tenor,
      maxLoanAmountCanBorrow: Decimal.min(maxLoanAmountCanBorrow, maxAmount),
    })),
  };
}

export function transferBalance(
  bank: Bank,
  customerId: string,
  kind: TransferKind,
  input: BalanceTransferApplicationInput,
  confirm: (bill: BillOrder, order: LoanOrder) => BillOrder,
): Loan {
  const { amount, tenor, requestId } = input;
  const line = checkApplicationOnLine(bank, customerId, kind, input);
  const bill: BillOrder = {
    ...toAddress(input),
    customerId,
    fromAccountId: line.id,
    amount: amount.toFixed(),
    currency: 'HKD',
  };
  const { merchant } = termsOf(bill);
  if (merchant.categoryCode === FINANCIAL_CATEGORY && bank.state.customers[customerId]?.idType === 'CNID') {
    throw billRefusal('Restricted');
  }
  checkBillOrder(bank, bill);

  const pricing = priceLoan(kind, amount, tenor);
  checkReviewedPricing(input.pricing, pricing);
  const { loanAmounts, maxAmount, availableCredit } = transferCapacityOf(bank, line, kind);
  const entry = isLimitedByTenor(bank, customerId, kind)
    ? loanAmounts.find((limit) => limit.tenor === tenor)
    : undefined;
  if (amount.gt(entry?.maxLoanAmountCanBorrow ?? maxAmount) || amount.plus(pricing.initialFee).gt(availableCredit)) {
    throw outsideTariff();
  }

  const order: LoanOrder = {
    customerId,
    kind,
    name: input.loanName.trim(),
    principal: bill.amount,
    creditAccountId: line.id,
    category: merchant.kivCategoryCode,
    merchantLogo: merchant.merchantLogoId,
    pricing,
    requestId,
    bill,
  };
  let confirmed = bill;
  const loan = receiveApplication(bank, order, () => {
    confirmed = confirm(bill, order);
  });
  spendLimits(bank, { id: loan.id, ...limitUseOf(bank, confirmed) });
  rememberNames(bank, customerId, merchantNamesOf(bill));
  return loan;
}

/** With at least the loan's amount: whoever pays only a card's minimum still wants the loan. */
function hasPaidSince(bank: Bank, { customerId, createdAt, principal, bill }: Loan, isCertain: boolean): boolean {
  if (!bill) return false;
  const payments = recordsOf(bank, customerId, { from: createdAt })
    .filter(isKind('ActivityBillPaymentTransaction'))
    .filter(({ status }) => status === 'COMPLETED' || (status === 'PENDING' && !isCertain))
    .filter((payment) => isSameBill(payment, bill));
  return sum(payments.map(({ amount }) => amount)).gte(principal);
}

/** A transfer lapses when the customer pays the bill while it waits. If they owe more there, they can apply again. */
export function* dueLapsedTransfers(bank: Bank): Iterable<DueWork> {
  for (const loan of bank.state.loans) {
    if (!isUndecided(loan) || !hasPaidSince(bank, loan, true)) continue;
    yield { at: loan.createdAt, run: () => decideLoan(bank, loan, { outcome: 'REJECT', reason: 'EXPIRED' }) };
  }
}

const ON_HOLIDAY = [
  { type: 'PAYMENT_HOLIDAY', fields: [{ keyString: 'PAYMENT_HOLIDAY_ELIGIBILITY', fieldValue: 'ON_HOLIDAY' }] },
];

/** The customer repays from now on, or has repaid already. */
function endHoliday(bank: Bank, loan: Loan) {
  if (loan.kind !== 'PAYMENT_HOLIDAYS') return;
  const payment = bank.state.activities
    .filter(isKind('ActivityBillPaymentTransaction'))
    .find(({ originalId }) => originalId === loan.id);
  if (!payment?.enrichment) return;
  amend(bank, payment, { enrichment: undefined });
  restate(bank, payment, payment.status);
}

export const transferRules: LoanKindRules = {
  /** A payment of the same bill may still fail, and only then does the customer need the loan. */
  waitsUntil(bank, loan) {
    if (!hasPaidSince(bank, loan, false)) return undefined;
    const ends = bank.state.billPayments
      .filter(({ order }) => order.customerId === loan.customerId)
      .flatMap(({ pending }) => pending?.until ?? []);
    return ends.length > 0 ? later(ends.sort().at(-1) ?? loan.createdAt, SECOND) : undefined;
  },
  payOut(bank, loan) {
    if (!loan.bill) return;
    book(
      bank,
      { from: loanAccountId(loan), to: BankAccounts.merchants, unit: 'HKD', amount: loan.principal },
      {
        ...describeBillPayment(loan.bill, loan.id),
        loanType: 'BALANCE_TRANSFER',
        locEligibility: 'USED',
        enrichment: loan.kind === 'PAYMENT_HOLIDAYS' ? ON_HOLIDAY : undefined,
      },
    );
    const { merchantNo, billAccount: accountNumber } = loan.bill;
    const { merchantName: name } = termsOf(loan.bill).merchant;
    tellOfPlannedBesides(bank, loan.customerId, { name, merchantNo, accountNumber });
  },
  onDecided(bank, loan) {
    if (loan.status === 'REJECTED') releaseLimits(bank, loan.id);
  },
  onInstalment: endHoliday,
  onClosed: endHoliday,
};
