import { useState } from 'react';
import { useEffectOnce } from '#/components/hooks/useEffectOnce';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { getItem, setItem } from '#/core/storage/storage';

declare module '#/core/storage/AsyncStorageKeys' {
  interface StorageKeys {
    FORCE_RECEIVE_MOBILE_UPDATES: true;
  }
}

type Stored = { skipCount: number; skippedAt: string };
type Skips = { isLoading: boolean; skipCount: number; skippedAt?: Date };

const updateCache = (skipCount: number) =>
  setItem(AsyncStorageKeys.FORCE_RECEIVE_MOBILE_UPDATES, { skipCount, skippedAt: new Date().toISOString() });

/** How often the customer had skipped the invitation when the screen opened. A failed reading counts as never. */
export function useReceiveMobileUpdatesOverlayCache() {
  const [skips, setSkips] = useState<Skips>({ isLoading: true, skipCount: 0 });

  useEffectOnce(async () => {
    const stored = await getItem<Stored>(AsyncStorageKeys.FORCE_RECEIVE_MOBILE_UPDATES).catch(() => null);
    setSkips({
      isLoading: false,
      skipCount: stored?.skipCount ?? 0,
      skippedAt: stored ? new Date(stored.skippedAt) : undefined,
    });
  });

  return { ...skips, updateCache };
}
