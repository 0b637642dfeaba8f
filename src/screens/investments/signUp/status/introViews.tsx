/*
 * Holds the visual parts of the signup intro: the hero, the feature cards, the eligibility drawer,
 * and the gradient and logo that the page and its navigation bar share. The components keep no
 * state of their own. Presses and dismissals go up through callbacks, and the parent decides
 * whether the drawer is open. The hero and the drawer look up their own texts, while a feature
 * card receives texts that are already translated.
 */
import { Image, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { ColorsHex } from '#/designKit/colors/ColorsHex';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { Icon } from '#/designKit/icon/Icon';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Text } from '#/designKit/text/Text';
import { getImage } from '#/designKit/theme/getImage';
import type { ImageType } from '#/designKit/theme/ImageType';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { useDimensions } from '#/designKit/theme/useDimensions';
import './texts';

/**
 * Resolved once when the module loads and used for both the hero and the navigation bar.
 */
export const INVEST_LOGO_SOURCE = getImage('investLogo');
/**
 * The order matters beyond the gradient itself: the intro page takes index 0 and index 2 for the
 * areas behind its top and bottom halves, and the bar takes the first two colours.
 */
export const GRADIENT_COLORS = [
  ColorsHex.BLACK,
  ColorsHex.GRADIENT_INVESTMENT_TIER_PRICING_ELITE_START,
  ColorsHex.GRADIENT_INVEST_INTRO_LIGHT_BLUE,
] as const;
/**
 * Leaves out the last colour, so the bar blends between the same two colours as the upper part of
 * the page.
 */
export const STICKY_TOP_NAV_BAR_GRADIENT_COLORS = GRADIENT_COLORS.slice(0, 2);
export const STICKY_TOP_NAV_BAR_GRADIENT_START = { x: 0, y: 0 };
/**
 * The end lies below the bar, whose bottom edge is at y = 1. The blend is thus about 1 / 1.2 = 83%
 * done at that edge and doesn't reach the second colour in full.
 */
export const STICKY_TOP_NAV_BAR_GRADIENT_END = { x: 0, y: 1.2 };
export const TOP_NAV_STATIC_TRIGGERS = [{ start: 0, end: 60 }];

/**
 * Width divided by height.
 */
const LOGO_RATIO = 3;
const TICK_SIZE = 20;

/**
 * The logo is sized from the window rather than from its parent: a width of 390 gives a height of
 * 130 and a logo width of 130 * 3 = 390. It is recalculated when the window changes, for example
 * on rotation.
 */
export function HeroSection({ onEligibilityPress }: { onEligibilityPress: () => void }) {
  const t = useTranslation();
  const { width } = useDimensions();
  const height = width / 3;
  return (
    <View style={styles.hero}>
      <PressableOpacity inValue={0.4} onPress={onEligibilityPress} rootStyle={styles.link}>
        <Text type="Label1LightWhite" textDecorationLine="underline">
          {t('investments.onboarding.intro.cta.eligibility')}
        </Text>
      </PressableOpacity>
      <Image
        aria-hidden
        source={INVEST_LOGO_SOURCE}
        resizeMode="contain"
        style={{ height, width: height * LOGO_RATIO }}
      />
      <Text type="H1BoldWhite" role="heading" textAlign="center">
        {t('investments.onboarding.intro.hero.title')}
      </Text>
      <Text type="BodyLightWhite" textAlign="center">
        {t('investments.onboarding.intro.hero.subtitle')}
      </Text>
    </View>
  );
}

type FeatureProps = { image: ImageType; title: string; body: string };

/**
 * The title and body are shown as they come, so the caller has to translate them first.
 */
export function FeatureCard({ image, title, body }: FeatureProps) {
  return (
    <View style={styles.feature}>
      <Illustration imageType={image} imageSize="MODULE" style={styles.picture} />
      <Text type="H4BoldBlack" textAlign="center" mb="S">
        {title}
      </Text>
      <Text type="BodyLightGrey700" textAlign="center">
        {body}
      </Text>
    </View>
  );
}

/**
 * Each entry completes a text key, such as investments.onboarding.eligibility.age, and the order
 * here is the order on screen.
 */
const CONDITIONS = ['age', 'customer', 'us'] as const;

/**
 * The parent owns the visibility, so onDismiss has to set isVisible to false for the drawer to
 * close. The tab index lets a keyboard user focus the scroll area and reach text below the fold.
 */
export function EligibilityDrawer({ isVisible, onDismiss }: { isVisible: boolean; onDismiss: () => void }) {
  const t = useTranslation();
  return (
    <ScrollViewDrawer
      isVisible={isVisible}
      onDismiss={onDismiss}
      title={t('investments.onboarding.eligibility.title')}
      contentContainerStyle={styles.conditions}
      scrollViewProps={{ tabIndex: 0 }}
    >
      <Text type="BodyLightGrey700">{t('investments.onboarding.eligibility.description')}</Text>
      {CONDITIONS.map((condition) => (
        <View key={condition} style={styles.condition}>
          <Icon name="tickCircle" size={TICK_SIZE} color={Colors.Primary.brand} />
          <View style={styles.conditionText}>
            <Text type="BodyLightBlack">{t(`investments.onboarding.eligibility.${condition}`)}</Text>
          </View>
        </View>
      ))}
    </ScrollViewDrawer>
  );
}

/**
 * The flex on conditionText limits the text to the room beside the tick, so a long condition wraps
 * instead of running past the edge. The link aligns itself to the start because the hero centres
 * its children.
 */
const styles = StyleSheet.create({
  hero: { alignItems: 'center', gap: Spacings.S, paddingBottom: Spacings.L },
  link: { alignSelf: 'flex-start' },
  feature: {
    padding: Spacings.L,
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Primary.white,
  },
  picture: { alignSelf: 'center' },
  conditions: { gap: Spacings.M, paddingHorizontal: Spacings.L },
  condition: { flexDirection: 'row', alignItems: 'center', gap: Spacings.SM },
  conditionText: { flex: 1 },
});
