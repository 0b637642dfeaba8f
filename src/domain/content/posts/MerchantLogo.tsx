/*
 * Draws a merchant's picture in a round disc, with a skeleton in its place until the picture has
 * loaded. The diameter can follow a shared value, so a parent can animate it without rendering
 * again.
 */
import { useState } from 'react';
import { Image, type ImageSourcePropType, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { Colors } from '#/designKit/colors/Colors';
import { CircleLoadingSkeleton } from '#/designKit/skeleton/CircleLoadingSkeleton';

type Props = {
  source?: ImageSourcePropType;
  /** The diameter. */
  size: number;
  /** From 0 for nothing to 1 for the whole size. */
  scale?: SharedValue<number>;
  containerStyle?: StyleProp<ViewStyle>;
};

export function MerchantLogo({ source, size, scale, containerStyle }: Props) {
  // Only `onLoad` ends this, so a picture that doesn't load leaves the skeleton showing.
  const [isLoading, setIsLoading] = useState(true);
  // With a size of 40, a scale of 0.5 gives a side of 20, and no scale gives 40.
  const scaled = useAnimatedStyle(() => {
    const side = scale ? interpolate(scale.get(), [0, 1], [0, size]) : size;
    return { width: side, height: side };
  });

  // The radius stays at half of the full size. On a smaller side that is more than enough to keep
  // the disc round. `containerStyle` comes last, so it can override the rest.
  return (
    <Animated.View style={[styles.disc, { borderRadius: size / 2 }, scaled, containerStyle]} testID="MerchantLogo">
      {(isLoading || !source) && <CircleLoadingSkeleton radius={size / 2} containerStyle={StyleSheet.absoluteFill} />}
      {source && (
        <Image
          aria-hidden
          source={source}
          resizeMode="stretch"
          style={styles.logo}
          onLoad={() => setIsLoading(false)}
        />
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  disc: {
    overflow: 'hidden',
    borderWidth: 0.5,
    borderColor: Colors.Supporting.grey300,
    backgroundColor: Colors.Primary.white,
  },
  logo: { width: '100%', height: '100%' },
});
