/*
 * Lets the steps of the purchase enablement flow share one state: the current step, the
 * permissions asked for, the customer's answers, loading and the error alert. Steps read it
 * through useEnablementFlow, so it does not pass through their props. The context has a complete
 * default value, so a step rendered without a provider shows unanswered questions and its setters
 * change nothing.
 */
import { createContext, use } from 'react';
import type { ErrorAlertOptions } from '#/core/errors/useErrorAlert';
import {
  InvestmentsCryptoDerivativesEnablementSteps,
  type InvestmentsCryptoDerivativesPermissionsRequired,
} from './purchaseSteps';

type FlowState = {
  currentStep: InvestmentsCryptoDerivativesEnablementSteps;
  /**
   * Can be undefined, so a reader has to choose a fallback, as useRequiredPermissions does with
   * None.
   */
  permissionsRequired?: InvestmentsCryptoDerivativesPermissionsRequired;
  isLoading: boolean;
  submitQuestionAnswer: (hasTradingExperience: boolean) => Promise<unknown>;
  /**
   * Null means not answered yet and must stay distinct from false, which is a real No.
   */
  hasSufficientLiquidity: boolean | null;
  setHasSufficientLiquidity: (answer: boolean) => void;
  hasVATradingExperience: boolean | null;
  setHasVATradingExperience: (answer: boolean) => void;
  hasAcknowledged: boolean;
  setHasAcknowledged: (checked: boolean) => void;
  openErrorAlert: (options?: ErrorAlertOptions) => void;
  dismissErrorAlert: () => void;
};

const doNothing = () => undefined;

/** What the steps of the flow read and change. */
export const InvestmentsCryptoDerivativesEnablementFlowContext = createContext<FlowState>({
  currentStep: InvestmentsCryptoDerivativesEnablementSteps.Start,
  isLoading: false,
  submitQuestionAnswer: async () => undefined,
  hasSufficientLiquidity: null,
  setHasSufficientLiquidity: doNothing,
  hasVATradingExperience: null,
  setHasVATradingExperience: doNothing,
  hasAcknowledged: false,
  setHasAcknowledged: doNothing,
  openErrorAlert: doNothing,
  dismissErrorAlert: doNothing,
});

export const useEnablementFlow = () => use(InvestmentsCryptoDerivativesEnablementFlowContext);
