import { zhHantYearTranslation } from '#/components/calendar/calendarNames';
import { SupportedLanguages } from '#/core/texts/languages';

/** The latest year first; each key is the year's digits. */
export function getYearOptions(firstYear: number, lastYear: number, locale: SupportedLanguages) {
  const suffix = locale === SupportedLanguages.ZhHant ? zhHantYearTranslation : '';
  return Array.from({ length: lastYear - firstYear + 1 }, (_, index) => {
    const key = String(lastYear - index);
    return { key, title: key + suffix };
  });
}
