/*
 * Paints the full-screen gradient behind the cards and blends it into the neighbour's during a
 * swipe. The layers are stacked in story order, and the opacity of each follows the shared scroll
 * position. The settled index only decides which layers are mounted.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { Extrapolation, interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { Colors } from '#/designKit/colors/Colors';
import { colorOfOpacity } from '#/designKit/colors/colorOfOpacity';
import { getGradientPoints } from '#/designKit/gradientView/gradientDirections';
import { GRADIENT_COLORS_MAP } from '#/designKit/gradientView/gradientNames';
import { SafeLinearGradient } from '#/designKit/theme/SafeLinearGradient';
import type { KivStory } from '#/domain/content/stories/KivStory';

type Props = { stories: readonly KivStory[]; index: number; normalizedScrollOffset: SharedValue<number> };

/** The ground of the story that shows. During a swipe the next one's fades in over it. */
export function KivStoryListGradientBackground({ stories, index, normalizedScrollOffset }: Props) {
  // With index 3, the layers 2, 3 and 4 are mounted, so a swipe in either direction has its ground
  // ready without a gradient for every story in the list.
  return (
    <View aria-hidden style={styles.ground}>
      {stories.map(
        (story, position) =>
          Math.abs(position - index) <= 1 && (
            <Layer
              key={story.id}
              background={story.background}
              position={position}
              normalizedScrollOffset={normalizedScrollOffset}
            />
          ),
      )}
      <View style={styles.veil} />
    </View>
  );
}

type LayerProps = Pick<Props, 'normalizedScrollOffset'> & Pick<KivStory, 'background'> & { position: number };

/**
 * A component of its own, because the hook for its style can't be called in a loop whose length
 * changes.
 */
function Layer({ background, position, normalizedScrollOffset }: LayerProps) {
  // Layer 2 is clear at offset 1, half opaque at 1.5 and fully opaque from 2 on. It stays opaque
  // when layer 3 comes in above it, so the black ground doesn't shine through. Swiping back clears
  // it again and uncovers layer 1.
  const fade = useAnimatedStyle(() => ({
    opacity: interpolate(normalizedScrollOffset.get(), [position - 1, position], [0, 1], Extrapolation.CLAMP),
  }));

  return (
    <Animated.View style={[StyleSheet.absoluteFill, fade]}>
      <SafeLinearGradient
        colors={GRADIENT_COLORS_MAP[background.gradient]}
        {...getGradientPoints(background.direction ?? 'topLeftToBottomRight')}
        style={StyleSheet.absoluteFill}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  ground: { ...StyleSheet.absoluteFill, backgroundColor: Colors.Primary.black },
  // Keeps white texts readable on the brightest gradients.
  veil: { ...StyleSheet.absoluteFill, backgroundColor: colorOfOpacity(Colors.Primary.black, 0.35) },
});
