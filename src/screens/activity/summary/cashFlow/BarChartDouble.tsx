/*
 * Draws a positive and a negative column for each period in a scrolling row, with a line through
 * the net amounts laid over them. BarChartDouble works out one scale from the periods around the
 * focused one and gives it to the columns and to ChartLine, so that both measure alike. The data
 * run from the oldest to the newest while the focus is counted back from the newest, so indexes
 * are turned round on the way in and out. The caller owns the focus; a press only reports the new
 * one.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { Circle, Path, Svg } from 'react-native-svg';
import { Colors } from '#/designKit/colors/Colors';
import { Column, getPaleTint } from '#/domain/activities/summary/charts/Column';
import { ColumnSet } from '#/domain/activities/summary/charts/ColumnSet';
import { ScrollingColumns } from '#/domain/activities/summary/charts/ScrollingColumns';

/**
 * The height of one side only. The line's drawing is twice as high, 168, and a net amount of zero
 * lies at 84. With a largest value of 100, a period with 80 in and 30 out has its dot at 84 * (1 -
 * 0.5) = 42.
 */
export const COLUMN_HEIGHT = 84;
export const COLUMN_CONTAINER_WIDTH = 56;
const BAR_WIDTH = 24;
const HALO_RADIUS = 10;
const PERIODS_IN_SIGHT = 6;

type FlowPeriod = { label: string; positive: number; negative: number };
type FlowColors = { positiveColor: string; negativeColor: string };

/** Each period's net amount. A dot at the very edge would lose its halo. */
export const getPointsCoords = (data: readonly FlowPeriod[], largestValue: number) =>
  data.map(({ positive, negative }, index) => ({
    x: (index + 0.5) * COLUMN_CONTAINER_WIDTH,
    y: Math.min(
      2 * COLUMN_HEIGHT - HALO_RADIUS,
      Math.max(HALO_RADIUS, COLUMN_HEIGHT * (1 - (positive - negative) / largestValue)),
    ),
    isPositive: positive >= negative,
  }));

/**
 * Two points at 28, 42 and 84, 60 become "M28 42L84 60": move to the first, then a straight line
 * to the next.
 */
const getPathCoords = (points: readonly { x: number; y: number }[]) =>
  `M${points.map(({ x, y }) => `${x} ${y}`).join('L')}`;

type Props = {
  /** The oldest first. */
  data: readonly (FlowPeriod & { description: string })[];
  /** Counted from the last period. */
  focusedIndex: number;
  onFocus: (focusedIndex: number) => void;
  colors: FlowColors;
};

export function BarChartDouble({ data, focusedIndex, onFocus, colors }: Props) {
  const last = data.length - 1;
  // One unusual month that is out of sight must not flatten those in sight.
  const first = Math.max(0, Math.min(last - focusedIndex - PERIODS_IN_SIGHT / 2, data.length - PERIODS_IN_SIGHT));
  // With 12 periods, focus 0 gives min(8, 6) = 6, so the last six set the scale; focus 5 gives 3,
  // so those at 3 to 8 do; focus 11 gives -3, raised to 0. With fewer than six periods, first is 0
  // and all of them count.
  const inSight = data.slice(first, first + PERIODS_IN_SIGHT);
  // The floor of 1 avoids dividing by zero when the periods in sight are all zero or there are
  // none. Periods out of sight may exceed this value, which is why the column heights are capped
  // at 1 and the dots are held inside the drawing.
  const largestValue = Math.max(1, ...inSight.flatMap(({ positive, negative }) => [positive, negative]));

  return (
    <ScrollingColumns count={data.length} columnWidth={COLUMN_CONTAINER_WIDTH} focusedIndex={last - focusedIndex}>
      {data.map(({ label, description, positive, negative }, index) => {
        // With 12 periods, a focusedIndex of 2 means the element at index 9, and pressing that
        // column reports 11 - 9 = 2 again.
        const isFocused = index === last - focusedIndex;
        // Shared by both columns of a period, so they have the same delay factor: 0 for the newest
        // period and one more for each older one.
        const bar = { fullHeight: COLUMN_HEIGHT, width: BAR_WIDTH, animationDelayFactor: last - index, isFocused };
        return (
          <ColumnSet
            key={label}
            label={label}
            description={description}
            labelFont="Label2BoldGrey700"
            width={COLUMN_CONTAINER_WIDTH}
            isFocused={isFocused}
            onPress={() => onFocus(last - index)}
          >
            <Column
              {...bar}
              height={Math.min(1, positive / largestValue)}
              color={colors.positiveColor}
              paleColor={getPaleTint(colors.positiveColor)}
            />
            <Column
              {...bar}
              height={Math.min(1, negative / largestValue)}
              color={colors.negativeColor}
              paleColor={getPaleTint(colors.negativeColor)}
              isNegative
            />
          </ColumnSet>
        );
      })}
      <ChartLine data={data} largestValue={largestValue} focusedIndex={focusedIndex} colors={colors} />
    </ScrollingColumns>
  );
}

function ChartLine({ data, largestValue, focusedIndex, colors }: Omit<Props, 'onFocus'> & { largestValue: number }) {
  const points = getPointsCoords(data, largestValue);
  const { white, black } = Colors.Primary;

  // Later shapes are painted over earlier ones, so the order matters: the line first, then the
  // halo of the focused period, the white rim and the coloured dot. The x of a point can serve as
  // its key because each index has its own.
  return (
    <View aria-hidden style={styles.line}>
      <Svg width={data.length * COLUMN_CONTAINER_WIDTH} height={2 * COLUMN_HEIGHT}>
        <Path d={getPathCoords(points)} stroke={black} strokeWidth={2} fill="none" />
        {points.map(({ x, y, isPositive }, index) => (
          <Fragment key={x}>
            {index === points.length - 1 - focusedIndex && (
              <Circle cx={x} cy={y} r={HALO_RADIUS} fill={white} opacity={0.6} />
            )}
            <Circle cx={x} cy={y} r={6} fill={white} />
            <Circle cx={x} cy={y} r={4} fill={isPositive ? colors.positiveColor : colors.negativeColor} />
          </Fragment>
        ))}
      </Svg>
    </View>
  );
}

/**
 * The drawing covers the columns, so it has to let presses through or they could not be focused.
 */
const styles = StyleSheet.create({ line: { position: 'absolute', top: 0, left: 0, pointerEvents: 'none' } });
