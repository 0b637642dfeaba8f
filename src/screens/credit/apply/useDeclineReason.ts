import './texts';
import { inHkd } from '#/components/numbers/inHkd';
import { useTranslation } from '#/core/texts/useTranslation';

export function useDeclineReason(neededIncome: number | null | undefined): string {
  const t = useTranslation();
  return neededIncome
    ? t('lending.creditDeclined.income', { income: inHkd(neededIncome) })
    : t('lending.creditDeclined.assessment');
}
