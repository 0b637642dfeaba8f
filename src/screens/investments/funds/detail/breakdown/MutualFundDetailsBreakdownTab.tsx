/*
 * Draws the breakdown tab of a fund: a ring chart with its legend, and below it the list of the
 * largest holdings. The parent hands in the loading flag, the data and, on failure, a retry
 * callback, so nothing is fetched here. The asset class decides which views can be picked, the
 * picked view decides which breakdown is read, and getAllocations turns that into the one sorted
 * list which the ring and the legend share. The picked view is the only state kept. The holdings
 * module reads its own part of the data and doesn't depend on the view.
 */
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import './texts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Circle, Svg } from 'react-native-svg';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { formatDecimal } from '#/components/numbers/decimalText';
import { highPrecisionSumValues } from '#/components/numbers/highPrecisionSumValues';
import { TapToggle } from '#/components/toggle/TapToggle';
import type { MutualFundAssetClass } from '#/core/graphql/schema.generated';
import { Journey, Squad } from '#/core/log/logTags';
import { useDynamicTranslation } from '#/core/texts/useDynamicTranslation';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Divider } from '#/designKit/divider/Divider';
import { Icon } from '#/designKit/icon/Icon';
import { Module } from '#/designKit/moduleContainer/Module';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useFundText } from '../../common/fundLanguage';
import { screenStyles } from '../screenStyles';
import {
  type Allocation,
  type Breakdowns,
  ChartsTabs,
  COMMON_TAB_STYLES_CONFIG,
  generateColorFromFundAllocation,
  getAllocationModuleProps,
  getAllocations,
  getAllocationViews,
} from './allocation';

const LOADING_ROW_HEIGHT = 10;
/**
 * Serves as both the number of skeleton rows and their keys, for the chart and the holdings alike.
 */
const LOADING_ROWS = [0, 1, 2, 3, 4];

type Props = {
  isLoadingProductDetails: boolean;
  /**
   * Null and undefined are fine: the toggle then offers assets and regions.
   */
  fundAssetClass: MutualFundAssetClass | null | undefined;
  breakdowns: Breakdowns | undefined;
  /** Given when they could not be read. */
  onRetry?: () => unknown;
};

/**
 * Only the chart module gets onRetry, so a failed read shows one error block. The holdings module
 * has no error state; without holdings it disappears once loading is over.
 */
export function MutualFundDetailsBreakdownTab({ isLoadingProductDetails, fundAssetClass, breakdowns, onRetry }: Props) {
  return (
    <>
      <FundAllocationChartModule
        isLoading={isLoadingProductDetails}
        fundAssetClass={fundAssetClass}
        breakdowns={breakdowns}
        onRetry={onRetry}
      />
      <FundDetailsTopHoldingsModule
        isLoading={isLoadingProductDetails}
        lastUpdatedAt={breakdowns?.top10HoldingsLatestDate}
        top10Holdings={breakdowns?.top10Holdings}
      />
    </>
  );
}

const LoadingRows = () => (
  <View style={styles.rows}>
    {LOADING_ROWS.map((row) => (
      <RectangleLoadingSkeleton key={row} width="100%" height={LOADING_ROW_HEIGHT} borderRadius="s" />
    ))}
  </View>
);

/**
 * Indexed by the values of ChartsTabs, so a view added there needs a title here. The const
 * assertion keeps the keys literal for the typed translation call.
 */
const TAB_TITLES = {
  assets: 'mutualFunds.product.details.breakdown.asset.chart.tab.title',
  ratings: 'mutualFunds.product.details.breakdown.rating.chart.tab.title',
  regions: 'mutualFunds.product.details.breakdown.region.chart.tab.title',
  sectors: 'mutualFunds.product.details.breakdown.sector.chart.tab.title',
} as const;

/**
 * The order of the tabs is the order getAllocationViews returns. The common config is spread
 * first, so that key and label can't be overwritten by it.
 */
export function useAllocationChartOptions(assetClass: MutualFundAssetClass | null | undefined) {
  const t = useTranslation();
  return getAllocationViews(assetClass).map((key) => ({ ...COMMON_TAB_STYLES_CONFIG, key, label: t(TAB_TITLES[key]) }));
}

type AllocationProps = { isLoading: boolean } & Pick<Props, 'fundAssetClass' | 'breakdowns' | 'onRetry'>;

/**
 * The states are tried in a fixed order: loading, then failure, then no entries, then the chart.
 * During a retry with isLoading set, the skeleton therefore replaces the error block even if
 * onRetry is still given. The toggle stays on screen in all four, so another view can be picked
 * when this one is empty.
 */
function FundAllocationChartModule({ isLoading, fundAssetClass, breakdowns, onRetry }: AllocationProps) {
  const t = useTranslation();
  const options = useAllocationChartOptions(fundAssetClass);
  // Keeps the choice as it was made, even while the options lack it. With ratings chosen, a change
  // from a fixed income to an equity fund shows the assets, and a change back shows the ratings
  // again.
  const [chosen, setChosen] = useState<ChartsTabs>(ChartsTabs.ASSETS_TAB_KEY);
  // A share class of another kind may not have the view that was chosen.
  const view = options.some(({ key }) => key === chosen) ? chosen : ChartsTabs.ASSETS_TAB_KEY;
  const { selectedBreakdown, total, title, chartCenterTextTranslation } = getAllocationModuleProps(breakdowns, view);
  // A missing breakdown gives an empty list, so this needs no check while loading or after a
  // failure.
  const allocations = getAllocations(selectedBreakdown);

  return (
    <Module headerTitle={t(title)} moduleContainerStyle={screenStyles.module}>
      <TapToggle
        options={options}
        selectedKey={view}
        onPressTap={setChosen}
        style={styles.toggle}
        optionContentStyle={styles.option}
      />
      {isLoading ? (
        <LoadingRows />
      ) : onRetry ? (
        <ErrorBlock imageSize="MODULE" hideDescription onRetryPress={onRetry} />
      ) : allocations.length === 0 ? (
        <BreakdownTabNoDataPlaceholder />
      ) : (
        <>
          <AllocationRing allocations={allocations} total={total} legend={t(chartCenterTextTranslation)} />
          <Legend allocations={allocations} />
        </>
      )}
    </Module>
  );
}

const SIZE = 176;
const RING = 24;
/**
 * A stroke is centred on its path, so half the ring's width lies outside the radius. (176 - 24) /
 * 2 = 76, and 76 + 12 = 88 reaches exactly to the edge of the drawing without being cut off.
 */
const RADIUS = (SIZE - RING) / 2;
const GAP = 2;
/**
 * About 477.5 for a radius of 76. Dash lengths are measured along the path, so percentages are
 * turned into shares of this.
 */
const CIRCUMFERENCE = 2 * Math.PI * RADIUS;

/**
 * The total is a count for the centre and not the sum of the percentages. It can differ from the
 * number of segments, as getAllocations drops empty entries and merges the smallest.
 */
type RingProps = { allocations: readonly Allocation[]; total: number | null | undefined; legend: string };

/**
 * Each entry is a full circle of which a single dash is visible. The blank after the dash is a
 * whole circumference long, so the dash can't repeat. A share of 25% gives 119.4 - 2 = 117.4
 * units. The dash is never shorter than 1, because a share of 0.4% would come to 1.9 - 2, and a
 * negative dash length is invalid. The drawing is hidden from screen readers; the legend carries
 * the same figures as text.
 */
function AllocationRing({ allocations, total, legend }: RingProps) {
  // A single entry gets no gap, so that a share of 100% closes the ring.
  const gap = allocations.length > 1 ? GAP : 0;
  // Sums the shares before this entry, 0 for the first. After 30% and 20% the third starts at 50%,
  // which becomes an offset of about -238.8; a negative offset moves the dash forward along the
  // circle.
  const startOf = (index: number) => allocations.slice(0, index).reduce((sum, { percentage }) => sum + percentage, 0);

  return (
    <View style={styles.chart}>
      <View aria-hidden style={StyleSheet.absoluteFill}>
        <Svg width={SIZE} height={SIZE} style={styles.fromTop}>
          {allocations.map(({ category, percentage }, index) => (
            <Circle
              key={category}
              cx={SIZE / 2}
              cy={SIZE / 2}
              r={RADIUS}
              fill="none"
              stroke={generateColorFromFundAllocation(allocations.length, index)}
              strokeWidth={RING}
              strokeDasharray={[Math.max(1, (CIRCUMFERENCE * percentage) / 100 - gap), CIRCUMFERENCE]}
              strokeDashoffset={(-CIRCUMFERENCE * startOf(index)) / 100}
            />
          ))}
        </Svg>
      </View>
      <Text type="H2BoldBlack" hasTabularFigures>
        {formatDecimal(total)}
      </Text>
      <Text type="Label2LightGrey700">{legend}</Text>
    </View>
  );
}

/**
 * Must get the same list in the same order as the ring, since colours are matched by count and
 * index alone.
 */
function Legend({ allocations }: { allocations: readonly Allocation[] }) {
  const translate = useDynamicTranslation();
  return (
    <View style={styles.rows}>
      {allocations.map(({ category, percentage }, index) => {
        // The colour function may return undefined by its type. Lists from getAllocations are
        // never longer than the palette, so they don't reach the grey.
        const color = generateColorFromFundAllocation(allocations.length, index) ?? Colors.Supporting.grey200;
        return (
          <View key={category} style={screenStyles.row}>
            <View style={styles.category}>
              <View style={[styles.dot, { backgroundColor: color }]} />
              <Text type="Label1LightBlack">
                {translate(`mutualFunds.product.details.breakdown.category.${category}`, {
                  // Ratings are their own names.
                  fallback: category,
                  skipLog: true,
                  squad: Squad.MF,
                  journey: Journey.MF_PRODUCT_DETAIL,
                })}
              </Text>
            </View>
            <Text type="Label1BoldBlack" hasTabularFigures>{`${formatDecimal(percentage, 1)}%`}</Text>
          </View>
        );
      })}
    </View>
  );
}

/**
 * Stands in for the ring and legend when no entry has a share above zero.
 */
export function BreakdownTabNoDataPlaceholder() {
  const t = useTranslation();
  return (
    <View style={styles.noData}>
      <Text type="H3MediumBlack" textAlign="center">
        {t('mutualFunds.product.details.breakdown.common.chart.disclaimer.noData.title')}
      </Text>
      <Text type="BodyLightBlack" textAlign="center" numberOfLines={2}>
        {t('mutualFunds.product.details.breakdown.common.chart.disclaimer.noData.description')}
      </Text>
    </View>
  );
}

type HoldingsProps = {
  isLoading: boolean;
  /**
   * Without a date the note shows the total alone, with no separator, because empty parts are
   * filtered out before joining.
   */
  lastUpdatedAt: string | null | undefined;
  top10Holdings: Breakdowns['top10Holdings'] | undefined;
};

/**
 * The default list covers the time before any breakdowns exist, so the length check and the sum
 * can run on it.
 */
function FundDetailsTopHoldingsModule({ isLoading, lastUpdatedAt, top10Holdings = [] }: HoldingsProps) {
  const t = useTranslation();
  const textOf = useFundText();
  const dates = useDayjsi18n();
  // Has to stay below the hooks, which must run in the same order on every render. While loading,
  // the list may be empty and the module still shows its skeleton.
  if (!isLoading && top10Holdings.length === 0) return null;
  // Adds the weights as received, not the two-decimal texts of the rows, so the total is rounded
  // only when it is formatted.
  const total = highPrecisionSumValues(top10Holdings.map(({ weight }) => weight));

  return (
    <Module
      headerTitle={t('mutualFunds.product.details.breakdown.topHoldings.title')}
      moduleContainerStyle={screenStyles.module}
    >
      {isLoading ? (
        <LoadingRows />
      ) : (
        <>
          {top10Holdings.map(({ name, weight }, index) => (
            <View key={textOf(name)}>
              {index > 0 && <Divider />}
              <View style={[screenStyles.row, styles.holding]}>
                <Text type="Label1LightBlack">{textOf(name)}</Text>
                <Text type="Label1BoldBlack" hasTabularFigures>{`${formatDecimal(weight, 2)}%`}</Text>
              </View>
            </View>
          ))}
          <View style={styles.note}>
            <Icon name="moreInfo" size={16} color={Colors.Supporting.grey700} />
            <Text type="Label2LightGrey700">
              {[
                t('mutualFunds.product.details.breakdown.topHoldings.total', { total: formatDecimal(total, 2) }),
                lastUpdatedAt &&
                  t('mutualFunds.product.details.breakdown.topHoldings.lastUpdated', {
                    date: dates.getLocalisedFormat('dayMonthYear', lastUpdatedAt),
                  }),
              ]
                .filter(Boolean)
                .join(' · ')}
            </Text>
          </View>
        </>
      )}
    </Module>
  );
}

/**
 * The chart box has the size of the drawing, so the ring fills it while the total and its legend
 * are centred in the hole. A circle's stroke starts at three o'clock; the turn of -90 degrees
 * moves the first entry to twelve.
 */
const styles = StyleSheet.create({
  toggle: { marginBottom: Spacings.L },
  option: { paddingHorizontal: Spacings.S },
  rows: { gap: Spacings.SM },
  chart: {
    width: SIZE,
    height: SIZE,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: Spacings.L,
  },
  fromTop: { transform: [{ rotate: '-90deg' }] },
  category: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: Spacings.S },
  dot: { width: 12, height: 12, borderRadius: 6 },
  noData: { alignItems: 'center', gap: Spacings.S, paddingVertical: Spacings.L },
  holding: { paddingVertical: Spacings.SM },
  note: { flexDirection: 'row', alignItems: 'flex-start', gap: Spacings.S, marginTop: Spacings.S },
});
