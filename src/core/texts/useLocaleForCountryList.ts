import { SupportedLanguages } from './languages';
import { useLocale } from './useLocale';

/** Country names are in English unless a form asks for them in the app's language. */
export function useLocaleForCountryList(isTranslated: boolean): SupportedLanguages {
  const locale = useLocale();
  return isTranslated ? locale : SupportedLanguages.En;
}
