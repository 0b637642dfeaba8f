import '#/domain/orders/texts';
import { apolloClient } from '#/core/graphql/apolloClient';
import { refetchActivitiesAndBalances } from '#/core/graphql/refetchActivitiesAndBalances';
import type {
  InvestmentOrderChangeItemInput,
  InvestmentOrderDirection,
  InvestmentOrderTerm,
  InvestmentOrderType,
} from '#/core/graphql/schema.generated';
import { done, type Submission } from '#/core/submission/Submission';
import { ModifyInvestmentOrderDocument } from '#/domain/investments/orders/orderChange.generated';
import {
  ConfirmInvestmentOrderDocument,
  InvestmentOrderOfRequestDocument,
  type InvestmentOrderPreviewFragment,
} from '#/domain/investments/orders/orders.generated';
import { verdictOfOrder } from '../../common/placedOrder';

/** What the customer entered: shares or money. */
export type EnteredSize = { shares: number } | { money: number };

export type StockOrder = {
  /** The preview that is confirmed, or the open order that changes. */
  orderId: string;
  ric: string;
  orderDirection: InvestmentOrderDirection;
  orderType: InvestmentOrderType;
  sharesQuantity: number;
  priceLimit?: number;
  entered: EnteredSize;
  orderTerm?: InvestmentOrderTerm;
  /** A day. */
  expiryDate?: string;
  /** Of an open order. */
  changeItems?: InvestmentOrderChangeItemInput[];
  /** Of a change. */
  reviewedFees?: number;
  reviewedDay?: string;
};

async function changeOrder(
  { orderId, changeItems = [], orderTerm, expiryDate, reviewedFees, reviewedDay, ...left }: StockOrder,
  requestId: string,
) {
  const { data } = await apolloClient.mutate({
    mutation: ModifyInvestmentOrderDocument,
    variables: {
      input: {
        requestId,
        orderId,
        changeItems: changeItems.length > 0 ? changeItems : undefined,
        orderTerm,
        expiryDate,
        reviewedFees,
        reviewedDay,
        reviewedShares: left.sharesQuantity,
        reviewedLimit: left.priceLimit,
      },
    },
    context: { requestId },
  });
  return data && done(undefined);
}

const ofChange = (value: unknown, { changeItems }: StockOrder) => (changeItems ? value : undefined);

/** A new order, which the bank has previewed, or the change of an open one. The result is the new order. */
export const submitStockOrder: Submission<StockOrder, InvestmentOrderPreviewFragment | undefined> = {
  name: 'ConfirmInvestmentOrder',
  title: 'order.stock',

  // A change belongs to its order. Until the customer has seen what became of a new order, another for the same size
  // is the same one: its limit follows the market, and its last day the calendar, unless the customer changes them.
  tellsApart: {
    ric: true,
    orderDirection: true,
    orderType: true,
    entered: true,
    changeItems: true,
    orderId: ofChange,
    sharesQuantity: ofChange,
    priceLimit: ofChange,
    orderTerm: ofChange,
    expiryDate: ofChange,
    reviewedFees: false,
    reviewedDay: false,
  },

  changes: (order) => (order.changeItems ? order.orderId : undefined),

  async send(order, requestId) {
    if (order.changeItems) return changeOrder(order, requestId);
    const { data } = await apolloClient.mutate({
      mutation: ConfirmInvestmentOrderDocument,
      variables: { input: { requestId, orderId: order.orderId } },
      context: { requestId },
    });
    return data && verdictOfOrder(data.confirmInvestmentOrder);
  },

  async find({ order, requestId }) {
    // Sending a change again does no harm, and tells what became of it.
    if (order.changeItems) return undefined;
    const { data } = await apolloClient.query({
      query: InvestmentOrderOfRequestDocument,
      variables: { requestId },
      fetchPolicy: 'no-cache',
    });
    return data?.investmentOrderOfRequest && verdictOfOrder(data.investmentOrderOfRequest);
  },

  refresh: refetchActivitiesAndBalances,
};
