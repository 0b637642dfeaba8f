/*
 * Shows the full-page requests to update or verify the email address. Both lead into the same edit
 * flow, which is told the route to return to. ForceEmailVerification is the routed form and hands
 * its params to PureForceEmailVerification, which needs no route and can therefore be rendered
 * inside another screen.
 */
import { NavigationService } from '#/core/navigation/NavigationService';
import { type RouteName, Routes, type ScreenProps } from '#/core/navigation/routes';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import type { TextKey } from '#/core/texts/defineTexts';
import { useTranslation } from '#/core/texts/useTranslation';
import { ForceUpdateTemplate } from './ForceUpdateTemplate';
import { useLogOutButton } from './useLogOutButton';
import './texts';

export type EmailVerificationOptions = {
  /** False where the screen stands in for the dashboard, true where a feature asks and the customer may go back. */
  isDismissible: boolean;
  /** Where the customer returns to once the address is verified. */
  entryRoute?: RouteName;
  /**
   * Lets a feature give its own reason for asking; the general description is used if it is left
   * out.
   */
  descriptionKey?: TextKey;
  /**
   * Used only when the page is dismissible, as the log-out button has a label of its own.
   */
  backButtonLabelKey?: TextKey;
};

function editEmail(entryRoute: RouteName) {
  NavigationService.navigateWithParams(Routes.EditEmailStack, { screen: 'EditEmail', params: { entryRoute } });
}

/**
 * There is no way back from here: the choice is to update the address or to log out.
 */
export function ForceUpdateEmail() {
  const t = useTranslation();
  const logOut = useLogOutButton();

  return (
    <ForceUpdateTemplate
      image="email"
      title={t('settings.forceUpdateEmail.title')}
      description={t('settings.forceUpdateEmail.description')}
      primaryBtn={{ label: t('settings.forceUpdateEmail.cta.update'), onPress: () => editEmail(Routes.Dashboard) }}
      tertiaryBtn={logOut}
    />
  );
}

export function PureForceEmailVerification({
  isDismissible,
  entryRoute = Routes.Dashboard,
  descriptionKey = 'settings.forceEmailVerification.description',
  backButtonLabelKey = 'common.back',
}: EmailVerificationOptions) {
  const t = useTranslation();
  // Called even when the page is dismissible, because a hook may not be conditional.
  const logOut = useLogOutButton();

  return (
    <ForceUpdateTemplate
      image="email"
      title={t('settings.forceEmailVerification.title')}
      description={t(descriptionKey)}
      primaryBtn={{ label: t('settings.forceEmailVerification.cta.verify'), onPress: () => editEmail(entryRoute) }}
      tertiaryBtn={isDismissible ? { label: t(backButtonLabelKey), onPress: NavigationService.goBack } : logOut}
    />
  );
}

export function ForceEmailVerification({ route: { params } }: ScreenProps<'ForceEmailVerification'>) {
  // The back handler is switched off where the customer may leave, and active where the page is
  // compulsory.
  useBackHandler({ isDisabled: params.isDismissible });
  return <PureForceEmailVerification {...params} />;
}
