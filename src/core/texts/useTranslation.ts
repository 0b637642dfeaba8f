import { useTypedSelector } from '#/core/state/hooks';
import type { TextKey } from './defineTexts';
import type { TextParams } from './formatMessage';
import { getTranslation } from './getTranslation';
import { useLocale } from './useLocale';

export type TranslationFunction = (key: TextKey, params?: TextParams) => string;

export function useTranslation(): TranslationFunction {
  const locale = useLocale();
  const appStrings = useTypedSelector((state) => state.app.appStrings);
  const showKeys = useTypedSelector((state) => state.app.showTranslationKeys);
  return (key, params) => (showKeys ? key : getTranslation(key, locale, appStrings, params));
}
