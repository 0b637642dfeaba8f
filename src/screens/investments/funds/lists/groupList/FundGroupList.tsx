/*
 * Renders fund groups as rows under a header with the return period and the column titles, either
 * as a scrolling page or as a preview inside another module. Both forms share the same row and the
 * same empty view, which covers loading, failure and no results. Sorting and filtering are not
 * done here: the header reports presses through the props, and the caller passes new data.
 * Pressing a row opens the details of the group's first fund.
 */
import '../texts';
import { Fragment, type ReactElement } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Divider } from '#/designKit/divider/Divider';
import { NoItemsView } from '#/designKit/emptyState/NoItemsView';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Spacings } from '#/designKit/theme/Spacings';
import { SAFE_AREA_BOTTOM_PADDING } from '#/designKit/theme/safeArea';
import { useMutualFundLanguage } from '../../common/fundLanguage';
import { useReturnPeriodOptions } from '../filters';
import { FundGroupListHeader, type FundGroupListHeaderProps } from './FundGroupListHeader';
import { FundGroupListItem, type FundGroupListItemType } from './FundGroupListItem';

/**
 * The strings serve only as React keys; their number sets how many placeholder rows appear.
 */
const LOADING_ROWS = ['first', 'second', 'third', 'fourth', 'fifth'];

export type RenderCustomItemProps = { item: FundGroupListItemType; returnPeriodLabel: string; onPress: () => void };

/**
 * The header's props are taken over, so they can be passed straight on. The exception is
 * renderColumns: a caller who wants other columns passes a whole Header instead.
 */
type Props = Omit<FundGroupListHeaderProps, 'renderColumns'> & {
  data: readonly FundGroupListItemType[];
  isLoading: boolean;
  hasError: boolean;
  onPressErrorRetry: () => unknown;
  /** A short list inside a module: its rows have no tags, and it does not scroll by itself. */
  isPreview?: boolean;
  /**
   * Gets the press handler and the label ready made, so a custom row opens the same fund as the
   * standard one.
   */
  renderCustomItem?: (props: RenderCustomItemProps) => ReactElement;
  Header?: typeof FundGroupListHeader;
  fundNameTestID?: string;
};

/**
 * Whichever fund stands first is the one opened, so callers must order the funds to match what the
 * row shows. A group without funds does nothing when pressed.
 */
const openFund = ({ funds: [fund] }: FundGroupListItemType) =>
  fund && NavigationService.navigateWithParams(Routes.MutualFundDetails, { isin: fund.isin });

export function FundGroupList({
  data,
  isLoading,
  hasError,
  onPressErrorRetry,
  isPreview = false,
  renderCustomItem,
  Header = FundGroupListHeader,
  fundNameTestID,
  ...header
}: Props) {
  const t = useTranslation();
  const language = useMutualFundLanguage();
  const options = useReturnPeriodOptions();
  // An unmatched period gives an empty label rather than an error.
  const returnPeriodLabel = options.find(({ value }) => value === header.returnPeriodFilter.value)?.label ?? '';

  function renderRow(item: FundGroupListItemType) {
    // Without a custom renderer the optional call yields undefined, and the standard row is used.
    // A preview hides both tags and risk there.
    const props = { item, returnPeriodLabel, onPress: () => void openFund(item) };
    return (
      renderCustomItem?.(props) ?? (
        <FundGroupListItem
          {...props}
          language={language}
          tagsHidden={isPreview}
          riskHidden={isPreview}
          fundNameTestID={fundNameTestID}
        />
      )
    );
  }

  // Used only when there are no rows, so rows already present stay visible during a reload or
  // after a failure. Loading is tested before the error, so placeholders win if both are set.
  function getEmptyView() {
    if (isLoading) return LOADING_ROWS.map((key) => <LoadingRow key={key} />);
    if (hasError) return <ErrorBlock imageSize="MODULE" onRetryPress={onPressErrorRetry} />;
    return (
      <NoItemsView
        imageType="noResult"
        imageSize="MODULE"
        title={t('mutualFunds.fundGroupList.empty.title')}
        description={t('mutualFunds.fundGroupList.empty.description')}
      />
    );
  }

  const empty = <View style={styles.empty}>{getEmptyView()}</View>;
  // Plain views instead of a FlatList, since the surrounding page does the scrolling and React
  // Native warns against nesting a virtualized list in a scroll view of the same direction.
  // Dividers go before each row but the first: three rows get two.
  if (isPreview) {
    return (
      <View>
        <Header {...header} />
        {data.map((item, index) => (
          <Fragment key={item.id}>
            {index > 0 && <Divider mx="M" />}
            {renderRow(item)}
          </Fragment>
        ))}
        {data.length === 0 && empty}
      </View>
    );
  }
  // The header is passed as an element, not as an inline function, which would be a new component
  // type on every render and would close its open drawer by remounting it.
  return (
    <FlatList
      data={data}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => renderRow(item)}
      ListHeaderComponent={<Header {...header} />}
      ListEmptyComponent={empty}
      ItemSeparatorComponent={Separator}
      contentContainerStyle={styles.list}
      style={styles.page}
    />
  );
}

/**
 * Defined at module level so that its identity stays the same between renders. It is read only
 * when the list renders, by which time the module has finished loading.
 */
const Separator = () => <Divider mx="M" />;

function LoadingRow() {
  return (
    <View style={styles.loadingRow}>
      <RectangleLoadingSkeleton width="55%" height={16} borderRadius="m" />
      <RectangleLoadingSkeleton width={56} height={16} borderRadius="m" />
    </View>
  );
}

/**
 * The bottom padding belongs to the content, so the last row can scroll clear of the safe area
 * while the background still fills the page.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: Colors.Supporting.background },
  list: { paddingBottom: SAFE_AREA_BOTTOM_PADDING },
  empty: { paddingVertical: Spacings.S, backgroundColor: Colors.Primary.white },
  loadingRow: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    paddingVertical: Spacings.M,
  },
});
