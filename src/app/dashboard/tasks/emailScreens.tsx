import { useLogOutButton } from '#/auth/session/useLogOutButton';
import { NavigationService } from '#/core/navigation/NavigationService';
import { type RouteName, Routes, type ScreenProps } from '#/core/navigation/routes';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import type { TextKey } from '#/core/texts/defineTexts';
import { useTranslation } from '#/core/texts/useTranslation';
import { ForceUpdateTemplate } from './ForceUpdateTemplate';
import './texts';

export type EmailVerificationOptions = {
  /** False where the screen stands in for the dashboard, true where a feature asks and the customer may go back. */
  isDismissible: boolean;
  /** Where the customer returns to once the address is verified. */
  entryRoute?: RouteName;
  /** Leaves the caller's screens as they are, instead of unwinding them to `entryRoute`, which may lie in a flow. */
  forceResetStateDisabled?: boolean;
  descriptionKey?: TextKey;
  backButtonLabelKey?: TextKey;
};

function editEmail(entryRoute: RouteName) {
  NavigationService.navigateWithParams(Routes.EditEmailStack, { screen: 'EditEmail', params: { entryRoute } });
}

/** The edit takes this screen's place, and so ends on the very screen that asked for it. */
const editEmailInPlace = () => NavigationService.replace(Routes.EditEmailStack, { screen: 'EditEmail' });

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
  forceResetStateDisabled = false,
  descriptionKey = 'settings.forceEmailVerification.description',
  backButtonLabelKey = 'common.back',
}: EmailVerificationOptions) {
  const t = useTranslation();
  const logOut = useLogOutButton();
  // A screen that cannot be dismissed has to stay under the edit, or giving up the edit would get past it.
  const verify = forceResetStateDisabled && isDismissible ? editEmailInPlace : () => editEmail(entryRoute);

  return (
    <ForceUpdateTemplate
      image="email"
      title={t('settings.forceEmailVerification.title')}
      description={t(descriptionKey)}
      primaryBtn={{ label: t('settings.forceEmailVerification.cta.verify'), onPress: verify }}
      tertiaryBtn={isDismissible ? { label: t(backButtonLabelKey), onPress: NavigationService.goBack } : logOut}
    />
  );
}

export function ForceEmailVerification({ route: { params } }: ScreenProps<'ForceEmailVerification'>) {
  useBackHandler({ isDisabled: params.isDismissible });
  return <PureForceEmailVerification {...params} />;
}
