/*
 * Connects the fund business to the bank: GraphQL resolvers, work that falls due, practice
 * scenarios and the questions that other domains ask about a customer's investments. Personal
 * queries take the customer from the context, never from the input. Purchases and sales run
 * through executePayment and cancellations through executeOnce; each of them yields just an id,
 * with which the order is then read again from the customer's own orders. The scenarios work by
 * changing bank.state.fundTrading, which the trading status query reads.
 */
import { childrenOf, findActivity, isKind } from '../activities/activities.ts';
import { executePayment } from '../activities/executePayment.ts';
import { currentCustomer } from '../customer/customer.ts';
import type { Bank } from '../frame/bank.ts';
import type { Context, Domain, Resolvers, Scenario } from '../frame/domain.ts';
import { executeOnce } from '../frame/executeOnce.ts';
import { findFund } from './catalogue.ts';
import { content } from './content.ts';
import { dividendsPaidTo, dueDividends, lastDividendOf } from './dividends.ts';
import { writeFundDocument } from './documents.ts';
import { fundBlockagesOf, OPEN_FOR_TRADING, orderBlockagesOf, type ServiceStatus } from './gates.ts';
import { describeHolding, type FundHolding, findFundHolding, fundHoldingsOf } from './holdings.ts';
import { currentNavOf, navHistoryOf, returnOver, yearlyReturnsOf } from './navs.ts';
import { type FundOrder, fundOrdersOf, isOpen, ownFundOrder } from './orderBook.ts';
import { cancelFundOrder, dueFundOrders, openSubscriptionsOf, redeem, subscribe } from './orders.ts';
import { breakdownsOf } from './portfolios.ts';
import { describeFund, describeProduct } from './products.ts';
import { refusal } from './refusal.ts';
import { publishedSchedule, scheduleOf } from './schedule.ts';
import { describeGroup, searchFunds } from './search.ts';
import { seed } from './seed.ts';
import { texts } from './texts.ts';

declare module '../frame/domain.ts' {
  interface Sources {
    MutualFundOrder: FundOrder;
  }
}

const customerIdOf = (context: Context) => currentCustomer(context).id;

const describeOwnHolding = ({ bank }: Context, customerId: string, holding: FundHolding) => ({
  ...describeHolding(bank, holding),
  // A function, so that GraphQL sums the dividends only when a query asks for this field.
  totalDividends: () => dividendsPaidTo(bank, customerId, holding.fund),
});

/**
 * Takes the id of the order, unlike cancelling, which is given the id of its activity. The
 * customer is part of the lookup, so an id alone doesn't open somebody else's order.
 */
const orderById = (context: Context, id: string) =>
  ownFundOrder(context.bank, customerIdOf(context), (order) => order.id === id);

function performanceOf(bank: Bank, isin: string) {
  const fund = findFund(isin);
  const over = (period: Parameters<typeof returnOver>[2]) => returnOver(bank, fund, period);
  const ratioOver = (period: Parameters<typeof returnOver>[2]) => {
    // returnOver gives per cent and the ratios want a fraction, so 7.5 becomes 0.075. A Decimal is
    // an object and therefore truthy even at zero: a flat period keeps its ratio, and only a
    // missing return gives null.
    const annualizedReturn = over(period)?.div(100);
    return annualizedReturn ? { annualizedReturn } : null;
  };
  return {
    asOf: currentNavOf(bank, fund)?.date,
    performances: {
      oneMonth: over('ONE_MONTH'),
      threeMonths: over('THREE_MONTHS'),
      sixMonths: over('SIX_MONTHS'),
      yearToDate: over('YEAR_TO_DATE'),
      oneYear: over('ONE_YEAR'),
      yearlyReturns: yearlyReturnsOf(bank, fund),
    },
    ratios: { threeYears: ratioOver('THREE_YEARS'), fiveYears: ratioOver('FIVE_YEARS') },
    lastDividend: lastDividendOf(bank, fund),
  };
}

const AGREEMENT = { EN: 'Fund investment agreement', ZH: '基金投資協議' };

/** Given with the first order. */
function agreementsOf(bank: Bank, customerId: string) {
  // Acceptance isn't stored by itself: its time is the timestamp of the activity behind the first
  // order listed. A customer without orders has no such time, and so no agreement.
  const [first] = fundOrdersOf(bank, customerId);
  const acceptedAt = findActivity(bank, first?.activityId)?.timestamp;
  return acceptedAt ? [{ id: 'funds', title: AGREEMENT, acceptedAt }] : [];
}

const resolvers: Resolvers = {
  Query: {
    mutualFundTradingStatus: (_, __, context) => ({
      serviceStatus: context.bank.state.fundTrading.status,
      orderBlockages: { blockageList: orderBlockagesOf(context.bank, customerIdOf(context)) },
    }),
    mutualFundsTradingBlockageByIsin: (_, { input }, context) =>
      fundBlockagesOf(context.bank, customerIdOf(context), findFund(input.isin)),
    // This is the schedule for an order that would be placed now; the settlementDate of
    // MutualFundOrder below is worked out from the order itself.
    mutualFundOrderSchedule: (_, { input }, { bank }) =>
      publishedSchedule(findFund(input.isin), scheduleOf(bank, input.orderSide)),
    mutualFundSearchResults: (_, { input }, { bank }) => ({ fundGroupList: searchFunds(bank, input) }),
    mutualFundGroupDetails: (_, { isin }, { bank }) => describeGroup(bank, findFund(isin).group),
    fundProduct: (_, { isin }, context) => describeProduct(context.bank, customerIdOf(context), findFund(isin)),
    fundPerformance: (_, { isin }, { bank }) => performanceOf(bank, isin),
    fundNavHistory: (_, { isin, from }, { bank }) => ({
      isin,
      currentNav: currentNavOf(bank, findFund(isin)),
      points: navHistoryOf(bank, findFund(isin), from),
    }),
    fundBreakdowns: (_, { isin }, { bank }) => breakdownsOf(bank, findFund(isin)),
    fundDocument: (_, { isin, type }) => writeFundDocument(findFund(isin), type),
    mutualFundHolding(_, { isin }, context) {
      const customerId = customerIdOf(context);
      const holding = findFundHolding(context.bank, customerId, isin);
      // A fund that isn't held passes straight through as an empty answer, as there is nothing to
      // describe.
      return holding && describeOwnHolding(context, customerId, holding);
    },
    mutualFundHoldingList(_, { input: { size, page } }, context) {
      const customerId = customerIdOf(context);
      // Holdings are described before they are sorted, because the order goes by the fundValueHkd
      // that describing adds. Values in different currencies couldn't be compared directly.
      const holdings = fundHoldingsOf(context.bank, customerId)
        .map((holding) => describeOwnHolding(context, customerId, holding))
        .sort((a, b) => b.fundValueHkd.cmp(a.fundValueHkd));
      // Pages count from 0: a size of 20 and page 1 give the holdings at 20 to 39. Without a size,
      // or with 0, the whole list comes back and the page is ignored.
      return { fundHoldings: size ? holdings.slice(page * size, (page + 1) * size) : holdings };
    },
    // Finds an order by the id that the app chose for its request, which works even when the app
    // never received the answer with the order's own id.
    mutualFundOrderOfRequest: (_, { requestId }, context) =>
      fundOrdersOf(context.bank, customerIdOf(context)).find((order) => order.requestId === requestId),
    mutualFundInvestmentAgreements: (_, __, context) => agreementsOf(context.bank, customerIdOf(context)),
  },
  Mutation: {
    async createMutualFundSubscriptionOrder(_, { input }, context) {
      // Sending the same requestId again leads to the same order instead of a second one, so the
      // id must stay the same when a request is retried.
      const { id } = await executePayment(context, {
        operation: 'createMutualFundSubscriptionOrder',
        requestId: input.requestId,
        amount: input.amount,
        knownRefusal: () => refusal('DECLINED'),
        // The input calls the account tmAccountId while subscribe expects accountId, hence the
        // renaming after the spread. Only the id is handed back, and the order is read afresh
        // below.
        execute: ({ bank, customer, pending }) => ({
          id: subscribe(bank, customer.id, { ...input, accountId: input.tmAccountId, pending }).id,
        }),
      });
      return orderById(context, id);
    },
    async createMutualFundRedemptionOrder(_, { input }, context) {
      // The amount given here is a number of units, not money, since a sale is ordered in units.
      const { id } = await executePayment(context, {
        operation: 'createMutualFundRedemptionOrder',
        requestId: input.requestId,
        amount: input.units,
        knownRefusal: () => refusal('DECLINED'),
        execute: ({ bank, customer, pending }) => ({ id: redeem(bank, customer.id, { ...input, pending }).id }),
      });
      return orderById(context, id);
    },
    cancelMutualFundOrder(_, { input: { requestId, activityId } }, context) {
      const customerId = customerIdOf(context);
      // Runs without awaiting, unlike the two payments above. The requestId belongs to this
      // customer and operation.
      const { id } = executeOnce(context.bank, { customerId, operation: 'cancelMutualFundOrder', requestId }, () => ({
        id: cancelFundOrder(context.bank, customerId, activityId).id,
      }));
      return orderById(context, id);
    },
  },
  MutualFundOrder: {
    orderSide: ({ side }) => side,
    currency: ({ isin }) => findFund(isin).currency,
    settlementDate: (order) => publishedSchedule(findFund(order.isin), order).settlementDate,
  },
  ActivityMutualFundOrder: {
    // The customer comes from the activity itself, so the order is looked up under the one it was
    // booked for.
    mutualFundTransaction({ customerId, fundOrderId }, _, { bank }) {
      const order = ownFundOrder(bank, customerId, ({ id }) => id === fundOrderId);
      const fund = findFund(order.isin);
      return {
        order: {
          ...publishedSchedule(fund, order),
          side: order.side,
          quantity: order.units,
          price: order.price,
          fee: order.fee,
          triggeredType: order.ruleId ? 'RECURRING_RULE' : null,
          orderCutOffTime: order.placementTime,
        },
        product: describeFund(fund),
      };
    },
  },
  ActivityMutualFundCorePortfolio: {
    // The children are the activities that groupAsInstruction placed under the instruction; the
    // filter narrows them to fund orders.
    corePortfolioTransaction: (instruction, _, { bank }) => ({
      order: { instructionType: instruction.instructionType },
      fundOrders: childrenOf(bank, instruction).filter(isKind('ActivityMutualFundOrder')),
    }),
  },
  ActivityMutualFundDividend: {
    mutualFundDividend: ({ isin }) => ({ product: describeFund(findFund(isin)) }),
  },
};

const setTrading = (name: string, description: string, status: ServiceStatus): Scenario => ({
  name,
  group: 'Investments',
  description,
  // Replaces the status for the whole bank, whichever customer the scenario was chosen for.
  apply(bank) {
    bank.state.fundTrading.status = status;
  },
});

export const funds: Domain = {
  name: 'funds',
  schema: new URL('./schema.graphql', import.meta.url),
  seed,
  resolvers,
  texts,
  content,
  // The two answers overlap in time. A purchase still open counts as an order but brings no
  // holding yet; a sale of all units ends the holding at execution, while its order counts until
  // it settles.
  investmentsOf: (bank, customerId) => ({
    isInvested: fundHoldingsOf(bank, customerId).length > 0,
    // A sale that has not settled still has money to bring.
    hasOpenOrders: fundOrdersOf(bank, customerId).some((order) => isOpen(order) || order.status === 'EXECUTED'),
  }),
  // Only open purchases depend on being allowed to buy; for other kinds this domain names nothing.
  dependents: (bank, { kind, customerId }) => (kind === 'buying' ? openSubscriptionsOf(bank, customerId) : []),
  dueWork: (bank) => [...dueFundOrders(bank), ...dueDividends(bank)],
  scenarios: [
    setTrading('funds-closed', 'Fund trading is closed for everybody.', { tradingAllowed: false, bcpTriggered: false }),
    setTrading('funds-emergency', 'Fund trading is closed for everybody by the continuity plan.', {
      tradingAllowed: false,
      bcpTriggered: true,
    }),
    setTrading('funds-open', 'Fund trading is open.', OPEN_FOR_TRADING),
    {
      name: 'fund-buying-blocked',
      group: 'Investments',
      description: 'The account is under review: no fund may be bought.',
      // Sets the list anew, so earlier blockages of this customer are dropped. It names BUY alone
      // and leaves sales out.
      apply(bank, { id }) {
        bank.state.fundTrading.blockages[id] = [{ orderSides: ['BUY'], reasonCode: 'ACCOUNT_UNDER_REVIEW' }];
      },
    },
  ],
};
