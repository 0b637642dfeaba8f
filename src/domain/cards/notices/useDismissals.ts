import { useAsyncStorageValue } from '#/components/hooks/useAsyncStorageValue';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { setItem } from '#/core/storage/storage';
import { setDismissedNotices } from '#/domain/credit/creditSlice';
import type { CardNotice } from './CardNotice';

declare module '#/core/storage/AsyncStorageKeys' {
  interface StorageKeys {
    DISMISSED_CARD_NOTICES: true;
  }
}

/** What the customer has waved away stays away on this phone. */
export function useDismissals() {
  const stored = useAsyncStorageValue<string[]>(AsyncStorageKeys.DISMISSED_CARD_NOTICES);
  const dispatch = useTypedDispatch();
  const latest = useTypedSelector((state) => state.credit.dismissedNotices);
  const dismissed = latest.length > 0 ? latest : (stored.value ?? []);

  function dismiss(id: string) {
    dispatch(setDismissedNotices([...dismissed, id]));
    void setItem(AsyncStorageKeys.DISMISSED_CARD_NOTICES, [...dismissed, id]);
  }

  const keep = (notices: readonly CardNotice[]): CardNotice[] =>
    notices
      .filter(({ id }) => !dismissed.includes(id))
      .map((notice) => ({ ...notice, onDismiss: () => dismiss(notice.id) }));

  return { isLoading: stored.isLoading, keep };
}
