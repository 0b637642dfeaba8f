import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';
import type { KivStory } from '#/store/kivStory/KivStory';
import { PROGRESS_BAR_CONTAINER_HEIGHT } from '../storySizes';
import { getProgressBarGeometry } from './progressBarGeometry';
import { StoryProgressBar } from './StoryProgressBar';

type Props = {
  stories: readonly KivStory[];
  normalizedScrollOffset: SharedValue<number>;
  fill: SharedValue<number>;
  leftComponent: ReactNode;
};

export function KivStoryListProgressBar({ stories, normalizedScrollOffset, fill, leftComponent }: Props) {
  const dimensions = useDimensions();
  const geometry = getProgressBarGeometry(dimensions);
  const slot = {
    top: dimensions.getResponsiveValue(27, 'height'),
    left: dimensions.getResponsiveValue(Spacings.L),
  };

  return (
    <View style={styles.area}>
      <View aria-hidden style={styles.bars}>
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

const styles = StyleSheet.create({
  area: { zIndex: 1, height: PROGRESS_BAR_CONTAINER_HEIGHT },
  bars: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  slot: { position: 'absolute', zIndex: 2 },
});
