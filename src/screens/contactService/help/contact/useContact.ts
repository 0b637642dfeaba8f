import '#/domain/service/texts';
import '../helpCentreTexts';
import { ChatLifecycleStatus } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { ContactMethods } from '#/domain/service/ContactMethods';
import { useStartVoiceCall } from '../../calls/voice/useStartVoiceCall';
import type { ContactTopic } from '../../chat/state/topics';
import { useIsChatV3 } from '../../chat/useIsChatV3';
import { useOpenChat } from '../../chat/useOpenChat';

/** Starts a chat or a call, by way of the choice of a topic where one is needed. The screen renders `permissionModals`. */
export function useContact({ topicRequired = false } = {}) {
  const t = useTranslation();
  // A conversation that is still open goes on after the chat has closed to new ones.
  const isChatAvailable = useTypedSelector(
    ({ contactCentreConfig, chat: { conversations } }) =>
      contactCentreConfig.isChatAvailable ||
      Boolean(conversations?.some(({ status }) => status === ChatLifecycleStatus.Active)),
  );
  const isChatV3 = useIsChatV3();
  const openChat = useOpenChat();
  const { startCall, ...voice } = useStartVoiceCall();

  const chooseTopic = (method: ContactMethods, navTitle: string) =>
    NavigationService.navigateWithParams(Routes.ContactUsTopicSelect, {
      navTitle,
      headerDescription: t('contactService.helpCentre.topicSelect.header'),
      method,
    });

  function chat(topic?: ContactTopic) {
    if (topic) openChat(topic);
    // The newer chat asks for the topic itself.
    else if (isChatV3 && !topicRequired) NavigationService.navigateWithParams(Routes.ChatV3);
    else chooseTopic(ContactMethods.Chat, t('contactService.helpCentre.enquiry.chatWithUs'));
  }

  async function call(topic?: ContactTopic) {
    if (topic || !topicRequired || voice.isOnCall) await startCall(topic);
    else chooseTopic(ContactMethods.Voice, t('contactService.helpCentre.enquiry.callUs'));
  }

  return { ...voice, isChatAvailable, chat, call };
}
