/*
 * Puts a value, a cost and a currency on what a customer holds, so that stocks, funds and virtual
 * assets can be added up alike. Instrument holdings are priced one by one and then sorted into
 * classes with the funds; conversion to HKD comes last, over the shared Valued shape.
 */
import { Decimal } from 'decimal.js';
import { sum } from '../../activities/ledger.ts';
import type { Bank } from '../../frame/bank.ts';
import { type FundHolding, fundHoldingsOf, worthOf } from '../../funds/holdings.ts';
import { worthInHkd } from '../../fx/market.ts';
import { type Holding, holdingsOf } from '../../trading/holdings/holdings.ts';
import { findInstrument, type Instrument, type TradingCurrency } from '../instruments/catalogue.ts';
import { priceOf } from '../instruments/prices.ts';

/**
 * Both amounts are in the holding's own currency, not yet in HKD.
 */
export interface Valued {
  currency: TradingCurrency;
  value: Decimal;
  cost: Decimal;
}

export type InstrumentHolding = Holding & Valued & { instrument: Instrument; price: Decimal };

function valueHolding(bank: Bank, holding: Holding): InstrumentHolding[] {
  const instrument = findInstrument(holding.ric);
  // A holding that the catalogue does not know is left out: the empty array vanishes in the
  // caller's flatMap.
  if (!instrument) return [];
  // An unlisted holding takes its average cost for a price, so priceOf is not asked for it.
  const price = holding.isUnlisted ? holding.averageCost : priceOf(bank, instrument.ric);
  // Rounded here, before any conversion: 10 units at 55 are worth 550.00.
  const value = price.times(holding.quantity).toDecimalPlaces(2);
  return [{ ...holding, instrument, price, value, currency: instrument.currency }];
}

/** Stocks, exchange-traded funds and virtual assets, at the last traded price. */
export const instrumentHoldingsOf = (bank: Bank, customerId: string): InstrumentHolding[] =>
  holdingsOf(bank, customerId).flatMap((holding) => valueHolding(bank, holding));

const valueFund = (bank: Bank, holding: FundHolding): Valued => ({
  currency: holding.fund.currency,
  value: worthOf(bank, holding),
  cost: holding.cost,
});

const ASSET_CLASSES = ['stock', 'singleFund', 'crypto'] as const;
type AssetClass = (typeof ASSET_CLASSES)[number];

export function holdingsByClass(bank: Bank, customerId: string): Record<AssetClass, Valued[]> {
  const holdings = instrumentHoldingsOf(bank, customerId);
  // Whatever is not a virtual asset counts as stock, exchange-traded funds included. An instrument
  // holding is thus in exactly one class, and adding up the classes counts nothing twice.
  const isCrypto = ({ instrument }: InstrumentHolding) => instrument.kind === 'virtualAsset';
  return {
    stock: holdings.filter((holding) => !isCrypto(holding)),
    singleFund: fundHoldingsOf(bank, customerId).map((holding) => valueFund(bank, holding)),
    crypto: holdings.filter(isCrypto),
  };
}

/** Each holding is converted by itself, so that the total is the sum of what the customer sees. */
export const holdingsWorthInHkd = (bank: Bank, holdings: readonly Valued[]): Decimal =>
  sum(holdings.map(({ value, currency }) => worthInHkd(bank, value, currency)));

export const portfolioWorthInHkd = (bank: Bank, customerId: string): Decimal =>
  holdingsWorthInHkd(bank, Object.values(holdingsByClass(bank, customerId)).flat());

/** In percent, and nothing for what cost nothing. */
export const percentageOf = (gain: Decimal, cost: Decimal): Decimal =>
  cost.isZero() ? new Decimal(0) : gain.div(cost).times(100).toDecimalPlaces(2);
