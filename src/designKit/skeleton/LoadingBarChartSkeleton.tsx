/*
 * Draws a placeholder bar chart: columns of fixed proportions standing on a thin base line.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { SkeletonShape } from './SkeletonShape';

export const BAR_CHART_COLUMN_HEIGHT = 140;
export const BAR_CHART_COLUMN_WIDTH = 24;

/**
 * The ratios also serve as React keys, so no two may be equal.
 */
const BAR_RATIOS = [0.3, 0.5, 1, 0.8, 0.65];

interface LoadingBarChartSkeletonProps {
  /** Of one column. */
  width?: number;
  barCount?: number;
}

export function LoadingBarChartSkeleton({ width = BAR_CHART_COLUMN_WIDTH, barCount }: LoadingBarChartSkeletonProps) {
  // A count of 3 takes 0.3, 0.5 and 1. Leaving it out or passing 0 gives the full set, and a count
  // above the length of the list adds no columns.
  const ratios = barCount ? BAR_RATIOS.slice(0, barCount) : BAR_RATIOS;
  return (
    <View style={styles.chart}>
      {ratios.map((ratio) => (
        <SkeletonShape
          key={ratio}
          style={{ width, height: `${ratio * 100}%`, borderTopLeftRadius: width / 2, borderTopRightRadius: width / 2 }}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  chart: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-around',
    width: '100%',
    height: BAR_CHART_COLUMN_HEIGHT,
    borderBottomWidth: 1,
    borderBottomColor: Colors.Supporting.grey200,
  },
});
