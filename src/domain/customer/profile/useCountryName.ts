import { useBriefWait } from '#/components/hooks/useBriefWait';
import { useCountryCodeToCountryMap } from '#/core/referenceData/countries';
import { useGetReferenceDataFromService } from '#/core/referenceData/useGetReferenceDataFromService';
import { useLocale } from '#/core/texts/useLocale';

/** The code itself until the bank's list is there. */
export function useCountryName() {
  useGetReferenceDataFromService();
  const names = useCountryCodeToCountryMap(useLocale());
  return (code: string) => names[code] ?? code;
}

/** Whether a page that names countries still waits for their names. */
export const useIsWaitingForCountryNames = () => useBriefWait(useGetReferenceDataFromService().isLoading);
