import { zhHantYearTranslation } from '#/components/calendar/calendarNames';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { type DateValue, toHongKongTime } from '#/components/dates/hongKongTime';
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { SupportedLanguages } from '#/core/texts/languages';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { countDays } from './coverDays';
import './texts';

const DAYS_IN_YEAR = 365;

export function useCoveragePeriodFormat(start: DateValue, end: DateValue) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const isChinese = useLocale() === SupportedLanguages.ZhHant;
  const renews = useIsCustomerFeatureFlagEnabled('insurance_annual_travel_auto_renewal');

  const dayOf = (date: DateValue) =>
    isChinese
      ? dates.getLocalisedFormat('dayMonth', date)
      : `${dates.getLocalisedFormat('month', date)} ${toHongKongTime(date).date()}`;
  const yearOf = (date: DateValue) => `${toHongKongTime(date).year()}${isChinese ? zhHantYearTranslation : ''}`;

  const durationDays = countDays(start, end);
  const yearKey = renews ? 'year.autoRenewal' : 'year';
  const durationText =
    durationDays >= DAYS_IN_YEAR
      ? t(`insurance.travel.coveragePeriodDisplay.${yearKey}`, {
          duration: String(Math.round(durationDays / DAYS_IN_YEAR)),
        })
      : t('insurance.travel.coveragePeriodDisplay.days', { duration: String(durationDays) });

  return {
    formattedDates: { startDate: dayOf(start), endDate: dayOf(end), startYear: yearOf(start), endYear: yearOf(end) },
    durationDays,
    durationText,
  };
}
