/*
 * Lets the customer pick one topic of a sales category and start a chat about it. The category in
 * the route sets the title, the topics on offer and whether the loan descriptions follow. The pick
 * is held in state until the button hands it to chat; when chat is unavailable, the page still
 * opens but says so and disables the button.
 */
import '#/domain/service/texts';
import '../../chat/texts';
import '../helpCentreTexts';
import '#/auth/videoVerification/texts';
import { useState } from 'react';
import type { ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import type { ContactTopic } from '../../chat/state/topics';
import { HelpPage } from '../../HelpPage';
import { useContactTopic } from '../../useContactTopic';
import { ContactUsTopicInput } from '../contact/ContactUsTopicInput';
import { useContact } from '../contact/useContact';
import { ContactCategory, LoanSalesTopic, OffersAndPromotionsTopic } from './contactCategories';
import { LoanSalesListView } from './LoanSalesListView';

export function HelpCentreContactScreen({ route }: ScreenProps<'HelpCentreContact'>) {
  const { category } = route.params;
  const t = useTranslation();
  const topicOf = useContactTopic();
  const { chat, isChatAvailable } = useContact();
  // Undefined until the first pick, which keeps the button disabled even while chat is available.
  const [topic, setTopic] = useState<ContactTopic>();
  const isAboutLoans = category === ContactCategory.loanSales;
  // Keys come in the order they are declared, and that is the order of the choices. Any category
  // other than loanSales gets the offers topics.
  const keys = Object.keys(isAboutLoans ? LoanSalesTopic : OffersAndPromotionsTopic);

  return (
    <HelpPage title={t(`contactService.helpCentre.${category}.title`)} hasOwnFooter>
      <UserInputTemplate
        title={t('contactService.helpCentre.topicSelect.header')}
        description={isChatAvailable ? undefined : t('contactService.helpCentre.enquiry.chatClosed')}
        primaryBtn={{
          label: t('contactService.helpCentre.enquiry.chatWithUs'),
          isDisabled: !topic || !isChatAvailable,
          onPress: () => chat(topic),
        }}
      >
        <ContactUsTopicInput topics={keys.map(topicOf)} value={topic} onChange={setTopic} />
        {isAboutLoans && <LoanSalesListView />}
      </UserInputTemplate>
    </HelpPage>
  );
}
