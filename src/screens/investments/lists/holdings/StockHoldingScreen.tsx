/*
 * Lists the customer's holdings under a choice of market and a choice of order. Both choices and
 * the fetched holdings go through `getHoldingSections` on each render, and its result feeds the
 * section list directly, so no sorted copy has to be kept in step. The market also goes into
 * `useStockSorting`, since it decides which orders are on offer.
 */
import '../../common/marketTexts';
import './texts';
import { useState } from 'react';
import { SectionList, StyleSheet, View } from 'react-native';
import { amountWithCurrency } from '#/components/numbers/money';
import { formatPercentage } from '#/components/numbers/percentages';
import { TapToggle } from '#/components/toggle/TapToggle';
import { CurrencyCode, InvestmentExchangeCountryCode } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes, type ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Divider } from '#/designKit/divider/Divider';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { Spacings } from '#/designKit/theme/Spacings';
import { SAFE_AREA_BOTTOM_PADDING } from '#/designKit/theme/safeArea';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { useIndustrySectorGroupTranslation } from '../../common/labels/useIndustrySectorGroupTranslation';
import { InvestmentStockListLoadingItem } from '../rows/InvestmentStockListLoadingItem';
import { getHoldingSections, type HoldingGroup, type HoldingSection } from './holdingSections';
import { NoStockHoldings } from './NoStockHoldings';
import { SortSelector } from './SortSelector';
import { StockHoldingRow } from './StockHoldingRow';
import { StockSectionHeader } from './StockSectionHeader';
import { type PortfolioMarket, usePortfolioCountryOptions } from './usePortfolioCountryOptions';
import { useStockHoldings } from './useStockHoldings';
import { useStockSorting } from './useStockSorting';

const PLACEHOLDERS = [0, 1, 2, 3, 4];

/**
 * Given out by position and not by sector or market, so a group's colour can change when its rank
 * does. After six sections they repeat: index 6 takes the first colour again.
 */
const SECTION_COLORS = [
  Colors.Primary.brand,
  Colors.Primary.blue,
  Colors.Accounts.borrow,
  Colors.MoneyInCategories.Zephyr,
  Colors.Accounts.loan,
  Colors.Supporting.grey500,
];

/**
 * Needs hooks for the texts, and so returns a function that can be called for each section while
 * the list is drawn.
 */
function useGroupTitle() {
  const t = useTranslation();
  const getSectorName = useIndustrySectorGroupTranslation();
  return (group: HoldingGroup) => {
    // Tests for the key and not its value, because a group of holdings without a sector has
    // `sector: null` and must get the title for ETFs.
    if ('sector' in group)
      return group.sector ? getSectorName('industrySector', group.sector) : t('investments.stockHoldings.etfs');
    return group.market === InvestmentExchangeCountryCode.Hk
      ? t('investments.exchangeCountryCode.hk')
      : t('investments.exchangeCountryCode.us');
  };
}

/** All stocks and exchange-traded funds that the customer holds. */
export function StockHoldingScreen({ route }: ScreenProps<'InvestmentsStockHoldings'>) {
  const t = useTranslation();
  const getGroupTitle = useGroupTitle();
  const [market, setMarket] = useState<PortfolioMarket>('ALL');
  const markets = usePortfolioCountryOptions();
  // The key from the route only sets the first order; once the screen is open, the customer's
  // choice counts.
  const sorting = useStockSorting(market, route.params?.sortKey);
  const { holdings, isLoading, hasError, refetch } = useStockHoldings();
  const sections = getHoldingSections(holdings, market, sorting.selectedOption.key);

  // The colour is found by the identity of the section, so the list must be given these very
  // objects. For a copy, `indexOf` gives -1, -1 % 6 stays -1, and the fallback colour is used. A
  // share of zero is still a Decimal object and is printed; only a missing share leaves the
  // percentage empty.
  const renderSectionHeader = ({ section }: { section: HoldingSection }) =>
    section.group ? (
      <StockSectionHeader
        title={getGroupTitle(section.group)}
        color={SECTION_COLORS[sections.indexOf(section) % SECTION_COLORS.length] ?? Colors.Primary.brand}
        amount={amountWithCurrency(section.valueHkd, CurrencyCode.HKD)}
        percentage={section.share ? formatPercentage(section.share) : ''}
      />
    ) : null;

  // Reached only when there are no sections, which is also the case if the chosen market has no
  // holdings. Loading is checked first, so that neither the error nor the empty text shows before
  // there is an answer.
  const getEmptyState = () => {
    if (isLoading) return PLACEHOLDERS.map((key) => <InvestmentStockListLoadingItem key={key} />);
    return hasError ? <ErrorBlock onRetryPress={refetch} /> : <NoStockHoldings />;
  };

  // The market and sort controls stay outside the list, so they do not scroll away and remain
  // usable while it is empty.
  return (
    <View style={styles.page}>
      <TopNavBar leftComponent={BackButtonProps} centerComponent={t('investments.stockHoldings.title')} />
      <TapToggle
        options={[markets.ALL, markets.HK, markets.US]}
        selectedKey={market}
        onPressTap={setMarket}
        style={styles.markets}
      />
      <View style={styles.sorting}>
        <SortSelector {...sorting} />
      </View>
      <SectionList
        sections={sections}
        keyExtractor={({ ric }) => ric}
        renderItem={({ item }) => (
          <StockHoldingRow
            holding={item}
            onPress={() => NavigationService.navigateWithParams(Routes.InvestmentsStockDetail, { ric: item.ric })}
          />
        )}
        renderSectionHeader={renderSectionHeader}
        stickySectionHeadersEnabled={false}
        ItemSeparatorComponent={Separator}
        ListEmptyComponent={<View style={styles.empty}>{getEmptyState()}</View>}
        contentContainerStyle={styles.list}
      />
    </View>
  );
}

/**
 * Can stand below the screen because it is read only when the screen renders, after the module has
 * loaded. The list puts it between rows of a section, not after the last one.
 */
const Separator = () => <Divider mx="L" />;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.Primary.white },
  markets: { marginVertical: Spacings.S },
  sorting: { alignItems: 'flex-end', marginTop: Spacings.L, marginBottom: Spacings.M, marginHorizontal: Spacings.L },
  list: { flexGrow: 1, paddingBottom: SAFE_AREA_BOTTOM_PADDING },
  empty: { flexGrow: 1 },
});
