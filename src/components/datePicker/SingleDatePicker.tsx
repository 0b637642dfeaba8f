import type { ReactNode } from 'react';
import { View } from 'react-native';
import { type DateValue, fromHongKongDay, toHongKongDay } from '#/components/dates/hongKongTime';
import { toDayLimits, toOptionalDay } from './calendarDays';
import { MonthGrid, type MonthGridProps } from './MonthGrid';
import { MonthYearDropdowns, type MonthYearLabels } from './MonthYearDropdowns';
import { SingleDatePickerHeader } from './SingleDatePickerHeader';
import { useCalendarCursor } from './useCalendarCursor';

export type SingleDatePickerProps = {
  title?: string;
  date?: Date;
  /** A limit allows the whole Hong Kong day on which it falls. */
  minDate?: DateValue;
  maxDate?: DateValue;
  disabledDates?: readonly DateValue[];
  /** Is given the start of the day in Hong Kong. */
  onPickDate: (date: Date) => void;
  withHeader?: boolean;
  bottomElement?: ReactNode;
};

function useSingleDayGrid({ date, disabledDates, onPickDate, ...limitDates }: SingleDatePickerProps): MonthGridProps {
  const day = toOptionalDay(date);
  const limits = toDayLimits(limitDates);
  return {
    ...useCalendarCursor(day, limits),
    limits,
    selection: { from: day },
    blockedDays: disabledDates?.map(toHongKongDay),
    onPickDay: (picked) => onPickDate(fromHongKongDay(picked)),
  };
}

export function SingleDatePicker(props: SingleDatePickerProps) {
  const grid = useSingleDayGrid(props);
  return (
    <View>
      {props.withHeader && <SingleDatePickerHeader title={props.title} date={props.date} />}
      <MonthGrid {...grid} />
      {props.bottomElement}
    </View>
  );
}

/** With drop-downs for the month and the year, for dates far from today such as a birthday. */
export function SingleDatePickerV2({
  monthDropdownLabel,
  yearDropdownLabel,
  ...props
}: SingleDatePickerProps & MonthYearLabels) {
  const grid = useSingleDayGrid(props);
  return (
    <View>
      {props.withHeader && <SingleDatePickerHeader title={props.title} date={props.date} />}
      <MonthYearDropdowns {...grid} monthDropdownLabel={monthDropdownLabel} yearDropdownLabel={yearDropdownLabel} />
      <MonthGrid {...grid} />
      {props.bottomElement}
    </View>
  );
}
