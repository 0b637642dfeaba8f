import { useEffect, useState } from 'react';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { getItem, setItem } from '#/core/storage/storage';

declare module '#/core/storage/AsyncStorageKeys' {
  interface StorageKeys {
    ZEPHYR_DASHBOARD_INSIGHTBOX_DISPLAYED_TIMESTAMP: true;
  }
}

const DAYS = 30;
const DAY = 24 * 60 * 60 * 1000;

/** The days count from the first time that this phone asked. */
async function isWithinThirtyDays(): Promise<boolean> {
  const key = AsyncStorageKeys.ZEPHYR_DASHBOARD_INSIGHTBOX_DISPLAYED_TIMESTAMP;
  const stored = await getItem(key);
  const startedAt = typeof stored === 'string' ? Date.parse(stored) : Number.NaN;
  if (Number.isNaN(startedAt)) {
    void setItem(key, new Date().toUTCString());
    return true;
  }
  return Math.floor((Date.now() - startedAt) / DAY) <= DAYS;
}

export function useZephyrShowForThirtyDays() {
  const [shouldKeepShowing, setShouldKeepShowing] = useState(true);
  useEffect(() => {
    isWithinThirtyDays().then(setShouldKeepShowing, () => undefined);
  }, []);
  return { shouldKeepShowing };
}
