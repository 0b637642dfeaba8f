import type { ReactElement } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { ImageType } from '#/assets/images/imageTable';
import { usePullToRefresh } from '#/core/graphql/usePullToRefresh';
import { Divider } from '#/designKit/divider/Divider';
import { NoItemsView } from '#/designKit/emptyState/NoItemsView';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { PullToRefresh } from '#/designKit/pullToRefresh/PullToRefresh';
import { LoadingActivityItemSkeleton } from '#/designKit/skeleton/LoadingActivityItemSkeleton';
import { Spacings } from '#/designKit/theme/Spacings';
import { SAFE_AREA_BOTTOM_PADDING } from '#/designKit/theme/safeArea';
import type { CorporateAction } from '../corporateActionStatuses';
import type { useCorporateActions } from './useCorporateActions';

type Props = {
  /**
   * Typed from the hook itself, so a change to what the hook returns is checked here too.
   */
  list: ReturnType<typeof useCorporateActions>;
  items: readonly CorporateAction[];
  renderItem: (action: CorporateAction) => ReactElement;
  emptyTitle: string;
  emptyDescription: string;
};

const ItemDivider = () => (
  <View style={styles.divider}>
    <Divider />
  </View>
);

export function CorporateActionList({ list, items, renderItem, emptyTitle, emptyDescription }: Props) {
  const refresh = usePullToRefresh([list.refetch]);

  // Reaches the screen only when `items` is empty, so rows already there stay in place if a
  // refresh fails. Loading is tested before the error, and the empty message is left for when
  // neither applies.
  const standIn = list.isLoading ? (
    <View>
      <LoadingActivityItemSkeleton />
      <LoadingActivityItemSkeleton />
      <LoadingActivityItemSkeleton />
    </View>
  ) : list.hasError ? (
    <ErrorBlock onRetryPress={list.refetch} />
  ) : (
    <NoItemsView imageType={ImageType.emptyState} title={emptyTitle} description={emptyDescription} />
  );

  return (
    <PullToRefresh {...refresh}>
      <FlatList
        data={items}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => renderItem(item)}
        ItemSeparatorComponent={ItemDivider}
        ListEmptyComponent={standIn}
        contentContainerStyle={styles.content}
      />
    </PullToRefresh>
  );
}

/**
 * `flexGrow` lets the content fill the height when rows are few or absent, while a long list still
 * scrolls.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingTop: Spacings.S, paddingBottom: SAFE_AREA_BOTTOM_PADDING },
  divider: { paddingHorizontal: Spacings.L },
});
