/*
 * Answers what a currency costs right now and offers the scenarios that shift the market for the
 * whole bank. Scenarios write to the market through setMarket, and the resolvers ask for the price
 * anew at each request. A live rate is priced for the customer who asks, while the reference rate
 * is the plain mid rate, which depends on no customer.
 */
import { currentCustomer } from '../customer/customer.ts';
import { invalidInput } from '../frame/BankError.ts';
import type { Bank } from '../frame/bank.ts';
import type { Context, Domain, Scenario } from '../frame/domain.ts';
import type { FxPairInput, FxPricingMode } from '../frame/schema.generated.ts';
import { midRate, openMarket, setMarket } from './market.ts';
import { exchangeLimitsOf, pairOf, priceOf } from './pricing.ts';
import { CURRENCIES, isCurrency } from './rates.ts';

/**
 * The filter gives only the pair; the pricing mode comes from the query that was called. The
 * answer is a list with one entry.
 */
function liveRates(context: Context, filter: FxPairInput, pricingMode: FxPricingMode) {
  const { bank } = context;
  const pair = pairOf(filter);
  const { rate } = priceOf(bank, currentCustomer(context).id, pair, { pricingMode });
  return [{ ...pair, rate, timestamp: bank.clock.now().toISOString() }];
}

/**
 * The factor applies to the current mid rate, so pushes add up: 1.02 and then 0.98 leave 0.9996 of
 * the start, not 1.
 */
function pushRates(bank: Bank, factor: string) {
  const foreign = CURRENCIES.filter((currency) => currency !== 'HKD');
  const rates = foreign.map((currency) => [currency, midRate(bank, currency).times(factor).toFixed()]);
  setMarket(bank, { rates: Object.fromEntries(rates) });
}

const scenario = (name: string, description: string, apply: (bank: Bank) => void): Scenario => ({
  name,
  group: 'Exchange rates, for everybody',
  description,
  apply,
});

export const fx: Domain = {
  name: 'fx',
  schema: new URL('./schema.graphql', import.meta.url),
  seed: openMarket,
  scenarios: [
    scenario('rates-up', 'Every foreign currency gains 2%.', (bank) => pushRates(bank, '1.02')),
    scenario('rates-down', 'Every foreign currency loses 2%.', (bank) => pushRates(bank, '0.98')),
    scenario('rates-move', 'Rates move by themselves.', (bank) => setMarket(bank, { isMoving: true })),
    scenario('rates-still', 'Rates stand still.', (bank) => setMarket(bank, { isMoving: false })),
  ],
  resolvers: {
    Query: {
      referenceRate(_, { currency }, { bank }) {
        // The check also narrows the type, so midRate gets only a known currency.
        if (!isCurrency(currency)) throw invalidInput('There is no rate for this currency.');
        return { rate: midRate(bank, currency), timestamp: bank.clock.now().toISOString() };
      },
      liveRate: (_, { filter }, context) => liveRates(context, filter, 'FEE'),
      liveRateV2: (_, { filter }, context) => liveRates(context, filter, 'MARKUP'),
    },
    Customer: {
      supportedCurrenciesInfo: () => CURRENCIES.map((currency) => ({ currency, ...exchangeLimitsOf(currency) })),
    },
  },
};
