/*
 * Draws a row of round icon buttons, with an optional title between them, that floats over
 * whatever lies below. `useBarTop` sets its distance from the top of the screen, and
 * `useTopBarEnd` builds on the same value so that pages without a picture start right under the
 * buttons. The theme names the colour of the content, not of the surface: it selects the icons,
 * the discs behind them, the title and the style of the status bar together.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { colorOfOpacity } from '#/designKit/colors/colorOfOpacity';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { IconButton } from '#/designKit/iconButton/IconButton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import type { ContentTheme } from '#/designKit/theme/types';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { getBarStyle, useStatusBar } from '#/designKit/topNavBar/statusBar';

/**
 * The side columns, the buttons' padding and `useTopBarEnd` are all derived from this, so it can
 * be changed in one place.
 */
const BUTTON_SIZE = 30;
const ICON_SIZE = 20;
// The icons must be seen whatever the picture has in its corners.
const DISCS = { light: colorOfOpacity(Colors.Primary.black, 0.45), dark: colorOfOpacity(Colors.Primary.white, 0.7) };

export type OverflowScrollTopBarProps = {
  onPressBack?: () => void;
  onPressShare?: () => void;
  onPressMoreMenuIcon?: () => void;
  title?: string;
  /**
   * `light` means white icons on dark discs, for dark pictures; `dark` is the reverse.
   */
  theme?: ContentTheme;
  backIcon?: KivIconName;
  /** Of the back button. */
  testID?: string;
};

/**
 * Takes the larger of a scaled 50 and the status bar's height plus a small gap, so a tall status
 * bar pushes the bar down. At a scale of 1, a status bar of 59 wins over the 50. It calls hooks,
 * and so must itself be called as one.
 */
const useBarTop = () =>
  Math.max(useDimensions().getResponsiveValue(50, 'height'), Theme.useStatusBarHeight() + Spacings.XS);

/** Where a page begins that has no picture under the bar. */
export const useTopBarEnd = () => useBarTop() + BUTTON_SIZE;

/** Floats over the picture of a campaign page. A button without a handler is left out. */
export function OverflowScrollTopBar({
  onPressBack,
  onPressShare,
  onPressMoreMenuIcon,
  title,
  theme = 'dark',
  backIcon = 'close',
  testID,
}: OverflowScrollTopBarProps) {
  // Keeps the system's status bar legible over the same picture as the icons.
  useStatusBar(getBarStyle(theme));
  const top = useBarTop();

  // Shared by all three buttons so that they match. The padding fills up the disc: (30 - 20) / 2 =
  // 5 on each side of the icon.
  const button = {
    size: ICON_SIZE,
    padding: (BUTTON_SIZE - ICON_SIZE) / 2,
    color: theme === 'light' ? Colors.Primary.white : Colors.Primary.black,
    backgroundColor: DISCS[theme],
    pressableType: 'opacity',
  } as const;

  // Both side columns are drawn even when they hold no button, because an empty one still balances
  // the other.
  return (
    <View style={[styles.bar, { top }]}>
      <View style={styles.side}>
        {onPressBack && <IconButton {...button} icon={backIcon} onPress={onPressBack} testID={testID} />}
      </View>
      {title ? (
        <Text
          type={theme === 'light' ? 'H4MediumWhite' : 'H4MediumBlack'}
          role="heading"
          aria-level={1}
          numberOfLines={1}
          mt="S"
        >
          {title}
        </Text>
      ) : null}
      <View style={[styles.side, styles.end]}>
        {onPressShare && <IconButton {...button} icon="share" onPress={onPressShare} />}
        {onPressMoreMenuIcon && <IconButton {...button} icon="moreHz" onPress={onPressMoreMenuIcon} />}
      </View>
    </View>
  );
}

/**
 * The sides start from the same basis, room for two buttons and the gap between them, and grow
 * equally, which keeps the title centred whichever buttons are shown. With `box-none` the bar and
 * its sides let touches through to the page, and only the buttons catch them.
 */
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    zIndex: 1,

    left: Spacings.L,
    right: Spacings.L,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.S,
    pointerEvents: 'box-none',
  },
  side: {
    flexGrow: 1,
    flexBasis: 2 * BUTTON_SIZE + Spacings.L,
    flexDirection: 'row',
    gap: Spacings.L,
    pointerEvents: 'box-none',
  },
  end: { justifyContent: 'flex-end' },
});
