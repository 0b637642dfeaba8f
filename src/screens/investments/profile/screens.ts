/*
 * Maps route names to the components for the investment profile hub and its two update screens.
 */
import { InvestmentsProfileHubScreen } from './hub/InvestmentsProfileHubScreen';
import { InvestmentProfileUpdateFlowScreen, InvestmentProfileUpdateSuccessScreen } from './update/profileUpdateScreens';

export const screens = {
  InvestmentsProfileHub: InvestmentsProfileHubScreen,
  InvestmentProfileUpdateFlowScreen,
  InvestmentProfileUpdateSuccessScreen,
};
