import { Image } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import type { ImageType } from '#/assets/images/imageTable';
import { getImage } from '#/designKit/theme/getImage';
import { useLoop } from '#/platform/animation/useLoop';

const ROUND = 3600;
const RISE = 6;

/** A square picture that drifts up and down for as long as it is shown. */
export function FloatingPicture({ picture, size }: { picture: ImageType; size: number }) {
  const phase = useLoop(ROUND);
  const drift = useAnimatedStyle(() => ({ transform: [{ translateY: RISE * Math.sin(2 * Math.PI * phase.get()) }] }));

  return (
    <Animated.View style={drift}>
      <Image aria-hidden source={getImage(picture)} resizeMode="contain" style={{ width: size, height: size }} />
    </Animated.View>
  );
}
