import { StyleSheet, View } from 'react-native';
import { Callout } from '#/components/callout/Callout';
import { OnboardingScreens } from '#/core/analytics/AnalyticsScreen';
import { NavigationService } from '#/core/navigation/NavigationService';
import { NavigationAnimation } from '#/core/navigation/navigationAnimation';
import { Routes } from '#/core/navigation/routes';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { TextLink } from '#/designKit/textLink/TextLink';
import { Spacings } from '#/designKit/theme/Spacings';
import { useImages } from '#/designKit/theme/useImages';
import { OnboardingDescription } from '#/designKit/userInputTemplate/templateTexts';
import { useIsStepBusy } from '../../flow/useIsStepBusy';
import { CheckboxCard } from '../frame/CheckboxCard';
import { QuestionStep } from '../frame/QuestionStep';
import { useCheckboxInput } from '../frame/useCheckboxInput';
import { useOnboardingScreenStartView } from '../frame/useOnboardingScreenStartView';
import { withAnswers } from '../frame/withAnswers';
import { allowedChannels, CHANNEL_ICONS } from './marketingChannels';
import { submitMarketingPermissions } from './preferenceActions';
import './texts';

const openStatement = () =>
  NavigationService.navigateWithParams(Routes.PICSStack, {
    screen: 'PICSHome',
    params: { backIcon: 'close', navAnimation: NavigationAnimation.FromBottom },
  });

function Description({ isDisabled }: { isDisabled: boolean }) {
  const t = useTranslation();
  useOnboardingScreenStartView(OnboardingScreens.OnboardingMarketingConsent);
  return (
    <OnboardingDescription>
      {t('onboarding.marketingUpdate.description.firstPart')}
      <TextLink
        text={t('onboarding.marketingUpdate.description.link')}
        onPress={openStatement}
        isDisabled={isDisabled}
        testID="picsLink"
      />
      {t('onboarding.marketingUpdate.description.secondPart')}
    </OnboardingDescription>
  );
}

function ChecklistItem({ text }: { text: string }) {
  return (
    <View style={styles.item}>
      <Icon name="tick" size={Spacings.M} color={Colors.Primary.brand} />
      <View style={styles.itemText}>
        <Text type="Label2LightGrey700">{text}</Text>
      </View>
    </View>
  );
}

export const MarketingPermissions = withAnswers(function MarketingPermissionsForm({ applicant }) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const isDisabled = useIsStepBusy();
  const images = useImages();
  const { selected, checkboxes } = useCheckboxInput(
    CHANNEL_ICONS,
    allowedChannels(applicant.preferences.marketingConsents),
    (channel) => t(`onboarding.marketingUpdate.${channel}`),
  );
  const consents = {
    push: selected.includes('push'),
    email: selected.includes('email'),
    sms: selected.includes('sms'),
    phoneCalls: selected.includes('phoneCalls'),
    directMail: selected.includes('directMail'),
  };

  return (
    <QuestionStep
      title={t('onboarding.marketingUpdate.title')}
      description={<Description isDisabled={isDisabled} />}
      onSubmit={() => dispatch(submitMarketingPermissions(consents))}
    >
      <CheckboxCard checkboxes={checkboxes} isDisabled={isDisabled} />
      <Callout
        imageSrc={images?.getImage('promotions')}
        imageStyle={styles.picture}
        childrenContainerStyle={styles.list}
      >
        <ChecklistItem text={t('onboarding.marketingUpdate.checklist.rates')} />
        <ChecklistItem text={t('onboarding.marketingUpdate.checklist.rewards')} />
        <ChecklistItem text={t('onboarding.marketingUpdate.checklist.optOut')} />
      </Callout>
    </QuestionStep>
  );
});

const styles = StyleSheet.create({
  picture: { width: 120, height: 120 },
  list: { justifyContent: 'center', gap: Spacings.S, padding: Spacings.S },
  item: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S },
  itemText: { flex: 1 },
});
