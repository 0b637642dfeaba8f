import type { ComponentType } from 'react';
import type { OnboardingStates } from '#/store/onboarding/OnboardingStates';
import { questionSteps } from '../questions/questionSteps';

/** What the flow screen shows below its bar in each state. */
export const stepScreens: Partial<Record<OnboardingStates, ComponentType>> = { ...questionSteps };
