import type { ReactElement } from 'react';
import { FlatList } from 'react-native';
import { sharedStyles } from '#/components/campaignPage/discoverStyles';
import { Separator } from './Separator';

type Props = { count: number; loadingItem: () => ReactElement };

/** Stands in for a horizontal list while its first page loads. */
export function HorizontalLoadingList({ count, loadingItem }: Props) {
  return (
    <FlatList
      horizontal
      data={Array.from({ length: count }, (_, index) => index)}
      keyExtractor={(index) => `loading_${index}`}
      renderItem={loadingItem}
      ItemSeparatorComponent={Separator}
      showsHorizontalScrollIndicator={false}
      style={sharedStyles.flatList}
      contentContainerStyle={sharedStyles.flatListContainer}
    />
  );
}
