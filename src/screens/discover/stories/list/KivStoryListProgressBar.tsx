/*
 * Lays out the row of progress bars above the cards, with a slot at the left for a component of
 * the parent. The geometry is worked out here from the screen and handed to each bar, which then
 * places itself by the shared scroll offset.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { useDimensions } from '#/designKit/theme/useDimensions';
import type { KivStory } from '#/domain/content/stories/KivStory';
import { PROGRESS_BAR_CONTAINER_HEIGHT } from '../storySizes';
import { getProgressBarGeometry } from './progressBarGeometry';
import { StoryProgressBar } from './StoryProgressBar';

/** Cameras in an island reach further down than those in a notch. */
const NOTCH_HEIGHT = 50;
/**
 * In points, from the top of the area; without an island the bars start at 0.
 */
const BELOW_ISLAND = 5;

type Props = {
  stories: readonly KivStory[];
  normalizedScrollOffset: SharedValue<number>;
  /**
   * From 0 to 1, for the story that shows. Each bar gets the same value and decides by its
   * distance whether to use it.
   */
  fill: SharedValue<number>;
  leftComponent: ReactNode;
};

export function KivStoryListProgressBar({ stories, normalizedScrollOffset, fill, leftComponent }: Props) {
  const dimensions = useDimensions();
  const geometry = getProgressBarGeometry(dimensions);
  // A status bar of 47 points counts as a notch and one of 59 as an island; exactly 50 is still a
  // notch.
  const hasIsland = Theme.useStatusBarHeight() > NOTCH_HEIGHT;
  const slot = {
    top: dimensions.getResponsiveValue(27, 'height'),
    left: dimensions.getResponsiveValue(Spacings.L),
  };

  return (
    <View style={styles.area}>
      <View aria-hidden style={[styles.bars, hasIsland && { top: BELOW_ISLAND }]}>
        {stories.map((story, index) => (
          <StoryProgressBar
            key={`story-progress-bar-${story.id}`}
            story={story}
            index={index}
            normalizedScrollOffset={normalizedScrollOffset}
            fill={fill}
            geometry={geometry}
          />
        ))}
      </View>
      <View style={[styles.slot, slot]}>{leftComponent}</View>
    </View>
  );
}

/**
 * The bars span the whole area, so they must let touches through, and the zIndex of the slot keeps
 * its component above them.
 */
const styles = StyleSheet.create({
  area: { zIndex: 1, height: PROGRESS_BAR_CONTAINER_HEIGHT },
  bars: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  slot: { position: 'absolute', zIndex: 2 },
});
