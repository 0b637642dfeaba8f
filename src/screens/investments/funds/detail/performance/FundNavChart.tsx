/*
 * Draws a fund's price history with its period picker, and optionally the lowest and highest
 * value. The parent owns the points, the chosen period and the finger positions; picking a period
 * only calls back, and new points are expected through the props. The points pass through
 * useLineChartPointsData, whose path feeds the line, the dates below it and the two figures. When
 * the prices could not be read, the module swaps the chart for a retry block but keeps the picker.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { FailedChart } from '#/components/lineChart/FailedChart';
import { LineChart } from '#/components/lineChart/LineChart';
import { TimeLegend } from '#/components/lineChart/TimeLegend';
import type { ChartPoint } from '#/components/lineChart/types';
import { useLineChartColors } from '#/components/lineChart/useLineChartColors';
import type { Pointer } from '#/components/lineChart/usePointer';
import { formatDecimal } from '#/components/numbers/decimalText';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Module } from '#/designKit/moduleContainer/Module';
import { Tab, TabList } from '#/designKit/tabView/TabList';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { useFont } from '#/designKit/typography/useFont';
import { NAV_DECIMAL_PLACES } from '#/domain/funds/fundFigures';
import { type MutualFundNavChartType, SUPPORTED_NAV_CHART_TYPES } from '../../common/navPeriods';
import { screenStyles } from '../screenStyles';
import { getChartDimension, useLineChartPointsData } from './useLineChartPointsData';

/**
 * Kept outside the component so that the colour hook gets the same array on every render.
 */
const GRADIENT_STOPS_PROPS = [{}, { offset: '18%' }];

export type FundNavChartProps = {
  /** Nothing while they are awaited. */
  chartPoints: readonly ChartPoint[] | undefined;
  selectedChartType: MutualFundNavChartType;
  /** The second one marks the end of a span between two fingers. */
  pointers: readonly Pointer[];
  /**
   * Goes to the colour hook and nowhere else. It isn't worked out from the points, so the caller
   * has to keep it in step with them.
   */
  delta: number;
  /** Adds the lowest and the highest value of the period. */
  isHistoricalFiguresEnabled: boolean;
};

type LineChartProps = FundNavChartProps & {
  onSelectChartType: (type: MutualFundNavChartType) => void;
  priceDecimalPlaces: number;
};

/**
 * The window's width less an L margin on both sides. The working and the failed chart both use it,
 * so they are laid out from the same dimension.
 */
const useChartDimension = () => getChartDimension(useDimensions().width - 2 * Spacings.L);

export function FundNavLineChart({
  chartPoints,
  selectedChartType,
  onSelectChartType,
  pointers,
  delta,
  priceDecimalPlaces,
  isHistoricalFiguresEnabled,
}: LineChartProps) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  // The figures row is at least one line high, so it doesn't collapse and move the content below
  // while it has no figures.
  const { lineHeight } = useFont('Label2LightGrey700');
  const dimension = useChartDimension();
  // Disabled but not loading means that the wait is over and there is nothing to draw, which
  // brings up the no-data text. LineChart gets isDisabled as its loading flag, so it looks the
  // same in both cases, while TimeLegend gets the real one. Pointers are withheld as long as the
  // chart is disabled.
  const { path, isLoading, isDisabled } = useLineChartPointsData(chartPoints, dimension);
  const { strokeColor, linearGradientStops } = useLineChartColors(isDisabled, delta, GRADIENT_STOPS_PROPS);
  // Shared by the chart and the figures below it, so both show the same number of decimals.
  const formatValue = (value: number) => formatDecimal(value, priceDecimalPlaces);
  const formatDay = (time: string) => dates.getLocalisedFormat('dayMonthYear', time);
  // An empty path has no first or last point, hence the check. A disabled chart gets blank dates
  // even if its path holds points.
  const legendOf = (point: ChartPoint | undefined) => (isDisabled || !point ? '' : formatDay(String(point.x)));

  return (
    <View>
      <View>
        <LineChart
          dimension={dimension}
          pathResponse={path}
          strokeColor={strokeColor}
          gradientBackground={{ gradientFillId: 'fundNav', linearGradientStops }}
          pointers={isDisabled ? [] : pointers}
          isLoading={isDisabled}
          timestampFormatter={formatDay}
          valueFormatter={formatValue}
          accessibilityLabel={t('mutualFunds.singleFund.navChart.title')}
        />
        <TimeLegend startTime={legendOf(path.data.at(0))} endTime={legendOf(path.data.at(-1))} isLoading={isLoading} />
        {isDisabled && !isLoading && (
          <View style={styles.noData}>
            <Text type="Label2LightGrey700" textAlign="center">
              {t('mutualFunds.singleFund.navChart.noData')}
            </Text>
          </View>
        )}
      </View>
      <ChartTypeRow selected={selectedChartType} onSelect={onSelectChartType} />
      {isHistoricalFiguresEnabled && (
        <View style={[styles.figures, { minHeight: lineHeight }]}>
          {(isDisabled ? [] : (['lowest', 'highest'] as const)).map((figure) => {
            // Reached only when the chart is enabled: over an empty list Math.min gives Infinity
            // and Math.max gives -Infinity. For 10.1, 10.4 and 9.8 the row reads 9.8 and 10.4.
            const values = path.data.map(({ y }) => y);
            const value = figure === 'lowest' ? Math.min(...values) : Math.max(...values);
            return (
              <Text key={figure} type="Label2LightGrey700" hasTabularFigures>
                {`${t(`mutualFunds.singleFund.navChart.${figure}`)} ${formatValue(value)}`}
              </Text>
            );
          })}
        </View>
      )}
    </View>
  );
}

type RowProps = { selected: MutualFundNavChartType; onSelect: (type: MutualFundNavChartType) => void };

/**
 * Holds no state of its own; the highlight follows the selected prop. The list and each tab report
 * to the same callback.
 */
function ChartTypeRow({ selected, onSelect }: RowProps) {
  const t = useTranslation();
  return (
    <TabList tabKeys={SUPPORTED_NAV_CHART_TYPES} selectedTab={selected} onSelect={onSelect} style={styles.types}>
      {SUPPORTED_NAV_CHART_TYPES.map((type) => (
        <Tab key={type} isSelected={type === selected} onPress={() => onSelect(type)} style={styles.type}>
          <View style={[styles.typeLabel, type === selected && styles.selectedType]}>
            <Text type={type === selected ? 'Label2MediumWhite' : 'Label2MediumBlack'} numberOfLines={1}>
              {t(`mutualFunds.singleFund.navChart.period.${type}`)}
            </Text>
          </View>
        </Tab>
      ))}
    </TabList>
  );
}

type ModuleProps = FundNavChartProps & {
  onSelectChartTypeChange: (type: MutualFundNavChartType) => void;
  /** Given when the prices could not be read. */
  onRetryChart?: () => unknown;
};

/**
 * Everything except the two callbacks is passed on to the line chart unchanged.
 */
export function FundNavChartModuleV2({ onSelectChartTypeChange, onRetryChart, ...chart }: ModuleProps) {
  const t = useTranslation();
  const dimension = useChartDimension();
  // The presence of the callback is the failure signal, and it wins over any points that are also
  // given. The hooks stand above this return so that they run on both paths. With the picker still
  // there, another period can be tried as well as a retry.
  if (onRetryChart) {
    return (
      <Module moduleContainerStyle={screenStyles.module} moduleBodyStyle={screenStyles.fullWidthBody}>
        <FailedChart dimension={dimension} onRetry={onRetryChart} />
        <ChartTypeRow selected={chart.selectedChartType} onSelect={onSelectChartTypeChange} />
      </Module>
    );
  }
  return (
    <Module moduleContainerStyle={screenStyles.module} moduleBodyStyle={screenStyles.fullWidthBody}>
      <FundNavLineChart
        {...chart}
        onSelectChartType={onSelectChartTypeChange}
        priceDecimalPlaces={NAV_DECIMAL_PLACES}
      />
      <Text type="Label2LightGrey700" mx="L" mt="M">
        {t('mutualFunds.singleFund.navChart.performance.disclaimer')}
      </Text>
    </Module>
  );
}

/**
 * The periods share the width of their row equally, whatever the length of their labels.
 */
const styles = StyleSheet.create({
  // In the legend's place. A second line reaches up into the empty chart, and moves nothing.
  noData: { position: 'absolute', bottom: 0, left: Spacings.L, right: Spacings.L },
  types: { flexDirection: 'row', marginTop: Spacings.S, paddingHorizontal: Spacings.SM },
  type: { flex: 1, justifyContent: 'center', minHeight: 44 },
  typeLabel: { minWidth: 44, alignItems: 'center', padding: Spacings.XS, borderRadius: Spacings.M },
  selectedType: { backgroundColor: Colors.Primary.black },
  figures: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginTop: Spacings.S,
    paddingHorizontal: Spacings.L,
  },
});
