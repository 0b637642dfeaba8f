import type { Feature } from '#/core/features/feature';
import { onboardingReducer } from '#/store/onboarding/onboardingSlice';
import { restoreMcvSwitch } from '#/store/onboarding/restoreMcvSwitch';

const loadStatusScreens = () => import('./outcome/statusScreens');

export const onboardingFeature: Feature = {
  name: 'onboarding',
  reducers: { onboarding: onboardingReducer },
  onStartUp: async () => restoreMcvSwitch(),
  onLogout: async () => restoreMcvSwitch(),
  links: { mcv: async () => (await import('./links/enableMcvViaDeeplink')).enableMcvViaDeeplink },
  stacks: {
    Welcome: async () => (await import('./flow/WelcomeScreen')).WelcomeStack,
    SignupStack: async () => (await loadStatusScreens()).SignupNotAvailableScreen,
    OnboardingUnderReviewScreen: async () => (await loadStatusScreens()).OnboardingUnderReviewScreen,
    OnboardingRetryApplicationScreen: async () => (await loadStatusScreens()).OnboardingRetryApplicationScreen,
    OnboardingIneligibleEnd: async () => (await loadStatusScreens()).OnboardingIneligibleEnd,
    OnboardingWaitingScreen: async () => (await loadStatusScreens()).OnboardingWaitingScreen,
    OnboardingSuccessStack: async () => (await loadStatusScreens()).OnboardingSuccessScreen,
  },
  applicationEvents: async () => ({
    subscribeToApplicationEvents: (await import('./outcome/applicationOutcome')).subscribeToApplicationEvents,
    subscribeToPostOnboardingEvents: (await import('./outcome/postOnboarding')).subscribeToPostOnboardingEvents,
  }),
};
