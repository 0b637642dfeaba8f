/*
 * Draws one card of the pile and the prize panel that goes on it. ScratchCard shows the background
 * and lays its children over it; CardStack passes a Prize as child once the card is scratched.
 * Mounting the Prize is what starts its entrance animation, so it must not be rendered earlier.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';
import { AmountWithDenomination } from '#/components/amount/AmountWithDenomination';
import { ScratchCardRewardType } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Shadows } from '#/designKit/moduleShadows/Shadows';
import { Text } from '#/designKit/text/Text';
import { getImage } from '#/designKit/theme/getImage';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { FADE_IN } from '#/platform/animation/motion';
import { useRedeemStyles } from './redeemStyles';
import './texts';
import type { StackCard } from './useScratchCardsListForStack';

/**
 * The image takes the full height, so children have to position themselves absolutely, as Prize
 * does. The card fills its parent, which must supply the size.
 */
export function ScratchCard({ card, children }: { card: StackCard; children?: ReactNode }) {
  const styles = useRedeemStyles();
  return (
    <View style={[styles.scratchCard, Shadows.cardStackShadow]}>
      <Image aria-hidden source={getImage(card.backgroundImage)} style={styles.scratchCardImage} />
      {children}
    </View>
  );
}

/**
 * With no final keyframe, the animation ends at the panel's own style: it overshoots to 1.06 at
 * 315 of the 450 ms, then settles at 1.
 */
const POP = { from: { opacity: 0, transform: [{ scale: 0.6 }] }, '70%': { opacity: 1, transform: [{ scale: 1.06 }] } };

/** What the card was hiding. */
export function Prize({ card: { prizeAmount, rewardType } }: { card: StackCard }) {
  // The alert role lets screen readers announce the win, since the panel appears without any
  // change of focus. Any reward type other than ZephyrFlat is shown in HKD.
  const t = useTranslation();
  // Reduced motion swaps the growing panel for a plain fade.
  const animationName = useReducedMotion() ? FADE_IN : POP;
  return (
    <Animated.View style={[styles.prize, { animationName, animationDuration: 450 }]}>
      <Text type="Label1LightGrey700" role="alert" textAlign="center">
        {t('discover.scratchCardsRedeem.youWon')}
      </Text>
      <AmountWithDenomination
        amount={prizeAmount}
        denomination={rewardType === ScratchCardRewardType.ZephyrFlat ? 'ZEPHYR' : 'HKD'}
        fontType="H2BoldBlack"
        currencyFontType="Label1LightBlack"
      />
    </Animated.View>
  );
}

/**
 * Left and right together set the panel's width, so long amounts do not widen it. On a 336-high
 * card, 30% puts its top at about 101.
 */
const styles = StyleSheet.create({
  prize: {
    position: 'absolute',
    left: Spacings.M,
    right: Spacings.M,
    top: '30%',
    alignItems: 'center',
    gap: Spacings.XS,
    paddingVertical: Spacings.L,
    paddingHorizontal: Spacings.S,
    borderRadius: Theme.borderRadius.l,
    backgroundColor: Colors.Primary.white,
  },
});
