import { useEffect } from 'react';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useIsShown } from '#/core/navigation/useIsShown';
import { useTypedSelector } from '#/core/state/hooks';

const WAITING_TIME = 15_000;

/** Takes the application screen off the stack, so that Back cannot return to it. */
export const returnToApplicationState = () => NavigationService.popTo(Routes.CreditAccountCreationHome);

/** A screen that a push has opened over the waiting one is not cut short. */
export function useCreditPostSubmittingWaitingTime() {
  const submittedAt = useTypedSelector(({ credit }) => credit.submittedAt);
  const isShown = useIsShown();

  useEffect(() => {
    if (!submittedAt || !isShown) return;
    const remaining = Date.parse(submittedAt) + WAITING_TIME - Date.now();
    const timer = setTimeout(returnToApplicationState, Math.max(remaining, 0));
    return () => clearTimeout(timer);
  }, [submittedAt, isShown]);
}
