import { useEffect } from 'react';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTypedSelector } from '#/core/state/hooks';

const WAITING_TIME = 15_000;

/** Takes the application screen off the stack, so that Back cannot return to it. */
export const returnToApplicationState = () => NavigationService.popTo(Routes.CreditAccountCreationHome);

export function useCreditPostSubmittingWaitingTime() {
  const submittedAt = useTypedSelector(({ credit }) => credit.submittedAt);

  useEffect(() => {
    const remaining = submittedAt ? Date.parse(submittedAt) + WAITING_TIME - Date.now() : 0;
    if (remaining <= 0) return;
    const timer = setTimeout(returnToApplicationState, remaining);
    return () => clearTimeout(timer);
  }, [submittedAt]);
}
