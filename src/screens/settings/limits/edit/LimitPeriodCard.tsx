/*
 * Lets the customer limit an amount to a trip: a toggle turns the period on or off, and two rows
 * open a calendar for its first and last day. The period belongs to the parent and changes only
 * through `onChange`; this component just remembers which of the two days the shared calendar is
 * for. Days are kept as Hong Kong days and turned into dates for display and for the calendar.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { SingleDatePickerModal } from '#/components/datePicker/SingleDatePickerModal';
import type { Day } from '#/components/dates/hongKongTime';
import { fromHongKongDay, toHongKongDay } from '#/components/dates/hongKongTime';
import { useHongKongToday } from '#/components/dates/useHongKongToday';
import { amountWithCurrency } from '#/components/numbers/money';
import { ToggleItem } from '#/components/toggle/ToggleItem';
import { useTranslation } from '#/core/texts/useTranslation';
import { Card } from '#/designKit/card/Card';
import { Divider } from '#/designKit/divider/Divider';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { Spacings } from '#/designKit/theme/Spacings';
import { ScheduleRow } from '#/domain/payments/transfers/schedule/ScheduleRow';
import { addToDay } from '#/domain/payments/transfers/schedule/schedule';
import type { LimitPeriod } from '../limitPeriod';
import '../texts';

const USUAL_TRIP_DAYS = 7;

type Props = {
  period: LimitPeriod | undefined;
  usualAmount: number;
  /**
   * Gets `undefined` when the toggle is switched off.
   */
  onChange: (period: LimitPeriod | undefined) => void;
};

export function LimitPeriodCard({ period, usualAmount, onChange }: Props) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const today = useHongKongToday();
  const calendar = useIsVisible();
  // Has to be set before the calendar shows, as its title, selected date, lower bound and the
  // field that `pick` writes all depend on it.
  const [end, setEnd] = useState<'startDate' | 'endDate'>('startDate');
  // A trip starting on day 3 is given day 10 as its end.
  const startingOn = (startDate: Day) => ({ startDate, endDate: addToDay(startDate, USUAL_TRIP_DAYS, 'day') });

  // The check is needed for the type: the calendar is only rendered while there is a period.
  function pick(date: Date) {
    if (!period) return;
    const picked = { ...period, [end]: toHongKongDay(date) };
    // Moving the start past the end would turn the period round, so the end is set anew. For a
    // trip from day 3 to day 10, a new start on day 12 gives 12 to 19, while day 10 is kept as a
    // trip of one day. A period without an end stays open.
    onChange(picked.endDate && picked.endDate < picked.startDate ? startingOn(picked.startDate) : picked);
  }

  // A missing day is shown as open, which can only be the end, as a period has a start.
  function renderEnd(name: typeof end, day: Day | undefined) {
    return (
      <>
        <Divider mx="M" />
        <ScheduleRow
          icon="date"
          label={t(`settings.limits.period.${name}`)}
          value={
            day ? dates.getLocalisedFormat('dayMonthYear', fromHongKongDay(day)) : t('settings.limits.period.open')
          }
          onPress={() => {
            setEnd(name);
            calendar.show();
          }}
        />
      </>
    );
  }

  // Switching on starts the trip today. The calendar runs to a year from today; the end can't be
  // before the start or before today, whichever is later. For an open end it opens on the start
  // day.
  return (
    <Card disableShadow>
      <ToggleItem
        title={t('settings.limits.period.toggle')}
        subtitle={t(`settings.limits.period.toggle.${period ? 'on' : 'off'}`, {
          amount: amountWithCurrency(usualAmount, 'HKD'),
        })}
        value={Boolean(period)}
        onToggle={() => onChange(period ? undefined : startingOn(today))}
        containerStyle={styles.toggle}
      />
      {period && (
        <>
          {renderEnd('startDate', period.startDate)}
          {renderEnd('endDate', period.endDate)}
          <SingleDatePickerModal
            title={t(`settings.limits.period.${end}`)}
            isOpen={calendar.isVisible}
            closeModal={calendar.hide}
            date={fromHongKongDay(period[end] ?? period.startDate)}
            minDate={end === 'endDate' && period.startDate > today ? period.startDate : today}
            maxDate={addToDay(today, 1, 'year')}
            onPickDate={pick}
          />
        </>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({ toggle: { paddingHorizontal: Spacings.M } });
