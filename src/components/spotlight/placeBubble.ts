import type { LayoutRectangle } from 'react-native';
import { clamp } from 'react-native-reanimated';
import { Spacings } from '#/designKit/theme/Spacings';
import { ARROW_SIZE, TOOLTIP_DEFAULT_PADDING, TOOLTIP_MARGIN, TOOLTIP_WIDTH } from './bubble';

export interface Size {
  width: number;
  height: number;
}

/** Keeps the arrow off the bubble's rounded corners. */
const ARROW_INSET = Spacings.ML;

export interface AreaOptions {
  /** Centred on the anchor, whatever the anchor's own size. */
  fixedSize?: Size;
  padding?: number;
}

/** The part of the screen to light up, or null when the anchor is not on it. */
export function getHighlightedArea(
  anchor: LayoutRectangle,
  screen: Size,
  { fixedSize, padding = TOOLTIP_DEFAULT_PADDING }: AreaOptions = {},
): LayoutRectangle | null {
  const isOnScreen =
    anchor.x < screen.width && anchor.y < screen.height && anchor.x + anchor.width > 0 && anchor.y + anchor.height > 0;
  if (!isOnScreen || !anchor.width || !anchor.height) return null;
  const { width, height } = fixedSize ?? { width: anchor.width + 2 * padding, height: anchor.height + 2 * padding };
  return { x: anchor.x + (anchor.width - width) / 2, y: anchor.y + (anchor.height - height) / 2, width, height };
}

export interface PlacementOptions {
  /** Below the area wherever there is room; otherwise the side with more room is taken. */
  prefersBelow?: boolean;
  offsetX?: number;
}

interface BubblePlacement {
  left: number;
  top: number;
  arrow?: { left: number; top: number };
}

export function placeBubble(
  area: LayoutRectangle | null,
  screen: Size,
  bubbleHeight: number,
  { prefersBelow, offsetX = 0 }: PlacementOptions = {},
): BubblePlacement {
  const middle = (screen.width - TOOLTIP_WIDTH) / 2;
  if (!area) return { left: middle, top: (screen.height - bubbleHeight) / 2 };

  const needed = ARROW_SIZE + bubbleHeight + TOOLTIP_MARGIN;
  const roomAbove = area.y;
  const roomBelow = screen.height - area.y - area.height;
  if (Math.max(roomAbove, roomBelow) < needed) {
    // At the edge of the screen it covers the least of the area.
    const isAtFoot = roomBelow >= roomAbove;
    return { left: middle, top: isAtFoot ? screen.height - bubbleHeight - TOOLTIP_MARGIN : TOOLTIP_MARGIN };
  }

  const isBelow = roomBelow >= roomAbove || (prefersBelow && roomBelow >= needed);
  const target = area.x + area.width / 2;
  const left = clamp(target - TOOLTIP_WIDTH / 2, TOOLTIP_MARGIN, screen.width - TOOLTIP_WIDTH - TOOLTIP_MARGIN);
  const shiftedLeft = clamp(left + offsetX, 0, screen.width - TOOLTIP_WIDTH);
  return {
    left: shiftedLeft,
    top: isBelow ? area.y + area.height + ARROW_SIZE : area.y - ARROW_SIZE - bubbleHeight,
    arrow: {
      left: clamp(target - shiftedLeft, ARROW_INSET, TOOLTIP_WIDTH - ARROW_INSET) - ARROW_SIZE / 2,
      top: (isBelow ? 0 : bubbleHeight) - ARROW_SIZE / 2,
    },
  };
}
