import './texts';
import { inHkd } from '#/components/numbers/inHkd';
import { SupportedLanguages } from '#/core/texts/languages';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';

export type Declined = { neededIncome?: number | null; declineNote?: { en: string; zh: string } | null };

export function useDeclineReason({ neededIncome, declineNote }: Declined): string {
  const t = useTranslation();
  const isEnglish = useLocale() === SupportedLanguages.En;
  if (declineNote) return declineNote[isEnglish ? 'en' : 'zh'];
  return neededIncome
    ? t('lending.creditDeclined.income', { income: inHkd(neededIncome) })
    : t('lending.creditDeclined.assessment');
}
