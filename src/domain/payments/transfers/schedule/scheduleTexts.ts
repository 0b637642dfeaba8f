import './texts';
import { WEEKDAYS } from '#/components/calendar/calendarNames';
import { Dayjsi18n } from '#/components/calendar/Dayjsi18n';
import { isInEveryMonth } from '#/components/dates/comparisons';
import { type DateValue, toHongKongTime } from '#/components/dates/hongKongTime';
import { PaymentFrequency } from '#/core/graphql/schema.generated';
import type { TextKey } from '#/core/texts/defineTexts';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import { isLastDayOfMonth } from '../../rules/isLastDayOfMonth';
import { type RecurringEndCondition, RecurringEndOptions } from '../RecurringEndOptions';

const FREQUENCY_LABELS: Readonly<Record<string, TextKey | undefined>> = {
  [PaymentFrequency.Weekly]: 'payment.frequency.weekly',
  [PaymentFrequency.Fortnightly]: 'payment.frequency.fortnightly',
  [PaymentFrequency.Monthly]: 'payment.frequency.monthly',
  [PaymentFrequency.Yearly]: 'payment.frequency.yearly',
};

/** For the frequencies of payments and of bills alike. */
export const getFrequencyLabel = (t: TranslationFunction, frequency?: string | null): string =>
  t(FREQUENCY_LABELS[frequency ?? ''] ?? 'payment.frequency.once');

export function getRecurringEndConditionLabel(t: TranslationFunction, end?: RecurringEndCondition | null): string {
  switch (end?.type) {
    case RecurringEndOptions.NUMBER_OF_TRANSACTIONS:
      if (end.count === 1) return t('payment.recurringPayment.endCondition.numberOfTransfers.label.one');
      return t('payment.recurringPayment.endCondition.numberOfTransfers.label', { count: String(end.count) });
    case RecurringEndOptions.END_DATE:
      return Dayjsi18n.getLocalisedFormat('dayMonthYear', end.date);
    default:
      return t('payment.recurringPayment.endCondition.untilFurtherNotice');
  }
}

function describeRhythm(t: TranslationFunction, date: DateValue, frequency: string): string {
  const time = toHongKongTime(date);
  const weekdayKey = WEEKDAYS[time.day()];
  const weekday = weekdayKey && t(weekdayKey);
  const day = t('common.date', { date: String(time.date()) });
  const month = Dayjsi18n.getLocalisedFormat('fullMonth', date);

  switch (frequency) {
    case PaymentFrequency.Weekly:
      return t('payment.payment.rules.edit.frequency.weekly.description', { date: weekday });
    case PaymentFrequency.Fortnightly:
      return t('payment.payment.rules.edit.frequency.fortnightly.description', { date: weekday });
    case PaymentFrequency.Monthly:
      if (isLastDayOfMonth(date)) return t('payment.payment.rules.edit.frequency.monthly.lastDay.description');
      return t(`payment.payment.rules.edit.frequency.monthly.${isInEveryMonth(date) ? '' : 'lateDay.'}description`, {
        date: day,
      });
    case PaymentFrequency.Yearly:
      return isLastDayOfMonth(date)
        ? t('payment.payment.rules.edit.frequency.yearly.monthLastDay.description', { month })
        : t('payment.payment.rules.edit.frequency.yearly.description', {
            date: Dayjsi18n.getLocalisedFormat('dayFullMonth', date),
          });
    default:
      return '';
  }
}

/** When a standing instruction runs, as a sentence. */
export function getRuleFrequencyDescription(
  t: TranslationFunction,
  date?: DateValue | null,
  frequency?: string | null,
) {
  const rhythm = date && frequency ? describeRhythm(t, date, frequency) : '';
  return rhythm && t('payment.payment.rules.edit.frequency.description', { frequency: rhythm });
}
