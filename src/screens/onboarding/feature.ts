import type { Feature } from '#/core/features/feature';
import { onboardingReducer } from '#/domain/onboarding/onboardingSlice';
import { restoreMcvSwitch } from './links/restoreMcvSwitch';
import { WelcomeStack } from './welcome/WelcomeScreen';

export const onboardingFeature: Feature = {
  name: 'onboarding',
  reducers: { onboarding: onboardingReducer },
  onStartUp: async () => restoreMcvSwitch(),
  onLogout: async () => restoreMcvSwitch(),
  links: { mcv: async () => (await import('./links/enableMcvViaDeeplink')).enableMcvViaDeeplink },
  // The first screen of a new phone comes with the app, which saves it a round trip.
  stacks: { Welcome: async () => WelcomeStack },
};
