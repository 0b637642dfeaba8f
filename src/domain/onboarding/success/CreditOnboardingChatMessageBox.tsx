import '#/domain/service/texts';
import './texts';
import { StyleSheet } from 'react-native';
import { translateWithJsx } from '#/components/inlineText/translateWithJsx';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { InsightsBubble } from '#/designKit/insightsBox/InsightsBubble';
import { Text } from '#/designKit/text/Text';
import { TextLink } from '#/designKit/textLink/TextLink';
import { ContactMethods } from '#/domain/service/ContactMethods';

export function CreditOnboardingChatMessageBox({ isVisible }: { isVisible: boolean }) {
  const t = useTranslation();

  const openChat = () =>
    NavigationService.navigateWithParams(Routes.ContactUsTopicSelect, {
      navTitle: t('contactService.helpCentre.enquiry.chatWithUs'),
      headerDescription: t('contactService.helpCentre.topicSelect.header'),
      method: ContactMethods.Chat,
    });
  const chatLink = (
    <TextLink
      type="Label2MediumGrey700"
      text={t('lending.creditApplication.success.infoBox.chatLink')}
      onPress={openChat}
    />
  );

  return (
    <InsightsBubble
      isVisible={isVisible}
      hasPointer
      pointerPosition="top"
      bubbleStyle={styles.white}
      arrowStyle={styles.white}
      title={
        <Text type="Label2LightGrey700">
          {translateWithJsx(t('lending.creditApplication.success.infoBox.creditLimitChatContact'), { chatLink })}
        </Text>
      }
    />
  );
}

const styles = StyleSheet.create({ white: { backgroundColor: Colors.Primary.white } });
