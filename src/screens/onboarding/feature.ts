import type { Feature } from '#/core/features/feature';
import { onboardingReducer } from '#/store/onboarding/onboardingSlice';
import { restoreMcvSwitch } from '#/store/onboarding/restoreMcvSwitch';
import { WelcomeStack } from './flow/WelcomeScreen';

const loadStatusScreens = () => import('./outcome/statusScreens');

export const onboardingFeature: Feature = {
  name: 'onboarding',
  reducers: { onboarding: onboardingReducer },
  onStartUp: async () => restoreMcvSwitch(),
  onLogout: async () => restoreMcvSwitch(),
  links: { mcv: async () => (await import('./links/enableMcvViaDeeplink')).enableMcvViaDeeplink },
  stacks: {
    // The first screen of a new phone comes with the app, which saves it a round trip.
    Welcome: async () => WelcomeStack,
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
