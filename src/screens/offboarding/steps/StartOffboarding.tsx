import '../texts';
import { StyleSheet, View } from 'react-native';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { IconCircle } from '#/designKit/iconButton/IconCircle';
import { SidewaysScrollView } from '#/designKit/sidewaysScroll/SidewaysScrollView';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { OffboardingStep } from '#/domain/offboarding/OffboardingStep';
import { setNextOffboardingStep } from '#/domain/offboarding/stepActions';
import { OffboardingStepContainer } from './OffboardingStepContainer';

const SUGGESTIONS = [
  { name: 'help', icon: 'headset', open: () => NavigationService.navigateWithParams(Routes.HelpCentreV2) },
  {
    name: 'marketing',
    icon: 'promotions',
    open: () => NavigationService.navigateWithParams(Routes.SettingsMarketingConsent),
  },
  {
    name: 'security',
    icon: 'security',
    open: () => NavigationService.navigateWithParams(Routes.PaymentFeatureSetting),
  },
] as const;

export function StartOffboarding() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();

  return (
    <OffboardingStepContainer
      subtitle={t('offboarding.start.title')}
      description={t('offboarding.start.description')}
      primaryBtn={{
        label: t('common.cta.continue'),
        onPress: () => dispatch(setNextOffboardingStep(OffboardingStep.MISSING_OUT)),
      }}
      tertiaryBtn={{ label: t('offboarding.keep'), onPress: NavigationService.goBack }}
      image="generalGoodbye"
    >
      <OffboardingSuggestions />
    </OffboardingStepContainer>
  );
}

function OffboardingSuggestions() {
  const t = useTranslation();
  const badge = useDimensions().selectOnScreenHeightSize({ LARGE: 80, MEDIUM: 60, SMALL: 40 });

  return (
    <SidewaysScrollView style={styles.strip} contentContainerStyle={styles.cards}>
      {SUGGESTIONS.map(({ name, icon, open }) => (
        <View key={name} style={styles.card}>
          <IconCircle icon={icon} size={badge / 2} padding={badge / 4} backgroundColor={Colors.Primary.black} />
          <Text type="Label1MediumBlack" textAlign="center">
            {t(`offboarding.suggestion.${name}`)}
          </Text>
          <Button size="SM" type="secondary" label={t(`offboarding.suggestion.${name}.cta`)} onPress={open} />
        </View>
      ))}
    </SidewaysScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { marginHorizontal: -Spacings.L },
  cards: { gap: Spacings.SM, paddingHorizontal: Spacings.L },
  card: {
    width: 215,
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacings.S,
    padding: Spacings.M,
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Supporting.background,
  },
});
