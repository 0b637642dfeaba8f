import { toHongKongTime } from '#/components/dates/hongKongTime';
import { useNow } from '#/components/dates/useNow';
import { useAsyncStorageValue } from '#/components/hooks/useAsyncStorageValue';
import type { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';

/** Whether a page of this card renewal was seen. One before it lies years back. */
export function useSeenRenewal(key: AsyncStorageKeys) {
  const { value, isLoading } = useAsyncStorageValue<string>(key);
  const now = useNow();
  return { isLoading, isSeen: value !== null && toHongKongTime(value).add(1, 'year').valueOf() > now };
}
