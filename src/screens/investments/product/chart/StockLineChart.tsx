import '../texts';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FailedChart } from '#/components/lineChart/FailedChart';
import { LineChart } from '#/components/lineChart/LineChart';
import { usePointer } from '#/components/lineChart/usePointer';
import { useTranslation } from '#/core/texts/useTranslation';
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

  if (hasError) return <FailedChart dimension={dimension} onRetry={refetch} />;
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
  empty: { alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
});
