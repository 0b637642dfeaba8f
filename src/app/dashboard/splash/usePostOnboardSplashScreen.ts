/*
 * Finds the splash screen for a customer who has just joined with a referral code. Three
 * conditions come in turn: onboarding has just finished, editors have named a screen, and the code
 * turns out to be a referral one. Only then is the entry queried.
 */
import { checkVersionCompatibilityWithVersionInfo } from '#/core/appVersion/versionRules';
import { useTypedSelector } from '#/core/state/hooks';
import { useBannerVariables } from '#/domain/content/banners/useBannerVariables';
import { useOnboardingCode } from '#/domain/rewards/invitation/invitationCode';
import { mapToSplashScreen } from './SplashScreenContent';
import { useGetSplashScreenQuery } from './splash.generated';
import { useMgmSplashId } from './useMgmSplashId';

/** For a customer who has just joined with a friend's code. */
export function usePostOnboardSplashScreen() {
  const id = useMgmSplashId();
  const hasJustJoined = useTypedSelector(({ onboarding }) => onboarding.wasFinishPostOnboardingAlreadyCalled);
  const isSkipped = !hasJustJoined || !id;
  const code = useOnboardingCode(isSkipped);
  const { data, loading, error } = useGetSplashScreenQuery({
    variables: { ...useBannerVariables(), id },
    skip: isSkipped || !code.isCodeMgm,
  });
  // No entry, or one that does not suit this app version, gives undefined, and the rotation then
  // falls back to its own candidate.
  const entry = data?.contentfulDashboardSplashScreenCollection?.items[0];
  return {
    postOnboardingSplash:
      entry && checkVersionCompatibilityWithVersionInfo(entry) ? mapToSplashScreen(entry) : undefined,
    isLoading: code.isLoading || loading,
    error: Boolean(code.error ?? error),
  };
}
