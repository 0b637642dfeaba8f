/*
 * Draws the bar, thumbnail and title of one story and moves them as the list scrolls. One derived
 * distance feeds the animated styles, which look up their values in tables that run along PLACES.
 * So a story appears at the right, waits as a pill, grows into the full bar and finally shrinks
 * away at the left. React doesn't render during this, since only shared values change.
 */
import { StyleSheet, View } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
} from 'react-native-reanimated';
import { Colors } from '#/designKit/colors/Colors';
import { colorOfOpacity } from '#/designKit/colors/colorOfOpacity';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { KivStory } from '#/domain/content/stories/KivStory';
import { CIRCLE_SIZE, KivStoryThumbnail } from './KivStoryThumbnail';
import type { ProgressBarGeometry } from './progressBarGeometry';

const BAR_HEIGHT = 4;
/**
 * Shrinking from 38 to 28.5 points about the centre would lower the upper edge by 4.75, which the
 * translation below takes back.
 */
const PENDING_THUMBNAIL_SCALE = 0.75;
/** Keeps the upper edge of the smaller thumbnail where it was. */
const PENDING_THUMBNAIL_TRANSLATION_Y = -((1 - PENDING_THUMBNAIL_SCALE) * CIRCLE_SIZE.MD) / 2;

/** How far a story stands behind the one that shows: gone, shown, next, the one after, out of sight. */
const PLACES = [-1, 0, 1, 2, 3];

/**
 * Needs exactly one value for each of the five places. Distances in between are blended, and those
 * beyond the ends keep the end value, so a story 7 behind looks like one 3 behind. The directive
 * is needed because the animated styles call this on the UI thread.
 */
function atPlace(distance: number, values: number[]): number {
  'worklet';
  return interpolate(distance, PLACES, values, Extrapolation.CLAMP);
}

type Props = {
  story: KivStory;
  index: number;
  /** 0 on the first story, 1 on the second. */
  normalizedScrollOffset: SharedValue<number>;
  /** From 0 to 1, of the story that shows. */
  fill: SharedValue<number>;
  geometry: ProgressBarGeometry;
};

export function StoryProgressBar({ story, index, normalizedScrollOffset, fill, geometry }: Props) {
  const {
    pendingScale,
    pending1ContainerTranslationX,
    pending2ContainerTranslationX,
    inactivatedContainerTranslationX,
    pendingThumbnailTranslationX,
    width,
  } = geometry;
  // Story 2 at offset 1.25 has a distance of 0.75: it is a quarter of the way from the first pill
  // to the full bar. Below 0 it has been passed.
  const distance = useDerivedValue(() => index - normalizedScrollOffset.get());

  // On leaving, the container moves left by half its width while the bar shrinks to nothing about
  // its centre. The two cancel out at the left edge, which stays in place: halfway, a bar of 200
  // points is 100 wide and moved by 50, so it still starts at 0.
  const place = useAnimatedStyle(() => ({
    opacity: atPlace(distance.get(), [0, 1, 1, 1, 0]),
    transform: [
      {
        translateX: atPlace(distance.get(), [
          -inactivatedContainerTranslationX,
          0,
          pending1ContainerTranslationX,
          pending2ContainerTranslationX,
          pending2ContainerTranslationX + inactivatedContainerTranslationX / 2,
        ]),
      },
    ],
  }));
  // Scales only the bar and not the container, so that the thumbnail and title aren't squeezed
  // with it.
  const bar = useAnimatedStyle(() => ({
    transform: [{ scaleX: atPlace(distance.get(), [0, 1, pendingScale, pendingScale, 0]) }],
  }));
  // The filled part has the full width and is pushed out to the left, where the bar clips it. With
  // a width of 200, a fill of 0.25 moves it by -150 and leaves 50 points in sight.
  const filled = useAnimatedStyle(() => {
    // The fill belongs to one story at a time, so the others stay empty. During a swipe it changes
    // over halfway.
    const isShown = Math.abs(distance.get()) < 0.5;
    return { transform: [{ translateX: isShown ? (fill.get() - 1) * width : -width }] };
  });
  // The translations stand before the scale, so that they count in full points and aren't shrunk
  // with the thumbnail.
  const thumbnail = useAnimatedStyle(() => ({
    transform: [
      {
        translateX: atPlace(distance.get(), [
          0,
          0,
          pendingThumbnailTranslationX,
          pendingThumbnailTranslationX,
          pendingThumbnailTranslationX,
        ]),
      },
      { translateY: atPlace(distance.get(), [0, 0, 1, 1, 1]) * PENDING_THUMBNAIL_TRANSLATION_Y },
      {
        scale: atPlace(distance.get(), [
          1,
          1,
          PENDING_THUMBNAIL_SCALE,
          PENDING_THUMBNAIL_SCALE,
          PENDING_THUMBNAIL_SCALE,
        ]),
      },
    ],
  }));
  // Only the story that shows has room for its title; a pending one keeps its full layout width,
  // and its title would lie across the pills.
  const title = useAnimatedStyle(() => ({ opacity: atPlace(distance.get(), [0, 1, 0, 0, 0]) }));

  return (
    <Animated.View style={[styles.container, { left: geometry.left, width }, place]}>
      <Animated.View style={[styles.bar, bar]}>
        <Animated.View style={[StyleSheet.absoluteFill, styles.filled, filled]} />
      </Animated.View>
      <View style={[styles.row, { marginLeft: geometry.thumbnailMargin }]}>
        <Animated.View style={thumbnail}>
          <KivStoryThumbnail
            size="MD"
            background={story.background}
            thumbnailUri={story.preview.thumbnailUri}
            resizeMode={story.preview.thumbnailResizeMode}
            borderColor={Colors.Primary.white}
          />
        </Animated.View>
        <Animated.View style={[{ marginLeft: geometry.titleMargin, maxWidth: geometry.titleWidth }, title]}>
          <Text type="Label1MediumWhite" numberOfLines={1}>
            {story.detail.headerTitle}
          </Text>
        </Animated.View>
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  container: { position: 'absolute', top: 5, zIndex: 1 },
  bar: {
    height: BAR_HEIGHT,
    overflow: 'hidden',
    borderRadius: BAR_HEIGHT / 2,
    backgroundColor: colorOfOpacity(Colors.Primary.white, 0.45),
  },
  filled: { borderRadius: BAR_HEIGHT / 2, backgroundColor: Colors.Primary.white },
  row: { flexDirection: 'row', alignItems: 'center', marginTop: Spacings.S + 2 },
});
