/*
 * Draws the decorative banner: a radial gradient behind an illustration, with a round gradient
 * badge in the upper right corner. Later siblings paint over earlier ones, so the order of the
 * three children is their stacking order.
 */
import { StyleSheet, View } from 'react-native';
import { GradientCircleIcon } from '#/components/gradientShapes/GradientCircleIcon';
import { RadialGradient } from '#/components/gradientShapes/RadialGradient';
import { Colors } from '#/designKit/colors/Colors';
import { Illustration } from '#/designKit/emptyState/Illustration';

const PICTURE_SIZE = 290;
/**
 * The icon takes half of its circle, so 80 gives an icon of 40. The gradient's radius is likewise
 * half of the picture, 145, which makes it as wide as the banner.
 */
const BADGE_SIZE = 80;

/** Decoration alone. */
export function HeroBanner() {
  return (
    <View aria-hidden style={styles.banner}>
      <View style={styles.ground}>
        <RadialGradient color={Colors.Supporting.selection} radius={PICTURE_SIZE / 2} />
      </View>
      <Illustration imageType="onboardingPushNotifications" style={styles.picture} />
      <View style={styles.badge}>
        <GradientCircleIcon
          iconName="investments"
          backgroundGradient="Gradients.Investments.Crypto.Fill"
          gradientDirection="topLeftToBottomRight"
          iconSize={BADGE_SIZE / 2}
          circleSize={BADGE_SIZE}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { width: PICTURE_SIZE, maxWidth: '100%', height: PICTURE_SIZE },
  ground: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  picture: { width: '100%', height: '100%' },
  badge: { position: 'absolute', top: 0, right: 0 },
});
