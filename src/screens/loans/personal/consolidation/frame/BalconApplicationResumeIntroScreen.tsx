/*
 * Welcomes back a user whose draft can be resumed and leads on to the employment details.
 * `BalconApplicationStack` picks it as the first route when the draft has passed the preliminary
 * check, so the steps before that check are not shown again. The close button leaves the flow
 * directly, without the exit popup.
 */
import '../texts';
import { StyleSheet, View } from 'react-native';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useLeaveFlow } from '#/core/navigation/useLeaveFlow';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { ConfirmationTemplate } from '#/designKit/confirmationTemplate/ConfirmationTemplate';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { LoanPicture } from '../../../common/steps/LoanPicture';

export function BalconApplicationResumeIntroScreen() {
  const t = useTranslation();
  const leave = useLeaveFlow();
  return (
    <View style={styles.page}>
      <ConfirmationTemplate
        showBackground={false}
        leftCornerButton={{ icon: 'close', 'aria-label': t('common.cta.close'), onPress: leave }}
        childrenStyle={styles.content}
        primaryBtn={{
          label: t('personalLoan.balcon.application.next'),
          // Replacing takes this screen off the stack, so the employment step becomes the first
          // one with nothing behind it. `BalconApplicationTopNavBar` relies on that: it finds a
          // first screen at position 7 of the list, shows a close button and asks before leaving.
          onPress: () => NavigationService.replace(Routes.BalconApplicationEmploymentDetailsScreen),
        }}
      >
        <LoanPicture image="ploanApplicationResume" />
        <Text type="H2MediumBlack" role="heading" textAlign="center">
          {t('personalLoan.balcon.application.resume.intro.title')}
        </Text>
        <Text type="Label1LightGrey700" textAlign="center">
          {t('personalLoan.balcon.application.resume.intro.description')}
        </Text>
      </ConfirmationTemplate>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.Primary.white },
  content: { alignItems: 'center', gap: Spacings.SM, marginTop: Spacings.XXL },
});
