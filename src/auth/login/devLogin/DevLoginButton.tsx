import '../texts';
import { config, IS_DEVELOPMENT_BUILD } from '#/core/config/config';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';

export function DevLoginButton() {
  const t = useTranslation();
  if (!IS_DEVELOPMENT_BUILD || !config.enableKeycloak) return null;

  return (
    <Button
      type="tertiary"
      size="SM"
      theme="dark"
      label={t('login.devLogin.title')}
      onPress={() => NavigationService.navigateWithParams(Routes.DevLogin)}
    />
  );
}
