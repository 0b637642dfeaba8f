/*
 * Draws a picture chosen by its image type, either still or floating. The floating one wraps the
 * still one in a moving view, so the source and size are worked out in one place.
 */
import { Image, type ImageStyle, type StyleProp } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { getIllustrationSizeMap, type IllustrationSize } from '#/designKit/styleSheet/illustrationStyles';
import type { ImageType } from '#/designKit/theme/ImageType';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { useImages } from '#/designKit/theme/useImages';
import { useLoop } from '#/platform/animation/useLoop';

const FLOAT_PERIOD = 4000;
const FLOAT_HEIGHT = 3;

type Props = { imageType: ImageType; imageSize?: IllustrationSize; style?: StyleProp<ImageStyle> };

/** One of the app's pictures as decoration: screen readers pass over it. */
export function Illustration({ imageType, imageSize, style }: Props) {
  const { selectOnScreenHeightSize } = useDimensions();
  const images = useImages();
  // A named size is mapped for the screen's height; without one, the picture's own size is used.
  // If `images` is missing, the view has no source, and a size only when `imageSize` is given.
  const size = imageSize
    ? getIllustrationSizeMap(imageSize, selectOnScreenHeightSize)
    : images?.getImageSize(imageType);

  return <Image aria-hidden source={images?.getImage(imageType)} resizeMode="contain" style={[size, style]} />;
}

/** The same, floating gently. It stands still with reduced motion. */
export function AnimatedIllustration(props: Props) {
  const phase = useLoop(FLOAT_PERIOD);
  // A phase of 0.25 lifts the picture by 3, 0.5 brings it back and 0.75 lowers it by 3. Phases 0
  // and 1 both give 0, so starting over from 1 to 0 shows no jump.
  const float = useAnimatedStyle(() => ({
    transform: [{ translateY: -FLOAT_HEIGHT * Math.sin(2 * Math.PI * phase.get()) }],
  }));

  return (
    <Animated.View style={float}>
      <Illustration {...props} />
    </Animated.View>
  );
}
