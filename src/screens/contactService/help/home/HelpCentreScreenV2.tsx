/*
 * Lays out the home page of the help centre: enquiries, ways to contact, guides and the customer's
 * chats. A single hook call supplies both chat sections and the retry button, so they share one
 * load and one state. The latest chats have two possible places, above the enquiries or below the
 * contact items, and the first render settles which one is used.
 */
import '../helpCentreTexts';
import '../texts';
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Divider } from '#/designKit/divider/Divider';
import { NoteCard } from '#/designKit/insightsBox/NoteCard';
import { Text } from '#/designKit/text/Text';
import { SAFE_AREA_BOTTOM_PADDING } from '#/designKit/theme/safeArea';
import { HelpPage } from '../../HelpPage';
import { ContactUsListItem } from '../contact/ContactUsListItem';
import { ActiveChatSection, EndedChatSection } from '../conversations/chatSections';
import { useGetConversationChatList } from '../conversations/useGetConversationChatList';
import { ContactCategory } from '../sales/contactCategories';
import { EnquiryList } from './EnquiryList';
import { FeatureSection } from './FeatureSection';

export function HelpCentreScreenV2() {
  const t = useTranslation();
  const chats = useGetConversationChatList();
  // What comes in late stands further down, so that nothing moves under the customer's finger.
  const [isKnownAtOnce] = useState(!chats.loading);

  // The two places test opposite conditions, so this element is shown in exactly one of them. The
  // error note stands above the active chats and does not replace them. Its retry label is an FAQ
  // text, which is why ../texts is imported as well.
  const latestChats = (
    <>
      {chats.hasError && (
        <NoteCard
          isVisible
          description={t('contactService.helpCentre.conversations.failed')}
          secondaryBtn={{ label: t('faqs.empty.retry'), onPress: chats.refetch }}
        />
      )}
      <ActiveChatSection {...chats} />
    </>
  );

  return (
    <HelpPage title={t('contactService.helpCentre.title')} hasOwnFooter>
      <ScrollView contentContainerStyle={styles.content}>
        <Text type="H2BoldBlack" role="heading" mx="L" my="S">
          {t('contactService.helpCentre.header')}
        </Text>
        {isKnownAtOnce && latestChats}
        <EnquiryList />
        <ContactUsListItem
          icon="chat"
          title={t('contactService.contactus.title')}
          note={t('contactService.helpCentre.contact.note')}
          onPress={() => NavigationService.navigateWithParams(Routes.ContactUs)}
        />
        <Divider mx="L" />
        <ContactUsListItem
          icon="borrow"
          title={t('contactService.helpCentre.loanSales.title')}
          note={t('contactService.helpCentre.loanSales.note')}
          onPress={() =>
            NavigationService.navigateWithParams(Routes.HelpCentreContact, { category: ContactCategory.loanSales })
          }
        />
        <Divider mx="L" />
        <ContactUsListItem
          icon="gift"
          title={t('contactService.helpCentre.offersAndPromotions.title')}
          note={t('contactService.helpCentre.offersAndPromotions.note')}
          onPress={() => NavigationService.navigateWithParams(Routes.HelpCentreOffersAndPromotions)}
        />
        {!isKnownAtOnce && latestChats}
        <FeatureSection />
        <EndedChatSection {...chats} />
      </ScrollView>
    </HelpPage>
  );
}

/**
 * Padding on the content scrolls along with it, so the last ended chat can be scrolled clear of
 * the safe area.
 */
const styles = StyleSheet.create({ content: { paddingBottom: SAFE_AREA_BOTTOM_PADDING } });
