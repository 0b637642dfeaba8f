/*
 * Gives a page one back action, both registered with useBackHandler and returned for the page's
 * own button; while isHeld is true it does nothing.
 */
import { NavigationService } from '#/core/navigation/NavigationService';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useTypedDispatch } from '#/core/state/hooks';
import { leaveSignup } from '../flow/leaveSignup';

export function useStartBack(isHeld = false) {
  const dispatch = useTypedDispatch();

  function goBack() {
    if (isHeld) return;
    // With no page to return to, going back means leaving the signup.
    if (NavigationService.canGoBack()) NavigationService.goBack();
    else void dispatch(leaveSignup());
  }

  useBackHandler({ backHandler: goBack });
  return goBack;
}
