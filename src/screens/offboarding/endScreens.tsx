import './texts';
import { checkAuthRoutes } from '#/auth/session/checkAuthRoutes';
import { SuccessScreen } from '#/components/successScreen/SuccessScreen';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { ConfirmationTemplate } from '#/designKit/confirmationTemplate/ConfirmationTemplate';

export function OffboardingSuccessScreen() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  useBackHandler();

  return (
    <ConfirmationTemplate
      headerDisplay={{
        title: t('offboarding.successful.title'),
        description: t('offboarding.successful.description'),
        iconName: 'tick',
      }}
      isFooterBlurred={false}
      primaryBtn={{ label: t('offboarding.successful.cta'), onPress: () => dispatch(checkAuthRoutes()) }}
    />
  );
}

export function OffboardingWelcomeBackScreen() {
  const t = useTranslation();
  useBackHandler();

  return (
    <SuccessScreen
      animate
      image="welcomeBack"
      title={t('offboarding.welcomeBack.title')}
      subtitle={t('offboarding.welcomeBack.description')}
      primaryBtn={{ label: t('offboarding.welcomeBack.cta'), onPress: () => NavigationService.popTo(Routes.Dashboard) }}
    />
  );
}
