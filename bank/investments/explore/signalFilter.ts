/*
 * Decides whether one security passes a filter on its trading signals. The direction comes first,
 * then the horizons whose score agrees with it, and last the events at those horizons. Each step
 * works on what the one before has left.
 */
import type { Bank } from '../../frame/bank.ts';
import type {
  InvestmentEventType,
  InvestmentMarketDirectionOption,
  InvestmentTimeFrameOption,
  TradingSignalPattern,
} from '../../frame/schema.generated.ts';
import { signalEventsOf } from '../charts/signalEvents.ts';
import type { Instrument } from '../instruments/catalogue.ts';
import { technicalSummaryOf } from '../instruments/quotes.ts';

/**
 * A field that is null, left out or 'ANY' sets no limit.
 */
export interface SignalFilter {
  marketDirection?: InvestmentMarketDirectionOption | null;
  timeFrame?: InvestmentTimeFrameOption | null;
  eventType?: readonly InvestmentEventType[] | null;
}

const TERMS = { SHORT: 'shortTerm', MEDIUM: 'mediumTerm', LONG: 'longTerm' } as const;

/**
 * The record covers the whole union, so a new pattern does not compile until it has a type here.
 * Rising and falling patterns share types; `isBullish` on the event tells them apart.
 */
const EVENT_TYPES: Record<TradingSignalPattern, InvestmentEventType> = {
  GOLDEN_CROSS: 'MOVING_AVERAGE_CROSS',
  DEATH_CROSS: 'MOVING_AVERAGE_CROSS',
  DOUBLE_BOTTOM: 'REVERSAL',
  DOUBLE_TOP: 'REVERSAL',
  ASCENDING_TRIANGLE: 'TRIANGLE',
  DESCENDING_TRIANGLE: 'TRIANGLE',
  BULLISH_ENGULFING: 'CANDLESTICK',
  BEARISH_ENGULFING: 'CANDLESTICK',
};

/**
 * Whether a security's trading signals point the way that is asked for: at the horizon asked for, and because of an
 * event of one of the types asked for that has not expired.
 */
export function matchesSignals(
  bank: Bank,
  instrument: Instrument,
  { marketDirection, timeFrame, eventType }: SignalFilter,
): boolean {
  // Without a direction, the time frame and event types are not looked at.
  if (!marketDirection || marketDirection === 'ANY') return true;
  const summary = technicalSummaryOf(instrument);
  if (!summary) return false;

  const isBullish = marketDirection === 'BULLISH';
  // A score of 0 points neither way. For 'BEARISH' with no time frame, scores of 3, -1 and -2
  // leave MEDIUM and LONG.
  const terms = (['SHORT', 'MEDIUM', 'LONG'] as const).filter((term) => {
    const { score } = summary[TERMS[term]];
    return (!timeFrame || timeFrame === 'ANY' || timeFrame === term) && (isBullish ? score > 0 : score < 0);
  });
  // An empty list is not the same as none: it goes on to the events and matches nothing.
  if (!eventType || eventType.includes('ANY')) return terms.length > 0;
  return signalEventsOf(bank, instrument).some(
    (event) =>
      !event.isExpired &&
      event.isBullish === isBullish &&
      terms.includes(event.term) &&
      eventType.includes(EVENT_TYPES[event.pattern]),
  );
}
