/*
 * Holds the sizes, tints and styles shared by the redeem screen's parts. The card width follows
 * the screen height, and the pile's height follows from that width.
 */
import { Colors } from '#/designKit/colors/Colors';
import { colorOfOpacity } from '#/designKit/colors/colorOfOpacity';
import { createDynamicStyleSheet } from '#/designKit/styleSheet/createDynamicStyleSheet';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';

export const HINT_ICON_SIZE = 32;

/**
 * Half-transparent tints that the light screen sets between two whites.
 */
export const GRADIENT_COLORS = [
  colorOfOpacity(Colors.Supporting.highlight, 0.5),
  colorOfOpacity(Colors.Primary.brand, 0.5),
] as const;

export const useRedeemStyles = createDynamicStyleSheet(({ selectOnScreenHeightSize }) => {
  // Cards keep a 3:4 shape: widths of 252, 228 and 156 give heights of 336, 304 and 208.
  const width = selectOnScreenHeightSize({ LARGE: 252, MEDIUM: 228, SMALL: 156 });
  return {
    title: { alignItems: 'center', gap: Spacings.XS, paddingHorizontal: Spacings.L },
    // The cards behind the top one look out above it.
    stack: { width, height: (width * 4) / 3, marginTop: Spacings.XL },
    scratchCard: { flex: 1, borderRadius: Theme.borderRadius.xl },
    scratchCardImage: { width: '100%', height: '100%', borderRadius: Theme.borderRadius.xl },
    hintContainer: { alignItems: 'center', gap: Spacings.S, paddingHorizontal: Spacings.L },
    hintSwipeIcon: { width: HINT_ICON_SIZE * 2, height: HINT_ICON_SIZE, alignItems: 'center' },
  };
});
