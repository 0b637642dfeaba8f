/*
 * Looks up a stock in a drawer and leads to its detail page. Search holds the typed text and
 * passes it to useStockSearch, whose stocks and status decide what stands below the input. Blank
 * text brings the recently viewed stocks or a hint; other text brings a wheel, an error, an empty
 * answer or the results. Both lists report a press to the same open function, which closes the
 * drawer, navigates and records the stock as viewed.
 */
import '../texts';
import { View } from 'react-native';
import { useFreshOnOpening } from '#/components/hooks/useFreshOnOpening';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { getMaxContentContainerHeight } from '#/designKit/drawer/geometry';
import { KRVDrawer } from '#/designKit/drawer/KRVDrawer';
import { SearchRow } from '#/designKit/drawer/SearchRow';
import { NoItemsView } from '#/designKit/emptyState/NoItemsView';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { LoadingWheel } from '#/designKit/loadingWheel/LoadingWheel';
import { createDynamicStyleSheet } from '#/designKit/styleSheet/createDynamicStyleSheet';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { RecentlyViewedStock } from '../../lists/recent/recentStocksSlice';
import { useRecentViewedStocks } from '../../lists/recent/useRecentViewedStocks';
import { RecentViewStockList } from './RecentViewStockList';
import { StockList } from './StockList';
import { useStockSearch } from './useStockSearch';

type Props = { isVisible: boolean; onDismiss: () => void };

/** Finds a stock of any market. Before anything is typed it offers those last viewed. */
export function SearchStocksDrawer({ isVisible, onDismiss }: Props) {
  const t = useTranslation();
  return (
    <KRVDrawer isVisible={isVisible} title={t('investments.explore.search.title')} onDismiss={onDismiss}>
      <Search isVisible={isVisible} onDismiss={onDismiss} />
    </KRVDrawer>
  );
}

function Search({ isVisible, onDismiss }: Props) {
  const t = useTranslation();
  const styles = useStyles();
  // The text is bound to the drawer's visibility, which is the one reason why isVisible is handed
  // down to Search.
  const [text, setText] = useFreshOnOpening(isVisible, '');
  const { stocks, isLoading, hasError, refetch } = useStockSearch(text);
  const { recentViewStocks, addToRecentlyViewedStocks, clearRecentlyViewedStocks } = useRecentViewedStocks();

  // Closes the drawer before it navigates, so that the detail page isn't opened with the drawer
  // still asked to be visible.
  const open = (stock: RecentlyViewedStock) => {
    onDismiss();
    NavigationService.navigateWithParams(Routes.InvestmentsStockDetail, { ric: stock.ric });
    // Not awaited, and a rejection is swallowed: failing to remember the stock neither holds up
    // the navigation nor ends as an unhandled rejection.
    addToRecentlyViewedStocks(stock).catch(() => undefined);
  };

  // The order of the checks matters. Blank text comes first because the query is skipped for it,
  // and its empty list would otherwise read as "no result". Text of spaces alone counts as blank
  // too.
  const getResults = () => {
    if (!text.trim()) {
      return recentViewStocks.length ? (
        <RecentViewStockList stocks={recentViewStocks} onItemPress={open} onClearItems={clearRecentlyViewedStocks} />
      ) : (
        <Text type="Label1LightGrey700" mx="L" my="M">
          {t('investments.explore.search.hint')}
        </Text>
      );
    }
    // Stands before the checks of error and result, as stocks may still belong to the text typed
    // before.
    if (isLoading) return <LoadingWheel />;
    if (hasError) return <ErrorBlock imageSize="MODULE" onRetryPress={refetch} />;
    // An empty list means "nothing found" only here, since stocks is also [] while data is
    // missing.
    if (!stocks.length) {
      return (
        <NoItemsView
          isAnswer
          imageType="noResult"
          imageSize="MODULE"
          title={t('investments.explore.search.noResult.title')}
          description={t('investments.explore.search.noResult.description')}
        />
      );
    }
    return (
      <StockList
        stocks={stocks}
        onItemPress={open}
        header={
          <Text type="Label1BoldBlack" role="heading" mx="L" my="SM">
            {t('investments.explore.search.results')}
          </Text>
        }
      />
    );
  };

  return (
    <View style={styles.body}>
      <SearchRow
        value={text}
        placeholder={t('investments.explore.search.placeholder')}
        onChangeText={setText}
        autoFocus
      />
      <View style={styles.results}>{getResults()}</View>
    </View>
  );
}

/**
 * The results take the height that the search row leaves within the fixed body.
 */
const useStyles = createDynamicStyleSheet(({ height, getResponsiveValue }) => ({
  // Results that come and go must not make the drawer jump.
  body: { height: getMaxContentContainerHeight(height, getResponsiveValue) },
  results: { flex: 1, paddingTop: Spacings.S },
}));
