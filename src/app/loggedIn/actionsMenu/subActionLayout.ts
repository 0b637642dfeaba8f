import { BOTTOM_TAB_HEIGHT, ROW_HEIGHT } from '#/components/bottomTabBar/sizes';
import { Spacings } from '#/designKit/theme/Spacings';

const COLUMNS = 2;
const GAP = Spacings.S;
const MAX_PILL_WIDTH = 168;
export const PILL_HEIGHT = ROW_HEIGHT - GAP;

/** A pill's box within the menu, and how far that lies from the button out of which it comes. */
export type SubActionPlace = { left: number; top: number; width: number; toButton: { x: number; y: number } };

/** Rows of pills above the actions button. `height` includes the button. */
export function getSubActionLayout(count: number, screenWidth: number) {
  const width = Math.min(MAX_PILL_WIDTH, (screenWidth - 2 * Spacings.M - GAP) / COLUMNS);
  const height = Math.ceil(count / COLUMNS) * ROW_HEIGHT + Spacings.M + BOTTOM_TAB_HEIGHT;
  const margin = (screenWidth - COLUMNS * width - GAP) / 2;

  function placeOf(index: number): SubActionPlace {
    const left = margin + (index % COLUMNS) * (width + GAP);
    const top = Math.floor(index / COLUMNS) * ROW_HEIGHT;
    const toButton = {
      x: (screenWidth - width) / 2 - left,
      y: height - (BOTTOM_TAB_HEIGHT + PILL_HEIGHT) / 2 - top,
    };
    return { left, top, width, toButton };
  }

  return { height, placeOf };
}

export const pillDynamicStyles = {
  containerPosition: ({ left, top }: { left: number; top: number }) => ({ position: 'absolute', left, top }) as const,
};
