/*
 * Renders the page behind a help enquiry and picks its body from the type in the route: a topic
 * list for general, a line of advice for somethingIsWrong. Other types leave the content area
 * empty. The contact view below is drawn for each type and is handed that same type.
 */
import '../helpCentreTexts';
import { StyleSheet, View } from 'react-native';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes, type ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { EnquiryCategory } from '#/domain/service/EnquiryCategory';
import { HelpPage } from '../../HelpPage';
import { FaqView } from '../FaqView';
import { EnquiryBottomContactView } from './EnquiryBottomContactView';

/**
 * The topic's own fields are spread first, so enquiryCategory ends up as general whatever the
 * topic carries. FaqListScreenV2 then passes it on to its contact view.
 */
function GeneralEnquiryView() {
  return (
    <FaqView
      shouldHideHotline
      onTopicPress={(topic) =>
        NavigationService.navigateWithParams(Routes.FaqListV2, { ...topic, enquiryCategory: EnquiryCategory.general })
      }
    />
  );
}

export function EnquiryScreen({ route }: ScreenProps<'Enquiry'>) {
  const t = useTranslation();
  const { title, type } = route.params;

  return (
    <HelpPage title={title}>
      <View style={styles.content}>
        {type === EnquiryCategory.general && <GeneralEnquiryView />}
        {type === EnquiryCategory.somethingIsWrong && (
          <View style={styles.advice}>
            <Text type="H3LightGrey700" textAlign="center" mx="L">
              {t('contactService.helpCentre.enquiry.howToContact')}
            </Text>
          </View>
        )}
      </View>
      <EnquiryBottomContactView type={type} />
    </HelpPage>
  );
}

const styles = StyleSheet.create({ content: { flex: 1 }, advice: { marginTop: 36 } });
