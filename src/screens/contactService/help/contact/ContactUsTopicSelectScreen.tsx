/*
 * Asks for a topic and then starts a chat or a call with it, as the route's method says.
 * useContact navigates here when a topic is needed and none was given. The chosen topic lives in
 * local state, and the button stays disabled until there is one and the channel is open.
 */
import '../helpCentreTexts';
import '../../chat/texts';
import { useState } from 'react';
import type { ScreenProps } from '#/core/navigation/routes';
import { HELP_CENTRE_TOPIC_IDS } from '#/core/referenceData/HELP_CENTRE_TOPIC_IDS';
import { useTranslation } from '#/core/texts/useTranslation';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { ContactMethods } from '#/domain/service/ContactMethods';
import { type ContactTopic, TOPICS } from '../../chat/state/topics';
import { HelpPage } from '../../HelpPage';
import { useContactTopic } from '../../useContactTopic';
import { ContactUsTopicInput } from './ContactUsTopicInput';
import { useContact } from './useContact';

export function ContactUsTopicSelectScreen({ route }: ScreenProps<'ContactUsTopicSelect'>) {
  const { navTitle, headerDescription, method } = route.params;
  const t = useTranslation();
  const topicOf = useContactTopic();
  // topicRequired can stay off: the button works only with a topic set, and a given topic makes
  // useContact go ahead without coming back to this screen.
  const contact = useContact();
  const [topic, setTopic] = useState<ContactTopic>();

  // Any method other than Voice is handled as a chat.
  const isCall = method === ContactMethods.Voice;
  // The two channels offer different topics: calls take the ids of the help centre list, chats
  // take TOPICS.
  const keys = isCall ? HELP_CENTRE_TOPIC_IDS.map(({ id }) => id) : TOPICS;
  const isAvailable = isCall ? contact.isVoiceAvailable : contact.isChatAvailable;

  return (
    <HelpPage title={navTitle} hasOwnFooter>
      <UserInputTemplate
        imageComponent={<Illustration imageType="onboardingScheduleACall" imageSize="DRAWER" />}
        title={headerDescription}
        description={isAvailable ? undefined : t('contactService.contactus.unavailable')}
        primaryBtn={{
          label: t('contactService.contactus.topic.select.goButton.title'),
          isDisabled: !topic || !isAvailable,
          onPress: () => (isCall ? contact.call(topic) : contact.chat(topic)),
        }}
      >
        <ContactUsTopicInput topics={keys.map(topicOf)} value={topic} onChange={setTopic} />
      </UserInputTemplate>
      {contact.permissionModals}
    </HelpPage>
  );
}
