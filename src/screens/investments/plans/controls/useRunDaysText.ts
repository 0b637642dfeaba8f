import './texts';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { useTranslation } from '#/core/texts/useTranslation';
import { getRecurringOrderRunDayLocalisedLabel } from './getRecurringOrderRunDayLocalisedLabel';

const DAYS_OF_EVERY_MONTH = 28;

/** Words the days of a plan that exists already, with what happens in a month that lacks one of them. */
export function useRunDaysText() {
  const t = useTranslation();
  const dates = useDayjsi18n();
  return (days: readonly number[], describe: (label: string) => string) => {
    const schedule = describe(getRecurringOrderRunDayLocalisedLabel(days, dates));
    const isInEveryMonth = days.every((day) => day <= DAYS_OF_EVERY_MONTH);
    return isInEveryMonth ? schedule : t('investments.recurringRule.shorterMonths', { schedule });
  };
}
