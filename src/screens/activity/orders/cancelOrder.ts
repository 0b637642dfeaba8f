import '#/domain/orders/texts';
import { apolloClient } from '#/core/graphql/apolloClient';
import { refetchActivitiesAndBalances } from '#/core/graphql/refetchActivitiesAndBalances';
import { ActivityInvestmentOrderStatus, ActivityStatus } from '#/core/graphql/schema.generated';
import { done, type Submission } from '#/core/submission/Submission';
import {
  CancelInvestmentOrderDocument,
  InvestmentOrderActivityDocument,
} from '#/domain/investments/orders/orderChange.generated';
import { ActivityStatusOfDocument, CancelMutualFundOrderDocument } from './cancelOrder.generated';

const ENDED: readonly ActivityInvestmentOrderStatus[] = [
  ActivityInvestmentOrderStatus.Cancelled,
  ActivityInvestmentOrderStatus.Cancelling,
];

/** Of a stock or a virtual asset. Cancelling twice does no harm. */
export const cancelInvestmentOrder: Submission<{ orderId: string }, { id: string }> = {
  name: 'CancelInvestmentOrder',
  title: 'order.cancelOrder',
  tellsApart: { orderId: true },
  hasNoRequestId: true,
  async send({ orderId }) {
    const { data } = await apolloClient.mutate({ mutation: CancelInvestmentOrderDocument, variables: { orderId } });
    return data && done({ id: data.cancelInvestmentOrder.id });
  },
  async find({ order: { orderId } }) {
    const { data } = await apolloClient.query({
      query: InvestmentOrderActivityDocument,
      variables: { id: orderId },
      fetchPolicy: 'no-cache',
    });
    const order = data?.investmentOrder;
    return order && ENDED.includes(order.status) ? done({ id: order.id }) : undefined;
  },
  refresh: refetchActivitiesAndBalances,
};

export const cancelFundOrder: Submission<{ activityId: string }, { id: string }> = {
  name: 'CancelMutualFundOrder',
  title: 'order.cancelOrder',
  tellsApart: { activityId: true },
  isDoneOnce: true,
  async send({ activityId }, requestId) {
    const { data } = await apolloClient.mutate({
      mutation: CancelMutualFundOrderDocument,
      variables: { input: { requestId, activityId } },
      context: { requestId },
    });
    return data && done({ id: data.cancelMutualFundOrder.id });
  },
  async find({ order: { activityId } }) {
    const { data } = await apolloClient.query({
      query: ActivityStatusOfDocument,
      variables: { activityId },
      fetchPolicy: 'no-cache',
    });
    const activity = data?.customer.activity;
    return activity?.status === ActivityStatus.Cancelled ? done({ id: activity.id }) : undefined;
  },
  refresh: refetchActivitiesAndBalances,
};
