/*
 * Serves the exchange overview: past rates of currency pairs and banners for the customer. It
 * keeps no state of its own. Rates are worked out from the market for each instant asked, and the
 * banners depend on whether the customer has room for another deposit.
 */
import { languageOf } from '../../content/DomainContent.ts';
import { currentCustomer } from '../../customer/customer.ts';
import { hasRoomForDeposit } from '../../deposits/timeDeposits.ts';
import type { Bank } from '../../frame/bank.ts';
import type { Domain } from '../../frame/domain.ts';
import type { HistoricalFxRatesFilter } from '../../frame/schema.generated.ts';
import { addDays, dayOf, daysBetween, endOfDay } from '../../frame/time.ts';
import { crossRate, type Pair } from '../market.ts';
import { pairOf } from '../pricing.ts';

/**
 * Caps the work for one request; an older start is moved up to this many days ago.
 */
const LONGEST_HISTORY_IN_DAYS = 366;

const BANNERS = [
  {
    kind: 'TIME_DEPOSIT',
    slug: 'fx-time-deposit',
    title: { en: 'Exchange, then earn', zh: '兌換再做定期' },
    subtitle: { en: 'Put your new US dollars into a time deposit', zh: '以新兌換的美元開立定期存款' },
  },
  {
    kind: 'PROMOTION',
    slug: 'fx-yen-offer',
    title: { en: 'Watching the yen?', zh: '留意日圓匯率？' },
    subtitle: { en: 'Buy yen at a lower markup', zh: '買入日圓，差價更低' },
  },
] as const;

/** The bank keeps no closing rates of the baht against the New Zealand dollar. */
const hasHistory = (pair: Pair) => [pair.buyCurrency, pair.sellCurrency].sort().join() !== 'NZD,THB';

/**
 * Gives one close for each past day and then the rate of this moment. A start of today leaves no
 * closes, just the current rate.
 */
function historyOf(bank: Bank, { currencyPairs, fromTimestamp }: HistoricalFxRatesFilter) {
  const today = bank.clock.today();
  const length = Math.min(daysBetween(dayOf(fromTimestamp), today), LONGEST_HISTORY_IN_DAYS);
  // Oldest first, ending yesterday: with a length of 3 on the 10th, these are the closes of the
  // 7th, 8th and 9th.
  const closes = Array.from({ length }, (_, index) => endOfDay(addDays(today, index - length)));
  const instants = [...closes, bank.clock.now().toISOString()];
  const rates = currencyPairs.map(pairOf).map((pair) => ({
    ...pair,
    eodRates: hasHistory(pair)
      ? instants.map((timestamp) => ({ timestamp, rate: crossRate(bank, pair, timestamp) }))
      : [],
  }));
  return { rates };
}

export const fxHub: Domain = {
  name: 'fxHub',
  schema: new URL('./schema.graphql', import.meta.url),
  resolvers: {
    Query: {
      historicalRates: (_, { filter }, { bank }) => historyOf(bank, filter),
      historicalRatesV2: (_, { filter }, { bank }) => historyOf(bank, filter),
      fxInsightBanners(_, { locale }, context) {
        const language = languageOf(locale);
        const hasRoom = hasRoomForDeposit(context.bank, currentCustomer(context).id);
        // The deposit banner is left out for a customer who could not open another deposit.
        return BANNERS.filter(({ kind }) => kind !== 'TIME_DEPOSIT' || hasRoom).map((banner) => ({
          ...banner,
          title: banner.title[language],
          subtitle: banner.subtitle[language],
        }));
      },
    },
  },
};
