import './texts';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { BrandBackground } from '#/auth/login/BrandBackground';
import { DevLoginButton } from '#/auth/login/devLogin/DevLoginButton';
import { LanguageButton } from '#/auth/login/LanguageButton';
import { FeatureStack } from '#/core/navigation/FeatureStack';
import { Routes, SwitchRoutes } from '#/core/navigation/routes';
import { preloadScreens } from '#/core/navigation/routeTable';
import { setCurrentSwitchRouteWithAnalytics } from '#/core/state/appActions';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { Spacings } from '#/designKit/theme/Spacings';
import { NAV_BAR_HEIGHT } from '#/designKit/theme/Theme';
import { afterPaint } from '#/platform/frame/afterPaint';
import { useCanRebindDevice } from './useCanRebindDevice';
import { WelcomeStories } from './WelcomeStories';

function WelcomeScreen() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const { onPressAlreadyCustomer, isLoading } = useCanRebindDevice();

  useEffect(
    () => void afterPaint().then(() => preloadScreens(SwitchRoutes.DeviceRebindingStack, Routes.DeviceRebindingFlow)),
    [],
  );

  return (
    <BrandBackground>
      <View style={styles.bar}>
        <Illustration imageType="kivLogoWhiteBlue" style={styles.logo} />
        <LanguageButton />
      </View>
      <WelcomeStories />
      <View style={styles.actions} testID="WelcomeActions">
        <Button
          theme="dark"
          label={t('onboarding.welcome.cta.openAccount')}
          onPress={() => dispatch(setCurrentSwitchRouteWithAnalytics(SwitchRoutes.SignupStack))}
        />
        <Button
          theme="dark"
          type="secondary"
          label={t('onboarding.welcome.cta.alreadyCustomer')}
          isLoading={isLoading}
          onPress={onPressAlreadyCustomer}
        />
        <DevLoginButton />
      </View>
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
  logo: { width: 52, height: 28 },
  actions: { gap: Spacings.SM, padding: Spacings.L },
});
