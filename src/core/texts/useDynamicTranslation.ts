import { useState } from 'react';
import { Logger } from '#/core/log/Logger';
import { Journey, Squad } from '#/core/log/logTags';
import { useTypedSelector } from '#/core/state/hooks';
import { formatMessage, type TextParams } from './formatMessage';
import { findText } from './getTranslation';
import { useLocale } from './useLocale';

export interface DynamicTranslationOptions {
  fallback: string;
  skipLog?: boolean;
  logNamespace?: string;
  squad?: Squad;
  journey?: Journey;
}

/** Translates keys that are built from the server's data, which may name a text that nobody has written. */
export function useDynamicTranslation() {
  const locale = useLocale();
  const appStrings = useTypedSelector((state) => state.app.appStrings);
  const [warned] = useState(() => new Set<string>());

  return (key: string, options: DynamicTranslationOptions, params?: TextParams): string => {
    const text = findText(key, locale, appStrings);
    if (text !== undefined) return formatMessage(text, params);

    if (!options.skipLog && !warned.has(key)) {
      warned.add(key);
      Logger.warn(
        `Missing dynamic translation in ${options.logNamespace ?? 'app'}: ${key}`,
        {},
        { squad: options.squad ?? Squad.FEAS, journey: options.journey ?? Journey.TRANSLATION },
      );
    }
    return options.fallback;
  };
}
