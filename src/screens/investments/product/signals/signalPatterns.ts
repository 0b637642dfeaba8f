/*
 * Turns a pattern from the schema into the key of its title or description, so that a GoldenCross
 * title becomes investments.tradingSignal.pattern.goldenCross.title. A pattern without an entry
 * gets the texts under unknown.
 */
import '../texts';
import { TradingSignalPattern } from '#/core/graphql/schema.generated';
import type { TextKey } from '#/core/texts/defineTexts';

/**
 * The literal types kept by "as const" let the built key be checked against TextKey. A new entry
 * needs both a title and a description text.
 */
const KEYS = {
  [TradingSignalPattern.GoldenCross]: 'goldenCross',
  [TradingSignalPattern.DeathCross]: 'deathCross',
  [TradingSignalPattern.DoubleBottom]: 'doubleBottom',
  [TradingSignalPattern.DoubleTop]: 'doubleTop',
  [TradingSignalPattern.AscendingTriangle]: 'ascendingTriangle',
  [TradingSignalPattern.DescendingTriangle]: 'descendingTriangle',
  [TradingSignalPattern.BullishEngulfing]: 'bullishEngulfing',
  [TradingSignalPattern.BearishEngulfing]: 'bearishEngulfing',
} as const;

/** The bank may know more patterns than this version of the app. */
export const getPatternKey = (pattern: TradingSignalPattern, part: 'title' | 'description') =>
  `investments.tradingSignal.pattern.${KEYS[pattern] ?? 'unknown'}.${part}` as const satisfies TextKey;
