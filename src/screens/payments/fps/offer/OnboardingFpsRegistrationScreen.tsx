/*
 * Puts the offer to register for FPS on a screen of its own. `useFpsOffer` supplies the content
 * and the main button, and a finished registration and "Not now" both leave through `goOn`.
 */
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { useFpsOffer } from './useFpsOffer';

export function OnboardingFpsRegistrationScreen({ route }: ScreenProps<'OnboardingFpsRegistrationScreen'>) {
  const t = useTranslation();
  // A route opened without `params` or `onDone` goes back one screen instead.
  const goOn = () => (route.params?.onDone ?? NavigationService.goBack)();
  const { content, primaryBtn } = useFpsOffer(goOn);

  // "Not now" is disabled while a registration runs, so `goOn` isn't called by a press and then
  // again on success.
  return (
    <>
      <TopNavBar />
      <UserInputTemplate
        useDefaultVerticalPadding={false}
        primaryBtn={primaryBtn}
        tertiaryBtn={{ label: t('common.notNow'), isDisabled: primaryBtn.isLoading, onPress: goOn }}
      >
        {content}
      </UserInputTemplate>
    </>
  );
}
