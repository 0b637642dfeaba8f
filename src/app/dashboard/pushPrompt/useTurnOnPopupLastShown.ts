/*
 * Tells a caller whether the turn-on popup may come again, judged by its stored last showing and
 * the present Hong Kong time.
 */
import { useState } from 'react';
import { getHKTNow } from '#/components/dates/hongKongTime';
import { useAsyncStorageValue } from '#/components/hooks/useAsyncStorageValue';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { mayShowPopupAgain } from './pushPromptRules';

declare module '#/core/storage/AsyncStorageKeys' {
  interface StorageKeys {
    FORCE_PUSH_NOTIFICATION_TURN_ON_POPUP_LAST_SHOWN_AT: true;
  }
}

export function useTurnOnPopupLastShown() {
  const { value, isLoading } = useAsyncStorageValue(
    AsyncStorageKeys.FORCE_PUSH_NOTIFICATION_TURN_ON_POPUP_LAST_SHOWN_AT,
  );
  // Passed as an initialiser, so the time is taken at mount and later renders judge by that same
  // moment.
  const [now] = useState(getHKTNow);
  return { isLoading, isNDayAfterTurnPopupLastShown: mayShowPopupAgain(value, now) };
}
