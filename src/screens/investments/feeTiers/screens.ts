import { InvestmentsTierPricingInfoScreen } from './explanation/InvestmentsTierPricingInfoScreen';
import { InvestmentsTierPricingScreen } from './pricing/InvestmentsTierPricingScreen';

export const screens = {
  InvestmentsTierPricing: InvestmentsTierPricingScreen,
  InvestmentsTierPricingInfo: InvestmentsTierPricingInfoScreen,
};
