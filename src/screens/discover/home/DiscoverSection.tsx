/*
 * Turns items and a query status into one of four outcomes: nothing, an error with a refetch,
 * loading placeholders, or a sideways list. Items win over status: while there are some, the list
 * stays through a later load or failure. The headline is drawn in all but the first case.
 */
import './texts';
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { DiscoverSectionError } from '#/components/campaignPage/DiscoverSectionError';
import { sharedStyles } from '#/components/campaignPage/discoverStyles';
import type { QueryStatus } from '#/core/graphql/useQueryState';
import { useTranslation } from '#/core/texts/useTranslation';
import { SidewaysList } from '#/designKit/sidewaysScroll/SidewaysList';
import { Spacings } from '#/designKit/theme/Spacings';
import { DiscoverHeadline } from './DiscoverHeadline';
import { HorizontalLoadingList } from './HorizontalLoadingList';
import { Separator } from './Separator';
import { ViewMore } from './ViewMore';

/**
 * Placeholders drawn while loading, whatever number of items follows.
 */
const LOADING_COUNT = 3;

/**
 * Generic over the item, so that the key and render functions are checked against the same type as
 * the items.
 */
type Props<Item> = {
  title: string;
  items: readonly Item[];
  /** Of the page behind "View all", where that has more. */
  total?: number;
  /**
   * Consulted only while the list is empty. Its refetch is handed to the error view.
   */
  status: QueryStatus;
  keyExtractor: (item: Item) => string;
  renderItem: (info: { item: Item }) => ReactElement;
  loadingItem: () => ReactElement;
  /**
   * Held back while the list is empty, so the link appears only together with items.
   */
  onPressViewAll?: () => void;
  /** Brings further items into the list, while there are any. */
  onPressViewMore?: () => void;
};

/** One horizontal list of the Discover home. It loads and fails by itself, and leaves no gap when it is empty. */
export function DiscoverSection<Item>({
  title,
  items,
  total = items.length,
  status,
  keyExtractor,
  renderItem,
  loadingItem,
  onPressViewAll,
  onPressViewMore,
}: Props<Item>) {
  const t = useTranslation();
  const isEmpty = items.length === 0;
  // Empty and settled without an error means there is nothing to show, so even the headline goes.
  // If isLoading and hasError are both set on an empty list, the error is drawn and the
  // placeholders are not.
  if (isEmpty && !status.isLoading && !status.hasError) return null;

  return (
    <View style={styles.section}>
      <DiscoverHeadline title={title} total={total} onPressViewAll={isEmpty ? undefined : onPressViewAll} />
      {isEmpty && status.hasError && (
        <DiscoverSectionError message={t('discover.home.sectionError')} refetch={status.refetch} />
      )}
      {isEmpty && !status.hasError && <HorizontalLoadingList count={LOADING_COUNT} loadingItem={loadingItem} />}
      {!isEmpty && (
        <SidewaysList
          data={items}
          keyExtractor={keyExtractor}
          renderItem={renderItem}
          ItemSeparatorComponent={Separator}
          ListFooterComponent={onPressViewMore && <ViewMore onPress={onPressViewMore} />}
          ListFooterComponentStyle={styles.end}
          style={sharedStyles.flatList}
          contentContainerStyle={sharedStyles.flatListContainer}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: Spacings.SM }, end: { justifyContent: 'center' } });
