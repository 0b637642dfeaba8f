import { InvestmentsCashAccountDetailsScreen } from './cash/InvestmentsCashAccountDetailsScreen';
import { InvestmentsRevokeConsentScreen } from './consent/InvestmentsRevokeConsentScreen';
import { InvestmentsOffboardingStack } from './offboarding/InvestmentsOffboardingStack';
import { InvestmentsOffboardingSubmittedScreen } from './offboarding/offboardingScreens';
import { InvestmentsActivateUsTradingScreen } from './usTrading/InvestmentsActivateUsTradingScreen';

export const screens = {
  InvestmentsCashAccountDetails: InvestmentsCashAccountDetailsScreen,
  InvestmentsRevokeConsent: InvestmentsRevokeConsentScreen,
  InvestmentsActivateUsTrading: InvestmentsActivateUsTradingScreen,
  InvestmentsOffboardingStack,
  InvestmentsOffboardingSubmitted: InvestmentsOffboardingSubmittedScreen,
};
