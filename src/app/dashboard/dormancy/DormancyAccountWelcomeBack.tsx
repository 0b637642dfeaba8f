/*
 * Full-page notice for a customer whose account is paused, with two ways on: check the personal
 * details or log out.
 */
import './texts';
import { useLogOutButton } from '#/auth/session/useLogOutButton';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { ForceUpdateTemplate } from '../tasks/ForceUpdateTemplate';

export function DormancyAccountWelcomeBack() {
  const t = useTranslation();
  const logOut = useLogOutButton();
  // The confirmation page lies in a nested stack, so the stack is the target and the page goes
  // along as `screen`.
  const review = () =>
    NavigationService.navigateWithParams(Routes.DormancyAccountStack, { screen: 'UpdatePersonalDetailsConfirmation' });

  return (
    <ForceUpdateTemplate
      image="welcomeBack"
      title={t('dashboard.dormancy.title')}
      description={t('dashboard.dormancy.description')}
      primaryBtn={{ label: t('dashboard.dormancy.cta'), onPress: review }}
      tertiaryBtn={logOut}
    />
  );
}
