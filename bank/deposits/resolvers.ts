import { currentCustomer } from '../customer/customer.ts';
import { writePdf } from '../documents/writePdf.ts';
import type { Context, Resolvers } from '../frame/domain.ts';
import type { TimeDepositProductFilter } from '../frame/schema.generated.ts';
import { dayOf, daysBetween, startOfDay } from '../frame/time.ts';
import { membershipsOf } from '../rewards/memberships.ts';
import { adviceOf, referenceNumberOf } from './advice.ts';
import { changeRenewal, closeTimeDeposit, closureOfRequest, openedDeposit, simulateClosure } from './earlyClosure.ts';
import { enrolInCampaign } from './enrolInCampaign.ts';
import { isExchangeOffer } from './exchangeOffer.ts';
import { newFundsOf } from './newFunds.ts';
import { openTimeDeposit } from './openTimeDeposit.ts';
import { offerOf, PRODUCTS } from './products.ts';
import { CAMPAIGNS, type Enrolment, enrolmentsOf, NEW_FUNDS_SEGMENT, rewardOf } from './ramplet.ts';
import { hasRoomForDeposit, type TimeDeposit, timeDepositsOf } from './timeDeposits.ts';

const FLIGHTS = [
  { city: 'Taipei', cityTC: '台北', countryCode: 'TW', economy: 7500, business: 16000 },
  { city: 'Bangkok', cityTC: '曼谷', countryCode: 'TH', economy: 9000, business: 27000 },
  { city: 'Seoul', cityTC: '首爾', countryCode: 'KR', economy: 9000, business: 27000 },
  { city: 'Tokyo', cityTC: '東京', countryCode: 'JP', economy: 12500, business: 32000, firstClass: 50000 },
  { city: 'Sydney', cityTC: '悉尼', countryCode: 'AU', economy: 20000, business: 58000, firstClass: 90000 },
  { city: 'London', cityTC: '倫敦', countryCode: 'GB', economy: 27000, business: 84000, firstClass: 125000 },
];

interface StatusFilter {
  filter?: { statuses?: string[] | null } | null;
}

const withStatus = <Item extends { status: string }>(items: Item[], { filter }: StatusFilter) =>
  items.filter(({ status }) => filter?.statuses?.includes(status) ?? true);

function catalogue(_: unknown, { filter }: { filter?: TimeDepositProductFilter | null }, context: Context) {
  const { bank } = context;
  const { id } = currentCustomer(context);
  const { referenceBalanceAmount, newFundsAmount } = newFundsOf(bank, id, 'HKD');
  // Nobody is to exchange money for a deposit that is then refused.
  const products = hasRoomForDeposit(bank, id) ? PRODUCTS : PRODUCTS.filter((product) => !isExchangeOffer(product));
  return {
    products: filter?.status === 'INACTIVE' ? [] : products.map((product) => offerOf(bank, id, product)),
    referenceBalance: referenceBalanceAmount,
    newFundBalance: newFundsAmount,
  };
}

declare module '../frame/domain.ts' {
  interface Sources {
    TimeDepositAccount: TimeDeposit;
    CasaNewFundEnrolment: Enrolment;
  }
}

export const resolvers: Resolvers = {
  Query: {
    timeDepositProducts: catalogue,
    timeDepositProductsV5: catalogue,
    timeDepositOfRequest: (_, { requestId }, context) =>
      timeDepositsOf(context.bank, currentCustomer(context).id).find((deposit) => deposit.requestId === requestId),
    customerTimeDepositSegmentV5: (_, __, context) => ({
      segmentId: membershipsOf(context.bank, currentCustomer(context).id).kivPlusPlan ? 'F' : 'A',
    }),
    timeDepositAdviceV5(_, { accountId }, context) {
      const customer = currentCustomer(context);
      return writePdf(adviceOf(customer, openedDeposit(context.bank, customer.id, accountId)));
    },
    timeDepositClosureOfRequest: (_, { requestId }, context) =>
      closureOfRequest(context.bank, currentCustomer(context).id, requestId),
    casaNewFundEnrolmentOfRequest: (_, { requestId }, context) =>
      enrolmentsOf(context.bank, currentCustomer(context).id).find((enrolment) => enrolment.requestId === requestId),
    zephyrFlightsV6: () => FLIGHTS,
    casaNewFundCampaignV6: (_, args) => withStatus(Object.values(CAMPAIGNS), args),
    casaNewFundCampaignEnrolmentsV6: (_, args, context) =>
      withStatus(enrolmentsOf(context.bank, currentCustomer(context).id), args),
  },
  Mutation: {
    openTimeDeposit: (_, { input }, context) => openTimeDeposit(context, input),
    updateTimeDepositAccountRenewalStrategyV5: (_, { input }, context) =>
      changeRenewal(context.bank, currentCustomer(context).id, input),
    closeTimeDepositSimulationV5: (_, { input }, context) =>
      simulateClosure(context.bank, currentCustomer(context).id, input.accountId),
    closeTimeDeposit: (_, { input }, context) => closeTimeDeposit(context, input),
    enrolCasaNewFundCampaignV6: (_, { input }, context) => enrolInCampaign(context, input),
  },
  Customer: {
    casaNewFundCustomerSegmentV6: () => NEW_FUNDS_SEGMENT,
    timeDepositAccountsV5: (customer, args, { bank }) => withStatus(timeDepositsOf(bank, customer.id), args),
    newFundsByDenominations: (customer, { input }, { bank }) =>
      input.denominations.map((currency) => newFundsOf(bank, customer.id, currency)),
  },
  CasaNewFundEnrolment: {
    rewardAmount: (enrolment) => rewardOf(enrolment),
    earnedAmount: (enrolment, _, { bank }) =>
      rewardOf(enrolment, daysBetween(dayOf(enrolment.enrolledAt), bank.clock.today())),
  },
  TimeDepositAccount: {
    referenceNumber: referenceNumberOf,
    startDate: (deposit) => startOfDay(deposit.startDay),
    maturityDate: (deposit) => startOfDay(deposit.maturityDay),
  },
};
