import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { checkKivPlusWelcome } from '#/screens/rewards/kivPlus/welcome/checkKivPlusWelcome';

/** Looks whether a new KivPlus member is to be greeted, once nothing else wants the customer's attention. */
export function useKivPlusWelcome({ hasOverlay }: { hasOverlay: boolean }): void {
  const dispatch = useTypedDispatch();
  const isFocused = useIsFocused();
  const isPlanKnown = useTypedSelector(({ kivPlus }) => !kivPlus.isLoading && !kivPlus.hasError);
  const hasWaitingPush = useTypedSelector(({ notifications }) => notifications.notificationHandlerAfterAuth !== null);
  const isDue = !hasOverlay && isFocused && isPlanKnown && !hasWaitingPush;

  useEffect(() => {
    if (isDue) void dispatch(checkKivPlusWelcome());
  }, [isDue, dispatch]);
}
