import { useTypedSelector } from '#/core/state/hooks';
import type { SupportedLanguages } from './languages';

export function useLocale(): SupportedLanguages {
  return useTypedSelector((state) => state.app.locale);
}
