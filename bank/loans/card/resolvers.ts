import { Decimal } from 'decimal.js';
import { sum } from '../../activities/ledger.ts';
import { fitSignUpLoan } from '../../credit/applying/signUpLoan.ts';
import { type CreditAccount, findLiveCreditAccount, maySpend } from '../../credit/creditAccounts.ts';
import { currentCustomer } from '../../customer/customer.ts';
import { forbidden, invalidInput } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import type { Context, Resolvers } from '../../frame/domain.ts';
import type { BatchPricingInput, LocProductType } from '../../frame/schema.generated.ts';
import { toLoanDetails } from '../accounts/answers.ts';
import { closureCostOf, earlyRepaymentQuoteOf } from '../accounts/earlyRepayment.ts';
import { outstandingPrincipalOf, takenNamesOf } from '../accounts/loans.ts';
import { loansToTopUp, obstaclesTo } from '../borrowing/mayBorrow.ts';
import { monthlyIncomeOf } from '../borrowing/roomToBorrow.ts';
import { TARIFFS } from '../pricing/tariffs.ts';
import { boostStatusOf, borrowerOf, debtStatusOf, declareDebts } from './borrowers.ts';
import { capacityOf } from './capacity.ts';
import { submitCashLoan } from './cashLoans.ts';
import { eligibilityOf } from './eligibility.ts';
import { offersOf } from './offers.ts';
import { CASH_REBATE, priceCashLoan, REBATE_TIERS } from './rebates.ts';

const USUAL_TENORS = [3, 6, 12, 18, 24, 36, 48, 60];
const DEFAULT_TENOR = 12;

const lineOf = (context: Context) => findLiveCreditAccount(context.bank, currentCustomer(context).id);

function ownLine(context: Context, id: string) {
  const line = lineOf(context);
  if (line?.id !== id) throw forbidden('credit account');
  return line;
}

const capacityFor = (bank: Bank, line: CreditAccount, productType?: LocProductType | null) =>
  productType === 'TOP_UP'
    ? capacityOf(bank, line, 'TOP_UP', loansToTopUp(bank, line.customerId))
    : capacityOf(bank, line, 'CASH');

function rangeOf(bank: Bank, line: CreditAccount, kind: 'CASH' | 'TOP_UP', refinanced = new Decimal(0)) {
  const capacity = capacityFor(bank, line, kind);
  return {
    min: refinanced.plus(capacity.minAmount).toNearest(1_000, Decimal.ROUND_UP),
    max: capacity.maxAmountToBorrowWithBoost,
    minTenor: Math.min(...TARIFFS[kind].tenors),
    maxTenor: Math.max(...TARIFFS[kind].tenors),
    defaultTenor: DEFAULT_TENOR,
    tenors: USUAL_TENORS,
    maxMonthlyRepayment: capacity.maxMonthlyRepayment,
    monthlyIncome: monthlyIncomeOf(bank, line.customerId),
  };
}

const batchOf = (bank: Bank, customerId: string, kind: 'CASH' | 'TOP_UP', { amount, tenors }: BatchPricingInput) => ({
  pricings: (tenors ?? USUAL_TENORS).map((tenor) => priceCashLoan(bank, customerId, { kind, amount, tenor })),
});

function boostOf(bank: Bank, { customerId }: CreditAccount) {
  const boost = boostStatusOf(bank, customerId);
  // Nobody whom the bank would refuse reads how much they could borrow. A loan that is open may still need the boost.
  const isRefused = obstaclesTo(bank, customerId, 'CASH').some(
    (obstacle) => obstacle !== 'PENDING_CASH_LOAN_UNDER_REVIEW' && obstacle !== 'TOO_MANY_LOANS',
  );
  return { eligible: boost !== undefined && !isRefused, status: boost };
}

const ownOffers = (context: Context) => offersOf(context.bank, currentCustomer(context).id);

/** One that is open waits unseen for as long as something keeps its customer from taking it. */
const shownOffers = (context: Context) =>
  ownOffers(context).filter(
    ({ customerId, productType, status }) =>
      status !== 'ACTIVE' || obstaclesTo(context.bank, customerId, productType).length === 0,
  );

const canTopUp = (bank: Bank, customerId: string) => loansToTopUp(bank, customerId).length > 0;

export const resolvers: Resolvers = {
  Query: {
    locWhitelistedCustomer(_, __, context) {
      const line = lineOf(context);
      const mayBorrow = line !== undefined && maySpend(line);
      return { cash: mayBorrow, splitPurchase: mayBorrow };
    },
    cashLoanAmount(_, __, context) {
      const line = lineOf(context);
      return line && rangeOf(context.bank, line, 'CASH');
    },
    topupStaticRange(_, __, context) {
      const { bank } = context;
      const line = lineOf(context);
      const loans = loansToTopUp(bank, currentCustomer(context).id);
      if (!line || loans.length === 0) return null;
      const remainingPrincipal = sum(loans.map(outstandingPrincipalOf));
      return {
        range: rangeOf(bank, line, 'TOP_UP', remainingPrincipal),
        remainingPrincipal,
        closureCost: sum(loans.map((loan) => closureCostOf(bank, loan))),
        loans: loans.map(toLoanDetails),
        earlyClosureFees: loans.map((loan) => ({ name: loan.name, ...earlyRepaymentQuoteOf(bank, loan) })),
      };
    },
    cashLoanMaxLoanAmountForTenors(_, { productType }, context) {
      const line = lineOf(context);
      return line ? capacityFor(context.bank, line, productType) : { loanAmounts: [] };
    },
    getLoanAboveLineByAccountId(_, { id, productType }, context) {
      const { bank } = context;
      const line = ownLine(context, id);
      const securedDebtStatus = debtStatusOf(bank, line.customerId);
      return { ...capacityFor(bank, line, productType), ...boostOf(bank, line), securedDebtStatus };
    },
    cashLocRangedBatchPricingV2: (_, { input }, context) =>
      batchOf(context.bank, currentCustomer(context).id, 'CASH', input),
    cashLocPricingV2: (_, { input }, context) =>
      priceCashLoan(context.bank, currentCustomer(context).id, { ...input, kind: 'CASH' }),
    getEligiblePromotions: (_, { input }, context) =>
      input.productTypes.includes('CASH') && borrowerOf(context.bank, currentCustomer(context).id).hasRebate
        ? [{ promotionId: CASH_REBATE, promotionDetails: { cashRebateRewardTable: { tiers: REBATE_TIERS } } }]
        : [],
    unavailableLoanNames: (_, __, context) => ({ names: takenNamesOf(context.bank, currentCustomer(context).id) }),
    securedDebtStatus: (_, __, context) => debtStatusOf(context.bank, currentCustomer(context).id),
    getLoanOffers: (_, { input }, context) =>
      shownOffers(context).filter(
        ({ status, origin }) =>
          (input?.statuses?.includes(status) ?? true) && (input?.origins?.includes(origin) ?? true),
      ),
    getSingleLoanOffer: (_, __, context) => shownOffers(context).findLast(({ status }) => status === 'ACTIVE'),
    loanOffer(_, { loanOfferId }, context) {
      const offer = ownOffers(context).find(({ id }) => id === loanOfferId);
      if (!offer) throw forbidden('offer');
      return offer;
    },
  },
  Mutation: {
    submitCashLoanApplication: (_, { input }, context) => submitCashLoan(context, 'CASH', input),
    submitTopUpLoanApplication: (_, { input }, context) => submitCashLoan(context, 'TOP_UP', input),
    declareSecuredDebt(_, { input }, context) {
      const line = ownLine(context, input.creditAccountId);
      const { customerId } = line;
      const secured = input.totalMonthlyRepaymentAmount;
      // What the form did not ask for stays as it was declared.
      const declared = borrowerOf(context.bank, customerId).debts?.unsecured ?? 0;
      const unsecured = new Decimal(input.unsecuredMonthlyRepaymentAmount ?? declared);
      if (secured.lt(0) || unsecured.lt(0)) throw invalidInput('A repayment cannot be below zero.');
      declareDebts(context.bank, customerId, secured, unsecured);
      const { min, max } = rangeOf(context.bank, line, 'CASH');
      fitSignUpLoan(context.bank, customerId, min.lte(max));
      return debtStatusOf(context.bank, customerId);
    },
    confirmEmploymentDetails(_, __, context) {
      borrowerOf(context.bank, currentCustomer(context).id).isEmploymentOutdated = false;
      return true;
    },
  },
  Customer: {
    getCustomerLoanEligibilityCheck: ({ id }, { input }, { bank }) => ({
      cashLoanEligibility: input.loanTypes.includes('CASH') ? eligibilityOf(bank, id, 'CASH') : null,
      cashLoanTopupEligibility: input.includeCashLoanTopup ? eligibilityOf(bank, id, 'TOP_UP') : null,
    }),
    topupLocBatchPricingV2: ({ id }, { input }, { bank }) =>
      canTopUp(bank, id) ? batchOf(bank, id, 'TOP_UP', input) : null,
    topupLocPricingV2: ({ id }, { input }, { bank }) =>
      canTopUp(bank, id) ? priceCashLoan(bank, id, { ...input, kind: 'TOP_UP' }) : null,
  },
  CreditAccount: {
    loanAboveLineDetails: (line, _, { bank }) => ({
      ...boostOf(bank, line),
      maximumTenorForMaximumExposure: Math.max(...TARIFFS.CASH.tenors),
    }),
  },
};
