/*
 * Gives a score its colours, arrow and place on the bar. The look depends on the sign alone, while
 * the position scales the score by the largest one and clamps it, so a score beyond the range
 * stays at an end.
 */
import { Colors } from '#/designKit/colors/Colors';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { MAX_TRADING_SIGNAL_ABSOLUTE_SCORE } from './signalScores';

type SignalLook = { color: string; ground: string; icon: KivIconName | undefined };

/** Up, down, or neither. */
export function getSignalLook(score: number | null | undefined): SignalLook {
  // No icon here, so callers have to draw something else or nothing.
  if (!score) return { color: Colors.Supporting.grey700, ground: Colors.Supporting.grey100, icon: undefined };
  return score > 0
    ? { color: Colors.State.positive, ground: Colors.Label.positive, icon: 'arrowUp' }
    : { color: Colors.State.negative, ground: Colors.Label.negative, icon: 'arrowDown' };
}

/** From 0, the strongest downwards, to 1. */
export const getSignalPosition = (score: number): number =>
  (Math.min(Math.max(score / MAX_TRADING_SIGNAL_ABSOLUTE_SCORE, -1), 1) + 1) / 2;
