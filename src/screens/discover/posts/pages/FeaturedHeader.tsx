/*
 * Draws a post's cover picture with a dark shade at its top, a white rounded lip at its bottom
 * and, if there is one, the merchant's logo. The page's scroll value drives both the height of the
 * picture and the scale of the logo, through Reanimated values. The picture is positioned
 * absolutely and ignores touches, while the children are drawn after it and stay pressable.
 */
import type { ReactNode } from 'react';
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import Animated, { Extrapolation, interpolate, useDerivedValue } from 'react-native-reanimated';
import type { OverflowScrollAnimatedProps } from '#/components/campaignPage/OverflowScroll';
import { usePictureHeight } from '#/designKit/campaignTemplate/usePictureHeight';
import { Colors } from '#/designKit/colors/Colors';
import { colorOfOpacity } from '#/designKit/colors/colorOfOpacity';
import { SafeLinearGradient } from '#/designKit/theme/SafeLinearGradient';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { MerchantLogo } from '#/domain/content/posts/MerchantLogo';
import { CampaignImage } from '../../thumbs/CampaignImage';

export const MAX_LOGO_SCALE = 1;
export const MIN_LOGO_SCALE = 0.6;
/**
 * Runs from black at 45% to fully transparent, so the shade has no visible lower edge.
 */
export const GRADIENT_COLORS = [0.45, 0].map((opacity) => colorOfOpacity(Colors.Primary.black, opacity));

const LOGO_SIZE = 72;

type Props = OverflowScrollAnimatedProps & {
  source?: ImageSourcePropType;
  defaultSource?: ImageSourcePropType;
  merchantLogo?: ImageSourcePropType;
  /** Laid over the picture, such as its bar. */
  children?: ReactNode;
};

/** The cover of a post. It grows as the page is pulled down, and shrinks with the merchant's logo as it scrolls up. */
export function FeaturedHeader({ source, defaultSource, merchantLogo, scrollValue, children }: Props) {
  const size = usePictureHeight(scrollValue);
  // Scrolling from 0 to 80 takes the scale from 1 to 0.6, so at 40 it is 0.8. The clamp keeps it
  // at 1 below 0 and at 0.6 beyond 80. Without it, pulling or scrolling further would go on
  // scaling the logo.
  const logoScale = useDerivedValue(() =>
    interpolate(scrollValue.get(), [0, 80], [MAX_LOGO_SCALE, MIN_LOGO_SCALE], Extrapolation.CLAMP),
  );

  // The children stay outside the animated view, because its pointerEvents of none would also take
  // the touches from anything within it.
  return (
    <>
      <Animated.View style={[styles.header, size]} testID="FeaturedHeader">
        <CampaignImage source={source} defaultSource={defaultSource} style={styles.cover} />
        <SafeLinearGradient colors={GRADIENT_COLORS} style={styles.shade} />
        <View style={merchantLogo ? styles.backgroundLip : styles.backgroundLipNoLogo}>
          <View style={styles.lipHeightInside} />
        </View>
        {merchantLogo && (
          <View style={styles.logo}>
            <MerchantLogo source={merchantLogo} size={LOGO_SIZE} scale={logoScale} />
          </View>
        )}
      </Animated.View>
      {children}
    </>
  );
}

/**
 * The lip's inner box is 48 high and its wrapper cuts it to 40 with a logo or 24 without, so the
 * corners keep their shape at either height. A bottom of -1 lets the lip reach just past the
 * picture's edge.
 */
const styles = StyleSheet.create({
  // A drag that starts on the picture still scrolls the page.
  header: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    backgroundColor: Colors.Supporting.selection,
    pointerEvents: 'none',
  },
  cover: { width: '100%', height: '100%' },
  shade: { position: 'absolute', top: 0, left: 0, right: 0, height: '55%' },
  backgroundLip: { position: 'absolute', left: 0, right: 0, bottom: -1, height: 40, overflow: 'hidden' },
  backgroundLipNoLogo: { position: 'absolute', left: 0, right: 0, bottom: -1, height: 24, overflow: 'hidden' },
  lipHeightInside: {
    height: 48,
    borderTopLeftRadius: Theme.borderRadius.xl,
    borderTopRightRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Primary.white,
  },
  logo: { position: 'absolute', left: Spacings.L, bottom: 0 },
});
