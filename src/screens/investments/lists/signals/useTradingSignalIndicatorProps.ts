/*
 * Maps a score to one of three fixed looks, each with its colour, font types and, for a signal, an
 * arrow.
 */
import { Colors } from '#/designKit/colors/Colors';
import type { FontType } from '#/designKit/typography/FontType';
import { BearishSign, BullishSign, type SignalSign } from './TradingSignalSigns';

type TradingSignalLook = {
  hasSignal: boolean;
  titleFontType: FontType;
  smallTitleFontType: FontType;
  color: string;
  SignSvg?: SignalSign;
};

/**
 * The looks are module constants, so a render creates no new object and scores of the same sign
 * share one.
 */
const BULLISH: TradingSignalLook = {
  hasSignal: true,
  titleFontType: 'Label1MediumPositive',
  smallTitleFontType: 'Label3MediumPositive',
  color: Colors.State.positive,
  SignSvg: BullishSign,
};

const BEARISH: TradingSignalLook = {
  hasSignal: true,
  titleFontType: 'Label1MediumNegative',
  smallTitleFontType: 'Label3MediumNegative',
  color: Colors.State.negative,
  SignSvg: BearishSign,
};

/**
 * Leaves out SignSvg, which makes the indicator write its no-signal text where an arrow would be.
 */
const NO_SIGNAL: TradingSignalLook = {
  hasSignal: false,
  titleFontType: 'Label1MediumGrey700',
  smallTitleFontType: 'Label3MediumGrey700',
  color: Colors.Supporting.grey300,
};

/** A score points up or down. One of 0 points nowhere, like a missing one. */
export function useTradingSignalIndicatorProps(score: number | null | undefined): TradingSignalLook {
  if (!score) return NO_SIGNAL;
  return score > 0 ? BULLISH : BEARISH;
}
