/*
 * Turns a schedule into labelled rows of date, frequency and end condition, for confirmations and
 * read-only pages.
 */
import '#/domain/payments/transfers/schedule/texts';
import { Dayjsi18n } from '#/components/calendar/Dayjsi18n';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import { ConfirmationKeyTitles, presentRows } from '#/domain/payments/transfers/confirmation/confirmationRows';
import type { Schedule } from '#/domain/payments/transfers/schedule/schedule';
import { getFrequencyLabel, getRecurringEndConditionLabel } from '#/domain/payments/transfers/schedule/scheduleTexts';

/**
 * A schedule without a date reads as paid now. Without a frequency, the last two entries are
 * undefined and left to presentRows, so a one-off payment has just its date row, and its end
 * condition is ignored.
 */
export const getScheduleRows = (
  t: TranslationFunction,
  { dateToTransfer, frequency, recurringEndCondition }: Schedule,
) =>
  presentRows([
    {
      keyTitle: t(ConfirmationKeyTitles.WHEN),
      value: dateToTransfer ? Dayjsi18n.getLocalisedFormat('dayMonthYear', dateToTransfer) : t('payment.schedule.now'),
    },
    frequency && { keyTitle: t(ConfirmationKeyTitles.FREQUENCY), value: getFrequencyLabel(t, frequency) },
    frequency && {
      keyTitle: t(ConfirmationKeyTitles.RECURRING_END),
      value: getRecurringEndConditionLabel(t, recurringEndCondition),
    },
  ]);
