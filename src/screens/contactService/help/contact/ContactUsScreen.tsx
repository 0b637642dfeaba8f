/*
 * Renders the contact page: a header, the list of ways to get in touch, a note card and a closing
 * text. The list joins state from several hooks: chat and voice availability, the unread count and
 * the hotline. Closed chat and call rows stay visible in grey with a note, while the loss report
 * and hotline rows are left out when they do not apply.
 */
import '#/domain/service/texts';
import '../helpCentreTexts';
import '../texts';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useHotline } from '#/core/device/useHotline';
import { useTranslation } from '#/core/texts/useTranslation';
import { NoteCard } from '#/designKit/insightsBox/NoteCard';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { HelpPage } from '../../HelpPage';
import { useContactTopic } from '../../useContactTopic';
import { useGetConversationChatList } from '../conversations/useGetConversationChatList';
import { ContactUsListHeader } from './ContactUsListHeader';
import { ContactUsListItem } from './ContactUsListItem';
import { useContact } from './useContact';

/**
 * The list is a component of its own, so changes in chat, voice or hotline state render it again
 * without the rest of the page.
 */
function ContactUsList() {
  const t = useTranslation();
  const topicOf = useContactTopic();
  const hotline = useHotline();
  const { unreadCount } = useGetConversationChatList();
  // No topic is required here, so pressing the chat row opens the newer chat directly where that
  // is in use, and the topic choice otherwise.
  const { chat, isChatAvailable } = useContact();
  // With a topic required, call() without one leads to the topic choice, unless a call is running,
  // which it then returns to. The permission modals come from this same use of the hook because it
  // is the one that starts the calls.
  const { call, isVoiceAvailable, isOnCall, permissionModals } = useContact({ topicRequired: true });
  const closed = t('contactService.contactus.unavailable');
  // This topic is handed to call(), so the loss report row skips the topic choice. That row is
  // hidden during a call, when the row above already leads back to it.
  const reportLoss = topicOf('reportLoss');

  return (
    <View style={styles.list}>
      <ContactUsListItem
        icon="chat"
        title={t('contactService.helpCentre.enquiry.chatWithUs')}
        note={isChatAvailable ? t('contactService.contactus.list.chat') : closed}
        unreadCount={unreadCount}
        onPress={isChatAvailable ? () => chat() : undefined}
      />
      <ContactUsListItem
        icon="headset"
        title={t(
          isOnCall ? 'contactService.helpCentre.enquiry.backToCall' : 'contactService.helpCentre.enquiry.callUs',
        )}
        note={isVoiceAvailable ? t('contactService.contactus.list.call') : closed}
        onPress={isVoiceAvailable || isOnCall ? () => call() : undefined}
      />
      {isVoiceAvailable && !isOnCall && (
        <ContactUsListItem
          icon="creditCard"
          title={reportLoss.infoText}
          note={t('contactService.contactus.list.reportLoss')}
          onPress={() => call(reportLoss)}
        />
      )}
      {hotline && (
        <ContactUsListItem
          icon="phone"
          title={hotline.number}
          note={t('faqs.hotline.description')}
          onPress={hotline.dial}
        />
      )}
      {permissionModals}
    </View>
  );
}

export function ContactUsScreen() {
  const t = useTranslation();

  return (
    <HelpPage title={t('contactService.contactus.title')}>
      <ScrollView>
        <ContactUsListHeader />
        <ContactUsList />
        <NoteCard
          isVisible
          title={t('contactService.contactus.otp.title')}
          description={t('contactService.contactus.otp.description')}
        />
        <Text type="Label2LightGrey700" textAlign="center" mx="L" my="M">
          {t('contactService.contactus.bogusCalls')}
        </Text>
      </ScrollView>
    </HelpPage>
  );
}

const styles = StyleSheet.create({ list: { marginVertical: Spacings.M } });
