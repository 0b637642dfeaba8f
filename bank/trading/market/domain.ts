/*
 * Answers two questions about the markets, which price steps Hong Kong instruments follow and on
 * which days an order can still be good, and offers two scenarios that switch one flag in the
 * bank's state between kept market hours and trading at any hour.
 */
import { Decimal } from 'decimal.js';
import type { Domain, Scenario } from '../../frame/domain.ts';
import { addDays, daysBetween } from '../../frame/time.ts';
import { SPREAD_TABLES, type SpreadBand } from '../../investments/instruments/priceGrid.ts';
import { isTradingDay } from './calendar.ts';
import { setMarketHours } from './hours.ts';
import { orderDaysOf } from './orderDays.ts';

const bandsOf = (bands: readonly SpreadBand[]) =>
  bands.map(({ from, to, interval, previousInterval }) => ({
    from: new Decimal(from),
    to: new Decimal(to),
    interval: new Decimal(interval),
    previousInterval: new Decimal(previousInterval),
  }));

const scenario = (name: string, description: string, isKept: boolean): Scenario => ({
  name,
  group: 'Stock markets, for everybody',
  description,
  apply: (bank) => setMarketHours(bank, isKept),
});

export const tradingMarket: Domain = {
  name: 'tradingMarket',
  schema: new URL('./schema.graphql', import.meta.url),
  scenarios: [
    scenario('market-hours', 'Markets close at night, at weekends and on holidays.', true),
    scenario('market-always-open', 'Markets trade at any hour.', false),
  ],
  resolvers: {
    Query: {
      spreadTables: () => ({
        hkOrdinaryStock: bandsOf(SPREAD_TABLES.hkOrdinaryStock),
        hkEtf: bandsOf(SPREAD_TABLES.hkEtf),
        hkFixedIncomeCurrencyEtf: bandsOf(SPREAD_TABLES.hkFixedIncomeCurrencyEtf),
      }),
      tradingCalendar(_, { input: { exchangeCountryCode: market } }, { bank }) {
        const { startDate, endDate } = orderDaysOf(bank, market);
        // Counts on from the start date one day at a time. The end date comes from
        // previousTradingDay and so is a trading day itself: the list loses no closed day by
        // stopping just before it.
        const days = Array.from({ length: daysBetween(startDate, endDate) }, (_, index) => addDays(startDate, index));
        return { startDate, endDate, closedDays: days.filter((day) => !isTradingDay(market, day)) };
      },
    },
  },
};
