import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { isSameYear } from '#/components/dates/comparisons';
import { type DateValue, toHongKongDay } from '#/components/dates/hongKongTime';
import { SupportedLanguages } from '#/core/texts/languages';
import { useLocale } from '#/core/texts/useLocale';

/** A period that names a common year once: behind the end in English, behind the start in Chinese. */
export function usePeriodTime(start: DateValue | null | undefined, end: DateValue | null | undefined): string {
  const { getLocalisedFormat } = useDayjsi18n();
  const isEnglish = useLocale() === SupportedLanguages.En;
  if (!start || !end) return '';
  if (toHongKongDay(start) === toHongKongDay(end)) return getLocalisedFormat('dayMonthYear', end);

  const isShort = isSameYear(start, end);
  const from = getLocalisedFormat(isShort && isEnglish ? 'dayMonth' : 'dayMonthYear', start);
  const to = getLocalisedFormat(isShort && !isEnglish ? 'dayMonth' : 'dayMonthYear', end);
  return `${from} - ${to}`;
}
