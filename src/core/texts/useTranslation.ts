import { useStore } from 'react-redux';
import { useTypedSelector } from '#/core/state/hooks';
import type { RootState } from '#/core/state/types';
import type { TextKey } from './defineTexts';
import type { TextParams } from './formatMessage';
import { getTranslation } from './getTranslation';
import { useLocale } from './useLocale';

export type TranslationFunction = (key: TextKey, params?: TextParams) => string;

export function useTranslation(): TranslationFunction {
  const locale = useLocale();
  const appStrings = useTypedSelector((state) => state.app.appStrings);
  // Asked, not followed: every component is here, and the switch is for developers.
  const store = useStore<RootState>();
  return (key, params) =>
    store.getState().app.showTranslationKeys ? key : getTranslation(key, locale, appStrings, params);
}
