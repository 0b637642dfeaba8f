import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import type { ContactTopic } from './state/topics';
import { useIsChatV3 } from './useIsChatV3';

/** Opens a new chat on the topic, or the conversation that is still open. */
export function useOpenChat(): (topic: ContactTopic) => void {
  const isChatV3 = useIsChatV3();
  return (topic) =>
    isChatV3
      ? NavigationService.navigateWithParams(Routes.ChatV3, { topic: topic.key })
      : NavigationService.navigateWithParams(Routes.ChatV2, { topic });
}
