/*
 * Draws a row of pressable monthly bars, with a horizontal line at the height of the focused one.
 * The measured width decides the column width, the largest value decides the scale, and each month
 * becomes a Column inside a ColumnSet, handed on to ScrollingColumns. The focus lives with the
 * caller: a press only reports an index through onFocus. Indexes count from the newest month,
 * while the drawing starts with the oldest, so the order is flipped at the very end.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getUnit } from '#/components/amount/AmountWithDenomination';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import type { Day } from '#/components/dates/hongKongTime';
import { amountWithCurrency } from '#/components/numbers/money';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { colorOfOpacity } from '#/designKit/colors/colorOfOpacity';
import { Divider } from '#/designKit/divider/Divider';
import { BAR_CHART_COLUMN_HEIGHT, BAR_CHART_COLUMN_WIDTH } from '#/designKit/skeleton/LoadingBarChartSkeleton';
import { Spacings } from '#/designKit/theme/Spacings';
import { Column } from './Column';
import { ColumnSet } from './ColumnSet';
import { ScrollingColumns } from './ScrollingColumns';

const COLUMN_WIDTH_FACTOR = 2.5;
const PALE_OPACITY = 0.2;

type Props = {
  /** The newest first; it is drawn on the right. */
  data: readonly { value: number; date: Day }[];
  /** A currency code, or the rewards that `AmountWithDenomination` knows. */
  currency: string;
  /**
   * An index outside data focuses no bar and puts the line on the baseline.
   */
  focusedIndex: number;
  onFocus: (index: number) => void;
  color?: string;
};

export function MonthlyBarChart({ data, currency, focusedIndex, onFocus, color = Colors.Primary.brand }: Props) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const [width, setWidth] = useState(0);
  // Whole columns fill the width, so that no label is cut.
  const narrowest = BAR_CHART_COLUMN_WIDTH * COLUMN_WIDTH_FACTOR;
  // Until the first layout the width is 0 and the narrowest column is used, which also avoids
  // dividing by 0. With a narrowest of 50 and a width of 330, 6 columns fit and each gets 55.
  const columnWidth = width < narrowest ? narrowest : width / Math.floor(width / narrowest);
  // At least 1, so that months without any positive value do not divide by 0. With a largest of
  // 400, a value of 100 gives a height of 0.25.
  const largest = Math.max(1, ...data.map(({ value }) => value));
  // Has the same clamp and scale as the bars below, so that the line meets the top of the focused
  // bar. Change them together.
  const focusedHeight = (BAR_CHART_COLUMN_HEIGHT * Math.max(0, data[focusedIndex]?.value ?? 0)) / largest;

  function describe(value: number) {
    const unit = getUnit(t, currency, value);
    return amountWithCurrency(value, unit.label, unit.decimalPlaces);
  }

  // The delay factor is the index in data, so the newest bar is the first to grow where delays
  // apply.
  const columns = data.map(({ value, date }, index) => (
    <ColumnSet
      key={date}
      label={dates.getLocalisedFormat('monthShortYear', date)}
      description={describe(value)}
      labelFont="Label2MediumBlack"
      width={columnWidth}
      isFocused={index === focusedIndex}
      onPress={() => onFocus(index)}
    >
      <Column
        height={Math.max(0, value) / largest}
        fullHeight={BAR_CHART_COLUMN_HEIGHT}
        width={BAR_CHART_COLUMN_WIDTH}
        color={color}
        paleColor={colorOfOpacity(color, PALE_OPACITY)}
        animationDelayFactor={index}
        isFocused={index === focusedIndex}
      />
    </ColumnSet>
  ));

  // Reversing works in place, but columns is a new array on each render, so data keeps its order.
  // The focused index is flipped to match: of 12 months, index 0 becomes 11 from the left.
  return (
    <View style={styles.chart} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <View style={[styles.reference, { top: BAR_CHART_COLUMN_HEIGHT - focusedHeight }]}>
        <Divider disabled />
      </View>
      <ScrollingColumns count={data.length} columnWidth={columnWidth} focusedIndex={data.length - 1 - focusedIndex}>
        {columns.reverse()}
      </ScrollingColumns>
    </View>
  );
}

const styles = StyleSheet.create({
  chart: { marginHorizontal: Spacings.SM },
  reference: { position: 'absolute', left: 0, right: 0 },
});
