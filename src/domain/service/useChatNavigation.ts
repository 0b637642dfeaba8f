import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';

declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    chat_v3: true;
  }
}

/** Opens the chat, or the help centre for a customer who has none. */
export function useChatNavigation(): () => void {
  const hasChat = useIsCustomerFeatureFlagEnabled('chat_v3');
  return () => NavigationService.navigateWithParams(hasChat ? Routes.ChatV3 : Routes.HelpCentreV2);
}
