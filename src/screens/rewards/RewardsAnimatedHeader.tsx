/*
 * Shows a still picture or an animation in a box whose size comes from the page's scroll value. A
 * white strip with round upper corners lies over its lower end, so the page below seems to begin
 * with a rounded edge. The box is positioned absolutely and takes no room in the layout, so the
 * page has to leave space for it.
 */
import { Image, StyleSheet, View } from 'react-native';
import Animated, { type SharedValue } from 'react-native-reanimated';
import { usePictureHeight } from '#/designKit/campaignTemplate/usePictureHeight';
import { Colors } from '#/designKit/colors/Colors';
import { LottieAnimation } from '#/designKit/lottie/LottieAnimation';
import type { LottieSource } from '#/designKit/lottie/useLottieDocument';
import { Theme } from '#/designKit/theme/Theme';

const EDGE_HEIGHT = 24;

type Props = {
  isLoading?: boolean;
  scrollValue: SharedValue<number>;
  /** Played when there is no picture, once. */
  lottieSrc?: LottieSource;
  /**
   * Null, undefined and "" all lead to the animation.
   */
  staticSrc?: string | null;
};

/** The picture over the referral and scratch-card pages, which follows the scrolling. */
export function RewardsAnimatedHeader({ isLoading, scrollValue, lottieSrc, staticSrc }: Props) {
  const size = usePictureHeight(scrollValue);

  function getPicture() {
    // Until loading ends it is open which of the two will show, so the background colour stands
    // alone and the animation does not start in vain.
    if (isLoading) return null;
    if (!staticSrc) return <LottieAnimation source={lottieSrc} resizeMode="cover" style={StyleSheet.absoluteFill} />;
    return <Image aria-hidden source={{ uri: staticSrc }} resizeMode="cover" style={StyleSheet.absoluteFill} />;
  }

  return (
    <Animated.View testID="RewardsAnimatedHeader" style={[styles.header, size]}>
      {getPicture()}
      <View style={styles.edge} />
    </Animated.View>
  );
}

/**
 * The edge reaches 1 below the box, which clips it: of its 24, 23 stay visible and no line of the
 * picture shows beneath.
 */
const styles = StyleSheet.create({
  // A drag that starts on the picture still scrolls the page.
  header: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    overflow: 'hidden',
    pointerEvents: 'none',
    backgroundColor: Colors.Supporting.background,
  },
  edge: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: -1,
    height: EDGE_HEIGHT,
    borderTopLeftRadius: Theme.borderRadius.xl,
    borderTopRightRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Primary.white,
  },
});
