/*
 * Lists sample orders for loans, credit limits and repayments, each row tying an operation's name
 * to the submission that sends it and a builder that makes the orders. Several builders first ask
 * the bank through the Apollo client for prices, purchases, the limit or open loans, and copy the
 * answers into the orders, so that the figures sent are figures the bank gave. Each builder
 * returns an `order` and `another` that differs in substance; some add `again`, which changes only
 * a detail such as the loan's name. The early repayment builds on loans, so its place after the
 * applications matters.
 */
import { apolloClient } from '#/core/graphql/apolloClient';
import { CurrencyCode, LoanPurpose, LoanStatusV2, LocProductType } from '#/core/graphql/schema.generated';
import { CreditAccountDocument } from '#/domain/credit/credit.generated';
import { LoanType } from '#/domain/loans/loanTypes';
import { transferPositiveBalance } from '#/screens/credit/closure/transferPositiveBalance';
import { changeCreditLimit } from '#/screens/credit/limit/limitOrders';
import { BALANCE_TRANSFER } from '#/screens/loans/balanceTransfer/BalanceTransferApplication';
import { BalanceTransferPricingV2Document } from '#/screens/loans/balanceTransfer/balanceTransfer.generated';
import { transferApplicationOf } from '#/screens/loans/balanceTransfer/TransferProduct';
import { GetCustomerLoansListDocument } from '#/screens/loans/borrowings/loanLists.generated';
import { applyForLoan } from '#/screens/loans/common/application/applyForLoan';
import { applyOnLine } from '#/screens/loans/common/application/applyOnLine';
import type { PricingTableFragment } from '#/screens/loans/common/pricing/pricing.generated';
import { GetCashLocPricingDocument } from '#/screens/loans/common/pricing/pricing.generated';
import { toPricingInput } from '#/screens/loans/common/pricing/toPricingInput';
import { GetLoanEarlyRepaymentAmountDocument } from '#/screens/loans/earlyRepayment/earlyRepayment.generated';
import { repayLoanEarly } from '#/screens/loans/earlyRepayment/useRepayEarly';
import {
  EligiblePurchasesDocument,
  SplitPurchaseLoanPricingTableV3Document,
} from '#/screens/loans/splitPurchase/splitPurchase.generated';
import { splitPurchaseApplication } from '#/screens/loans/splitPurchase/splitPurchaseApplication';
import { own, type Row, row } from './row';

/**
 * The three loan applications spread these in; the limit change, the early repayment and the
 * balance transfer out of credit carry no consents.
 */
const CONSENTS = { keyFactStatementConsent: true, termsAndConditionsConsent: true };

/**
 * Turns a price table into the two fields an application needs. Callers spread the result, so its
 * tenor replaces any tenor set before it. A missing answer or an empty table throws here, which
 * stops the builder before an application without a price can be sent.
 */
function firstPriceOf(table: Pick<PricingTableFragment, 'pricings'> | undefined) {
  // The optional chaining covers only a missing table; an empty `pricings` gives undefined by its
  // index, and the check below catches both.
  const pricing = table?.pricings[0];
  if (!pricing) throw new Error('There is no price.');
  return { tenor: pricing.tenor, pricing: toPricingInput(pricing) };
}

export const BORROWING: readonly Row[] = [
  row('SubmitCashLoanApplication', applyForLoan(LoanType.CASH, false), async () => {
    // Each call asks for its own price, so 5000 and 5100 are never applied for on one quote.
    async function borrow(amount: number, loanName: string) {
      const input = { amount, tenor: 6 };
      const { data } = await apolloClient.query({ query: GetCashLocPricingDocument, variables: { input } });
      // The order of the spreads counts: `input` brings a tenor of 6, then the tenor of the
      // returned price overrides it. This query answers with a single price, so it is wrapped in a
      // list to fit `firstPriceOf`.
      return {
        ...input,
        ...firstPriceOf(data && { pricings: [data.cashLocPricingV2] }),
        ...CONSENTS,
        loanName,
        loanPurpose: LoanPurpose.Studies,
      };
    }
    // `order` and `again` ask for the same 5000 and tenor and differ in the loan's name, while
    // `another` asks for 5100.
    return {
      order: await borrow(5000, 'Course'),
      again: await borrow(5000, 'My course'),
      another: await borrow(5100, 'Books'),
      // While the bank reviews the first, it takes no other.
      hasRoom: false,
    };
  }),
  row('SubmitBalanceTransferApplication', applyOnLine(transferApplicationOf(BALANCE_TRANSFER)), async () => {
    async function transfer(amount: number, loanName: string) {
      const { data } = await apolloClient.query({
        query: BalanceTransferPricingV2Document,
        variables: { input: { amount, productType: LocProductType.Bt } },
      });
      // The amount that was priced is also the amount on the bill, so the two have to change
      // together.
      const bill = { merchantNo: '9113', billAccount: '55501234', amount };
      return { ...bill, ...firstPriceOf(data?.balanceTransferPricingV2), ...CONSENTS, loanName };
    }
    return {
      order: await transfer(1000, 'Power'),
      again: await transfer(1000, 'Light'),
      another: await transfer(1100, 'Heat'),
    };
  }),
  row('SubmitApplicationForSplitPurchaseLoan', applyOnLine(splitPurchaseApplication), async () => {
    // Fetched once and shared by both calls of `split`, so positions 0 and 1 point into the same
    // list and name different purchases.
    const { data } = await apolloClient.query({ query: EligiblePurchasesDocument, variables: { input: {} } });
    async function split(position: number) {
      const transactionIds = [data?.eligiblePurchases.items[position]?.transactionId ?? ''];
      const { data: prices } = await apolloClient.query({
        query: SplitPurchaseLoanPricingTableV3Document,
        variables: { input: { transactionIds } },
      });
      const loanName = `Purchase ${position}`;
      return { transactionIds, ...firstPriceOf(prices?.splitPurchaseLoanPricingTableV3), ...CONSENTS, loanName };
    }
    return { order: await split(0), another: await split(1) };
  }),
  row('CreditAccountLimitIncreaseRequest', changeCreditLimit, async () => {
    // Bypasses Apollo's cache, because both new limits are counted from the present one. A limit
    // of 50,000 gives orders for 49,000 and 48,000, so both lower it, whatever the operation's
    // name suggests.
    const { data } = await apolloClient.query({ query: CreditAccountDocument, fetchPolicy: 'no-cache' });
    const limit = data?.creditAccount?.creditLimit ?? 0;
    const order = { accountId: own.credit, creditLimit: limit - 1000 };
    return { order, another: { ...order, creditLimit: limit - 2000 } };
  }),
  row('RepayLoanEarly', repayLoanEarly, async ({ advanceClock }) => {
    // The loans of the rows above are paid out by then.
    await advanceClock({ minutes: 1 });
    const input = { loanStatusesV2: [LoanStatusV2.Active] };
    const { data } = await apolloClient.query({ query: GetCustomerLoansListDocument, variables: { input } });
    // Takes a loan by its position among the active ones and sends back the total the bank has
    // just quoted for that loan.
    async function repay(position: number) {
      const locId = data?.listCustomerLoans.items[position]?.id ?? '';
      const quote = await apolloClient.query({ query: GetLoanEarlyRepaymentAmountDocument, variables: { locId } });
      const { totalAmount = 0 } = quote.data?.loanEarlyRepaymentAmount ?? {};
      return { locId, totalAmount, fromAccountId: own.main };
    }
    // Kept in a variable so that `again` repeats the same loan and total and leaves out only the
    // account that pays.
    const order = await repay(0);
    return { order, again: { ...order, fromAccountId: undefined }, another: await repay(1) };
  }),
  row('TransferPositiveBalance', transferPositiveBalance, async ({ scenario }) => {
    // Awaited before the orders are returned, so the scenario is set by the time they can be sent.
    await scenario('ada', 'credit-overpaid');
    const order = { amount: 100, currency: CurrencyCode.HKD };
    return { order, another: { ...order, amount: 101 } };
  }),
];
