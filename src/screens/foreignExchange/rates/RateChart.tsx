import { StyleSheet, View } from 'react-native';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { buildPathByPoints } from '#/components/lineChart/buildPathByPoints';
import { getStockLineChartDimension } from '#/components/lineChart/chartDimensions';
import { LineChart } from '#/components/lineChart/LineChart';
import { useLineChartColors } from '#/components/lineChart/useLineChartColors';
import { usePointer } from '#/components/lineChart/usePointer';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { formatRate } from '#/domain/fx/rates/useRateInfo';
import { getRateChange } from './RateChangeText';

const CHART_LABELS_COUNT = 4;
const LABEL_WIDTH = 60;

export function RateChart({ history }: { history: readonly { rate: number; timestamp: string }[] }) {
  const dates = useDayjsi18n();
  const pointer = usePointer();
  const dimension = getStockLineChartDimension(useDimensions().width);
  const { strokeColor, linearGradientStops } = useLineChartColors(false, getRateChange(history));
  const labelled = Array.from(
    { length: CHART_LABELS_COUNT },
    (_, index) => history[Math.round((index * (history.length - 1)) / (CHART_LABELS_COUNT - 1))]?.timestamp,
  );

  return (
    <View style={styles.chart}>
      <LineChart
        dimension={dimension}
        pathResponse={buildPathByPoints(
          history.map(({ rate, timestamp }) => ({ x: timestamp, y: rate })),
          dimension,
        )}
        strokeColor={strokeColor}
        gradientBackground={{ gradientFillId: 'rate', linearGradientStops }}
        pointers={[pointer]}
        timestampFormatter={(time) => dates.getLocalisedFormat('dayMonthYear', time)}
        valueFormatter={(rate) => formatRate(rate)}
      />
      <View style={styles.labels}>
        {[...new Set(labelled)].map(
          (time) =>
            time && (
              <View key={time} style={styles.label}>
                <Text type="Label2LightGrey700" textAlign="center">
                  {dates.getLocalisedFormat('dayMonth', time)}
                </Text>
              </View>
            ),
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  chart: { marginTop: Spacings.XL },
  labels: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginTop: Spacings.S,
    marginHorizontal: Spacings.XS,
  },
  label: { width: LABEL_WIDTH },
});
