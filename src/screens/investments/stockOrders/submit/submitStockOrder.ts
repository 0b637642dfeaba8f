import { apolloClient } from '#/core/graphql/apolloClient';
import type {
  InvestmentOrderChangeItemInput,
  InvestmentOrderDirection,
  InvestmentOrderTerm,
  InvestmentOrderType,
} from '#/core/graphql/schema.generated';
import { done, type Submission } from '#/core/submission/Submission';
import { refetchActivitiesAndBalances } from '#/screens/accounts/data/refetchActivitiesAndBalances';
import {
  ConfirmInvestmentOrderDocument,
  InvestmentOrderOfRequestDocument,
  type InvestmentOrderPreviewFragment,
} from '../../common/orders.generated';
import { ModifyInvestmentOrderDocument } from './orderChange.generated';

/** What the customer chose: shares or money, and a limit unless the market's price was left in its field. */
export type ChosenTerms = { shares?: number; money?: number; priceLimit?: number };

export type StockOrder = {
  /** The preview that is confirmed, or the open order that changes. */
  orderId: string;
  ric: string;
  orderDirection: InvestmentOrderDirection;
  orderType: InvestmentOrderType;
  sharesQuantity: number;
  priceLimit?: number;
  chosen: ChosenTerms;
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
  return data && done(undefined);
}

/** A new order, which the bank has previewed, or the change of an open one. The result is the new order. */
export const submitStockOrder: Submission<StockOrder, InvestmentOrderPreviewFragment | undefined> = {
  name: 'ConfirmInvestmentOrder',

  // A change belongs to its order. A new order is previewed at every go, and what was not chosen moves with the price.
  identify: (order) => {
    if (order.changeItems) return order;
    const { orderId, sharesQuantity, priceLimit, ...terms } = order;
    return terms;
  },

  async send(order, requestId) {
    if (order.changeItems) return changeOrder(order, requestId);
    const { data } = await apolloClient.mutate({
      mutation: ConfirmInvestmentOrderDocument,
      variables: { input: { requestId, orderId: order.orderId } },
      context: { requestId },
    });
    return data && done(data.confirmInvestmentOrder);
  },

  async find({ order, requestId }) {
    // Sending a change again does no harm, and tells what became of it.
    if (order.changeItems) return undefined;
    const { data } = await apolloClient.query({
      query: InvestmentOrderOfRequestDocument,
      variables: { requestId },
      fetchPolicy: 'no-cache',
    });
    return data?.investmentOrderOfRequest && done(data.investmentOrderOfRequest);
  },

  refresh: refetchActivitiesAndBalances,
};
