/*
 * Lists the promotion and reward topics as rows that start a chat at one press, without the
 * separate pick and button of HelpCentreContactScreen. useContactTopic turns a key into a topic;
 * its infoText becomes the row's title and the whole topic goes to chat.
 */
import '#/domain/service/texts';
import '../helpCentreTexts';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { HelpPage } from '../../HelpPage';
import { useContactTopic } from '../../useContactTopic';
import { ContactUsListHeader } from '../contact/ContactUsListHeader';
import { ContactUsListItem } from '../contact/ContactUsListItem';
import { useContact } from '../contact/useContact';
import { OffersAndPromotionsTopic } from './contactCategories';

/**
 * Each key finds the topic, completes the key of the description text and identifies the row to
 * React, so it must match an entry in helpCentreTexts.
 */
const ROWS = [
  [OffersAndPromotionsTopic.productPromotions, 'promotions'],
  [OffersAndPromotionsTopic.rewardsProgress, 'rewards'],
] as const;

export function HelpCentreOffersAndPromotionsScreen() {
  const t = useTranslation();
  const topicOf = useContactTopic();
  // Without chat, the header's hint gives way to the closed notice and the rows receive no
  // onPress, so they stay readable but start nothing.
  const { chat, isChatAvailable } = useContact();

  return (
    <HelpPage title={t('contactService.helpCentre.offersAndPromotions.title')}>
      <ScrollView>
        <ContactUsListHeader
          imageType="promotions"
          title={t('contactService.helpCentre.topicSelect.header')}
          description={t(
            isChatAvailable
              ? 'contactService.helpCentre.offersAndPromotions.hint'
              : 'contactService.helpCentre.enquiry.chatClosed',
          )}
        />
        <View style={styles.list}>
          {ROWS.map(([key, icon]) => (
            <ContactUsListItem
              key={key}
              icon={icon}
              title={topicOf(key).infoText}
              note={t(`contactService.contactCentreTopicDescription.${key}`)}
              onPress={isChatAvailable ? () => chat(topicOf(key)) : undefined}
            />
          ))}
        </View>
      </ScrollView>
    </HelpPage>
  );
}

const styles = StyleSheet.create({ list: { marginTop: 36 } });
