/*
 * Draws a sample price series as a line chart. The chosen series is parsed and scaled to the
 * chart's size, and that one result supplies the line, the colours and the times at both ends.
 * Picking another series repeats the whole path on the next render.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { buildPathByPoints } from '#/components/lineChart/buildPathByPoints';
import { LineChart } from '#/components/lineChart/LineChart';
import { TimeLegend } from '#/components/lineChart/TimeLegend';
import { useLineChartColors } from '#/components/lineChart/useLineChartColors';
import { usePointer } from '#/components/lineChart/usePointer';
import { formatDecimal } from '#/components/numbers/decimalText';
import { Colors } from '#/designKit/colors/Colors';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { KeyPicker } from '../KeyPicker';
import { parseSeries } from './parseSeries';
import { historicalDay, historicalMonth, historicalWeek, intraday5Min, intraday15Min } from './sampleSeries';

/**
 * The keys serve as the picker's names, the type of range and the chart's accessibility label.
 */
const SERIES = { intraday5Min, intraday15Min, historicalDay, historicalWeek, historicalMonth };
const HEIGHT = 200;

export function LineChartDemo() {
  const { width } = useDimensions();
  const [range, setRange] = useState<keyof typeof SERIES>('intraday5Min');
  const pointer = usePointer();
  // The points are scaled to this size, so it must match the space left in the box. On each side S
  // is the box's own padding and L the space outside it: if L were 16 and S 8, a width of 375
  // would leave 327.
  const dimension = { width: width - 2 * (Spacings.L + Spacings.S), height: HEIGHT };
  const pathResponse = buildPathByPoints(parseSeries(SERIES[range]), dimension);
  const [first, last] = [pathResponse.data.at(0), pathResponse.data.at(-1)];
  // The colours follow the change from the first point to the last: from 100 to 103 it is 3. A
  // single point, or none, gives 0.
  const { strokeColor, linearGradientStops } = useLineChartColors(false, (last?.y ?? 0) - (first?.y ?? 0));

  return (
    <>
      <KeyPicker title="Series" source={SERIES} onPick={setRange} />
      <View style={styles.box}>
        <LineChart
          dimension={dimension}
          pathResponse={pathResponse}
          strokeColor={strokeColor}
          gradientBackground={{ gradientFillId: 'series', linearGradientStops }}
          pointers={[pointer]}
          valueFormatter={(value) => formatDecimal(value, 2)}
          accessibilityLabel={range}
        />
        <TimeLegend startTime={String(first?.x)} endTime={String(last?.x)} isLoading={false} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  box: { padding: Spacings.S, borderRadius: Theme.borderRadius.xl, backgroundColor: Colors.Primary.white },
});
