import { useEffect, useState } from 'react';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { getItem, setItem } from '#/core/storage/storage';
import { type BannerHistory, getNextBanner } from './getNextBanner';
import type { MarketingBanner } from './MarketingBanner';

declare module '#/core/storage/AsyncStorageKeys' {
  interface StorageKeys {
    PROMOTION_BANNER_HISTORY: true;
  }
}

/** Read once for each mount, so that writing a choice down does not change that choice. */
export function useBannerHistory(skip: boolean) {
  const [state, setState] = useState<{ history: BannerHistory; isLoadingHistory: boolean }>({
    history: [],
    isLoadingHistory: true,
  });
  const [wasSkipped] = useState(skip);

  useEffect(() => {
    const reading = wasSkipped ? Promise.resolve(null) : getItem(AsyncStorageKeys.PROMOTION_BANNER_HISTORY);
    reading.then(
      (stored) => setState({ history: Array.isArray(stored) ? stored : [], isLoadingHistory: false }),
      (error) => Logger.error(error, {}, { squad: Squad.MARKETING_TECH, journey: Journey.SHARED }),
    );
  }, [wasSkipped]);

  return state;
}

export async function saveHistory(history: BannerHistory, skip: boolean): Promise<void> {
  if (!skip) await setItem(AsyncStorageKeys.PROMOTION_BANNER_HISTORY, history);
}

export function useNextBanner(isLoading: boolean, banners: readonly MarketingBanner[], skip: boolean) {
  const { history, isLoadingHistory } = useBannerHistory(skip);
  return skip || isLoading || isLoadingHistory
    ? { banner: undefined, newHistory: history }
    : getNextBanner(banners, history);
}

export function useRecordBanner({ banner, newHistory }: ReturnType<typeof getNextBanner>) {
  const id = banner?.id;
  useEffect(() => void saveHistory(newHistory, !id), [id, newHistory]);
}
