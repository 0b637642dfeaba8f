import { FeatureStack } from '#/core/navigation/FeatureStack';
import { Routes, SwitchRoutes } from '#/core/navigation/routes';
import { useTypedSelector } from '#/core/state/hooks';

export function LoginStack() {
  const hasLanding = useTypedSelector((state) => state.app.showPreLoginMarketingScreen);

  return (
    <FeatureStack
      name={SwitchRoutes.LoginStack}
      initialRouteName={hasLanding ? Routes.PreLoginMarketingScreen : Routes.LoginScreen}
    />
  );
}
