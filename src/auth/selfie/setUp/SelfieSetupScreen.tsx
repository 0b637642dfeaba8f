import './texts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { animations } from '#/assets/animations/animations';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { SupportedLanguages } from '#/core/texts/languages';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { ConfirmationTemplate } from '#/designKit/confirmationTemplate/ConfirmationTemplate';
import { LottieAnimation } from '#/designKit/lottie/LottieAnimation';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { captureSelfieForAdos } from './captureSelfieForAdos';
import { PersonalInformationStatement } from './PersonalInformationStatement';

/** What the animation says, in pictures of words. */
const STEPS = ['frame', 'holdStill', 'done'] as const;

export function SelfieSetupScreen() {
  const t = useTranslation();
  const locale = useLocale();
  const [isCapturing, setIsCapturing] = useState(false);
  const [isDone, setIsDone] = useState(false);

  useBackHandler({ isDisabled: !isCapturing });

  function start() {
    setIsCapturing(true);
    void captureSelfieForAdos(() => setIsDone(true)).finally(() => setIsCapturing(false));
  }

  if (isDone) {
    return (
      <ConfirmationTemplate
        headerDisplay={{
          iconName: 'tick',
          title: t('settings.selfieSetup.done.title'),
          description: t('settings.selfieSetup.done.description'),
        }}
        primaryBtn={{ label: t('common.cta.done'), onPress: NavigationService.goBack }}
      />
    );
  }

  return (
    <View style={styles.screen}>
      <TopNavBar
        leftComponent={{ icon: 'chevronBack', isDisabled: isCapturing, onPress: NavigationService.goBack }}
        centerComponent={t('settings.selfieSetup.name')}
      />
      <UserInputTemplate
        title={t('settings.selfieSetup.title')}
        description={t('settings.selfieSetup.description')}
        footerChildren={
          <>
            <Button label={t('settings.selfieSetup.start')} isLoading={isCapturing} mb="SM" onPress={start} />
            <PersonalInformationStatement isDisabled={isCapturing} />
          </>
        }
      >
        <LottieAnimation
          source={locale === SupportedLanguages.ZhHant ? animations.selfieGuideZh : animations.selfieGuideEn}
          isLooping
          aria-label={STEPS.map((step) => t(`settings.selfieSetup.guide.${step}`)).join(', ')}
          style={styles.guide}
        />
      </UserInputTemplate>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.Primary.white },
  guide: { flex: 1, minHeight: 240 },
});
