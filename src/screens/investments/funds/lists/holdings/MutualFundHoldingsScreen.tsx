/*
 * Shows the customer's fund holdings page by page, with a fixed row of titles over a list whose
 * rows open the fund's details. The hook for holdings supplies rows already cut to the current
 * page, together with the loading and error state. Two further hooks track which figure each
 * column shows; a press on a title moves its column on, and the next render formats the rows for
 * the new choice. Titles and cells take their widths from one configuration, which keeps them
 * aligned. The controls for paging appear only when there is more than one page.
 */
import '../texts';
import type { ReactNode } from 'react';
import { FlatList, Pressable, StyleSheet, View } from 'react-native';
import { amountWithCurrency, NO_BREAK_SPACE } from '#/components/numbers/money';
import { Journey } from '#/core/log/logTags';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import type { TextKey } from '#/core/texts/defineTexts';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Divider } from '#/designKit/divider/Divider';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { Icon } from '#/designKit/icon/Icon';
import { IconButton } from '#/designKit/iconButton/IconButton';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { SAFE_AREA_BOTTOM_PADDING } from '#/designKit/theme/safeArea';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { formatNAV, formatQuantity } from '#/domain/funds/fundFigures';
import { useFundInfoTranslation } from '#/domain/funds/useFundInfoTranslation';
import { useShareClassTranslation } from '#/domain/funds/useShareClassTranslation';
import { DeltaPrice } from '../../../common/DeltaPrice';
import { getHoldingColumnsWidthConfig } from '../../../lists/getHoldingColumnsWidthConfig';
import type { MutualFundHoldingListQuery } from '../../common/fundHoldingList.generated';
import { useCyclicalOptions, useSaveCyclicalOptions } from './cyclicalOptions';
import { useFundHoldings } from './useFundHoldings';

/**
 * Taken from the query's own result, so a field dropped from the query breaks the formatting
 * functions at compile time.
 */
type Holding = MutualFundHoldingListQuery['mutualFundHoldingList']['fundHoldings'][number];

/**
 * The position in this list is what gets saved, and the first entry is the default. Inserting or
 * reordering entries would therefore change the meaning of choices already stored on devices. The
 * literal keys let the compiler check the comparisons further down.
 */
const PRICING_OPTIONS = [
  { key: 'MARKET_VALUE_WITH_QUANTITY', titleKey: 'investments.stockHoldings.pricingColumn.mktValueQty' },
  { key: 'AVERAGE_COST_WITH_QUANTITY', titleKey: 'investments.stockHoldings.pricingColumn.averageCostQty' },
] as const;

/**
 * Saved by position as well, so the same care with the order applies.
 */
const PNL_OPTIONS = [
  { key: 'UNREALIZED', titleKey: 'investments.stockHoldings.pnlColumn.unrealized' },
  { key: 'MARKET_PRICE_WITH_DELTA', titleKey: 'investments.stockHoldings.pnlColumn.marketPrice' },
] as const;

/**
 * Serve only as React keys; their number sets how many placeholder rows appear.
 */
const LOADING_ROWS = ['first', 'second', 'third', 'fourth'];

type LabelsProps = { primaryLabel: ReactNode; secondaryLabel: ReactNode };

/**
 * A plain string below is given the grey text style, while an element such as DeltaPrice brings
 * its own font and is placed as it is. The upper line is held to one line and shrinks to fit, so a
 * long amount does not make its row taller.
 */
function HoldingColumn({ primaryLabel, secondaryLabel }: LabelsProps) {
  return (
    <>
      <Text type="Label1BoldBlack" textAlign="right" hasTabularFigures numberOfLines={1} adjustsFontSizeToFit>
        {primaryLabel}
      </Text>
      {typeof secondaryLabel === 'string' ? (
        <Text type="Label1LightGrey700" textAlign="right" hasTabularFigures>
          {secondaryLabel}
        </Text>
      ) : (
        secondaryLabel
      )}
    </>
  );
}

/**
 * The width must be the one given to the cells below, or the title no longer stands over its
 * figures.
 */
function SwitchableTitle({ titleKey, width, onPress }: { titleKey?: TextKey; width: number; onPress: () => void }) {
  const t = useTranslation();
  return (
    <View style={{ width }}>
      <PressableOpacity inValue={0.3} onPress={onPress} viewStyle={styles.switch}>
        <Text type="Label2BoldBlack" textAlign="right">
          {titleKey && t(titleKey)}
        </Text>
        <Icon name="switch" size={12} />
      </PressableOpacity>
    </View>
  );
}

/** What the customer holds of each fund. The two columns of figures change with a press on their titles. */
export function MutualFundHoldingsScreen() {
  const t = useTranslation();
  const { width } = useDimensions();
  // Worked out again when the window's width changes, and used by the titles and the rows alike.
  const widths = getHoldingColumnsWidthConfig(width);
  // One instance serves both columns on purpose. Its saves build on a single chain, so a change to
  // one column keeps what was just chosen in the other; two instances would each hold their own
  // copy of the settings.
  const saved = useSaveCyclicalOptions('fund', 'Holdings');
  const pricing = useCyclicalOptions(PRICING_OPTIONS, 'PRICING', saved);
  const pnl = useCyclicalOptions(PNL_OPTIONS, 'PNL', saved);
  // These rows are the current page and not all holdings, so nothing here may treat their number
  // as a total.
  const { data, isLoading, hasError, refetch, pageIndex, totalPage, setPageIndex } = useFundHoldings();
  const translateShareClass = useShareClassTranslation(Journey.INVESTMENT_HUB_V2);
  const { translateFundName } = useFundInfoTranslation({ fundDetails: {}, journey: Journey.INVESTMENT_HUB_V2 });

  // The quantity stays below whichever figure is chosen. The average cost is formatted as a unit
  // price with the currency joined by a no-break space, so that number and currency cannot be
  // split over two lines.
  function getPricing({ fundValue, totalUnits, averageCost, currency }: Holding): LabelsProps {
    const isValue = pricing.selectedOption?.key === 'MARKET_VALUE_WITH_QUANTITY';
    return {
      primaryLabel: isValue
        ? amountWithCurrency(fundValue, currency)
        : formatNAV(averageCost) + NO_BREAK_SPACE + currency,
      secondaryLabel: formatQuantity(totalUnits),
    };
  }

  function getPnl({ unrealizedPnl, unrealizedPnlPercentage, latestPrice, currency }: Holding): LabelsProps {
    // Both options carry the percentage of the unrealized result, also when the market price
    // stands above it.
    const delta = (
      <DeltaPrice fontType="Label1LightGrey700" deltaPercentage={unrealizedPnlPercentage} showPercentageSign />
    );
    return pnl.selectedOption?.key === 'UNREALIZED'
      ? { primaryLabel: amountWithCurrency(unrealizedPnl, currency), secondaryLabel: delta }
      : { primaryLabel: formatNAV(latestPrice) + NO_BREAK_SPACE + currency, secondaryLabel: delta };
  }

  // Loading is tested before the error, and the error before the message that there is nothing, so
  // that message appears only once an answer without holdings has come. The list shows this view
  // only while it has no rows; rows that are already there stay in place during loading or after
  // an error.
  function getEmptyView() {
    if (isLoading) {
      return LOADING_ROWS.map((key) => (
        <View key={key} style={styles.row}>
          <RectangleLoadingSkeleton width="100%" height={36} borderRadius="m" />
        </View>
      ));
    }
    if (hasError) return <ErrorBlock onRetryPress={refetch} />;
    return (
      <Text type="Label2LightGrey700" textAlign="center" mt="XL">
        {t('mutualFunds.holdings.empty')}
      </Text>
    );
  }

  // The titles stand outside the list and so do not scroll away. Rows are keyed by ISIN, which
  // requires that a page never holds the same ISIN twice.
  return (
    <View style={styles.page}>
      <TopNavBar leftComponent={BackButtonProps} centerComponent={t('mutualFunds.holdings.title')} />
      <View style={styles.header}>
        <View style={styles.name}>
          <Text type="Label2LightGrey700">{t('mutualFunds.holdings.column.name.title')}</Text>
        </View>
        <SwitchableTitle
          titleKey={pricing.selectedOption?.titleKey}
          width={widths.center}
          onPress={pricing.onCycleOption}
        />
        <SwitchableTitle titleKey={pnl.selectedOption?.titleKey} width={widths.right} onPress={pnl.onCycleOption} />
      </View>
      <FlatList
        data={data}
        keyExtractor={({ isin }) => isin}
        ItemSeparatorComponent={Separator}
        ListEmptyComponent={<View>{getEmptyView()}</View>}
        contentContainerStyle={styles.list}
        renderItem={({ item }) => (
          <Pressable
            role="button"
            onPress={() => NavigationService.navigateWithParams(Routes.MutualFundDetails, { isin: item.isin })}
            style={({ pressed }) => [styles.row, pressed && styles.pressed]}
          >
            <View style={styles.name}>
              <Text type="Label1MediumBlack">{translateFundName(item)}</Text>
              <Text type="Label2LightGrey700">{translateShareClass(item.shareClass, item.currency)}</Text>
            </View>
            <View style={[styles.figure, { width: widths.center }]}>
              <HoldingColumn {...getPricing(item)} />
            </View>
            <View style={[styles.figure, { width: widths.right }]}>
              <HoldingColumn {...getPnl(item)} />
            </View>
          </Pressable>
        )}
        ListFooterComponent={totalPage > 1 ? <Pagination {...{ pageIndex, totalPage, setPageIndex }} /> : undefined}
      />
    </View>
  );
}

/**
 * Declared outside the screen so that it remains the same component between renders and the
 * dividers are not mounted anew.
 */
const Separator = () => <Divider mx="M" />;

/**
 * The index counts from 0, so the last valid one is totalPage - 1.
 */
type PaginationProps = { pageIndex: number; totalPage: number; setPageIndex: (index: number) => void };

function Pagination({ pageIndex, totalPage, setPageIndex }: PaginationProps) {
  const t = useTranslation();
  // Of 3 pages, index 0 gives the back button the target -1 and index 2 gives the forward button
  // the target 3; both lie out of range, so no button is drawn. The empty circle still takes up
  // its space, which keeps the page text in the middle.
  const button = (step: -1 | 1) => {
    const target = pageIndex + step;
    const isThere = target >= 0 && target < totalPage;
    return (
      <View style={[styles.pageButton, !isThere && styles.absent]}>
        {isThere && (
          <IconButton
            icon={step < 0 ? 'chevronBack' : 'chevronForward'}
            size={20}
            pressableType="opacity"
            aria-label={t(step < 0 ? 'mutualFunds.holdings.previous' : 'mutualFunds.holdings.next')}
            onPress={() => setPageIndex(target)}
          />
        )}
      </View>
    );
  };
  // Readers count from 1, so index 0 of 3 pages is shown as page 1 with a total of 3.
  return (
    <View style={styles.pages}>
      {button(-1)}
      <Text type="Label1LightGrey700">{t('mutualFunds.holdings.page', { page: pageIndex + 1, total: totalPage })}</Text>
      {button(1)}
    </View>
  );
}

/**
 * The absent style hides the circle by opacity because taking it out of the layout would shift the
 * page text. The switch style has a minimum height of 44 to give the small titles a larger area to
 * press.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.Primary.white },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: Spacings.M,
    backgroundColor: Colors.Supporting.grey100,
  },
  switch: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: Spacings.XS, minHeight: 44 },
  name: { flex: 1, paddingRight: Spacings.S },
  list: { flexGrow: 1, paddingBottom: SAFE_AREA_BOTTOM_PADDING },
  row: { flexDirection: 'row', paddingHorizontal: Spacings.M, paddingVertical: Spacings.SM },
  pressed: { opacity: 0.3 },
  figure: { alignItems: 'flex-end', paddingLeft: Spacings.S },
  pages: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', padding: Spacings.L },
  pageButton: {
    width: 40,
    height: 40,
    borderRadius: 20,
    borderWidth: 1,
    borderColor: Colors.Primary.black,
    alignItems: 'center',
    justifyContent: 'center',
  },
  absent: { opacity: 0 },
});
