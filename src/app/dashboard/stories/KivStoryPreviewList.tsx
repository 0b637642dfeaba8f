/*
 * Shows the visible stories as a row that scrolls sideways, and hands the same stories to the hook
 * that may play one by itself. Until there are stories, a plain row of equal height stands in,
 * with placeholders while loading.
 */
import { StyleSheet, View } from 'react-native';
import { useTypedSelector } from '#/core/state/hooks';
import { SidewaysList } from '#/designKit/sidewaysScroll/SidewaysList';
import { Spacings } from '#/designKit/theme/Spacings';
import { useVisibleStories } from '#/screens/discover/stories/storyHooks';
import { KivStoryPreview, KivStoryPreviewLoading, PREVIEW_HEIGHT } from './KivStoryPreview';
import { onPressStoryPreview } from './onPressStoryPreview';
import { useHandleAutoPlayStory } from './useHandleAutoPlayStory';

const GAP = 14;
const PLACEHOLDERS = [0, 1, 2, 3];

/**
 * Defined outside the list component, so it keeps its identity and the separators are not mounted
 * anew with each render.
 */
const Gap = () => <View style={styles.gap} />;

export function KivStoryPreviewList() {
  const { stories } = useVisibleStories();
  const isLoading = useTypedSelector((state) => state.kivStory.isLoading);
  // Has to run before the early return below, as hooks may not be skipped in some renders.
  useHandleAutoPlayStory(stories, isLoading);

  // Stories already there stay visible during a reload. Without stories and without loading the
  // row is empty but keeps its height.
  if (stories.length === 0) {
    return (
      <View testID="StoryPreviews" style={[styles.row, styles.content]}>
        {isLoading && PLACEHOLDERS.map((place) => <KivStoryPreviewLoading key={place} />)}
      </View>
    );
  }

  return (
    <SidewaysList
      testID="StoryPreviews"
      data={stories}
      keyExtractor={({ id }) => id}
      initialNumToRender={5}
      renderItem={({ item: { slug, preview, wasViewed } }) => (
        <KivStoryPreview
          {...preview}
          thumbnailResizeMode={preview.thumbnailResizeMode}
          isFaded={wasViewed}
          onPress={() => onPressStoryPreview(slug)}
        />
      )}
      ItemSeparatorComponent={Gap}
      style={styles.row}
      contentContainerStyle={styles.content}
    />
  );
}

const styles = StyleSheet.create({
  row: { height: Spacings.M + PREVIEW_HEIGHT, flexGrow: 0, overflow: 'hidden' },
  content: { flexDirection: 'row', alignItems: 'flex-start', paddingTop: Spacings.M, paddingHorizontal: Spacings.M },
  gap: { width: GAP },
});
