import '#/domain/orders/texts';
import { amountWithCurrency } from '#/components/numbers/money';
import { apolloClient, invalidateCacheAndRefetchQueries } from '#/core/graphql/apolloClient';
import { refetchActivitiesAndBalances } from '#/core/graphql/refetchActivitiesAndBalances';
import {
  type CreateAssetBasketInput,
  InvestmentOrderSide,
  type InvestmentRuleFrequency,
  InvestmentRuleProductType,
} from '#/core/graphql/schema.generated';
import { done, type Submission } from '#/core/submission/Submission';
import { ORDER_CURRENCY } from '#/domain/investments/baskets/constants';
import {
  createInvestmentRule,
  findChangedInvestmentRule,
  findInvestmentRuleOfRequest,
  patchInvestmentRule,
} from '../../common/rules/investmentRules';
import { CreateAssetBasketDocument } from '../common/baskets.generated';

/** What is asked of the bank: an order for a basket, once or every month, or other terms for a plan. */
export type BasketOrder = {
  basketInput: CreateAssetBasketInput;
  orderAmount: number;
  frequency: InvestmentRuleFrequency;
  /** Empty for a single order. */
  recurringDays: readonly number[];
  tmAccountId: string;
  /** Of the plan that changes. */
  investmentRuleId?: string;
};

/** The bank gives the same code for the same stocks and shares, so that a retry makes no second basket. */
async function getOrCreateBasketProductCode(input: CreateAssetBasketInput): Promise<string | undefined> {
  const { data } = await apolloClient.mutate({ mutation: CreateAssetBasketDocument, variables: { input } });
  return data?.createAssetBasket.productCode;
}

export const placeBasketOrder: Submission<BasketOrder, { ruleId: string }> = {
  name: 'AssetBasketOrder',
  title: 'order.basket',
  amountOf: ({ orderAmount }) => amountWithCurrency(orderAmount, ORDER_CURRENCY),
  tellsApart: {
    basketInput: true,
    orderAmount: true,
    frequency: true,
    recurringDays: true,
    // If the first attempt went through, another account may be the one that can pay.
    tmAccountId: false,
    investmentRuleId: true,
  },

  changes: ({ investmentRuleId }) => investmentRuleId,

  async send({ basketInput, orderAmount, investmentRuleId, recurringDays, ...order }, requestId) {
    const productCode = await getOrCreateBasketProductCode(basketInput);
    if (!productCode) return undefined;
    const terms = { amount: orderAmount, daysOfMonth: [...recurringDays], productCode };

    if (investmentRuleId) {
      const { data } = await patchInvestmentRule({ id: investmentRuleId, ...terms }, InvestmentRuleProductType.Basket);
      return data && done({ ruleId: data.patchInvestmentRule.id });
    }
    const { data } = await createInvestmentRule({
      ...terms,
      requestId,
      frequency: order.frequency,
      tmAccountId: order.tmAccountId,
      productType: InvestmentRuleProductType.Basket,
      orderSide: InvestmentOrderSide.Buy,
      currency: ORDER_CURRENCY,
    });
    return data && done({ ruleId: data.createInvestmentRule.id });
  },

  // A change has none.
  hasNoRequestId: true,
  async find({ order: { investmentRuleId: id, ...order }, requestId }) {
    if (!id) return findInvestmentRuleOfRequest(requestId, (plan) => ({ ruleId: plan.id }));
    const productCode = await getOrCreateBasketProductCode(order.basketInput);
    if (!productCode) return undefined;
    const terms = { amount: order.orderAmount, daysOfMonth: order.recurringDays, productCode };
    return (await findChangedInvestmentRule({ id, ...terms })) && done({ ruleId: id });
  },

  refresh() {
    invalidateCacheAndRefetchQueries(['investmentBasketOrders', 'investmentRuleList']);
    return refetchActivitiesAndBalances();
  },
};
