/*
 * Draws the button that opens and closes the accounts block, morphing between a labelled pill and
 * a round chevron button. The parent owns the collapsed flag; a change of it animates one shared
 * progress value from 0 (collapsed) to 1 (open) or back. Width, label and icon all derive from
 * that value, so they can't drift apart, even if the button is pressed again midway.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { interpolate, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { colorOfOpacity } from '#/designKit/colors/colorOfOpacity';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { SurfaceTheme } from '#/designKit/theme/types';
import './texts';

const ANIMATION_DURATION_BUTTON = 300;
const EXPAND_BUTTON_HEIGHT = 32;
const TOGGLE_RADIUS = 32;
const DEFAULT_WIDTH = 148;

/**
 * Looked up directly by theme, so a new surface theme needs an entry here.
 */
const LOOKS = {
  light: { ground: colorOfOpacity(Colors.Primary.brand, 0.05), ink: Colors.Primary.brand, font: 'Label1MediumBrand' },
  dark: {
    ground: colorOfOpacity(Colors.Primary.white, 0.12),
    ink: Colors.KivPlus.kivPlus,
    font: 'Label1MediumKivPlus',
  },
} as const;

type Props = { theme: SurfaceTheme; isCollapsed: boolean; onPress: () => void };

/** A pill that narrows into a round button while the block is open. */
export function ViewAccountsButton({ theme, isCollapsed, onPress }: Props) {
  const t = useTranslation();
  const { ground, ink, font } = LOOKS[theme];

  // Starts at the value that matches the first render, so nothing moves on mount; the effect then
  // animates to the same value.
  const progress = useSharedValue(isCollapsed ? 0 : 1);
  useEffect(() => {
    progress.set(withTiming(isCollapsed ? 0 : 1, { duration: ANIMATION_DURATION_BUTTON }));
  }, [progress, isCollapsed]);

  // At progress 0.5 the width is 148 - 0.5 * (148 - 32) = 90, and at 1 it equals the height, which
  // makes the button round.
  const shape = useAnimatedStyle(() => ({
    width: interpolate(progress.get(), [0, 1], [DEFAULT_WIDTH, EXPAND_BUTTON_HEIGHT]),
  }));
  // Label and icon take turns: the label is gone by 0.5, and the icon has scale 0 until then. At
  // 0.25 the label has opacity 0.5; at 0.75 the icon has scale 0.5 and opacity 0.75.
  const label = useAnimatedStyle(() => ({ opacity: interpolate(progress.get(), [0, 0.5, 1], [1, 0, 0]) }));
  const icon = useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [{ scale: interpolate(progress.get(), [0, 0.5, 1], [0, 0, 1]) }],
  }));

  // The visible text always says expand, as it has faded out by the time the block is open. The
  // aria-label follows the real state instead.
  return (
    <PressableOpacity
      aria-label={t(isCollapsed ? 'dashboard.totalAssets.expand' : 'dashboard.totalAssets.collapse')}
      aria-expanded={!isCollapsed}
      onPress={onPress}
      rootStyle={styles.place}
    >
      <Animated.View style={[styles.button, { backgroundColor: ground }, shape]}>
        <Animated.View style={[styles.label, label]}>
          <Text type={font} numberOfLines={1}>
            {t('dashboard.totalAssets.expand')}
          </Text>
          <Icon name="chevronDown" size={14} color={ink} />
        </Animated.View>
        <Animated.View style={[styles.icon, icon]}>
          <Icon name="chevronUp" size={16} color={ink} />
        </Animated.View>
      </Animated.View>
    </PressableOpacity>
  );
}

/**
 * The label keeps the full pill width while the button narrows, so its text is clipped and not
 * squeezed. The icon is pinned to the right in a square of the button's height, which fills the
 * button exactly once it is round.
 */
const styles = StyleSheet.create({
  place: { alignSelf: 'center', marginTop: Spacings.SM, marginBottom: Spacings.ML },
  button: { height: EXPAND_BUTTON_HEIGHT, borderRadius: TOGGLE_RADIUS, overflow: 'hidden' },
  label: {
    width: DEFAULT_WIDTH,
    height: EXPAND_BUTTON_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacings.XS,
  },
  icon: {
    position: 'absolute',
    right: 0,
    width: EXPAND_BUTTON_HEIGHT,
    height: EXPAND_BUTTON_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
