import './texts';
import { lazy, Suspense, useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BrandBackground } from '#/auth/login/BrandBackground';
import { DevLoginButton } from '#/auth/login/devLogin/DevLoginButton';
import { LanguageButton } from '#/auth/login/LanguageButton';
import { OnboardingJourneyType } from '#/core/graphql/schema.generated';
import { FeatureStack } from '#/core/navigation/FeatureStack';
import { Routes, SwitchRoutes } from '#/core/navigation/routes';
import { preloadScreens } from '#/core/navigation/routeTable';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { KivLogo } from '#/designKit/logo/KivLogo';
import { Spacings } from '#/designKit/theme/Spacings';
import { NAV_BAR_HEIGHT } from '#/designKit/theme/Theme';
import { useInert } from '#/platform/overlay/useInert';
import { isMcvEnabledSelector } from '../selectors';
import { useCanRebindDevice } from './useCanRebindDevice';
import { useOnPressRegister } from './useOnPressRegister';
import { useWelcomeEntry } from './useWelcomeEntry';
import { WelcomeStories } from './WelcomeStories';

const PasscodeReminderPopupAlert = lazy(async () => ({
  default: (await import('#/auth/selfie/PasscodeReminderPopupAlert')).PasscodeReminderPopupAlert,
}));

function WelcomeScreen() {
  const t = useTranslation();
  const isAppInitialized = useTypedSelector((state) => state.app.isAppInitialized);
  const isMcvEnabled = useTypedSelector(isMcvEnabledSelector);
  const { onPressRegister, isPasscodeReminderVisible, closePasscodeReminder, startOnboarding } = useOnPressRegister();
  const signUp = useWelcomeEntry(() => onPressRegister(OnboardingJourneyType.Default));
  const withLoan = useWelcomeEntry(() => onPressRegister(OnboardingJourneyType.Loan));
  const fromMainland = useWelcomeEntry(() => onPressRegister());
  const { onPressAlreadyCustomer, isLoading } = useCanRebindDevice();
  const mainlandRef = useInert(!isMcvEnabled);

  useEffect(() => {
    if (isAppInitialized) void preloadScreens(SwitchRoutes.DeviceRebindingStack, Routes.DeviceRebindingFlow);
  }, [isAppInitialized]);

  return (
    <BrandBackground>
      <View style={styles.bar}>
        <KivLogo aria-hidden style={styles.logo} />
        <LanguageButton />
      </View>
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content}>
        <WelcomeStories />
        <View style={styles.actions} testID="WelcomeActions">
          <Button theme="dark" label={t('onboarding.welcome.cta.openAccount')} {...signUp} />
          <Button
            theme="dark"
            type="secondary"
            label={t('onboarding.welcome.cta.alreadyCustomer')}
            isLoading={isLoading}
            onPress={onPressAlreadyCustomer}
          />
          <View style={styles.otherWays}>
            <Button theme="dark" type="tertiary" size="SM" label={t('onboarding.welcome.cta.withLoan')} {...withLoan} />
            {/* Until the flags are known it only keeps its room, so that it moves no other button. */}
            {(isMcvEnabled || !isAppInitialized) && (
              <View ref={mainlandRef} aria-hidden={!isMcvEnabled} style={!isMcvEnabled && styles.unseen}>
                <Button
                  theme="dark"
                  type="tertiary"
                  size="SM"
                  label={t('onboarding.welcome.cta.mainland')}
                  {...fromMainland}
                />
              </View>
            )}
          </View>
          <DevLoginButton />
        </View>
      </ScrollView>
      <Suspense>
        {isPasscodeReminderVisible !== undefined && (
          <PasscodeReminderPopupAlert
            isOpen={isPasscodeReminderVisible}
            onClose={closePasscodeReminder}
            onPressLater={() => void startOnboarding()}
          />
        )}
      </Suspense>
    </BrandBackground>
  );
}

export function WelcomeStack() {
  return <FeatureStack name={SwitchRoutes.Welcome} home={WelcomeScreen} />;
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: NAV_BAR_HEIGHT,
    marginTop: Spacings.S,
    paddingHorizontal: Spacings.L,
  },
  content: { flexGrow: 1 },
  logo: { width: 52, height: 28 },
  otherWays: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  unseen: { opacity: 0, pointerEvents: 'none' },
  actions: { gap: Spacings.SM, padding: Spacings.L },
});
