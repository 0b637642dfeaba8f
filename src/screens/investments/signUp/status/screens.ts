/*
 * Gathers the status screens for one dynamic import; the keys have to match the route names in
 * routes.ts.
 */
import { InvestmentsSignupIntroScreen } from './InvestmentsSignupIntroScreen';
import { InvestmentsApplicationApprovedScreen, InvestmentsSignupStatusScreen } from './statusScreens';

export const screens = {
  InvestmentsSignupIntro: InvestmentsSignupIntroScreen,
  InvestmentsSignupStatus: InvestmentsSignupStatusScreen,
  InvestmentsApplicationApproved: InvestmentsApplicationApprovedScreen,
};
