/*
 * Shows a hint until its dismissal is found in storage, and keeps it hidden while storage is still
 * being read.
 */
import { useState } from 'react';
import { useAsyncStorageValue } from '#/components/hooks/useAsyncStorageValue';
import type { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { setItem } from '#/core/storage/storage';

/** Shows until it is dismissed, once and for all. */
export function useOnceOnlyHint(key: AsyncStorageKeys) {
  const { isLoading, value } = useAsyncStorageValue(key);
  const [isDismissed, setIsDismissed] = useState(false);
  return {
    isLoading,
    isVisible: !isLoading && value === null && !isDismissed,
    // The local flag hides the hint at once, without waiting for the write.
    onDismiss() {
      setIsDismissed(true);
      void setItem(key, true);
    },
  };
}
