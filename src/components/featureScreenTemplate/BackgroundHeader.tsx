/*
 * Layers a cover picture, a black sheet at 30% opacity and the caller's content, in that order, so
 * the sheet dims the picture but not the content. Picture and sheet are positioned absolutely, so
 * they add no height and stretch with the content when it outgrows its minimum.
 */
import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { AnimatedTopNavBarTrigger } from '#/designKit/animatedTopNavBar/AnimatedTopNavBarTrigger';
import { Colors } from '#/designKit/colors/Colors';
import { useDimensions } from '#/designKit/theme/useDimensions';

/**
 * Goes through getResponsiveValue before use, as does a caller's own minHeight, so both are given
 * unscaled.
 */
export const BACKGROUND_HEADER_MIN_HEIGHT = 196;

type Props = { image: ImageSourcePropType; minHeight?: number; children?: ReactNode };

/** Content over a darkened cover picture. Under an animated bar it is that bar's trigger. */
export function BackgroundHeader({ image, minHeight = BACKGROUND_HEADER_MIN_HEIGHT, children }: Props) {
  const { getResponsiveValue } = useDimensions();

  return (
    <AnimatedTopNavBarTrigger>
      <Image aria-hidden source={image} resizeMode="cover" style={styles.image} />
      <View style={[StyleSheet.absoluteFill, styles.overlay]} />
      <View style={[styles.content, { minHeight: getResponsiveValue(minHeight) }]}>{children}</View>
    </AnimatedTopNavBarTrigger>
  );
}

const styles = StyleSheet.create({
  image: { position: 'absolute', width: '100%', height: '100%' },
  overlay: { backgroundColor: Colors.Primary.black, opacity: 0.3 },
  content: { alignItems: 'center', justifyContent: 'center' },
});
