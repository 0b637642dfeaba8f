/*
 * Moves a calendar's cursor to another month or year through two drop-down inputs. Both lists are
 * worked out from the cursor and the limits, and a choice goes back as a day through
 * `onMoveCursor`, so nothing is stored here. That day may lie outside the limits;
 * `useCalendarCursor` clamps it.
 */
import { StyleSheet, View } from 'react-native';
import { MONTHS_SHORT } from '#/components/calendar/calendarNames';
import { toHongKongTime } from '#/components/dates/hongKongTime';
import { useHongKongToday } from '#/components/dates/useHongKongToday';
import { DrawerOptionsInput } from '#/components/drawerOptionsInput/DrawerOptionsInput';
import { getYearOptions } from '#/components/yearMonthSelect/getYearOptions';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { Spacings } from '#/designKit/theme/Spacings';
import { hasDaysInMonthOf, shiftDay } from './calendarDays';
import type { MonthGridProps } from './MonthGrid';
import './texts';

/** How far the years reach on a side without a limit. */
const YEARS_BACK = 120;
const YEARS_AHEAD = 30;

export type MonthYearLabels = { monthDropdownLabel?: string; yearDropdownLabel?: string };

type Props = MonthYearLabels & Pick<MonthGridProps, 'cursor' | 'onMoveCursor' | 'limits'>;

export function MonthYearDropdowns({ cursor, onMoveCursor, limits, monthDropdownLabel, yearDropdownLabel }: Props) {
  const t = useTranslation();
  const locale = useLocale();
  const thisYear = toHongKongTime(useHongKongToday()).year();
  const shown = toHongKongTime(cursor);
  const monthLabel = monthDropdownLabel ?? t('common.calendar.month');
  const yearLabel = yearDropdownLabel ?? t('common.calendar.year');

  const months = MONTHS_SHORT.map((name, month) => {
    // Months count from 0, like the index. From 31 May (month 4), the February entry (month 1)
    // shifts by -3 and gives the last day of February, as the shift never spills into the next
    // month.
    const day = shiftDay(cursor, month - shown.month(), 'month');
    return { key: name, title: t(name), day, disabled: !hasDaysInMonthOf(day, limits) };
  });
  // A limit fixes the first year. Without one the list stretches back to the shown year if need
  // be, so that the selected year has an entry; `lastYear` does the same forwards.
  const firstYear = limits.minDay
    ? toHongKongTime(limits.minDay).year()
    : Math.min(shown.year(), thisYear - YEARS_BACK);
  const lastYear = limits.maxDay
    ? toHongKongTime(limits.maxDay).year()
    : Math.max(shown.year(), thisYear + YEARS_AHEAD);
  // The lookup of the selected year below counts back from `lastYear`, so it needs the latest year
  // first: with a last year of 2030, 2024 is at index 6.
  const years = getYearOptions(firstYear, lastYear, locale);

  return (
    <View style={styles.row}>
      <View style={styles.half}>
        <DrawerOptionsInput
          isNarrow
          title={monthLabel}
          placeholder={monthLabel}
          options={months}
          selectedOption={months[shown.month()]}
          onChange={({ day }) => onMoveCursor(day)}
        />
      </View>
      <View style={styles.half}>
        <DrawerOptionsInput
          isNarrow
          title={yearLabel}
          placeholder={yearLabel}
          options={years}
          selectedOption={years[lastYear - shown.year()]}
          onChange={({ key }) => onMoveCursor(shiftDay(cursor, Number(key) - shown.year(), 'year'))}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Spacings.S, padding: Spacings.S },
  half: { flex: 1 },
});
