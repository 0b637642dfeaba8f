import '../texts';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LineChart } from '#/components/lineChart/LineChart';
import { usePointer } from '#/components/lineChart/usePointer';
import { useTranslation } from '#/core/texts/useTranslation';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { Text } from '#/designKit/text/Text';
import type { ChartType } from './ChartType';
import { StockTimeLegend } from './StockTimeLegend';
import type { useStockLineChart } from './useStockLineChart';

type Props = {
  chart: ReturnType<typeof useStockLineChart>;
  chartType: ChartType;
  formatPrice: (price: number) => string;
  hasError?: boolean;
  refetch?: () => unknown;
  /** Layers over the line. */
  children?: ReactNode;
};

/** A price over time. Scrubbing it redraws the cursor alone. */
export function StockLineChart({ chart, chartType, formatPrice, hasError, refetch, children }: Props) {
  const t = useTranslation();
  const pointer = usePointer();
  const { dimension, pathResponse, isLoading, hasPoints, strokeColor, linearGradientStops, timestampFormatter } = chart;
  const height = dimension.height + 2 * (dimension.marginVertical ?? 0);

  if (hasError) {
    return (
      <View style={[styles.failure, { minHeight: height }]}>
        <ErrorBlock imageSize="MODULE" hideDescription onRetryPress={refetch} />
      </View>
    );
  }
  return (
    <View>
      <LineChart
        dimension={dimension}
        pathResponse={pathResponse}
        strokeColor={strokeColor}
        gradientBackground={{ gradientFillId: 'price', linearGradientStops }}
        pointers={[pointer]}
        isLoading={isLoading || !hasPoints}
        timestampFormatter={timestampFormatter}
        valueFormatter={formatPrice}
        accessibilityLabel={t('investments.stockDetails.chart.label')}
      >
        {hasPoints && children}
      </LineChart>
      {!isLoading && !hasPoints && (
        <View style={[StyleSheet.absoluteFill, styles.empty]}>
          <Text type="Label1MediumBlack">{t('investments.stockDetails.chart.empty')}</Text>
        </View>
      )}
      <StockTimeLegend chartType={chartType} pathResponse={pathResponse} isDisabled={!hasPoints} />
    </View>
  );
}

const styles = StyleSheet.create({
  failure: { justifyContent: 'center' },
  empty: { alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
});
