/*
 * Holds the layout shared by the drawer's pressable and toggle rows, so that they line up.
 */
import { createDynamicStyleSheet } from '#/designKit/styleSheet/createDynamicStyleSheet';
import { Spacings } from '#/designKit/theme/Spacings';
import { MIN_TOUCH_TARGET } from '#/designKit/theme/Theme';

/**
 * The side padding is Spacings.L, or Spacings.M on small screens. A row may grow with its content
 * but never falls below the minimum touch height.
 */
export const useRowStyles = createDynamicStyleSheet(({ selectOnScreenSize }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.SM,
    minHeight: MIN_TOUCH_TARGET,
    paddingHorizontal: selectOnScreenSize<number>(Spacings.L, { SMALL: Spacings.M }),
  },
  spread: { justifyContent: 'space-between' },
  badge: { position: 'absolute', top: -Spacings.XS, right: -Spacings.S },
}));
