import { useHongKongToday } from '#/components/dates/useHongKongToday';
import '../calendar/texts';
import { MONTHS } from '#/components/calendar/calendarNames';
import { toHongKongTime } from '#/components/dates/hongKongTime';
import { SupportedLanguages } from '#/core/texts/languages';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { getYearOptions } from './getYearOptions';

const YEARS_BACK = 80;

/** The month counts from 0. */
export type YearMonth = { year?: number; month?: number };

/** The years and months that, with what is chosen so far, do not lie in the future. */
export function useYearMonthOptions({ year, month }: YearMonth) {
  const t = useTranslation();
  const locale = useLocale();
  const now = toHongKongTime(useHongKongToday());

  const lastYear = month !== undefined && month > now.month() ? now.year() - 1 : now.year();
  const yearOptions = getYearOptions(now.year() - YEARS_BACK, lastYear, locale);
  const monthOptions = MONTHS.slice(0, year === now.year() ? now.month() + 1 : undefined).map((name, index) => ({
    key: String(index),
    title: locale === SupportedLanguages.En ? t(name) : `${index + 1}${t('calendar.unit.month')}`,
  }));

  return {
    yearOptions,
    monthOptions,
    selectedYearOption: yearOptions.find(({ key }) => key === String(year)),
    selectedMonthOption: monthOptions.find(({ key }) => key === String(month)),
  };
}
