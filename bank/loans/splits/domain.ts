import { authorise, book } from '../../activities/activities.ts';
import { BankAccounts } from '../../activities/ledger.ts';
import { referenceNumberOf } from '../../activities/listing.ts';
import { languageOf } from '../../content/DomainContent.ts';
import { findLiveCreditAccount } from '../../credit/creditAccounts.ts';
import { currentCustomer } from '../../customer/customer.ts';
import type { Bank } from '../../frame/bank.ts';
import type { Domain, Resolvers } from '../../frame/domain.ts';
import { DAY, later, startOfDay } from '../../frame/time.ts';
import { nextCutOff } from '../../statements/periods.ts';
import { isActive } from '../accounts/loans.ts';
import { tellOfRefundedPurchase } from '../accounts/notifications.ts';
import { submitOnLine } from '../card/submitOnLine.ts';
import { pricingTableOf } from '../pricing/pricingTableOf.ts';
import { TARIFFS } from '../pricing/tariffs.ts';
import {
  eligiblePurchasesOf,
  isInSplit,
  type Purchase,
  pricePurchases,
  splitEligibilityOf,
  splitOf,
  toEligiblePurchase,
  totalOf,
} from './purchases.ts';
import { dueRepaidSplits, fitToDebt, payOutSplit } from './splitDebt.ts';
import {
  dueSettledSplits,
  ownPurchases,
  restatePurchases,
  roomToSplit,
  splitPurchases,
  splittableTogether,
} from './splitPurchase.ts';
import { splitStatement, splittableStatementOf } from './splitStatement.ts';

declare module '../../frame/domain.ts' {
  interface Sources {
    EligiblePurchase: ReturnType<typeof toEligiblePurchase> & { isPaidBack: boolean };
  }
}

const PAGE_SIZE = 20;

const OF_A_BILL = {
  ELIGIBLE: 'ELIGIBLE',
  PENDING_FOR_SPLIT_PURCHASE: 'PENDING',
  USED_FOR_SPLIT_PURCHASE: 'USED',
} as const;

const splittable = {
  splitPurchaseEligibility: (purchase: Purchase, _: unknown, { bank }: { bank: Bank }) =>
    splitEligibilityOf(bank, purchase),
};

const resolvers: Resolvers = {
  EligiblePurchase: {
    name: ({ name }, { locale }) => name[languageOf(locale)],
  },
  Query: {
    eligiblePurchases(_, { input }, context) {
      const { bank } = context;
      const { id } = currentCustomer(context);
      const line = findLiveCreditAccount(bank, id);
      const purchases = eligiblePurchasesOf(bank, id).sort(
        (a, b) => Number(referenceNumberOf(b) === input.startWith) - Number(referenceNumberOf(a) === input.startWith),
      );
      const offset = input.offset ?? 0;
      return {
        items: purchases.slice(offset, offset + PAGE_SIZE).map((purchase) => ({
          ...toEligiblePurchase(purchase),
          isPaidBack: purchase.fromAccountId !== line?.id,
        })),
        totalCount: purchases.length,
        totalAmount: line ? totalOf(splittableTogether(bank, line, purchases)) : 0,
        ...(line ? roomToSplit(bank, line) : { maxOnLine: 0, maxPaidBack: 0 }),
        nextStatementCutOffDate: startOfDay(nextCutOff(bank)),
      };
    },
    splitPurchaseLoanPricingTableV3(_, { input }, context) {
      const purchases = ownPurchases(context.bank, currentCustomer(context).id, input.transactionIds);
      const pricings = TARIFFS.SPLIT_PURCHASE.tenors.map((tenor) => pricePurchases(purchases, tenor));
      return { amount: totalOf(purchases), pricings };
    },
    checkSplitStatementEligibility(_, __, context) {
      const line = findLiveCreditAccount(context.bank, currentCustomer(context).id);
      return { statement: line && splittableStatementOf(context.bank, line) };
    },
    splitStatementPricingV2: (_, { input }) => pricingTableOf('SPLIT_STATEMENT', input.amount),
  },
  Mutation: {
    submitApplicationForSplitPurchaseLoan: (_, { input }, context) =>
      submitOnLine(context, 'SPLIT_PURCHASE', context.requestId, (bank, customerId, confirm) =>
        splitPurchases(bank, customerId, input, confirm, context.requestId ?? undefined),
      ),
    submitApplicationForSplitStatementLoan: (_, { input }, context) =>
      submitOnLine(context, 'SPLIT_STATEMENT', context.requestId, (bank, customerId, confirm) =>
        splitStatement(bank, customerId, input, confirm, context.requestId ?? undefined),
      ),
  },
  ActivityMerchantCardTransaction: splittable,
  ActivityLocalCashWithdrawal: splittable,
  ActivityOverseasCashWithdrawal: splittable,
  ActivityJetcoInterbankTransfer: splittable,
  ActivityInternalPaymentTransaction: splittable,
  ActivityFpsPaymentTransaction: splittable,
  ActivityBillPaymentTransaction: {
    loanType: (payment, _, { bank }) => payment.loanType ?? (isInSplit(bank, payment) ? 'SPLIT_PURCHASE' : undefined),
    locEligibility(payment, _, { bank }) {
      const eligibility = splitEligibilityOf(bank, payment);
      return payment.locEligibility ?? (eligibility && OF_A_BILL[eligibility]);
    },
  },
};

const HARD_CASES = { 'Peak Optical': 1100, 'Canton Cycles': 3300, 'Pebble Audio': 4400, 'Tram Stop Cameras': 5500 };
const SHOPS = ['Kite Sports', 'Paper Crane Books', 'Lotus Kitchenware', 'Star Anise Dining', 'Pier Nine Outfitters'];

function goShopping(bank: Bank, customerId: string) {
  const line = findLiveCreditAccount(bank, customerId);
  if (!line) return;
  const pay = (amount: number) => ({ from: line.id, to: BankAccounts.merchants, unit: 'HKD', amount }) as const;
  const at = (merchant: string) =>
    ({
      __typename: 'ActivityMerchantCardTransaction',
      customerId,
      movement: 'DEBIT',
      category: 'Shopping',
      merchant,
    }) as const;

  for (const round of [0, 1, 2, 3]) {
    for (const [place, shop] of SHOPS.entries()) book(bank, pay(510 + 60 * round + 11 * place), at(shop));
  }
  for (const [shop, amount] of Object.entries(HARD_CASES)) book(bank, pay(amount), at(shop));
  authorise(bank, pay(1880), at('Seaview Hotel'), later(bank.clock.now(), 2 * DAY));
}

export const splits: Domain = {
  name: 'splits',
  schema: new URL('./schema.graphql', import.meta.url),
  resolvers,
  dueWork: (bank) => [...dueSettledSplits(bank), ...dueRepaidSplits(bank)],
  onRefund(bank, purchase) {
    const loan = splitOf(bank, purchase);
    if (loan && isActive(loan)) tellOfRefundedPurchase(bank, loan);
  },
  loanKinds: {
    SPLIT_PURCHASE: { fit: fitToDebt, payOut: payOutSplit, onDecided: restatePurchases },
    SPLIT_STATEMENT: { fit: fitToDebt, payOut: payOutSplit },
  },
  scenarios: [
    {
      name: 'purchases-to-split',
      group: 'Loans',
      description: 'Makes 25 purchases on the credit line: four are hard cases, and one has not settled.',
      apply: (bank, { id }) => goShopping(bank, id),
    },
  ],
};
