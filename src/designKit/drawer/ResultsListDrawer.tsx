/*
 * Puts a search field and a list into `KRVDrawer`, at full height however few the results are. The
 * owner holds both the text and the results: typing calls `onChangeSearchText`, and the owner
 * answers with a new `searchText` and the matching `results`. Below the field stands either the
 * loading wheel or the list, and the list itself shows the empty view when `results` has no items.
 */
import type { ReactElement } from 'react';
import { FlatList, type ListRenderItem, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { NoItemsAnimatedView } from '#/designKit/emptyState/NoItemsAnimatedView';
import { LoadingWheel } from '#/designKit/loadingWheel/LoadingWheel';
import { createDynamicStyleSheet } from '#/designKit/styleSheet/createDynamicStyleSheet';
import { Spacings } from '#/designKit/theme/Spacings';
import {
  getKRVDrawerContentBottomMargin,
  getKRVDrawerContentTopMargin,
  getMaxContentContainerHeight,
} from './geometry';
import { KRVDrawer, type KRVDrawerProps } from './KRVDrawer';
import { SearchRow } from './SearchRow';
import './texts';

export type ResultsListDrawerProps<Item> = Omit<KRVDrawerProps, 'children'> & {
  /** The owner searches: these are the items that match `searchText`. */
  results: readonly Item[];
  renderItem: ListRenderItem<Item>;
  /**
   * Keys must be unique within `results`, since React tells the rows apart by them.
   */
  keyExtractor: (item: Item, index: number) => string;
  searchText: string;
  onChangeSearchText: (text: string) => void;
  searchPlaceholder?: string;
  shouldAutoFocus?: boolean;
  /**
   * While true, the wheel takes the place of the list, so neither old rows nor "No results" can
   * show. The search field stays mounted and keeps its focus.
   */
  isLoading?: boolean;
  /** Replaces "No results", for example by an error with a retry. */
  emptyComponent?: ReactElement;
};

/** A full-height drawer with a search field above a list. */
export function ResultsListDrawer<Item>({
  results,
  renderItem,
  keyExtractor,
  searchText,
  onChangeSearchText,
  searchPlaceholder,
  shouldAutoFocus,
  isLoading,
  emptyComponent,
  ...drawer
}: ResultsListDrawerProps<Item>) {
  const t = useTranslation();
  const styles = useStyles();

  // `isAnswer` is set on this default view only, so an `emptyComponent` has to bring its own
  // announcement for screen readers.
  const noResults = emptyComponent ?? (
    <NoItemsAnimatedView
      isAnswer
      animationType="NoResult"
      imageSize="MODULE"
      title={t('designKit.drawer.noResults.title')}
      description={t('designKit.drawer.noResults.description')}
    />
  );

  // The key on the list mounts it anew with every change of the text, so state held inside a row
  // is lost then. `keyboardShouldPersistTaps="handled"` lets a tap reach a row while the keyboard
  // is open; otherwise the first tap would only close the keyboard.
  return (
    <KRVDrawer {...drawer}>
      <View style={styles.body}>
        <SearchRow
          value={searchText}
          placeholder={searchPlaceholder ?? t('common.search')}
          autoFocus={shouldAutoFocus}
          onChangeText={onChangeSearchText}
        />
        {isLoading ? (
          <View style={styles.loading}>
            <LoadingWheel />
          </View>
        ) : (
          <FlatList
            // The best matches stand first, so each search starts at the top.
            key={searchText}
            data={results}
            renderItem={renderItem}
            keyExtractor={keyExtractor}
            initialNumToRender={ROWS_ON_SCREEN}
            ItemSeparatorComponent={Separator}
            ListEmptyComponent={noResults}
            contentContainerStyle={styles.list}
            keyboardShouldPersistTaps="handled"
          />
        )}
      </View>
    </KRVDrawer>
  );
}

/**
 * The list draws it between rows, not before the first or after the last. It is defined outside
 * the drawer component so that its identity stays the same; an inline component would be mounted
 * again on each render.
 */
function Separator() {
  return <View style={useStyles().separator} />;
}

/**
 * The number of rows drawn in the first pass. Each new search text mounts a new list, so too small
 * a number would leave part of the screen blank for a moment after each key press.
 */
const ROWS_ON_SCREEN = 16;

/**
 * The body's fixed height keeps the drawer tall when the list is short, and `flexShrink` lets it
 * give way when there is less room.
 */
const useStyles = createDynamicStyleSheet(({ height, getResponsiveValue }) => ({
  body: { flexShrink: 1, height: getMaxContentContainerHeight(height, getResponsiveValue) },
  list: {
    paddingTop: getKRVDrawerContentTopMargin(getResponsiveValue),
    paddingBottom: getKRVDrawerContentBottomMargin(getResponsiveValue),
  },
  loading: { marginTop: 80 },
  separator: { height: 1, marginHorizontal: Spacings.L, backgroundColor: Colors.Supporting.grey200 },
}));
