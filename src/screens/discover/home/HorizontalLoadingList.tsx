/*
 * Repeats a placeholder with the same separator and container styles as the real list, so that
 * little shifts when the items arrive.
 */
import type { ReactElement } from 'react';
import { sharedStyles } from '#/components/campaignPage/discoverStyles';
import { SidewaysList } from '#/designKit/sidewaysScroll/SidewaysList';
import { Separator } from './Separator';

/**
 * A count of 3 gives the data 0, 1, 2 and the keys loading_0 to loading_2.
 */
type Props = { count: number; loadingItem: () => ReactElement };

/** Stands in for a horizontal list while its first page loads. */
export function HorizontalLoadingList({ count, loadingItem }: Props) {
  return (
    <SidewaysList
      data={Array.from({ length: count }, (_, index) => index)}
      keyExtractor={(index) => `loading_${index}`}
      renderItem={loadingItem}
      ItemSeparatorComponent={Separator}
      style={sharedStyles.flatList}
      contentContainerStyle={sharedStyles.flatListContainer}
    />
  );
}
