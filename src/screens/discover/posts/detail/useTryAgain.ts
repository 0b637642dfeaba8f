import { useState } from 'react';
import { useTranslation } from '#/core/texts/useTranslation';
import type { ButtonRecord } from '#/designKit/button/types';

/** Stands in for a button that lacks an answer, once that has failed. */
export function useTryAgain(
  isMissing: boolean,
  error: unknown,
  refetch: () => Promise<unknown>,
): ButtonRecord | undefined {
  const t = useTranslation();
  const [isLoading, setIsLoading] = useState(false);
  if (!isMissing || (!error && !isLoading)) return undefined;

  function onPress() {
    setIsLoading(true);
    void refetch()
      .catch(() => undefined)
      .finally(() => setIsLoading(false));
  }
  return { label: t('common.tryAgain'), isLoading, onPress };
}
