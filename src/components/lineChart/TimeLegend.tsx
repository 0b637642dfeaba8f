/*
 * Puts the start and end times at the two ends of a row below the chart, or a grey bar in place of
 * each while loading. Without times the row still takes up its height, which `FailedChart` relies
 * on.
 */
import { StyleSheet, View } from 'react-native';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Spacings } from '#/designKit/theme/Spacings';
import { AxisLabel } from './AxisLabel';

interface TimeLegendProps {
  startTime?: string;
  endTime?: string;
  isLoading?: boolean;
}

export function TimeLegend({ startTime, endTime, isLoading }: TimeLegendProps) {
  const placeholder = <RectangleLoadingSkeleton width={30} height={8} borderRadius="s" />;
  return (
    <View style={styles.row}>
      {isLoading ? placeholder : <AxisLabel text={startTime} />}
      {isLoading ? placeholder : <AxisLabel text={endTime} />}
    </View>
  );
}

/**
 * The minimum height keeps the content below from moving when the bars, only 8 high, give way to
 * text.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 18,
    marginTop: Spacings.S,
    paddingHorizontal: Spacings.L,
  },
});
