/*
 * Draws one day of the month grid as a round button and reports a press with its `Day`. The grid
 * supplies the range, the availability and the tab stop; the cell works out whether it is today,
 * an end of the range or inside it. These flags decide both the look and what assistive technology
 * is told.
 */
import type { Ref } from 'react';
import { Pressable, StyleSheet, View, type ViewInstance } from 'react-native';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { type Day, toHongKongTime } from '#/components/dates/hongKongTime';
import { useHongKongToday } from '#/components/dates/useHongKongToday';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { MIN_TOUCH_TARGET } from '#/designKit/theme/Theme';
import type { DayRange } from './calendarDays';

const DISC_SIZE = 38;

type Props = DayRange & {
  day: Day;
  isOutOfLimits: boolean;
  isBlocked: boolean;
  /** The grid's one stop for the tab key. */
  hasCursor: boolean;
  onPick: (day: Day) => void;
  ref?: Ref<ViewInstance>;
};

export function DayCell({ day, from, to, isOutOfLimits, isBlocked, hasCursor, onPick, ref }: Props) {
  const dates = useDayjsi18n();
  const isToday = day === useHongKongToday();
  const isEnd = day === from || day === to;
  // Days are strings with the year first, so `<` follows the calendar. A range from the 3rd to the
  // 6th puts a band behind all four days; one from the 3rd to the 3rd is an end without a band.
  const isInRange = from !== undefined && to !== undefined && from < to && from <= day && day <= to;
  const isUnavailable = isOutOfLimits || isBlocked;

  const openFont = isToday ? 'BodyBoldBrand' : 'BodyLightBlack';
  // Being unavailable outranks being today, and being an end outranks both, since an end takes the
  // white font below.
  const plainFont = isUnavailable ? 'BodyLightGrey400' : openFont;

  // The band is rendered before the disc so that it lies behind it. `chosen` comes last among the
  // disc's styles, so an end keeps its fill while pressed.
  return (
    <Pressable
      ref={ref}
      role="button"
      aria-label={dates.getLocalisedFormat('dayMonthYear', day)}
      aria-current={isToday ? 'date' : undefined}
      aria-pressed={isEnd || isInRange}
      accessibilityState={{ selected: isEnd || isInRange }}
      disabled={isUnavailable}
      tabIndex={hasCursor ? 0 : -1}
      onPress={() => onPick(day)}
      style={styles.cell}
    >
      {({ pressed }) => (
        <>
          {isInRange && <View style={[styles.band, day === from && styles.bandStart, day === to && styles.bandEnd]} />}
          <View style={[styles.disc, isToday && styles.today, pressed && styles.pressed, isEnd && styles.chosen]}>
            <Text
              type={isEnd ? 'BodyBoldWhite' : plainFont}
              textDecorationLine={isBlocked ? 'line-through' : undefined}
              hasTabularFigures
              selectable={false}
            >
              {toHongKongTime(day).date()}
            </Text>
          </View>
        </>
      )}
    </Pressable>
  );
}

/**
 * Cells in a week touch, so their bands join up; at either end the band covers half the cell and
 * stops behind the disc.
 */
const styles = StyleSheet.create({
  cell: {
    flex: 1,
    height: MIN_TOUCH_TARGET,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: MIN_TOUCH_TARGET / 2,
  },
  disc: {
    width: DISC_SIZE,
    height: DISC_SIZE,
    borderRadius: DISC_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  today: { borderWidth: 1, borderColor: Colors.Primary.brand },
  pressed: { backgroundColor: Colors.Supporting.grey200 },
  chosen: { backgroundColor: Colors.Primary.brand },
  band: { position: 'absolute', left: 0, right: 0, height: DISC_SIZE, backgroundColor: Colors.Supporting.selection },
  bandStart: { left: '50%' },
  bandEnd: { right: '50%' },
});
