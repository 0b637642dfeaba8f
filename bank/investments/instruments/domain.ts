/*
 * Connects the instrument catalogue, prices and quotes to the GraphQL schema. `stockInfo` returns
 * a catalogue entry, and the field resolvers then derive from it what the query asks for.
 * `Instrument` and `StockInfo` are two views of that same entry, while `stockQuotesV2` gets its
 * result from `quoteOf`.
 */
import type { Domain } from '../../frame/domain.ts';
import { type Instrument, instrumentOf } from './catalogue.ts';
import { isFixedIncome } from './priceGrid.ts';
import { openExchanges, priceOf } from './prices.ts';
import { dayChangeOf, industryGroupOf, quoteOf, technicalSummaryOf } from './quotes.ts';

/**
 * Tells the type checker that both GraphQL types resolve from a catalogue entry.
 */
declare module '../../frame/domain.ts' {
  interface Sources {
    Instrument: Instrument;
    StockInfo: Instrument;
  }
}

/**
 * Virtual assets, whose market is 'DA', are reported under US too.
 */
const exchangeOf = ({ market }: Instrument) => (market === 'HK' ? 'HK' : 'US');

const SECURITIES_TYPES = { stock: 'ORDINARY_STOCK', etf: 'ETF', virtualAsset: 'DIGITAL_ASSET' } as const;

export const instruments: Domain = {
  name: 'instruments',
  schema: new URL('./schema.graphql', import.meta.url),
  seed: openExchanges,
  resolvers: {
    Query: {
      // An unknown code throws an invalid input error; "700.HK" finds "00700.HK".
      stockInfo: (_, { input }) => instrumentOf(input.ric),
      stockQuotesV2: (_, { input }, { bank }) => quoteOf(bank, instrumentOf(input.ric)),
    },
    Instrument: {
      exchangeCountryCode: exchangeOf,
      stockNameEn: ({ nameEn }) => nameEn,
      stockNameZhHk: ({ nameZh }) => nameZh,
      isRightsIssue: ({ isRightsIssue }) => isRightsIssue ?? false,
      price: ({ ric }, _, { bank }) => priceOf(bank, ric),
      netChange: (instrument, _, { bank }) => dayChangeOf(bank, instrument).netChange,
      percentageChange: (instrument, _, { bank }) => dayChangeOf(bank, instrument).percentageChange,
      technicalSummary: technicalSummaryOf,
    },
    StockInfo: {
      exchangeCountryCode: exchangeOf,
      tradingCurrency: ({ currency }) => currency,
      stockNameEn: ({ nameEn }) => nameEn,
      stockNameZhHk: ({ nameZh }) => nameZh,
      // Rights have the kind 'stock' in the catalogue, so their flag has to be looked at before
      // the table.
      securitiesType: ({ kind, isRightsIssue }) => (isRightsIssue ? 'RIGHTS_ISSUE' : SECURITIES_TYPES[kind]),
      industrySector: ({ sector }) => sector,
      industryGroup: industryGroupOf,
      // Only Hong Kong's lots are shown; elsewhere the field is null, though the catalogue holds a
      // number.
      lotSize: ({ lotSize, market }) => (market === 'HK' ? lotSize : null),
      supportFractionalTrading: ({ isFractional }) => isFractional,
      // Many instruments share one array of order types, so a copy is handed out.
      availableOrderTypes: ({ orderTypes }) => [...orderTypes],
      isRightsIssue: ({ isRightsIssue }) => isRightsIssue ?? false,
      baseAsset: ({ kind, ticker }) => (kind === 'virtualAsset' ? ticker : null),
      etfData: (instrument) =>
        instrument.kind === 'etf'
          ? {
              etfType: isFixedIncome(instrument) ? 'FIXED_INCOME_AND_CURRENCY_ETF' : 'OTHER_ETF',
              themestrategy: instrument.theme,
            }
          : null,
    },
  },
};
