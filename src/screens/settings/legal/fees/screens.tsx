/*
 * Maps the fee routes to their components and opens their stack on the home page.
 */
import { FeatureStack } from '#/core/navigation/FeatureStack';
import { Routes } from '#/core/navigation/routes';
import { FeesChargesHomeScreen } from './FeesChargesHomeScreen';
import { FeesChargesScreen } from './FeesChargesScreen';

function FeesChargesStack() {
  return <FeatureStack name={Routes.FeesChargesStack} initialRouteName={Routes.FeesChargesHome} />;
}

/**
 * The keys are the route names that the legal feature lists for this module.
 */
export const screens = { FeesChargesStack, FeesChargesHome: FeesChargesHomeScreen, FeesCharges: FeesChargesScreen };
