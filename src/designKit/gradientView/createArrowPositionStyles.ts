/*
 * Turns an arrow position into an absolute style whose top lifts the arrow by half its size.
 */
import type { ViewStyle } from 'react-native';

const EDGE_INSET = 16;

export type ArrowPosition = number | `${number}%` | 'left' | 'right' | 'center';

function isPercentage(position: string): position is `${number}%` {
  // Sorts percentages from the three words, none of which contains the sign.
  return position.includes('%');
}

export function createArrowPositionStyles(arrowPosition: ArrowPosition | undefined, arrowSize: number): ViewStyle {
  const top = -arrowSize / 2;
  if (arrowPosition === undefined) return { top };
  if (typeof arrowPosition === 'number' || isPercentage(arrowPosition)) return { top, left: arrowPosition };
  if (arrowPosition === 'left') return { top, left: EDGE_INSET };
  if (arrowPosition === 'right') return { top, right: EDGE_INSET };
  // The left edge lands on the middle, so half the width is taken back.
  return { top, left: '50%', marginLeft: -arrowSize / 2 };
}
