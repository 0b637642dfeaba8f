import { Spacings } from '#/designKit/theme/Spacings';

export type RowGeometry = { itemHeight?: number; iconRadiusWithoutProgressCircle?: number; sidePadding?: number };

/** Rows inside a card are tighter than in a picker, to leave room for a name beside an amount of millions. */
export const COMPACT_ROW = {
  itemHeight: 68,
  iconRadiusWithoutProgressCircle: 20,
  sidePadding: Spacings.M,
} satisfies RowGeometry;
