/*
 * Maps each enablement route name to the component that draws it, for the dynamic import in the
 * routes module.
 */
import { InvestmentsAssetEnablementScreen } from './assets/InvestmentsAssetEnablementScreen';
import { InvestmentsAssetEnablementStartScreen } from './assets/InvestmentsAssetEnablementStartScreen';
import { InvestmentsCryptoDerivativesEnablementFlowScreen } from './purchase/InvestmentsCryptoDerivativesEnablementFlowScreen';

/**
 * The first route name lacks the Screen ending of its component, so it needs an explicit key.
 */
export const screens = {
  InvestmentsCryptoDerivativesEnablementFlow: InvestmentsCryptoDerivativesEnablementFlowScreen,
  InvestmentsAssetEnablementStartScreen,
  InvestmentsAssetEnablementScreen,
};
