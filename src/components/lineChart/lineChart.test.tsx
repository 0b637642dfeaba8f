/*
 * Checks the chart from its geometry up to the rendered component. Pure functions are called
 * directly, hooks run through `renderHook`, and the last test renders a whole `LineChart` with a
 * pointer made outside it. The cases centre on edges: empty or missing values, a start at zero,
 * and data that changes between renders.
 */
import { fireEvent, renderHook, screen } from '@testing-library/react-native';
import { Colors } from '#/designKit/colors/Colors';
import { renderWithApp } from '#testing/renderWithApp';
import { buildPathByPoints } from './buildPathByPoints';
import { LineChart } from './LineChart';
import { findNearestIndex } from './scrubbing';
import type { ChartPoint } from './types';
import { useDelta } from './useDelta';
import { useLineChartColors } from './useLineChartColors';
import { usePointer } from './usePointer';
import { useTimeLegend } from './useTimeLegend';

/**
 * A height of 120 with an inset of 10 at top and bottom leaves 100 for the scale, so expected tops
 * run from 110 for the lowest value to 10 for the highest.
 */
const dimension = { width: 300, height: 120 };
/**
 * Times count from 1, so a point's `x` is its index plus one.
 */
const series = (...values: number[]) => values.map((y, index) => ({ x: index + 1, y }));

// A single point and a flat line have no scale and go to the middle, at 60. The missing value is
// dropped before the points are spread, so the three left over lie at 0, 150 and 300 without a
// gap.
describe('the path', () => {
  it.each([
    ['no points', series(), []],
    ['one point', series(5), [[150, 60]]],
    [
      'a flat line',
      series(5, 5),
      [
        [0, 60],
        [300, 60],
      ],
    ],
    [
      'a missing value',
      series(0, Number.NaN, 5, 10),
      [
        [0, 110],
        [150, 60],
        [300, 10],
      ],
    ],
  ])('is drawn for %s', (_, points, positions) => {
    const { data, line, area } = buildPathByPoints(points, dimension);
    expect(data.map(({ left, top }) => [left, top])).toEqual(positions);
    // One NaN in a path string would spoil the drawing, so the text itself is searched as well as
    // the positions.
    expect(line + area).not.toMatch(/NaN|Infinity/);
  });

  it('never swings past the values on either side of it', () => {
    const { data, line } = buildPathByPoints(series(1, 1.1, 9, 9, 2, 8.9, 9), dimension);
    // The piece before the first `C` is the opening move, so seven points leave six curve
    // segments.
    const segments = line.split('C').slice(1);
    expect(segments).toHaveLength(6);
    segments.forEach((segment, index) => {
      const ends = data.slice(index, index + 2).map(({ top }) => top);
      // Numbers alternate between left and top, so the odd places are the tops of both control
      // points and of the end. A Bézier curve stays within the hull of its points, so checking
      // these covers the whole curve.
      for (const top of segment
        .split(' ')
        .map(Number)
        .filter((_, place) => place % 2)) {
        // The path is rounded to two decimals while `data` is not, hence the tolerance.
        expect(top).toBeGreaterThanOrEqual(Math.min(...ends) - 0.01);
        expect(top).toBeLessThanOrEqual(Math.max(...ends) + 0.01);
      }
    });
  });

  it('finds the nearest point, also for a finger beyond the edge', () => {
    const path = buildPathByPoints(series(1, 2, 3), dimension);
    // Three points on a width of 300 lie 150 apart, so the choice changes at 75: 74 still gives 0
    // and 76 gives 1. Places off the chart are clamped to the first or last index.
    expect([-40, 74, 76, 900].map((left) => findNearestIndex(path, left))).toEqual([0, 0, 1, 2]);
  });
});

it.each([
  [series(1.1, 9, 1.21), 0.11, 10],
  [series(0, 5), 5, Number.POSITIVE_INFINITY],
  [undefined, 0, Number.NaN],
])('works out the change of %j exactly', async (points, delta, deltaPercentage) => {
  const { result } = await renderHook(() => useDelta(points));
  expect(result.current).toEqual({ delta, deltaPercentage });
});

// NaN is neither above nor below zero and gets the neutral colour, while null counts as still
// loading.
it.each([
  [false, 2, Colors.Investment.ChartPositive, Colors.Investment.ChartPositive],
  [false, -2, Colors.Investment.ChartNegative, Colors.Investment.ChartNegative],
  [false, Number.NaN, Colors.Supporting.grey500, Colors.Supporting.grey500],
  [false, null, Colors.Supporting.grey200, Colors.Supporting.grey400],
  [true, 2, Colors.Supporting.grey200, Colors.Supporting.grey400],
])('colours the line (loading: %s, change: %s), and no override changes that', async (isLoading, delta, line, fill) => {
  const { result } = await renderHook(() =>
    useLineChartColors(isLoading, delta, [{}, { offset: '18%', stopColor: 'pink' }]),
  );
  expect(result.current.strokeColor).toBe(line);
  expect(result.current.linearGradientStops[1]).toEqual({ offset: '18%', stopOpacity: 0, stopColor: fill });
});

it('keeps the legend of the old period until the new points have come', async () => {
  const formatters = { day: (time: string) => `${time} o'clock`, year: (time: string) => `month ${time}` };
  type Chart = { type: 'day' | 'year'; data: ChartPoint[]; isDisabled?: boolean };
  const { result, rerender } = await renderHook(
    ({ type, data, isDisabled = false }: Chart) => useTimeLegend(type, { data }, isDisabled, formatters),
    { initialProps: { type: 'day', data: series(1, 2) } },
  );

  // The type changes while the first and last times stay 1 and 2, so the labels built for the day
  // remain.
  await rerender({ type: 'year', data: series(1, 2) });
  expect(result.current).toEqual({ startTime: "1 o'clock", endTime: "2 o'clock" });
  // The last time is now 3, which triggers a rebuild, and by then the formatter for the year
  // applies.
  await rerender({ type: 'year', data: series(1, 2, 3) });
  expect(result.current).toEqual({ startTime: 'month 1', endTime: 'month 3' });
  await rerender({ type: 'year', data: series(1, 2, 3), isDisabled: true });
  expect(result.current).toEqual({ startTime: '', endTime: '' });
});

it('lets a screen reader step through the values, and drops the cursor with the line', async () => {
  // The pointer lives outside the chart, so its shared values can be read before and after the
  // chart renders again.
  const { result } = await renderHook(usePointer);
  const pointer = result.current;
  const chart = (points: ChartPoint[]) => (
    <LineChart
      dimension={dimension}
      pathResponse={buildPathByPoints(points, dimension)}
      strokeColor="#000000"
      pointers={[pointer]}
      timestampFormatter={(day) => `${day} May`}
    />
  );
  const { rerender } = await renderWithApp(chart(series(7, 8, 9)));

  // Stepping starts at the latest point, 9, so one decrement lands on 8. No value formatter is
  // passed, so the number is read out as it is.
  await fireEvent(screen.getByRole('slider'), 'accessibilityAction', { nativeEvent: { actionName: 'decrement' } });
  expect(screen.getByRole('slider')).toHaveAccessibilityValue({ text: '2 May, 8' });
  expect([pointer.isActive.get(), pointer.dataY.get()]).toEqual([true, 8]);

  // New points give a new line string, and the effect in `useSteppedCursor` then hides the cursor
  // as it cleans up.
  await rerender(chart(series(3, 1)));
  expect(pointer.isActive.get()).toBe(false);
});
