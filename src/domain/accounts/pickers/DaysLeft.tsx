import { memo } from 'react';
import { type DateValue, toHongKongTime } from '#/components/dates/hongKongTime';
import { useNow } from '#/components/dates/useNow';
import { type TranslationFunction, useTranslation } from '#/core/texts/useTranslation';
import { RowNote } from './RowNote';
import './texts';

function describeTimeLeft(t: TranslationFunction, endDate: DateValue, startDate: DateValue): string {
  const [end, start] = [toHongKongTime(endDate), toHongKongTime(startDate)];
  const hours = end.diff(start, 'hour', true);
  if (hours <= 0) return t('accounts.accountItem.goalDatePassed');
  if (hours < 24) return t('accounts.accountItem.goalHoursLeft', { hours: Math.round(hours) });

  const days = end.startOf('day').diff(start.startOf('day'), 'day');
  return t(days === 1 ? 'accounts.accountItem.goalDayLeft' : 'accounts.accountItem.goalDaysLeft', { days });
}

function DaysLeftComponent({ endDate, startDate }: { endDate: DateValue; startDate?: DateValue }) {
  const t = useTranslation();
  const now = useNow(endDate);
  return <RowNote>{describeTimeLeft(t, endDate, startDate ?? now)}</RowNote>;
}

/** Moves on at midnight, so that an open list does not count down row by row. */
export const DaysLeft = memo(DaysLeftComponent);
