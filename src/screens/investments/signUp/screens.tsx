/*
 * Gathers the signup screens for lazy loading by the routes, including a stack that opens on the
 * signup screen.
 */
import { FeatureStack } from '#/core/navigation/FeatureStack';
import { InvestmentsApplicationProcessing } from './InvestmentsApplicationProcessing';
import { InvestmentsSignupScreen } from './InvestmentsSignupScreen';

const InvestmentsSignupPendingStack = () => (
  <FeatureStack name="InvestmentsSignupPendingStack" initialRouteName="InvestmentsSignupScreen" />
);

/**
 * The keys are route names, so renaming one means renaming the route too.
 */
export const screens = { InvestmentsSignupPendingStack, InvestmentsSignupScreen, InvestmentsApplicationProcessing };
