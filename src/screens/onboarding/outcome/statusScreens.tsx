/*
 * Offers plain status pages for an application, all built on StatusPage, which looks up the texts
 * by status and shows a single button. That button logs the customer out unless the page passes a
 * way on. The two pages that do so, for an unavailable sign-up and for success, dispatch
 * checkAuthRoutes and leave the choice of the next page to it.
 */
import './texts';
import { ExplanationPage } from '#/auth/factorPages/ExplanationPage';
import { LanguageButton } from '#/auth/login/LanguageButton';
import { checkAuthRoutes } from '#/auth/session/checkAuthRoutes';
import { logoutCustomer } from '#/auth/session/logoutCustomer';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { setShowOnboardingSuccessScreen } from '#/core/state/appSlice';
import { hasCustomerSessionSelector } from '#/core/state/authSelectors';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { removeItem } from '#/core/storage/storage';
import { useTranslation } from '#/core/texts/useTranslation';
import type { ButtonRecord } from '#/designKit/button/types';
import type { ImageType } from '#/designKit/theme/ImageType';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { usePostOnboardingPolling } from './usePostOnboardingPolling';

type Props = {
  /**
   * The text keys are built from these values, so 'retry' needs both onboarding.status.retry.title
   * and onboarding.status.retry.description.
   */
  status: 'notAvailable' | 'underReview' | 'retry' | 'ineligible' | 'waiting' | 'success';
  picture: ImageType;
  /** Takes the place of logging out. */
  wayOn?: ButtonRecord;
};

function StatusPage({ status, picture, wayOn }: Props) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();

  return (
    <>
      <TopNavBar centerComponent={<LanguageButton theme="light" />} />
      <ExplanationPage
        picture={picture}
        title={t(`onboarding.status.${status}.title`)}
        description={t(`onboarding.status.${status}.description`)}
        primaryBtn={wayOn ?? { label: t('common.logOut'), onPress: () => void dispatch(logoutCustomer()) }}
      />
    </>
  );
}

export function SignupNotAvailableScreen() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  // Someone with a session gets the log-out button. Without one there is nothing to log out of, so
  // the button leads back instead.
  const isApplicant = useTypedSelector(hasCustomerSessionSelector);

  const goBack = () => dispatch(checkAuthRoutes());
  // The back handler does the same as the button on screen and is switched off when that button
  // logs out.
  useBackHandler({ backHandler: goBack, isDisabled: isApplicant });

  return (
    <StatusPage
      status="notAvailable"
      picture="comingSoon"
      wayOn={isApplicant ? undefined : { label: t('common.back'), onPress: goBack }}
    />
  );
}

/**
 * These three have fixed content and start no polling.
 */
export const OnboardingUnderReviewScreen = () => <StatusPage status="underReview" picture="waiting2" />;
export const OnboardingRetryApplicationScreen = () => <StatusPage status="retry" picture="camera" />;
export const OnboardingIneligibleEnd = () => <StatusPage status="ineligible" picture="sorry" />;

export function OnboardingWaitingScreen() {
  // This page polls, unlike the three above, so the wait can end without a tap.
  usePostOnboardingPolling();
  return <StatusPage status="waiting" picture="waiting2" />;
}

export function OnboardingSuccessScreen() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();

  // The flag is lowered before the routes are checked, so that the check sees the success screen
  // as done. Removing the mark from storage is started first but not awaited, so the tap takes
  // effect without waiting for it.
  function enter() {
    void removeItem(AsyncStorageKeys.SHOW_ONBOARDING_SUCCESS_SCREEN);
    dispatch(setShowOnboardingSuccessScreen(false));
    dispatch(checkAuthRoutes());
  }

  return <StatusPage status="success" picture="success" wayOn={{ label: t('common.continue'), onPress: enter }} />;
}
