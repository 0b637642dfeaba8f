/*
 * Lists options in a drawer and hands the pressed one to the parent, which decides when to close.
 * With a search bar the work goes to `ResultsListDrawer`, fed with the options that match the
 * text. Without one a plain list is drawn here, which scrolls to the chosen option when it is laid
 * out and may have buttons below it. Both forms draw their rows with the same `renderItem`.
 */
import { type ReactElement, useRef } from 'react';
import { FlatList, View } from 'react-native';
import { useFreshOnOpening } from '#/components/hooks/useFreshOnOpening';
import { searchByText } from '#/components/strings/searchByText';
import type { ButtonRecord } from '#/designKit/button/types';
import { Divider } from '#/designKit/divider/Divider';
import { getKRVDrawerContentBottomMargin, getMaxContentContainerHeight } from '#/designKit/drawer/geometry';
import { KRVDrawer } from '#/designKit/drawer/KRVDrawer';
import { ResultsListDrawer } from '#/designKit/drawer/ResultsListDrawer';
import { ButtonStack } from '#/designKit/modal/ButtonStack';
import { createDynamicStyleSheet } from '#/designKit/styleSheet/createDynamicStyleSheet';
import { Spacings } from '#/designKit/theme/Spacings';
import { OptionRow } from './OptionRow';

/**
 * The number of rows drawn at first, before those needed to reach the chosen option are added.
 */
const ROWS_ON_SCREEN = 16;
/** The list opens on the chosen option as long as drawing the rows above it is cheap. */
const MAX_ROWS_AT_OPENING = 130;

/**
 * Keys must be unique within a list: they identify the rows and find the chosen option, where the
 * first match wins.
 */
export type DrawerOption = { key: string; title: string; description?: string; disabled?: boolean };

export type OptionsDrawerProps<Option extends DrawerOption> = {
  title?: string;
  options: readonly Option[];
  selectedOption?: Pick<DrawerOption, 'key'> | null;
  onChange: (option: Option) => void;
  isVisible: boolean;
  onDismiss: () => void;
  onBackButtonPress?: () => void;
  /**
   * Turning this off hides the tick, but a plain list still opens on the chosen option.
   */
  tickSelectedOption?: boolean;
  /** Makes the drawer as tall as it can be, like `isMaxHeight`. */
  showSearchBar?: boolean;
  /**
   * Read just by the form without a search bar.
   */
  isMaxHeight?: boolean;
  /** Under a list without a search bar. */
  primaryBtn?: ButtonRecord;
  /** Stands in for a list that has not been read. */
  emptyComponent?: ReactElement;
};

export function OptionsDrawer<Option extends DrawerOption>({
  options,
  selectedOption,
  onChange,
  tickSelectedOption = true,
  showSearchBar,
  isMaxHeight,
  primaryBtn,
  emptyComponent,
  ...drawer
}: OptionsDrawerProps<Option>) {
  const styles = useStyles();
  const [searchText, setSearchText] = useFreshOnOpening(drawer.isVisible, '');
  const list = useRef<FlatList<Option>>(null);
  // -1 when nothing is chosen or the chosen key is not among the options.
  const selectedIndex = options.findIndex(({ key }) => key === selectedOption?.key);
  // The first row is in view anyway, so 0 needs no scrolling, and neither does -1. From index 130
  // on the list simply opens at its top.
  const opensOnSelected = selectedIndex > 0 && selectedIndex < MAX_ROWS_AT_OPENING;

  const renderItem = ({ item }: { item: Option }) => (
    <OptionRow
      title={item.title}
      description={item.description}
      isSelected={tickSelectedOption && item.key === selectedOption?.key}
      isDisabled={item.disabled}
      onPress={() => onChange(item)}
    />
  );

  // `emptyComponent` is passed on just when there are no options at all, so a search without a
  // match does not look like a list that was never read.
  if (showSearchBar) {
    return (
      <ResultsListDrawer
        {...drawer}
        results={searchByText(options, searchText, ({ title, description = '' }) => `${title} ${description}`)}
        renderItem={renderItem}
        keyExtractor={({ key }) => key}
        searchText={searchText}
        onChangeSearchText={setSearchText}
        emptyComponent={options.length === 0 ? emptyComponent : undefined}
      />
    );
  }

  // 0.5 brings the chosen row to the middle, and without animation the list seems to open there.
  const showSelected = () => list.current?.scrollToIndex({ index: selectedIndex, viewPosition: 0.5, animated: false });

  // With option 40 chosen, 56 rows are drawn at once, so that the row exists when the list scrolls
  // to it. If it has not been measured yet, the fallback estimates its place: at an average height
  // of 50 that is 2000. An empty list gets no radio group role, as it has no choices to announce.
  return (
    <KRVDrawer {...drawer}>
      <View style={[styles.body, isMaxHeight && styles.fullHeight]}>
        <FlatList
          ref={list}
          role={options.length > 0 ? 'radiogroup' : undefined}
          aria-label={options.length > 0 ? drawer.title : undefined}
          data={options}
          ListEmptyComponent={emptyComponent}
          renderItem={renderItem}
          ItemSeparatorComponent={Separator}
          initialNumToRender={ROWS_ON_SCREEN + (opensOnSelected ? selectedIndex : 0)}
          // The rows are measured in the same pass as the list, but may report after it.
          onLayout={opensOnSelected ? () => requestAnimationFrame(showSelected) : undefined}
          onScrollToIndexFailed={({ averageItemLength, index }) =>
            list.current?.scrollToOffset({ offset: averageItemLength * index, animated: false })
          }
          contentContainerStyle={styles.list}
        />
        <ButtonStack primary={primaryBtn} style={styles.button} />
      </View>
    </KRVDrawer>
  );
}

/**
 * Declared outside the component so that it stays the same type between renders; an inline one
 * would be mounted anew each time.
 */
function Separator() {
  return <Divider mx="L" />;
}

/**
 * `flexShrink` lets a long list give way to the drawer's height and scroll inside it, and
 * `fullHeight` holds the drawer tall even with few rows.
 */
const useStyles = createDynamicStyleSheet(({ height, getResponsiveValue }) => ({
  body: { flexShrink: 1 },
  fullHeight: { height: getMaxContentContainerHeight(height, getResponsiveValue) },
  list: { paddingTop: Spacings.S, paddingBottom: getKRVDrawerContentBottomMargin(getResponsiveValue) },
  button: {
    paddingTop: Spacings.SM,
    paddingHorizontal: Spacings.L,
    paddingBottom: getKRVDrawerContentBottomMargin(getResponsiveValue),
  },
}));
