/*
 * Renders what a side slot of the top bar holds. A button description becomes a pressable icon
 * coloured by theme, a React element is shown as it is, and anything else shows nothing.
 */
import { isValidElement } from 'react';
import { useIsWayBackHeld } from '#/core/navigation/wayBack';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { useIconLabel } from '#/designKit/iconButton/useIconLabel';
import { Theme } from '#/designKit/theme/Theme';
import type { ContentTheme } from '#/designKit/theme/types';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { isIconButton } from './slots';
import { getIconSize } from './topNavBarStyles';
import type { IconButton, TopNavBarSlot } from './types';

/**
 * Keyed by content theme. A disabled button on a light theme is also faded to `DISABLED_OPACITY`;
 * on a dark one the grey alone marks it.
 */
const ICON_COLORS = {
  light: { enabled: Colors.Primary.white, disabled: Colors.Supporting.grey200 },
  dark: { enabled: Colors.Primary.black, disabled: Colors.Supporting.grey400 },
};
const DISABLED_OPACITY = 0.4;

function SlotButton({ icon, onPress, isDisabled, label, testID, theme }: IconButton & { theme: ContentTheme }) {
  const { getResponsiveValue } = useDimensions();
  const iconLabel = useIconLabel(icon);
  // This is a function, called on each press and not while rendering, so the press sees the state
  // of that moment. While the way back is held, the press does nothing.
  const isWayBackHeld = useIsWayBackHeld();

  return (
    <PressableOpacity
      aria-label={label ?? iconLabel ?? icon}
      disabled={isDisabled}
      onPress={() => !isWayBackHeld() && onPress()}
      rootStyle={{
        borderRadius: Theme.borderRadius.m,
        opacity: isDisabled && theme === 'light' ? DISABLED_OPACITY : 1,
      }}
      testID={testID}
    >
      <Icon
        name={icon}
        size={getIconSize(getResponsiveValue)}
        color={ICON_COLORS[theme][isDisabled ? 'disabled' : 'enabled']}
      />
    </PressableOpacity>
  );
}

export function SlotContent({ slot, theme }: { slot: TopNavBarSlot; theme: ContentTheme }) {
  // The check for a button comes first, as its description is a plain object that `isValidElement`
  // would turn down. A bare `{ isHidden: true }` has no icon, fails both checks and ends as
  // `null`.
  if (isIconButton(slot)) return slot.isHidden ? null : <SlotButton {...slot} theme={theme} />;
  return isValidElement(slot) ? slot : null;
}
