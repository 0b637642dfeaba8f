import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useKivPlusInfo } from '#/domain/rewards/kivPlus/useKivPlusInfo';
import { checkKivPlusWelcome } from '#/screens/rewards/kivPlus/welcome/checkKivPlusWelcome';

/** Looks whether a new KivPlus member is to be greeted, once nothing else wants the customer's attention. */
export function useKivPlusWelcome({ hasOverlay }: { hasOverlay: boolean }): void {
  const dispatch = useTypedDispatch();
  const isFocused = useIsFocused();
  const plan = useKivPlusInfo();
  const isPlanKnown = !plan.isLoading && !plan.hasError;
  const hasWaitingPush = useTypedSelector(({ notifications }) => notifications.notificationHandlerAfterAuth !== null);
  const isDue = !hasOverlay && isFocused && isPlanKnown && !hasWaitingPush;

  // Until the plan is known, the app takes a member for none.
  const retryPlan = useEffectEvent(() => {
    if (plan.hasError && !plan.isLoading) void plan.refetch();
  });
  useEffect(() => {
    if (isFocused) retryPlan();
  }, [isFocused]);

  useEffect(() => {
    if (isDue) void dispatch(checkKivPlusWelcome());
  }, [isDue, dispatch]);
}
