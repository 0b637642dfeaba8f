/*
 * Shares the state of the asset enablement flow with the step views below it. The screen owns the
 * values and provides them, and a view such as SubmittedStep reads them through
 * useAssetEnablement.
 */
import { createContext, use } from 'react';
import type { ErrorAlertOptions } from '#/core/errors/useErrorAlert';
import type { RouteName } from '#/core/navigation/routes';
import type { AssetsSelected } from '../../profile/hub/productSelection';
import { InvestmentsAssetEnablementSteps } from './assetSteps';

type FlowState = {
  currentStep: InvestmentsAssetEnablementSteps;
  isLoading: boolean;
  assetsSelected: AssetsSelected;
  /** Where the customer came from, unless it was their profile. */
  originRoute?: RouteName;
  /**
   * Null means not answered yet, which a view can tell apart from a chosen no.
   */
  hasSufficientLiquidity: boolean | null;
  setHasSufficientLiquidity: (answer: boolean) => void;
  hasAcknowledged: boolean;
  setHasAcknowledged: (checked: boolean) => void;
  openErrorAlert: (options?: ErrorAlertOptions) => void;
  dismissErrorAlert: () => void;
  /**
   * One flag for the whole request, so it cannot say which product failed.
   */
  hasInvestmentPermissionsError: boolean;
};

const doNothing = () => undefined;

/**
 * These defaults apply only outside a provider, where the setters silently do nothing.
 */
export const InvestmentsAssetEnablementContext = createContext<FlowState>({
  currentStep: InvestmentsAssetEnablementSteps.Liquidity,
  isLoading: false,
  assetsSelected: {},
  hasSufficientLiquidity: null,
  setHasSufficientLiquidity: doNothing,
  hasAcknowledged: false,
  setHasAcknowledged: doNothing,
  openErrorAlert: doNothing,
  dismissErrorAlert: doNothing,
  hasInvestmentPermissionsError: false,
});

export const useAssetEnablement = () => use(InvestmentsAssetEnablementContext);
