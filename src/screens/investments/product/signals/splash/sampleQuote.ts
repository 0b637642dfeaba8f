/*
 * Holds the order of the slides and the sample figures they show.
 */
import type { SignalSlide } from '../../routes';

/**
 * The position here is the page index, and the last entry gets the finishing button.
 */
export const SLIDES: readonly SignalSlide[] = ['INTRO', 'WHAT', 'TIPS'];

/** A made-up company, whose three scores differ. */
export const SAMPLE_QUOTE = {
  currency: 'USD',
  price: '123.59',
  netChange: '0.44',
  percentageChange: '0.10',
  ric: 'XYZ.US',
  stockNameEn: 'XYZ Inc.',
  technicalSummary: { shortTerm: { score: -1 }, mediumTerm: { score: 0 }, longTerm: { score: 1 } },
} as const;
