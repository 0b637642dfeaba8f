import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { SwitchRoutes } from '#/core/navigation/routes';
import { useTypedSelector } from '#/core/state/hooks';

/** The screens around an application have only the older chat, whatever the flag says. */
export function useIsChatV3(): boolean {
  const isEnabled = useIsCustomerFeatureFlagEnabled('chat_v3');
  const isInApp = useTypedSelector((state) => state.app.currentSwitchRoute === SwitchRoutes.LoggedInStack);
  return isEnabled && isInApp;
}
