import { SupportedLanguages } from '#/core/texts/languages';
import { useLocale } from '#/core/texts/useLocale';
import { useTravelAddOns } from '../journey/TravelInsuranceAddOnProvider';

/** As one text, which is empty when there are none. */
export function useAddOnNames(ids: readonly string[]): string {
  const { offers } = useTravelAddOns();
  const separator = useLocale() === SupportedLanguages.ZhHant ? '、' : ', ';
  return offers
    .filter(({ addOnId }) => ids.includes(addOnId))
    .map(({ name }) => name)
    .join(separator);
}
