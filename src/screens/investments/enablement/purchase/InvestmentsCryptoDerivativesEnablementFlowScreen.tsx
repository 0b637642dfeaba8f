/*
 * Leads the customer through the steps required before one ETF purchase and then replaces itself
 * with the trade screen. The route params supply both the purchase and its requirements, and the
 * requirements determine the steps. A button press runs goOn, which guards against repeats and
 * handles errors, while leaveStep does the work of the current step. After the last step
 * resumePurchase checks the permissions again before opening the trade screen.
 */
import { useState } from 'react';
import { InvestmentProductType } from '#/core/graphql/schema.generated';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes, type ScreenProps } from '#/core/navigation/routes';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useRunInFront } from '#/core/navigation/useRunInFront';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { useProductPermissionsLazy } from '../../lists/trade/useProductPermissionsLazy';
import { enableProducts, readPermissionBlocks, saveLiquidityAnswer } from '../enableProducts';
import { EnablementFrame, useViewTransition } from '../steps/EnablementFrame';
import {
  AcknowledgementStep,
  EducationRiskDisclosureStep,
  LiquidityStep,
  type SharedStepProps,
} from '../steps/sharedSteps';
import { InvestmentsCryptoDerivativesEnablementFlowContext } from './flowContext';
import {
  getAcknowledgementPermissionSectionId,
  getPermissionsRequiredType,
  getSteps,
  getTitleAndSubtitle,
  STEPS_WITHOUT_HEADER,
  STEPS_WITHOUT_PROGRESS,
  InvestmentsCryptoDerivativesEnablementSteps as Steps,
} from './purchaseSteps';
import { StartStep, Submitted, TradingExperienceStep } from './purchaseStepViews';
import { saveTradingExperience } from './saveTradingExperience';
import './texts';

/**
 * Every view also receives onLeave, which is the screen's goBack.
 */
const VIEWS: Record<Steps, (props: SharedStepProps & { onLeave: () => void }) => React.ReactNode> = {
  Start: StartStep,
  Liquidity: LiquidityStep,
  CryptoEducation: EducationRiskDisclosureStep,
  CryptoRiskDisclosure: EducationRiskDisclosureStep,
  DerivativesEducation: EducationRiskDisclosureStep,
  DerivativesRiskDisclosure: EducationRiskDisclosureStep,
  Acknowledgement: AcknowledgementStep,
  Submitted,
  TradingExperience: TradingExperienceStep,
};

/** What stands between a customer and one purchase of a crypto or derivatives ETF. It ends in that purchase. */
export function InvestmentsCryptoDerivativesEnablementFlowScreen({
  route,
}: ScreenProps<'InvestmentsCryptoDerivativesEnablementFlow'>) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const runInFront = useRunInFront();
  const { fetchData } = useProductPermissionsLazy();
  // The purchase fields are split off here, and everything that remains in requirements controls
  // the steps and permissions.
  const { ric, tradeDirection, exchangeCountryCode, ...requirements } = route.params;
  const permissionsRequired = getPermissionsRequiredType(requirements);
  const steps = getSteps({ permissionsRequired, ...requirements });
  const flow = useViewTransition({
    steps,
    getTitleAndSubtitle,
    stepsWithoutHeader: STEPS_WITHOUT_HEADER,
    stepsWithoutProgress: STEPS_WITHOUT_PROGRESS,
  });
  const { currentStep } = flow;

  const [isLoading, setIsLoading] = useState(false);
  const [hasSufficientLiquidity, setHasSufficientLiquidity] = useState<boolean | null>(null);
  const [hasVATradingExperience, setHasVATradingExperience] = useState<boolean | null>(null);
  const [hasAcknowledged, setHasAcknowledged] = useState(false);

  // The products are enabled when the Acknowledgement step is left, so both steps named here come
  // after that point. The flag closes the way back and selects the error message.
  const isEnabled = currentStep === Steps.Submitted || currentStep === Steps.TradingExperience;

  // Ignored during a request. On the first step, or once the products are enabled, it leaves the
  // screen instead of moving within the flow.
  function goBack() {
    if (isLoading) return;
    // What is enabled stays enabled, so there is nothing to step back to.
    if (flow.currentStepIndex > 0 && !isEnabled) flow.onBack();
    else NavigationService.goBack();
  }
  useBackHandler({ backHandler: goBack });

  // Unlike the asset flow, which reports failures on its last page, this one throws. The customer
  // then stays on the acknowledgement with an alert and can press again, because the purchase
  // needs every permission asked for.
  async function enable() {
    const products = [
      ...(requirements.requireCryptoEtfPermission ? [InvestmentProductType.CryptoEtf] : []),
      ...(requirements.requireDerivativesEtfPermission ? [InvestmentProductType.Derivatives] : []),
    ];
    const acknowledgedSections = [getAcknowledgementPermissionSectionId(permissionsRequired)];
    // enableProducts can also resolve to false without throwing, and that has to stop the flow in
    // the same way.
    if (!(await dispatch(enableProducts({ products, acknowledgedSections }))))
      throw new Error('Not every product was enabled.');
  }

  /** The gate would let them through by now, unless something else stands in the way. */
  async function resumePurchase() {
    const permissions = await fetchData({ ric, exchangeCountryCode, isUsTradingActivated: true });
    // Comparing with 0 also catches missing data. If permissions or BUY is absent the length is
    // undefined, which is not 0, so an unknown state counts as blocked.
    if (permissions?.BUY?.blocks.length !== 0) throw new Error('The purchase is still blocked.');
    // Renews the blocks in the store before the trade screen opens. If they cannot be read this
    // throws, and the customer stays here.
    await dispatch(readPermissionBlocks());
    // Replacing drops this flow from the history, so going back from the trade screen does not
    // return to finished steps.
    runInFront(() =>
      NavigationService.replace(Routes.InvestmentsTradeScreen, { ric, tradeDirection, exchangeCountryCode }),
    );
  }

  // The work of a step comes before the move, so a failure leaves the customer where they are. The
  // step list may end in different steps, hence the comparison with its last entry. If
  // TradingExperience is last, its answer is saved first and the purchase resumes after that, and
  // a retry saves the answer again.
  async function leaveStep() {
    if (currentStep === Steps.Liquidity) await dispatch(saveLiquidityAnswer(hasSufficientLiquidity === true));
    if (currentStep === Steps.Acknowledgement) await enable();
    if (currentStep === Steps.TradingExperience) await saveTradingExperience(hasVATradingExperience === true);
    if (currentStep === steps.at(-1)) await resumePurchase();
    else flow.onNext();
  }

  // All errors from leaveStep end here, including those from resumePurchase. Loading is reset in
  // either case, since otherwise goOn and goBack would stay blocked.
  async function goOn() {
    if (isLoading) return;
    setIsLoading(true);
    try {
      await leaveStep();
    } catch (error) {
      Logger.error(error, {}, { squad: Squad.INVESTMENTS, journey: Journey.INVESTMENT_PRODUCT_ENABLEMENT });
      // By then only the way on to the purchase has failed.
      flow.openErrorAlert(isEnabled ? undefined : { description: t('investments.cryptoDerivativesEnablement.failed') });
    } finally {
      setIsLoading(false);
    }
  }

  const StepView = VIEWS[currentStep];
  const state = {
    currentStep,
    permissionsRequired,
    isLoading,
    submitQuestionAnswer: saveTradingExperience,
    hasSufficientLiquidity,
    setHasSufficientLiquidity,
    hasVATradingExperience,
    setHasVATradingExperience,
    hasAcknowledged,
    setHasAcknowledged,
    openErrorAlert: flow.openErrorAlert,
    dismissErrorAlert: flow.dismissErrorAlert,
  };
  // The frame shows the close icon on the first step, where goBack leaves the screen.
  return (
    <InvestmentsCryptoDerivativesEnablementFlowContext value={state}>
      <EnablementFrame flow={flow} backIcon={flow.currentStepIndex > 0 ? 'chevronBack' : 'close'} onBack={goBack}>
        <StepView
          onPressNext={goOn}
          onLeave={goBack}
          state={state}
          acknowledgementSection={getAcknowledgementPermissionSectionId(permissionsRequired)}
        />
      </EnablementFrame>
    </InvestmentsCryptoDerivativesEnablementFlowContext>
  );
}
