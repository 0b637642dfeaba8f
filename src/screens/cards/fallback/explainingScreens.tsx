import { StyleSheet } from 'react-native';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { SafeLinearGradient } from '#/designKit/theme/SafeLinearGradient';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { CardPage } from '../CardPage';
import { ReminderList } from '../ReminderList';
import './texts';

const GRADIENT_COLORS = [Colors.Primary.white, Colors.Supporting.lightGreen] as const;

const STEPS = [
  ['credit', 'cards.cardSetting.card.authFallback.howItWorks.credit'],
  ['wallet', 'cards.cardSetting.card.authFallback.howItWorks.main'],
  ['filter', 'cards.cardSetting.card.authFallback.howItWorks.limits'],
] as const;

export function AuthFallbackIntroScreen() {
  const t = useTranslation();
  return (
    <SafeLinearGradient colors={GRADIENT_COLORS} style={styles.fill}>
      <TopNavBar isTransparent leftComponent={BackButtonProps} />
      <UserInputTemplate
        centerVertically
        isFooterBlurred={false}
        backgroundColor={Colors.Primary.transparent}
        imageComponent={<Illustration imageType="overLimitSpend" />}
        subtitle={t('cards.cardSetting.card.authFallback.intro.title')}
        description={t('cards.cardSetting.card.authFallback.intro.description')}
        primaryBtn={{
          label: t('cards.cardSetting.card.authFallback.intro.start'),
          onPress: () => NavigationService.navigateWithParams(Routes.AuthFallbackSetting),
        }}
        tertiaryBtn={{
          label: t('cards.cardSetting.card.authFallback.howItWorks.title'),
          onPress: () => NavigationService.navigateWithParams(Routes.AuthFallbackHowItWorks),
        }}
      />
    </SafeLinearGradient>
  );
}

export function AuthFallbackHowItWorksScreen() {
  const t = useTranslation();
  return (
    <CardPage title={t('cards.cardSetting.card.authFallback.howItWorks.title')}>
      <UserInputTemplate
        backgroundColor={Colors.Supporting.background}
        isFooterBlurred={false}
        imageComponent={<Illustration imageType="overLimitSpend" />}
        primaryBtn={{ label: t('common.cta.gotIt'), onPress: NavigationService.goBack }}
      >
        <ReminderList items={STEPS} />
      </UserInputTemplate>
    </CardPage>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
