/*
 * Answers the queries for browsing stocks and ETFs. Apart from the text search, each starts from
 * the instruments of one market and filters or groups them; the order tables turn an order named
 * in the schema into a figure and a direction for rankBy. The two explore lists go through listOf,
 * which remembers a ranking so that later pages continue it. The other queries are worked out anew
 * on each call.
 */
import { currentCustomer } from '../../customer/customer.ts';
import { invalidInput } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import type { BankState, Context, Domain } from '../../frame/domain.ts';
import type {
  InvestmentEtfExploreOrderBy,
  InvestmentIndustryStocksOrderBy,
  InvestmentStockExploreOrderBy,
  InvestmentTopStocksRankType,
} from '../../frame/schema.generated.ts';
import { canBePlanned, type Instrument, instrumentsOf } from '../instruments/catalogue.ts';
import {
  averageOf,
  dayChange,
  dividendYield,
  type Figure,
  marketCapitalisation,
  marketCapOf,
  rankBy,
  turnover,
  volume,
  weekChange,
  yearChange,
} from './marketFigures.ts';
import { searchInstruments } from './search.ts';
import { matchesSignals, type SignalFilter } from './signalFilter.ts';

/**
 * The figure to rank by, highest first unless the flag is set. It is spread into the last
 * arguments of rankBy, so the two have to stay in this order.
 */
type Order = readonly [Figure, isAscending?: boolean];

/**
 * The Record type asks for an entry for each order of both schema types, so a new one does not
 * compile until it is mapped here.
 */
const EXPLORE_ORDERS: Record<InvestmentStockExploreOrderBy | InvestmentEtfExploreOrderBy, Order> = {
  PRICE_PERCENTAGE_CHANGE: [dayChange],
  PRICE_PERCENTAGE_CHANGE_ASC: [dayChange, true],
  TRANSACTION_VOLUME_BY_SHARES: [volume],
  MARKET_TURNOVER_BY_AMOUNT: [turnover],
  MARKET_CAPITALIZATION: [marketCapitalisation],
  DIVIDEND_YIELD_PERCENTAGE: [dividendYield],
  ONE_YEAR_RETURN_PERCENTAGE: [yearChange],
};

const RANKINGS: Record<InvestmentTopStocksRankType, Order> = {
  PERCENTAGE_GAIN: [dayChange],
  PERCENTAGE_LOSS: [dayChange, true],
  TOP_VOLUME: [volume],
  TOP_TURNOVER: [turnover],
};

const SECTOR_ORDERS: Record<InvestmentIndustryStocksOrderBy, Order> = {
  PERCENTAGE_GAIN_1D: [dayChange],
  PERCENTAGE_LOSS_1D: [dayChange, true],
  TOP_VOLUME_1D: [volume],
  TOP_TURNOVER_1D: [turnover],
};

const MAX_PAGE_SIZE = 100;

/**
 * What a customer is paging through, by all that they asked for. Prices move meanwhile: pages of a live ranking would
 * show one security twice and leave another out.
 */
const rankings = new WeakMap<BankState, Map<string, Instrument[]>>();
/**
 * The bound for one bank state. Beyond it, listOf drops the ranking that has gone unused for
 * longest.
 */
const MOST_RANKINGS = 200;

interface Listing extends SignalFilter {
  orderBy?: keyof typeof EXPLORE_ORDERS | null;
  eligibleForSipOnly?: boolean | null;
  size: number;
  page?: number | null;
}

/**
 * Filters before ranking, so the length of the result is the total count. Without an orderBy, the
 * largest gain of the day comes first.
 */
function rank(bank: Bank, found: readonly Instrument[], listing: Listing): Instrument[] {
  const { orderBy, eligibleForSipOnly } = listing;
  const matches = found.filter(
    (instrument) => matchesSignals(bank, instrument, listing) && (!eligibleForSipOnly || canBePlanned(instrument)),
  );
  return rankBy(bank, matches, ...EXPLORE_ORDERS[orderBy ?? 'PRICE_PERCENTAGE_CHANGE']);
}

/** One page of the securities that match, with the number of all of them. The first page ranks them. */
function listOf(context: Context, kind: 'stock' | 'etf', found: readonly Instrument[], listing: Listing) {
  const { bank } = context;
  const { state } = bank;
  // Size and page stay out of the key below, so all pages of one search share a ranking.
  const { size, page, ...wanted } = listing;
  // Pages count from zero: page 2 with a size of 20 starts at 40 and ends before 60.
  const start = (page ?? 0) * size;
  if (size < 1 || size > MAX_PAGE_SIZE || start < 0) throw invalidInput('No such page.');

  // Each bank state has its own rankings, and the WeakMap lets them go together with it.
  const kept = rankings.get(state) ?? new Map<string, Instrument[]>();
  rankings.set(state, kept);
  // Customer and kind are in the key, so equal filters of two customers, or of stocks and ETFs,
  // stay apart. The text depends on the order of lists and properties: the same sectors in another
  // order count as a new search.
  const key = JSON.stringify([currentCustomer(context).id, kind, wanted]);
  // The first page always ranks anew and so brings fresh prices. A later page uses the kept
  // ranking, or makes one if that has been dropped.
  const ranked = (start > 0 && kept.get(key)) || rank(bank, found, listing);
  // A Map keeps the order of insertion, and setting an existing key would leave it in its place.
  // Deleting it first moves it to the end, so the first key is the one unused for longest and goes
  // when a 201st is added.
  kept.delete(key);
  kept.set(key, ranked);
  if (kept.size > MOST_RANKINGS) kept.delete([...kept.keys()][0] as string);
  // A page beyond the end is empty, but still comes with the full count.
  return { totalCount: ranked.length, page: ranked.slice(start, start + size) };
}

/** A list that is left out restricts nothing. */
const isIn = <Value>(list: readonly Value[] | null | undefined, value: Value | null | undefined) =>
  !list || list.some((one) => one === value);

const performanceOf = (bank: Bank, instruments: readonly Instrument[]) => ({
  period1Day: { inPercentage: averageOf(bank, instruments, dayChange) },
  period1Week: { inPercentage: averageOf(bank, instruments, weekChange) },
});

/**
 * Instruments for which keyOf gives nothing belong to no group and are left out. Object.entries
 * widens the keys to string, hence the cast.
 */
const groupBy = <Key extends string>(instruments: readonly Instrument[], keyOf: (one: Instrument) => Key | undefined) =>
  Object.entries(Object.groupBy(instruments, (one) => keyOf(one) ?? '')).flatMap(([key, members]) =>
    key && members ? [{ key: key as Key, members }] : [],
  );

/** How the markets are browsed: lists, filters, sectors, themes and search. */
export const explore: Domain = {
  name: 'explore',
  schema: new URL('./schema.graphql', import.meta.url),
  resolvers: {
    Query: {
      // ALL among the market caps lifts that filter, as does leaving the list out. An empty list
      // is different: nothing is in it, so no stock matches.
      investmentStockExplore(_, { input }, context) {
        const { exchangeCountryCode, industrySectors, marketCaps } = input;
        const found = instrumentsOf(exchangeCountryCode, 'stock').filter(
          (stock) =>
            isIn(industrySectors, stock.sector) &&
            (marketCaps?.includes('ALL') || isIn(marketCaps, marketCapOf(context.bank, stock))),
        );
        const { totalCount, page } = listOf(context, 'stock', found, input);
        return { totalCount, stocks: page };
      },
      investmentEtfExplore(_, { input }, context) {
        const { exchangeCountryCode, assetTypes, themesStrategies } = input;
        const found = instrumentsOf(exchangeCountryCode, 'etf').filter(
          (etf) => isIn(assetTypes, etf.assetType) && isIn(themesStrategies, etf.theme),
        );
        const { totalCount, page } = listOf(context, 'etf', found, input);
        return { totalCount, etfs: page };
      },
      topRankedStocks(_, { input: { exchangeCountryCode, limit, rankType } }, { bank }) {
        // The direction also decides which stocks qualify below. Ascending keeps figures under
        // zero, otherwise those above it, so a stock without any change is in neither ranking.
        const [figure, isAscending] = RANKINGS[rankType ?? 'PERCENTAGE_GAIN'];
        // On a bad day, few have gained: the others are no gainers.
        const stocks = instrumentsOf(exchangeCountryCode, 'stock').filter((stock) =>
          isAscending ? figure(bank, stock).lt(0) : figure(bank, stock).gt(0),
        );
        // Cut after ranking; fewer than the limit come back when few stocks qualify.
        return { stocks: rankBy(bank, stocks, figure, isAscending).slice(0, limit) };
      },
      industryStocks(_, { input: { exchangeCountryCode, industrySector, orderBy } }, { bank }) {
        const stocks = instrumentsOf(exchangeCountryCode, 'stock').filter(({ sector }) => sector === industrySector);
        return { stocks: rankBy(bank, stocks, ...SECTOR_ORDERS[orderBy]) };
      },
      industrySectorsPerformanceOverview(_, { input: { exchangeCountryCode, orderBy } }, { bank }) {
        // A group has at least one member, so there is a top stock for each sector. It goes by the
        // change of the day, also when the sectors are ordered by week.
        const industrySectors = groupBy(instrumentsOf(exchangeCountryCode, 'stock'), ({ sector }) => sector).map(
          ({ key, members }) => ({
            industrySector: key,
            performanceOverview: performanceOf(bank, members),
            topStock: rankBy(bank, members, dayChange)[0],
          }),
        );
        // Used only when sectors are ordered by performance; INDUSTRY goes by name. Comparing b
        // with a puts the highest first: a sector at 3% comes before one at 1%.
        const period = orderBy === 'PERCENTAGE_GAIN_1W' ? 'period1Week' : 'period1Day';
        return {
          industrySectors: industrySectors.sort((a, b) =>
            orderBy === 'INDUSTRY'
              ? a.industrySector.localeCompare(b.industrySector)
              : b.performanceOverview[period].inPercentage.cmp(a.performanceOverview[period].inPercentage),
          ),
        };
      },
      investmentThemesStrategiesPerformanceOverview(_, { input: { exchangeCountryCode } }, { bank }) {
        // ETFs without a theme are left out, and the themes are not sorted by performance.
        const themes = groupBy(instrumentsOf(exchangeCountryCode, 'etf'), ({ theme }) => theme ?? undefined);
        return {
          themesStrategies: themes.map(({ key, members }) => ({
            themesStrategy: key,
            performanceOverview: performanceOf(bank, members),
          })),
        };
      },
      searchStocks: (_, { input: { text } }) => searchInstruments(text),
    },
  },
};
