import { SupportedLanguages } from './languages';
import { useLocale } from './useLocale';

/** Gives the function that writes a list on one line: "Hong Kong, Japan" or "香港、日本". */
export function useJoinedNames(): (names: readonly string[]) => string {
  const separator = useLocale() === SupportedLanguages.ZhHant ? '、' : ', ';
  return (names) => names.join(separator);
}
