/*
 * Describes how fund purchases and sales are sent and followed up, as two submissions with a
 * common part. The reply to a mutation and a later lookup by request id both go through verdictOf,
 * so an order is judged the same way on either path.
 */
import '#/domain/orders/texts';
import { amountWithCurrency } from '#/components/numbers/money';
import { apolloClient } from '#/core/graphql/apolloClient';
import { refetchActivitiesAndBalances } from '#/core/graphql/refetchActivitiesAndBalances';
import {
  ActivityStatus,
  Event,
  type MutualFundRedemptionInput,
  type MutualFundSubscriptionInput,
} from '#/core/graphql/schema.generated';
import { done, over, processing, refused, type Submission } from '#/core/submission/Submission';
import { MutualFundsErrorCodes } from '../common/MutualFundsErrors';
import {
  CreateMutualFundRedemptionOrderDocument,
  CreateMutualFundSubscriptionOrderDocument,
  type FundOrderFragment,
  MutualFundOrderOfRequestDocument,
} from './orders.generated';

/**
 * The request id is left out because send receives it separately and adds it to the input.
 */
type SubscriptionOrder = Omit<MutualFundSubscriptionInput, 'requestId'>;
type RedemptionOrder = Omit<MutualFundRedemptionInput, 'requestId'>;

/** An order that the fund house has taken on is done, though it is executed later. */
function verdictOf(order: FundOrderFragment | null | undefined) {
  // No order means no verdict, which is not the same as a refusal. Pending, cancelled and rejected
  // orders are told apart below, and an order with any other status counts as done.
  if (!order) return undefined;
  if (order.status === ActivityStatus.Pending) return processing(order);
  if (order.status === ActivityStatus.Cancelled) return over();
  return order.status === ActivityStatus.Rejected ? refused(MutualFundsErrorCodes.Declined) : done(order);
}

/**
 * Finds the order by the request id that send put into the input, so no order id is needed. It
 * reads past the cache, where an older status could be stored.
 */
async function find({ requestId }: { requestId: string }) {
  const { data } = await apolloClient.query({
    query: MutualFundOrderOfRequestDocument,
    variables: { requestId },
    fetchPolicy: 'no-cache',
  });
  return verdictOf(data?.mutualFundOrderOfRequest);
}

const common = {
  find,
  events: [Event.ActivityUpdatedEvent],
  patience: 8000,
  refresh: refetchActivitiesAndBalances,
};

export const buyFund: Submission<SubscriptionOrder, FundOrderFragment> = {
  ...common,
  name: 'CreateMutualFundSubscriptionOrder',
  title: 'order.fund',
  amountOf: ({ amount, currency }) => amountWithCurrency(amount, currency),
  // Fee and day may have changed between two goes.
  tellsApart: {
    isin: true,
    amount: true,
    currency: true,
    tmAccountId: true,
    reviewedFeeRate: false,
    reviewedExecutionDate: false,
  },
  // The request id goes into the input, under which find can look for the order, and into the
  // context of the request as well.
  async send(order, requestId) {
    const { data } = await apolloClient.mutate({
      mutation: CreateMutualFundSubscriptionOrderDocument,
      variables: { input: { ...order, requestId } },
      context: { requestId },
    });
    return verdictOf(data?.createMutualFundSubscriptionOrder);
  },
};

/**
 * A sale is placed in units, so it has no amountOf, and units stand where a purchase has amount
 * and currency.
 */
export const sellFund: Submission<RedemptionOrder, FundOrderFragment> = {
  ...common,
  name: 'CreateMutualFundRedemptionOrder',
  title: 'order.fund',
  tellsApart: { isin: true, units: true, reviewedExecutionDate: false },
  async send(order, requestId) {
    const { data } = await apolloClient.mutate({
      mutation: CreateMutualFundRedemptionOrderDocument,
      variables: { input: { ...order, requestId } },
      context: { requestId },
    });
    return verdictOf(data?.createMutualFundRedemptionOrder);
  },
};
