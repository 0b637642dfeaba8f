/*
 * Holds the title and the two gesture hints of the redeem screen, each in a light and a dark form.
 * The isDark flag picks the text style, the icon colour and, for hints, the set of wordings. The
 * hints share their helpers, so a change of colour or key reaches both.
 */
import { View } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { HINT_ICON_SIZE, useRedeemStyles } from './redeemStyles';
import './texts';

type Look = { isDark: boolean };

export function ScreenTitle({ title, subtitle, isDark }: Look & { title: string; subtitle: string }) {
  const styles = useRedeemStyles();
  return (
    <View style={styles.title}>
      <Text type={isDark ? 'H2BoldWhite' : 'H2BoldBlack'} role="heading" textAlign="center">
        {title}
      </Text>
      <Text type={isDark ? 'BodyLightWhite' : 'BodyLightGrey700'} textAlign="center">
        {subtitle}
      </Text>
    </View>
  );
}

/** Editors word the festival's form on its own. */
const hintKey = ({ isDark }: Look) =>
  isDark ? 'discover.scratchCardsRedeemV2.hint' : 'discover.scratchCardsRedeem.hint';
/**
 * Keep in step with hintColor, so that the hint's text and icon match.
 */
const hintText = ({ isDark }: Look) => (isDark ? 'BodyLightWhite' : 'BodyLightGrey700');
const hintColor = ({ isDark }: Look) => (isDark ? Colors.Primary.white : Colors.Supporting.grey700);

/**
 * The key is built from two parts: in the dark form it becomes
 * discover.scratchCardsRedeemV2.hint.tapToScratch. Both forms therefore need the same endings.
 */
export function HintTap(look: Look) {
  const t = useTranslation();
  const styles = useRedeemStyles();
  return (
    <View style={styles.hintContainer}>
      <Icon name="tap" size={HINT_ICON_SIZE} color={hintColor(look)} />
      <Text type={hintText(look)} textAlign="center">
        {t(`${hintKey(look)}.tapToScratch`)}
      </Text>
    </View>
  );
}

/**
 * The icon travels from 16 right of its place to 16 left of it. It is invisible at both ends,
 * which hides the jump back when the loop restarts.
 */
const SWIPE_LEFT = {
  from: { transform: [{ translateX: HINT_ICON_SIZE / 2 }], opacity: 0 },
  '25%': { opacity: 1 },
  '75%': { opacity: 1 },
  to: { transform: [{ translateX: -HINT_ICON_SIZE / 2 }], opacity: 0 },
};

export function HintSwipeLeft(look: Look) {
  const t = useTranslation();
  const styles = useRedeemStyles();
  // With reduced motion the animation is left out entirely, and the icon rests fully visible at
  // its normal place.
  const isStill = useReducedMotion();
  // One pass takes 1600 ms, so the icon is fully opaque from 400 to 1200 ms.
  const swipe = { animationName: SWIPE_LEFT, animationDuration: 1600, animationIterationCount: 'infinite' } as const;
  return (
    <View style={styles.hintContainer}>
      <Animated.View style={[styles.hintSwipeIcon, !isStill && swipe]}>
        <Icon name="tap" size={HINT_ICON_SIZE} color={hintColor(look)} />
      </Animated.View>
      <Text type={hintText(look)} textAlign="center">
        {t(`${hintKey(look)}.swipeToSeeNext`)}
      </Text>
    </View>
  );
}
