/*
 * Shows one month as rows of day cells, with arrows and keys for moving through it. The parent
 * owns the cursor, the selection and the limits; the grid asks for changes through `onMoveCursor`
 * and `onPickDay` and is drawn again from the new props. From the cursor it derives the weeks and
 * one tab stop. Its own state is a counter of key moves, which tells it when to shift the focus.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';
import { SHORT_DAYS } from '#/components/calendar/calendarNames';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import type { Day } from '#/components/dates/hongKongTime';
import { useTranslation } from '#/core/texts/useTranslation';
import { IconButton } from '#/designKit/iconButton/IconButton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { MIN_TOUCH_TARGET } from '#/designKit/theme/Theme';
import { onKeys } from '#/platform/keyboard/onKeys';
import { arrowStyles } from './arrowStyles';
import {
  clampDay,
  DAYS_IN_WEEK,
  type DayLimits,
  type DayRange,
  getShownLimits,
  getWeeks,
  hasDaysInMonthOf,
  monthOf,
  shiftDay,
} from './calendarDays';
import { DayCell } from './DayCell';
import './texts';

export type MonthGridProps = {
  /** A day of the month that is shown; keys move on from it. */
  cursor: Day;
  onMoveCursor: (day: Day) => void;
  selection: DayRange;
  limits: DayLimits;
  /** Within the limits, yet not to be picked. */
  blockedDays?: readonly Day[];
  onPickDay: (day: Day) => void;
};

/** One month for picking a day or a range. It knows only calendar days, never instants. */
export function MonthGrid({ cursor, onMoveCursor, selection, limits, blockedDays = [], onPickDay }: MonthGridProps) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const weeks = getWeeks(cursor);
  const isShown = (day: Day) => monthOf(day) === monthOf(cursor);
  // `clampDay` returns a day unchanged exactly when it is within the limits.
  const isOpen = (day: Day) => clampDay(day, limits) === day && !blockedDays.includes(day);
  // If the cursor's day cannot be picked, the first open day of the month takes the tab stop. With
  // no open day it is undefined, and no cell can be reached by tab.
  const tabStop = isOpen(cursor) ? cursor : weeks.flat().filter(isShown).find(isOpen);

  const tabStopCell = useRef<ViewInstance>(null);
  // The focus follows the keys, but stays on an arrow that turns the month.
  const [keyMoves, setKeyMoves] = useState(0);
  // Runs after the render, when the ref already points at the new tab stop. The test for 0 keeps
  // the grid from taking the focus when it first appears.
  useEffect(() => {
    if (keyMoves > 0) tabStopCell.current?.focus();
  }, [keyMoves]);

  // Starts at the tab stop, where the focus is, and stops at a limit: with a last day of the 20th,
  // the down key on the 17th aims at the 24th and lands on the 20th.
  const moveByKey = (count: number, unit: 'day' | 'month') => () => {
    let day = clampDay(shiftDay(tabStop ?? cursor, count, unit), limits);
    // Skips blocked days one by one in the key's direction: with the 5th and 6th blocked, going
    // right from the 4th gives the 7th. This may run past a limit, in which case the next line
    // drops the move.
    while (blockedDays.includes(day)) day = shiftDay(day, Math.sign(count), 'day');
    if (!isOpen(day) || day === tabStop) return;
    setKeyMoves(keyMoves + 1);
    onMoveCursor(day);
  };

  const renderArrow = (direction: 'previous' | 'next') => {
    // The target may lie outside the limits as long as its month has a day inside them. With a
    // last day of 10 May and the cursor on 20 April, 20 May is clamped to 10 May, still in May, so
    // the arrow works.
    const target = shiftDay(cursor, direction === 'next' ? 1 : -1, 'month');
    return (
      <View style={arrowStyles.base}>
        <IconButton
          icon={direction === 'next' ? 'chevronForward' : 'chevronBack'}
          size={Spacings.ML}
          aria-label={t(`common.calendar.${direction}Month`)}
          disabled={!hasDaysInMonthOf(target, getShownLimits(limits, selection))}
          onPress={() => onMoveCursor(target)}
        />
      </View>
    );
  };

  return (
    <View>
      <View style={styles.title}>
        {renderArrow('previous')}
        <Text type="H4MediumBlack" role="heading" aria-live="polite">
          {dates.getLocalisedFormat('fullMonthYear', cursor)}
        </Text>
        {renderArrow('next')}
      </View>
      <View aria-hidden style={styles.week}>
        {SHORT_DAYS.map((name) => (
          <View key={name} style={styles.weekday}>
            <Text type="Label2MediumGrey700">{t(name)}</Text>
          </View>
        ))}
      </View>
      <View
        onKeyDown={onKeys({
          ArrowLeft: moveByKey(-1, 'day'),
          ArrowRight: moveByKey(1, 'day'),
          ArrowUp: moveByKey(-DAYS_IN_WEEK, 'day'),
          ArrowDown: moveByKey(DAYS_IN_WEEK, 'day'),
          PageUp: moveByKey(-1, 'month'),
          PageDown: moveByKey(1, 'month'),
        })}
      >
        {weeks.map((week) => (
          <View key={week[0]} style={styles.week}>
            {week.map((day) =>
              isShown(day) ? (
                <DayCell
                  key={day}
                  ref={day === tabStop ? tabStopCell : undefined}
                  day={day}
                  {...selection}
                  isOutOfLimits={clampDay(day, limits) !== day}
                  isBlocked={blockedDays.includes(day)}
                  hasCursor={day === tabStop}
                  onPick={(picked) => {
                    // Makes the picked day the new cursor. `keyMoves` stays as it is, so a press
                    // does not trigger the focus effect.
                    onMoveCursor(picked);
                    onPickDay(picked);
                  }}
                />
              ) : (
                <View key={day} style={styles.gap} />
              ),
            )}
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * A gap is as high as a day, so a row without days of this month still takes up its space.
 */
const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginTop: Spacings.XS },
  week: { flexDirection: 'row' },
  weekday: { flex: 1, alignItems: 'center', paddingVertical: Spacings.XS },
  gap: { flex: 1, height: MIN_TOUCH_TARGET },
});
