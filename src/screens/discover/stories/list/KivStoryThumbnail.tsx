/*
 * Draws the small round picture of a story: a gradient circle with the thumbnail in its middle, in
 * one of two sizes and with a thin border if a colour is given. Without a thumbnail address the
 * bare gradient stays. The resize mode also picks the side length of the picture.
 */
import { Image, StyleSheet, View } from 'react-native';
import { GradientPatternCard } from '#/components/gradientShapes/GradientPatternCard';
import { capContentfulImageWidth } from '#/core/content/capContentfulImageWidth';
import { Colors } from '#/designKit/colors/Colors';
import type { ImageResizeMode, KivStory } from '#/domain/content/stories/KivStory';

/**
 * Diameters in points. The progress bar geometry counts on MD, so a change here moves the titles
 * and pending thumbnails there.
 */
export const CIRCLE_SIZE = { LG: 56, MD: 38 };
const ICON_SIZE = { LG: 32, MD: 22 };
/**
 * Slightly larger than the circle, 62 over 56 and 42 over 38, so that the clipped picture leaves
 * no rim of gradient.
 */
const COVER_SIZE = { LG: CIRCLE_SIZE.LG + 6, MD: CIRCLE_SIZE.MD + 4 };

/**
 * Pixels asked for each point, for dense screens: an icon of 32 points is requested 96 wide, a
 * cover of 62 points 186 wide.
 */
const REQUEST_SCALE = 3;

type Props = {
  background: KivStory['background'];
  thumbnailUri: string;
  resizeMode?: ImageResizeMode;
  size: keyof typeof CIRCLE_SIZE;
  borderColor?: string;
};

/** An icon stands in the middle of its circle; any other picture covers it. */
export function KivStoryThumbnail({ background, thumbnailUri, resizeMode = 'contain', size, borderColor }: Props) {
  const circle = { width: CIRCLE_SIZE[size], height: CIRCLE_SIZE[size] };
  const side = resizeMode === 'contain' ? ICON_SIZE[size] : COVER_SIZE[size];

  return (
    <View aria-hidden style={[styles.circle, circle, borderColor !== undefined && { borderWidth: 1.5, borderColor }]}>
      <GradientPatternCard
        gradient={background.gradient}
        direction={background.direction ?? 'bottomRightToTopLeft'}
        borderRadius="xxl"
        style={[styles.ground, circle]}
      >
        {thumbnailUri ? (
          <Image
            source={{ uri: capContentfulImageWidth(thumbnailUri, side * REQUEST_SCALE) }}
            resizeMode={resizeMode}
            style={{ width: side, height: side }}
          />
        ) : null}
      </GradientPatternCard>
    </View>
  );
}

/**
 * Half of the large size serves both: 28 is more than half of 38, which still gives a full circle.
 */
const styles = StyleSheet.create({
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: CIRCLE_SIZE.LG / 2,
    backgroundColor: Colors.Primary.white,
  },
  ground: { alignItems: 'center', justifyContent: 'center' },
});
