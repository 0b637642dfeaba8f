/*
 * Connects the chart queries to their calculations. Each resolver passes its `ric` through
 * `askedFor` before any prices or signals are worked out, so an unknown instrument ends the query
 * there; the two price charts also receive the input's range and interval.
 */
import type { Domain } from '../../frame/domain.ts';
import { askedFor } from './askedFor.ts';
import { historicalPrices, intradayPrices, priceRecordsOf } from './priceHistory.ts';
import { signalEventsOf } from './signalEvents.ts';

export const stockCharts: Domain = {
  name: 'stockCharts',
  schema: new URL('./schema.graphql', import.meta.url),
  resolvers: {
    Query: {
      intradayChart: (_, { input }, context) => intradayPrices(context.bank, askedFor(context, input.ric), input),
      historicalChart: (_, { input }, context) => historicalPrices(context.bank, askedFor(context, input.ric), input),
      stockPriceRecords: (_, { input }, context) => priceRecordsOf(context.bank, askedFor(context, input.ric)),
      tradingSignalEvents: (_, { input }, context) => signalEventsOf(context.bank, askedFor(context, input.ric)),
    },
  },
};
