/*
 * Sends an order for a virtual asset and can find out later what became of it. Both send and find
 * split three ways in the same order: the change of a plan, a new plan, a single order. The change
 * is tested first, so isRecurringEdit wins when isRecurringOrderActive is set too. A new case has
 * to be added to both, or an order could be sent that find looks for in the wrong place.
 */
import '#/domain/orders/texts';
import { apolloClient } from '#/core/graphql/apolloClient';
import { refetchActivitiesAndBalances } from '#/core/graphql/refetchActivitiesAndBalances';
import {
  InvestmentOrderSide,
  InvestmentRuleFrequency,
  InvestmentRuleProductType,
} from '#/core/graphql/schema.generated';
import { done, type Submission, type Verdict } from '#/core/submission/Submission';
import {
  ConfirmInvestmentOrderDocument,
  InvestmentOrderOfRequestDocument,
  type InvestmentOrderPreviewFragment,
} from '#/domain/investments/orders/orders.generated';
import { verdictOfOrder } from '../../common/placedOrder';
import {
  createInvestmentRule,
  findChangedInvestmentRule,
  findInvestmentRuleOfRequest,
} from '../../common/rules/investmentRules';
import { editRecurringOrder } from './editRecurringOrder';
import type { SubmitOrderParams } from './SubmitOrderParams';

export type SubmittedOrder = Pick<SubmitOrderParams, 'symbol' | 'asset' | 'keyValueItems'> & {
  /** What the bank has of a single order. Its price may have moved since the review. */
  booked?: InvestmentOrderPreviewFragment;
};

/**
 * Only a single order has a booking to judge. A refused verdict is passed on as it is; with
 * another verdict, or without a booking as for plans, the result is done and carries what the next
 * screen shows.
 */
function resultOf(
  { symbol, asset, keyValueItems }: SubmitOrderParams,
  booked?: InvestmentOrderPreviewFragment,
): Verdict<SubmittedOrder> {
  const verdict = booked && verdictOfOrder(booked);
  if (verdict?.kind === 'refused') return verdict;
  return done({ symbol, asset, keyValueItems, booked });
}

async function createPlan(order: SubmitOrderParams, requestId: string) {
  const { data } = await createInvestmentRule({
    requestId,
    productType: InvestmentRuleProductType.DigitalAsset,
    productCode: order.symbol,
    orderSide: InvestmentOrderSide.Buy,
    frequency: InvestmentRuleFrequency.Monthly,
    tmAccountId: order.tmAccountId,
    amount: order.fiatAmount,
    currency: order.currency ?? 'USD',
    daysOfMonth: [...(order.days ?? [])],
  });
  return data && resultOf(order);
}

/**
 * The same request id goes into the input and the context. The input's id is what find can later
 * ask for through InvestmentOrderOfRequestDocument.
 */
async function confirmOrder(order: SubmitOrderParams, requestId: string) {
  const { data } = await apolloClient.mutate({
    mutation: ConfirmInvestmentOrderDocument,
    variables: { input: { requestId, orderId: order.orderId ?? '' } },
    context: { requestId },
  });
  return data && resultOf(order, data.confirmInvestmentOrder);
}

/** A single order that was previewed, a new plan, or the change of one. */
export const submitOrder: Submission<SubmitOrderParams, SubmittedOrder> = {
  name: 'VirtualAssetOrder',
  title: 'order.virtualAsset',

  // Until the customer has seen what became of an order, another for the same size is the same one. The rest can be
  // different at every go: the preview, a limit that follows the market, the account once the cash is known.
  tellsApart: {
    symbol: true,
    orderDirection: true,
    entered: true,
    days: true,
    isRecurringOrderActive: true,
    recurringEditModeParams: true,
    // Only the order type of the preview counts. A second preview of the same type is still the
    // same order, while going from market to limit makes it another one.
    unconfirmedOrderData: (preview) => preview?.orderType,
    isRecurringEdit: false,
    asset: false,
    keyValueItems: false,
    fiatAmount: false,
    currency: false,
    tmAccountId: false,
    orderId: false,
  },
  changes: ({ recurringEditModeParams }) => recurringEditModeParams?.ruleId,

  async send(order, requestId) {
    // An unchanged plan gives undefined from editRecurringOrder, so send gives undefined too
    // instead of a done result.
    if (order.isRecurringEdit) return (await editRecurringOrder(order)) && resultOf(order);
    return order.isRecurringOrderActive ? createPlan(order, requestId) : confirmOrder(order, requestId);
  },

  // A change has none.
  hasNoRequestId: true,
  async find({ order, requestId }) {
    const { symbol, asset, keyValueItems, fiatAmount: amount = 0, days: daysOfMonth = [] } = order;
    if (order.isRecurringEdit) {
      const { ruleId: id = '' } = order.recurringEditModeParams ?? {};
      // A change is looked up by what it should have led to: the plan with this id, amount and
      // days. The request id plays no part.
      return (await findChangedInvestmentRule({ id, amount, daysOfMonth })) && resultOf(order);
    }
    if (order.isRecurringOrderActive)
      return findInvestmentRuleOfRequest(requestId, () => ({ symbol, asset, keyValueItems }));
    // With no-cache the answer comes from the network and isn't stored, so an earlier "not there
    // yet" can't be given again once the order exists.
    const { data } = await apolloClient.query({
      query: InvestmentOrderOfRequestDocument,
      variables: { requestId },
      fetchPolicy: 'no-cache',
    });
    return data?.investmentOrderOfRequest && resultOf(order, data.investmentOrderOfRequest);
  },

  refresh: refetchActivitiesAndBalances,
};
