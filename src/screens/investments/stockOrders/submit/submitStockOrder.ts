import { apolloClient } from '#/core/graphql/apolloClient';
import type {
  InvestmentOrderChangeItemInput,
  InvestmentOrderDirection,
  InvestmentOrderTerm,
  InvestmentOrderType,
} from '#/core/graphql/schema.generated';
import { done, type Submission } from '#/core/submission/Submission';
import { refetchActivitiesAndBalances } from '#/screens/accounts/data/refetchActivitiesAndBalances';
import { ConfirmInvestmentOrderDocument, InvestmentOrderOfRequestDocument } from '../../common/orders.generated';
import { ModifyInvestmentOrderDocument } from './orderChange.generated';

export type StockOrder = {
  /** The preview that is confirmed, or the open order that changes. */
  orderId: string;
  ric: string;
  orderDirection: InvestmentOrderDirection;
  orderType: InvestmentOrderType;
  sharesQuantity: number;
  priceLimit?: number;
  orderTerm?: InvestmentOrderTerm;
  /** A day. */
  expiryDate?: string;
  /** Of an open order. */
  changeItems?: InvestmentOrderChangeItemInput[];
};

async function changeOrder({ orderId, changeItems = [], orderTerm, expiryDate }: StockOrder, requestId: string) {
  const { data } = await apolloClient.mutate({
    mutation: ModifyInvestmentOrderDocument,
    variables: {
      input: {
        requestId,
        orderId,
        changeItems: changeItems.length > 0 ? changeItems : undefined,
        orderTerm,
        expiryDate,
      },
    },
    context: { requestId },
  });
  return data && done({ id: data.modifyInvestmentOrder.id });
}

/** A new order, which the bank has previewed, or the change of an open one. */
export const submitStockOrder: Submission<StockOrder, { id: string }> = {
  name: 'ConfirmInvestmentOrder',

  // Each preview has an id of its own. A change belongs to its order.
  identify: ({ orderId, ...order }) => (order.changeItems ? { orderId, ...order } : order),

  async send(order, requestId) {
    if (order.changeItems) return changeOrder(order, requestId);
    const { data } = await apolloClient.mutate({
      mutation: ConfirmInvestmentOrderDocument,
      variables: { input: { requestId, orderId: order.orderId } },
      context: { requestId },
    });
    return data && done({ id: data.confirmInvestmentOrder.id });
  },

  async find({ order, requestId }) {
    // Sending a change again does no harm, and tells what became of it.
    if (order.changeItems) return undefined;
    const { data } = await apolloClient.query({
      query: InvestmentOrderOfRequestDocument,
      variables: { requestId },
      fetchPolicy: 'no-cache',
    });
    return data?.investmentOrderOfRequest && done({ id: data.investmentOrderOfRequest.id });
  },

  refresh: refetchActivitiesAndBalances,
};
