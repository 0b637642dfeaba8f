import { shouldShowSetPasscodeReminder } from '#/auth/selfie/devicePasscodeReminder';
import { checkAuthRoutes } from '#/auth/session/checkAuthRoutes';
import { EventTaggingAttributeName } from '#/core/analytics/EventTaggingAttributeName';
import { Tagger } from '#/core/analytics/Tagger';
import { isGlobalFeatureFlagEnabled } from '#/core/flags/isGlobalFeatureFlagEnabled';
import { IdDocumentType, OnboardingJourneyType } from '#/core/graphql/schema.generated';
import { LocalNotificationId, LocalNotificationService } from '#/core/localNotifications/LocalNotificationService';
import { Routes, SwitchRoutes } from '#/core/navigation/routes';
import { preloadScreens } from '#/core/navigation/routeTable';
import { setCurrentSwitchRouteWithAnalytics } from '#/core/state/appActions';
import type { AppThunk } from '#/core/state/types';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import { getOnboardingJourneyConfig } from '#/domain/onboarding/journeys';
import {
  setOnboardingIdDocumentType,
  setOnboardingJourneyType,
  setOnboardingState,
} from '#/domain/onboarding/onboardingSlice';
import { onboardingTaggings } from '#/domain/onboarding/onboardingTaggings';

/** What a press on one of the open-account buttons does first. False when the phone should get a screen lock. */
export const prepareRegistration =
  (journeyType: OnboardingJourneyType | undefined, t: TranslationFunction): AppThunk<Promise<boolean>> =>
  async (_, getState) => {
    Tagger.track(onboardingTaggings[journeyType ? 'HK_OPEN_ACCOUNT' : 'CN_OPEN_ACCOUNT'], {
      [EventTaggingAttributeName.EntryPoint]: 'WELCOME_SCREEN',
      [EventTaggingAttributeName.Flow]: journeyType === OnboardingJourneyType.Loan ? 'LOAN' : 'DEFAULT',
    });
    if (isGlobalFeatureFlagEnabled(getState(), 'enable_timer_notification')) {
      await LocalNotificationService.schedule(LocalNotificationId.RESUME_ONBOARDING_NOTIFICATION, t);
    }
    await preloadScreens(SwitchRoutes.SignupStack, Routes.OnboardingIdDocumentTypesScreen);
    return !(await shouldShowSetPasscodeReminder());
  };

export const startOnboarding =
  (journeyType?: OnboardingJourneyType): AppThunk =>
  (dispatch, getState) => {
    if (getState().auth.customerId) return dispatch(checkAuthRoutes());

    if (journeyType) {
      const { initialState } = getOnboardingJourneyConfig(journeyType, IdDocumentType.Hkid);
      dispatch(setOnboardingJourneyType(journeyType));
      dispatch(setOnboardingIdDocumentType(IdDocumentType.Hkid));
      dispatch(setOnboardingState(initialState, []));
    }
    dispatch(setCurrentSwitchRouteWithAnalytics(SwitchRoutes.SignupStack));
  };
