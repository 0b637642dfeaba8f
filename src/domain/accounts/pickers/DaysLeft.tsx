import { memo } from 'react';
import { type DateValue, toHongKongTime } from '#/components/dates/hongKongTime';
import { type TranslationFunction, useTranslation } from '#/core/texts/useTranslation';
import { RowNote } from './RowNote';
import './texts';

function describeTimeLeft(t: TranslationFunction, endDate: DateValue, startDate: DateValue = new Date()): string {
  const [end, start] = [toHongKongTime(endDate), toHongKongTime(startDate)];
  const hours = end.diff(start, 'hour', true);
  if (hours <= 0) return t('accounts.accountItem.goalDatePassed');
  if (hours < 24) return t('accounts.accountItem.goalHoursLeft', { hours: Math.round(hours) });

  const days = end.startOf('day').diff(start.startOf('day'), 'day');
  return t(days === 1 ? 'accounts.accountItem.goalDayLeft' : 'accounts.accountItem.goalDaysLeft', { days });
}

function DaysLeftComponent({ endDate, startDate }: { endDate: DateValue; startDate?: DateValue }) {
  const t = useTranslation();
  return <RowNote>{describeTimeLeft(t, endDate, startDate)}</RowNote>;
}

/** Reads the clock only when its dates change, so that an open list does not count down row by row. */
export const DaysLeft = memo(DaysLeftComponent);
