import { Decimal } from 'decimal.js';
import { childrenOf, isKind } from '../../activities/activities.ts';
import { sum } from '../../activities/ledger.ts';
import { CAST } from '../../customer/cast.ts';
import { currentCustomer } from '../../customer/customer.ts';
import type { Bank } from '../../frame/bank.ts';
import type { Domain } from '../../frame/domain.ts';
import type { InvestmentBasketOrdersInput } from '../../frame/schema.generated.ts';
import { DAY, later } from '../../frame/time.ts';
import { findInstrument } from '../../investments/instruments/catalogue.ts';
import { previousCloseOf, priceOf } from '../../investments/instruments/prices.ts';
import { ownPlan, plansOf } from '../plans/plans.ts';
import { ADA_BASKET, type Basket, createBasket, ownBasket } from './baskets.ts';
import { BASKET_TEMPLATES, type BasketTemplate, basketTexts } from './templates.ts';

const changeSince = (now: Decimal, before: Decimal) => now.minus(before).div(before).times(100);

function describeHolding(bank: Bank, [ric, weight]: BasketTemplate['holdings'][number]) {
  const instrument = findInstrument(ric);
  const price = instrument && priceOf(bank, ric);
  return {
    ric,
    currency: instrument?.currency ?? null,
    price: price?.toFixed() ?? null,
    percentageChange: price ? changeSince(price, previousCloseOf(bank, ric)).toDecimalPlaces(2) : null,
    allocationPercentage: new Decimal(weight),
    stockNameEn: instrument?.nameEn ?? null,
    stockNameZhHk: instrument?.nameZh ?? null,
  };
}

function describeTemplate(bank: Bank, template: BasketTemplate) {
  const { source, name, category } = template;
  const priced = template.holdings.filter(([ric]) => findInstrument(ric));
  const total = sum(priced.map(([, weight]) => weight));
  const yearAgo = later(bank.clock.now(), -365 * DAY);
  const changeFrom = (before: (ric: string) => Decimal) =>
    sum(priced.map(([ric, weight]) => changeSince(priceOf(bank, ric), before(ric)).times(weight)))
      .div(total)
      .toDecimalPlaces(2);

  return {
    source,
    name,
    category,
    holdings: template.holdings.map((holding) => describeHolding(bank, holding)),
    percentageChange1Day: changeFrom((ric) => previousCloseOf(bank, ric)),
    percentageChange1Year: changeFrom((ric) => priceOf(bank, ric, yearAgo)),
    updatedAt: bank.clock.now().toISOString(),
  };
}

const describeBasket = ({ allocations, ...basket }: Basket) => ({
  ...basket,
  allocations: allocations.map(({ ric, percentage }) => ({ ric, percentage: new Decimal(percentage) })),
});

function basketOrdersOf(bank: Bank, customerId: string, input: InvestmentBasketOrdersInput) {
  const { templateSource, templateName, investmentRuleStatus } = input;
  return plansOf(bank, customerId)
    .filter(({ productType, status }) => productType === 'BASKET' && (investmentRuleStatus ?? status) === status)
    .map((plan) => ({ plan, basket: ownBasket(bank, customerId, plan.productCode) }))
    .filter(
      ({ basket }) =>
        (templateSource ?? basket.templateSource) === basket.templateSource &&
        (templateName ?? basket.templateName) === basket.templateName,
    )
    .map(({ plan: { id, productCode, amount, daysOfMonth, status }, basket }) => ({
      id,
      productCode,
      daysOfMonth,
      status,
      basketName: basket.templateName,
      templateSource: basket.templateSource,
      amount: { amount: new Decimal(amount), currency: 'USD' as const },
    }));
}

export const assetBaskets: Domain = {
  name: 'assetBaskets',
  schema: new URL('./schema.graphql', import.meta.url),
  texts: basketTexts,
  seed(bank) {
    const allocations = [
      { ric: 'SOLQ.O', percentage: '40' },
      { ric: 'WYVN.O', percentage: '35' },
      { ric: 'NGRD.N', percentage: '25' },
    ];
    bank.state.baskets = [
      {
        productCode: ADA_BASKET,
        customerId: CAST.ada.id,
        templateSource: 'THEMES',
        templateName: 'clean energy',
        allocations,
      },
    ];
  },
  resolvers: {
    Query: {
      themesBasketTemplates: (_, { input }, { bank }) =>
        BASKET_TEMPLATES.filter(({ source }) => source === input.source).map((one) => describeTemplate(bank, one)),
      investmentBasketOrders: (_, { input }, context) =>
        basketOrdersOf(context.bank, currentCustomer(context).id, input ?? {}),
      investmentBasketByRule(_, { input }, context) {
        const { id } = currentCustomer(context);
        const plan = ownPlan(context.bank, id, input.investmentRuleId);
        return plan.productType === 'BASKET' ? describeBasket(ownBasket(context.bank, id, plan.productCode)) : null;
      },
    },
    ActivityInvestmentBasketOrder: {
      orders: (basketOrder, _, { bank }) => childrenOf(bank, basketOrder).filter(isKind('ActivityInvestmentOrder')),
    },
    Mutation: {
      createAssetBasket: (_, { input }, context) =>
        describeBasket(createBasket(context.bank, currentCustomer(context).id, input)),
    },
  },
};
