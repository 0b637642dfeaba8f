/*
 * Draws line charts, progress circles and segmented bars from fixed data. Two point series are
 * computed once when the module loads; the local chart component turns a series, or null for
 * loading, into a path, colours and a legend, then hands them to the line chart. Nothing depends
 * on the clock or on random values, so the inputs repeat from run to run.
 */
import { View } from 'react-native';
import { buildPathByPoints } from '#/components/lineChart/buildPathByPoints';
import { DEFAULT_LINE_POINTS, getDefaultChartDimension } from '#/components/lineChart/chartDefaults';
import { NATURAL_CURVE_FACTORY } from '#/components/lineChart/curves';
import { LineChart } from '#/components/lineChart/LineChart';
import { TimeLegend } from '#/components/lineChart/TimeLegend';
import type { ChartPoint } from '#/components/lineChart/types';
import { useDelta } from '#/components/lineChart/useDelta';
import { useLineChartColors } from '#/components/lineChart/useLineChartColors';
import { usePointer } from '#/components/lineChart/usePointer';
import { useTimeLegend } from '#/components/lineChart/useTimeLegend';
import { MultiProgressBar } from '#/components/progressBar/MultiProgressBar';
import { AnimatedCustomProgressCircle } from '#/components/progressCircle/AnimatedCustomProgressCircle';
import { CustomProgressCircle } from '#/components/progressCircle/CustomProgressCircle';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { Specimen, useSample } from '../Specimen';

const DAYS = 31;
/**
 * Builds a climb of 1 per day plus a wobble of at most 5 either way. Day index 0 gives x 1, y 100;
 * index 10 gives x 11, y about 110, because the second sine is then practically zero; index 30
 * gives x 31, y about 130. Single days can still dip.
 */
const rising = Array.from({ length: DAYS }, (_, day) => ({
  x: day + 1,
  y: 100 + day + 5 * Math.sin(day * 0.9) * Math.sin((day * Math.PI) / 10),
}));
/**
 * Mirrors the first series by subtracting from 250, so it runs from 150 down to about 120 with the
 * same x values.
 */
const falling = rising.map(({ x, y }) => ({ x, y: 250 - y }));

function Chart({ label, points, hasSpan }: { label: string; points: ChartPoint[] | null; hasSpan?: boolean }) {
  const sample = useSample();
  const dimension = getDefaultChartDimension(useDimensions().width);
  // Both pointers are created on every render, even when one is used, because hooks must run in
  // the same number and order each time. The slice further down picks how many reach the chart.
  const pointers = [usePointer(), usePointer()];
  const isLoading = points === null;
  // Null points still yield a path, drawn from the default points with the natural curve, so the
  // chart has a shape while loading.
  const pathResponse = points
    ? buildPathByPoints(points, dimension)
    : buildPathByPoints(DEFAULT_LINE_POINTS, dimension, NATURAL_CURVE_FACTORY);
  // With a span, the two stop overrides are passed in and the resulting stops go to the gradient
  // background, while the plain gradient colour is withheld. Without one, the reverse holds.
  const { strokeColor, gradientColor, linearGradientStops } = useLineChartColors(
    isLoading,
    useDelta(points).delta,
    hasSpan ? [{}, { offset: '90%' }] : undefined,
  );
  // Shared by the legend and the chart's timestamp formatter so that both word a day alike: "5"
  // becomes "5 Dec" in the English sample.
  const formatDay = (day: string) => sample(`${day} Dec`, `12月${day}日`);
  const legend = useTimeLegend('month', pathResponse, isLoading, { month: formatDay });

  return (
    <Specimen name={label} height={dimension.height + 76}>
      <LineChart
        accessibilityLabel={label}
        dimension={dimension}
        pathResponse={pathResponse}
        strokeColor={strokeColor}
        gradientColor={hasSpan ? undefined : gradientColor}
        gradientBackground={hasSpan ? { gradientFillId: 'fill', linearGradientStops } : undefined}
        pointers={hasSpan ? pointers : pointers.slice(0, 1)}
        isLoading={isLoading}
        timestampFormatter={formatDay}
        valueFormatter={(price) => price.toFixed(2)}
      >
        <TimeLegend {...legend} isLoading={isLoading} />
      </LineChart>
    </Specimen>
  );
}

export function Charts() {
  // Size, stroke and colours common to all the circles, so they differ in progress alone. The list
  // below covers NaN, a sliver, a quarter, nearly full and full.
  const ring = {
    size: 56,
    strokeWidth: 5,
    progressColor: Colors.Primary.brand,
    backgroundColor: Colors.Supporting.grey200,
  };
  return (
    <>
      <Chart label="Rising" points={rising} />
      <Chart label="Falling, two fingers" points={falling} hasSpan />
      <Chart label="Loading" points={null} />
      <Specimen name="Progress circles">
        <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 12 }}>
          {[Number.NaN, 0.01, 0.25, 0.97, 1].map((progress) => (
            <CustomProgressCircle key={progress} progress={progress} {...ring} />
          ))}
          <AnimatedCustomProgressCircle maxProgress={0.68} {...ring}>
            <Text type="Label2BoldBlack">68%</Text>
          </AnimatedCustomProgressCircle>
        </View>
      </Specimen>
      <Specimen name="MultiProgressBar">
        <MultiProgressBar progress={0.5} bars={[{ value: 1 }, { value: 3 }]} animationDuration={400} />
        <MultiProgressBar
          progress={0.6}
          withProportionalBars={false}
          incrementalHeightFactor={2}
          bars={[1, 2, 5].map((value) => ({
            value,
            bottomComponent: <Text type="Label2LightGrey700" textAlign="right">{`${value},000`}</Text>,
          }))}
        />
      </Specimen>
    </>
  );
}
