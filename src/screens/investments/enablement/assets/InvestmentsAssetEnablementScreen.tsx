/*
 * Walks the customer through a chosen set of product types, one view per step, until a page
 * reports the result. The selection in the route params decides the step list, and
 * useViewTransition tracks the position in it. Each view calls goOn, which saves what the step
 * collected, sends the enabling request on the step before the result page, and then moves on.
 * Answers and flags live in this component's state and reach the views both as the state prop and
 * through the context.
 */
import { useState } from 'react';
import { InvestmentProductType } from '#/core/graphql/schema.generated';
import { Logger } from '#/core/log/Logger';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes, type ScreenProps } from '#/core/navigation/routes';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useTypedDispatch } from '#/core/state/hooks';
import { enableProducts, saveLiquidityAnswer } from '../enableProducts';
import { getTitleAndSubtitle } from '../purchase/purchaseSteps';
import { EnablementFrame, useViewTransition } from '../steps/EnablementFrame';
import {
  AcknowledgementStep,
  EducationRiskDisclosureStep,
  LiquidityStep,
  type SharedStepProps,
} from '../steps/sharedSteps';
import { InvestmentsAssetEnablementContext } from './assetContext';
import {
  getCryptoDerivativesAcknowledgementSectionId,
  getSteps,
  loggerContext,
  STEPS_WITHOUT_HEADER,
  STEPS_WITHOUT_PROGRESS,
  InvestmentsAssetEnablementSteps as Steps,
} from './assetSteps';
import { SubmittedStep } from './assetStepViews';
import './texts';

/**
 * Typed as a full Record, so a step added to the step list without a view fails to compile. Both
 * products share one view for education and risk disclosure.
 */
const VIEWS: Record<Steps, (props: SharedStepProps) => React.ReactNode> = {
  Liquidity: LiquidityStep,
  CryptoEducation: EducationRiskDisclosureStep,
  CryptoRiskDisclosure: EducationRiskDisclosureStep,
  DerivativesEducation: EducationRiskDisclosureStep,
  DerivativesRiskDisclosure: EducationRiskDisclosureStep,
  Acknowledgement: AcknowledgementStep,
  Submitted: SubmittedStep,
};

/**
 * Only these types go into the request. Funds in the selection are left out here, and
 * getHasAssetError spares them when that request fails.
 */
const ENABLABLE: readonly InvestmentProductType[] = [
  InvestmentProductType.Crypto,
  InvestmentProductType.CryptoEtf,
  InvestmentProductType.Derivatives,
];

export function InvestmentsAssetEnablementScreen({ route }: ScreenProps<'InvestmentsAssetEnablementScreen'>) {
  const dispatch = useTypedDispatch();
  const { assetsSelected, requireSufficientLiquidityQuestion, originRoute } = route.params;
  const steps = getSteps({ assetsSelected, requireSufficientLiquidityQuestion });
  const flow = useViewTransition({
    steps,
    getTitleAndSubtitle,
    stepsWithoutHeader: STEPS_WITHOUT_HEADER,
    stepsWithoutProgress: STEPS_WITHOUT_PROGRESS,
  });
  const { currentStep } = flow;
  /** From the step whose button sends the request. */
  const isLastStep = flow.currentStepIndex >= steps.length - 2;

  const [isLoading, setIsLoading] = useState(false);
  const [hasSufficientLiquidity, setHasSufficientLiquidity] = useState<boolean | null>(null);
  const [hasAcknowledged, setHasAcknowledged] = useState(false);
  const [hasInvestmentPermissionsError, setHasInvestmentPermissionsError] = useState(false);

  // Does nothing during a request, so the customer cannot leave while the outcome is open. From
  // the result page it returns to the origin, because stepping back would reopen steps whose
  // request has already been sent.
  function goBack() {
    if (isLoading) return;
    if (currentStep === Steps.Submitted) NavigationService.popTo(originRoute ?? Routes.InvestmentsProfileHub);
    else if (flow.currentStepIndex > 0) flow.onBack();
    else NavigationService.goBack();
  }
  useBackHandler({ backHandler: goBack });

  /** A failure shows on the last page, beside each product that it concerns. */
  async function enable() {
    // A selection of CRYPTO_ETF and SINGLE_FUNDS gives a request for CryptoEtf alone. With no
    // enablable product left there is nothing to send, and the flow simply moves on to the result
    // page.
    const products = ENABLABLE.filter((product) => assetsSelected[product]);
    const section = getCryptoDerivativesAcknowledgementSectionId(assetsSelected);
    if (!products.length || !section) return;
    try {
      const areEnabled = await dispatch(enableProducts({ products, acknowledgedSections: [section] }));
      // False also clears the flag, and a request that went through without enabling everything
      // counts as a failure.
      setHasInvestmentPermissionsError(!areEnabled);
    } catch (error) {
      Logger.error(error, {}, loggerContext);
      setHasInvestmentPermissionsError(true);
    }
  }

  // A failed liquidity save keeps the customer on the step with an alert. A failed enable does
  // not, since enable catches its own errors and onNext still runs.
  async function goOn() {
    if (isLoading) return;
    setIsLoading(true);
    try {
      // The comparison turns an unanswered null into false, which is stored as a NO.
      if (currentStep === Steps.Liquidity) await dispatch(saveLiquidityAnswer(hasSufficientLiquidity === true));
      if (isLastStep) await enable();
      flow.onNext();
    } catch (error) {
      Logger.error(error, {}, loggerContext);
      flow.openErrorAlert();
    } finally {
      // Without this reset after a failure, both goOn and goBack would keep returning early and
      // the screen would be stuck.
      setIsLoading(false);
    }
  }

  const StepView = VIEWS[currentStep];
  const state = {
    currentStep,
    isLoading,
    assetsSelected,
    originRoute,
    hasSufficientLiquidity,
    setHasSufficientLiquidity,
    hasAcknowledged,
    setHasAcknowledged,
    openErrorAlert: flow.openErrorAlert,
    dismissErrorAlert: flow.dismissErrorAlert,
    hasInvestmentPermissionsError,
  };
  return (
    <InvestmentsAssetEnablementContext value={state}>
      <EnablementFrame flow={flow} onBack={goBack}>
        <StepView
          onPressNext={goOn}
          state={state}
          acknowledgementSection={getCryptoDerivativesAcknowledgementSectionId(assetsSelected)}
        />
      </EnablementFrame>
    </InvestmentsAssetEnablementContext>
  );
}
