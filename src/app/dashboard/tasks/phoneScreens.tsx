import { useLogOutButton } from '#/auth/session/useLogOutButton';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { ForceUpdateTemplate } from './ForceUpdateTemplate';
import './texts';

function editPhoneNumber() {
  NavigationService.navigateWithParams(Routes.EditPhoneNumberStack, {
    screen: 'EditPhoneNumber',
    params: { entryRoute: Routes.Dashboard },
  });
}

export function ForceUpdatePhoneNumber() {
  const t = useTranslation();
  const logOut = useLogOutButton();

  return (
    <ForceUpdateTemplate
      image="mobileVerification"
      title={t('settings.forceUpdatePhoneNumber.title')}
      description={t('settings.forceUpdatePhoneNumber.description')}
      primaryBtn={{ label: t('settings.forceUpdatePhoneNumber.cta.update'), onPress: editPhoneNumber }}
      tertiaryBtn={logOut}
    />
  );
}

export function ForcePhoneNumberVerification() {
  const t = useTranslation();
  const logOut = useLogOutButton();

  return (
    <ForceUpdateTemplate
      image="mobileVerification"
      title={t('settings.forcePhoneNumberVerification.title')}
      description={t('settings.forcePhoneNumberVerification.description')}
      primaryBtn={{ label: t('settings.forcePhoneNumberVerification.cta.verify'), onPress: editPhoneNumber }}
      tertiaryBtn={logOut}
    />
  );
}
