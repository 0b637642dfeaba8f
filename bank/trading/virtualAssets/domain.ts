import { Decimal } from 'decimal.js';
import { CAST } from '../../customer/cast.ts';
import { currentCustomer } from '../../customer/customer.ts';
import type { Bank } from '../../frame/bank.ts';
import type { Domain } from '../../frame/domain.ts';
import { DAY, MINUTE } from '../../frame/time.ts';
import { findInstrument, instrumentOf } from '../../investments/instruments/catalogue.ts';
import { historyOf, priceOf } from '../../investments/instruments/prices.ts';
import { yearRangeOf } from '../../investments/instruments/quotes.ts';
import { holdingsOf } from '../holdings/holdings.ts';
import {
  findVirtualAsset,
  MAX_ORDER_VALUE,
  MIN_ORDER_VALUE,
  MIN_PLAN_VALUE,
  type VirtualAsset,
  virtualAsset,
  virtualAssets,
} from './assets.ts';
import { chooseExposureLimit, exposureLimitOf, previewExposure } from './exposure.ts';
import { isWithinRiskTolerance } from './orderRules.ts';
import { noteReadiness, readinessOf } from './readiness.ts';
import { texts } from './texts.ts';

const usd = (amount: Decimal) => ({ amount, currency: 'USD' as const });

/** Between the points of a day's chart. */
const STEP = 5 * MINUTE;

/** Where that chart begins: these markets have no close to measure a day from. */
const aDayAgo = (bank: Bank) => new Date(Math.ceil((bank.clock.now().getTime() - DAY) / STEP) * STEP).toISOString();

function changeOf(bank: Bank, ric: string) {
  const before = priceOf(bank, ric, aDayAgo(bank));
  const netChange = priceOf(bank, ric).minus(before);
  return { before, netChange, percentageChange: netChange.div(before).times(100).toDecimalPlaces(2) };
}

function describe(bank: Bank, { ric, baseAsset, productVar }: VirtualAsset) {
  const { ticker = baseAsset, nameEn = baseAsset, nameZh = null } = findInstrument(ric) ?? {};
  const { percentageChange } = changeOf(bank, ric);
  const price = priceOf(bank, ric);
  return {
    ric,
    ticker,
    baseAsset,
    nameEn,
    nameZhHk: nameZh,
    price,
    percentageChange,
    productVar: new Decimal(productVar),
  };
}

function quoteOf(bank: Bank, { ric, baseAsset }: VirtualAsset) {
  const now = bank.clock.now().toISOString();
  const chart = historyOf(bank, ric, { from: aDayAgo(bank), to: now, interval: STEP }).map(({ price }) => price);
  const today = [...chart, priceOf(bank, ric)];
  const [high, low] = [Decimal.max(...today), Decimal.min(...today)];
  const { before, netChange, percentageChange } = changeOf(bank, ric);
  return {
    ric,
    baseAsset,
    lastTradePrice: priceOf(bank, ric),
    lastTradeDateTime: now,
    openPrice: before,
    previousSessionNetChange: netChange.toFixed(),
    percentageChange,
    todayHighPrice: high,
    todayLowPrice: low,
    ...yearRangeOf(bank, instrumentOf(ric), { high, low }),
  };
}

function limitAnswer(bank: Bank, customerId: string) {
  const { allowed, lowest, unlocked, used, remaining } = exposureLimitOf(bank, customerId);
  return {
    exposureLimitPreviewUsd: usd(allowed),
    minimumExposureLimitPreviewUsd: usd(lowest),
    unlockedExposureLimitPreviewUsd: usd(unlocked),
    digitalAssetInKivUsd: usd(used),
    remainingExposureLimitUsd: usd(remaining),
  };
}

export const virtualAssetTrading: Domain = {
  name: 'virtualAssets',
  schema: new URL('./schema.graphql', import.meta.url),
  texts,
  seed(bank) {
    bank.state.virtualAssetLimits = { [CAST.ada.id]: '40000', [CAST.carmen.id]: '130000' };
    bank.state.virtualAssetReadiness = {};
    for (const { id } of [CAST.ada, CAST.carmen]) {
      noteReadiness(bank, id, { hasTradingExperience: true, hasAcceptedDisclosure: true });
    }
  },
  resolvers: {
    Query: {
      investmentDigitalAssets: (_, __, { bank }) => virtualAssets().map((asset) => describe(bank, asset)),
      investmentDigitalAssetTradingRules(_, { input }) {
        const { ric, quantityStep, minQuantity, maxQuantity } = virtualAsset(input.ric);
        return {
          ric,
          quantityStep: new Decimal(quantityStep),
          minOrderQuantity: new Decimal(minQuantity),
          maxOrderQuantity: new Decimal(maxQuantity),
          minOrderValue: MIN_ORDER_VALUE,
          maxOrderValueMarketOrder: MAX_ORDER_VALUE.MARKET,
          maxOrderValueLimitOrder: MAX_ORDER_VALUE.LIMIT,
          minSipOrderValue: MIN_PLAN_VALUE,
          availableOrderTypes: ['MARKET', 'LIMIT'],
        };
      },
      vaQuote: (_, { input }, { bank }) => quoteOf(bank, virtualAsset(input.ric)),
      vaRisk(_, { input }, context) {
        const asset = findVirtualAsset(input.ric);
        if (!asset) return null;
        const isWithinTolerance = isWithinRiskTolerance(context.bank, currentCustomer(context).id, asset);
        return { ric: asset.ric, productVar: new Decimal(asset.productVar), isWithinTolerance };
      },
      cryptoHoldings: (_, __, context) =>
        holdingsOf(context.bank, currentCustomer(context).id)
          .filter(({ ric }) => findVirtualAsset(ric))
          .map(({ ric, quantity, averageCost }) => ({
            key: ric,
            quantity,
            averageBuyCost: averageCost,
            marketPrice: priceOf(context.bank, ric),
            marketValue: usd(priceOf(context.bank, ric).times(quantity).toDecimalPlaces(2)),
          })),
      investmentRemainingExposureLimit: (_, __, context) => limitAnswer(context.bank, currentCustomer(context).id),
      virtualAssetExposurePreview: (_, { input }, context) =>
        previewExposure(context.bank, currentCustomer(context).id, input),
      virtualAssetReadiness: (_, __, context) => readinessOf(context.bank, currentCustomer(context).id),
    },
    Mutation: {
      raiseCryptoLimit(_, { input }, context) {
        const { id } = currentCustomer(context);
        chooseExposureLimit(context.bank, id, input.amount);
        return limitAnswer(context.bank, id);
      },
      saveVaTradingExperience: (_, { input }, context) =>
        noteReadiness(context.bank, currentCustomer(context).id, { hasTradingExperience: input.hasExperience }),
      acceptVaTradeDisclosure: (_, __, context) =>
        noteReadiness(context.bank, currentCustomer(context).id, { hasAcceptedDisclosure: true }),
    },
  },
};
