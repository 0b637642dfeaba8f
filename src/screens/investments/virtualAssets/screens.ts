import { InvestmentsVAOrderSuccessScreen } from './confirmation/InvestmentsVAOrderSuccessScreen';
import { InvestmentsVADetailsScreen } from './details/InvestmentsVADetailsScreen';
import { InvestmentsVAIncomeUpdateScreen } from './onboarding/InvestmentsVAIncomeUpdateScreen';
import { InvestmentsVAIncomeUpdateSuccessScreen } from './onboarding/InvestmentsVAIncomeUpdateSuccessScreen';
import { InvestmentsVAOnboardScreen } from './onboarding/InvestmentsVAOnboardScreen';
import { InvestmentsVATradingExperienceScreen } from './onboarding/InvestmentsVATradingExperienceScreen';
import { InvestmentVATradeDisclosureScreen } from './onboarding/InvestmentVATradeDisclosureScreen';
import { InvestmentsVABuyScreen } from './order/InvestmentsVABuyScreen';
import { InvestmentsVASellScreen } from './order/InvestmentsVASellScreen';

export const screens = {
  InvestmentsVADetailsScreen,
  InvestmentsVATradingExperienceScreen,
  InvestmentVATradeDisclosureScreen,
  InvestmentsVAOnboardScreen,
  InvestmentsVAIncomeUpdateScreen,
  InvestmentsVAIncomeUpdateSuccessScreen,
  InvestmentsVABuyScreen,
  InvestmentsVASellScreen,
  InvestmentsVAOrderSuccessScreen,
};
