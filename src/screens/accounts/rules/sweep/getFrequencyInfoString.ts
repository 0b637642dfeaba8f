import './texts';
import { WEEKDAYS } from '#/components/calendar/calendarNames';
import { Dayjsi18n } from '#/components/calendar/Dayjsi18n';
import { isInEveryMonth } from '#/components/dates/comparisons';
import type { DateValue } from '#/components/dates/hongKongTime';
import { toHongKongTime } from '#/components/dates/hongKongTime';
import { SavingRuleFrequency } from '#/core/graphql/schema.generated';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import { isLastDayOfMonth } from '#/domain/payments/rules/isLastDayOfMonth';

export function getFrequencyInfoString(
  frequency: SavingRuleFrequency,
  startDate: DateValue,
  t: TranslationFunction,
): string | undefined {
  const start = toHongKongTime(startDate);
  switch (frequency) {
    case SavingRuleFrequency.Daily:
      return t('accounts.create.fromAndStartDate.startDate.info.daily');
    case SavingRuleFrequency.Weekly: {
      const weekday = WEEKDAYS[start.day()];
      return t('accounts.create.fromAndStartDate.startDate.info.weekly', { weekday: weekday && t(weekday) });
    }
    case SavingRuleFrequency.Monthly:
      if (isLastDayOfMonth(startDate)) return t('accounts.create.fromAndStartDate.startDate.info.monthly.lastDay');
      return t(
        `accounts.create.fromAndStartDate.startDate.info.monthly${isInEveryMonth(startDate) ? '' : '.lateDay'}`,
        {
          dayOfMonth: Dayjsi18n.getLocalisedFormat('day', startDate),
        },
      );
    default:
      return undefined;
  }
}
