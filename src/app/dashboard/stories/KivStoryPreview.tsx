/*
 * Draws one story in the row, a round thumbnail above its title, and a placeholder of the same
 * outer size for the time before stories arrive. The pressed state comes from the Pressable and is
 * passed to both thumbnail and title, so they change together. The exported height lets the list
 * fix the height of its row.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { CircleLoadingSkeleton } from '#/designKit/skeleton/CircleLoadingSkeleton';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Text } from '#/designKit/text/Text';
import type { ImageResizeMode } from '#/domain/content/stories/KivStory';
import { CIRCLE_SIZE, KivStoryThumbnailV2, RING_SIZE } from './KivStoryThumbnailV2';

const WIDTH = 84;
const TITLE_MARGIN = 6;
/**
 * With the ring of 80 and the margin of 6 this makes a preview 134 high. A longer title is cut off
 * at this height.
 */
const TITLE_HEIGHT = 48;

/** The same with one line of title, two lines or none yet, so that the row never changes its height. */
export const PREVIEW_HEIGHT = RING_SIZE + TITLE_MARGIN + TITLE_HEIGHT;

type Props = {
  thumbnailUri: string;
  thumbnailResizeMode: ImageResizeMode;
  title: string;
  /** Once the story has been read. */
  isFaded: boolean;
  onPress: () => void;
};

/**
 * The title also serves as the label for screen readers, since the thumbnail hides its image from
 * them.
 */
export function KivStoryPreview({ thumbnailUri, thumbnailResizeMode, title, isFaded, onPress }: Props) {
  return (
    <Pressable role="button" aria-label={title} onPress={onPress} style={styles.preview}>
      {({ pressed }) => (
        <>
          <KivStoryThumbnailV2
            thumbnailUri={thumbnailUri}
            resizeMode={thumbnailResizeMode}
            isRead={isFaded}
            pressed={pressed}
          />
          <View style={styles.title}>
            <Text type={pressed ? 'Label2LightGrey500' : 'Label2LightBlack'} textAlign="center">
              {title}
            </Text>
          </View>
        </>
      )}
    </Pressable>
  );
}

export function KivStoryPreviewLoading() {
  return (
    <View style={[styles.preview, styles.loading]}>
      <CircleLoadingSkeleton radius={CIRCLE_SIZE / 2} />
      <RectangleLoadingSkeleton width={72} height={11} borderRadius="m" containerStyle={styles.loadingTitle} />
    </View>
  );
}

/**
 * The placeholder has no ring, so it is moved down by (80 - 72) / 2 = 4, to where the circle sits
 * inside a real ring. Nothing jumps when the story takes its place.
 */
const styles = StyleSheet.create({
  preview: { width: WIDTH, height: PREVIEW_HEIGHT, alignItems: 'center' },
  title: { width: WIDTH, maxHeight: TITLE_HEIGHT, marginTop: TITLE_MARGIN, overflow: 'hidden' },
  loading: { paddingTop: (RING_SIZE - CIRCLE_SIZE) / 2 },
  loadingTitle: { marginTop: 14, marginBottom: 13 },
});
