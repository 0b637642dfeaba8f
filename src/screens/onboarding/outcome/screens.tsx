/*
 * Gives each outcome page a stack component under its route name. The success pages bring a stack
 * of their own, while the others are wrapped by stackOf.
 */
import type { ComponentType } from 'react';
import { FeatureStack } from '#/core/navigation/FeatureStack';
import type { SwitchRoutes } from '#/core/navigation/routes';
import { OnboardingSuccessStack } from '../success/OnboardingSuccessStack';
import { OnboardingIneligibleEnd } from './OnboardingIneligibleEnd';
import { OnboardingRetryApplicationScreen } from './OnboardingRetryApplicationScreen';
import { OnboardingUnderReviewScreen } from './OnboardingUnderReviewScreen';
import { OnboardingWaitingScreen } from './OnboardingWaitingScreen';
import { OnboardingWaitWithInvestScreen } from './OnboardingWaitWithInvestScreen';

/** Each page is a stack of its own, so that other screens can open over it. */
const stackOf = (name: SwitchRoutes, home: ComponentType) => () => <FeatureStack name={name} home={home} />;

/**
 * The stacks are made once, when the module loads. Made during a render, each would be a new
 * component type and React would mount the page afresh. The name passed in has to repeat the key:
 * the type checks that it is a route, but not that it is the same one.
 */
export const stacks = {
  OnboardingWaitingScreen: stackOf('OnboardingWaitingScreen', OnboardingWaitingScreen),
  OnboardingWaitWithInvestScreen: stackOf('OnboardingWaitWithInvestScreen', OnboardingWaitWithInvestScreen),
  OnboardingUnderReviewScreen: stackOf('OnboardingUnderReviewScreen', OnboardingUnderReviewScreen),
  OnboardingRetryApplicationScreen: stackOf('OnboardingRetryApplicationScreen', OnboardingRetryApplicationScreen),
  OnboardingIneligibleEnd: stackOf('OnboardingIneligibleEnd', OnboardingIneligibleEnd),
  OnboardingSuccessStack,
};
