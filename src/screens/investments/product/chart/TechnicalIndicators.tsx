import { StyleSheet, View } from 'react-native';
import { Svg } from 'react-native-svg';
import { buildPathByPoints } from '#/components/lineChart/buildPathByPoints';
import { LineChartPath } from '#/components/lineChart/LineChartPath';
import type { ChartDimension, ChartPoint } from '#/components/lineChart/types';
import { Colors } from '#/designKit/colors/Colors';

export const AVERAGE_COLOR = Colors.Primary.blue;
const AVERAGED_DAYS = 20;

/** The mean of each price and of up to 19 before it. */
export const getMovingAverage = (points: readonly ChartPoint[]): ChartPoint[] =>
  points.map(({ x }, index) => {
    const recent = points.slice(Math.max(0, index + 1 - AVERAGED_DAYS), index + 1);
    return { x, y: recent.reduce((total, { y }) => total + y, 0) / recent.length };
  });

type Props = { points: readonly ChartPoint[]; dimension: ChartDimension; alsoFits: readonly number[] };

/** The moving average, on the same scale as the price line when both have room for the same values. */
export function TechnicalIndicators({ points, dimension, alsoFits }: Props) {
  const pathResponse = buildPathByPoints(getMovingAverage(points), dimension, undefined, alsoFits);
  return (
    <View style={[StyleSheet.absoluteFill, styles.layer]}>
      <Svg width={dimension.width} height={dimension.height}>
        <LineChartPath pathResponse={pathResponse} strokeColor={AVERAGE_COLOR} strokeWidth={1} />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({ layer: { pointerEvents: 'none' } });
