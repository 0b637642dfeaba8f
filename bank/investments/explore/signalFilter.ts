import type { Bank } from '../../frame/bank.ts';
import type {
  InvestmentEventType,
  InvestmentMarketDirectionOption,
  InvestmentTimeFrameOption,
} from '../../frame/schema.generated.ts';
import type { Instrument } from '../instruments/catalogue.ts';
import { technicalSummaryOf } from '../instruments/quotes.ts';

export interface SignalFilter {
  marketDirection?: InvestmentMarketDirectionOption | null;
  timeFrame?: InvestmentTimeFrameOption | null;
  eventType?: readonly InvestmentEventType[] | null;
}

const TERMS = { SHORT: 'shortTerm', MEDIUM: 'mediumTerm', LONG: 'longTerm' } as const;

/** Whether a security's trading signals point the way that is asked for, at that horizon. */
export function matchesSignals(_: Bank, instrument: Instrument, { marketDirection, timeFrame }: SignalFilter): boolean {
  if (!marketDirection || marketDirection === 'ANY') return true;
  const summary = technicalSummaryOf(instrument);
  if (!summary) return false;
  const terms = timeFrame && timeFrame !== 'ANY' ? [TERMS[timeFrame]] : Object.values(TERMS);
  return terms.some((term) => (marketDirection === 'BULLISH' ? summary[term].score > 0 : summary[term].score < 0));
}
