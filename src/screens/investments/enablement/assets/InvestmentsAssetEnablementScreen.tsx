import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { StepTransition } from '#/components/flowController/StepTransition';
import { useHorizontalTransition } from '#/components/hooks/useHorizontalTransition';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { InvestmentProductType } from '#/core/graphql/schema.generated';
import { Logger } from '#/core/log/Logger';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes, type ScreenProps } from '#/core/navigation/routes';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import type { AssetsSelected } from '../../profile/hub/productSelection';
import { enableProducts, saveLiquidityAnswer } from '../enableProducts';
import { InvestmentsAssetEnablementContext } from './assetContext';
import {
  getCryptoDerivativesAcknowledgementSectionId,
  getSteps,
  getTitleAndSubtitle,
  loggerContext,
  STEPS_WITHOUT_HEADER,
  STEPS_WITHOUT_PROGRESS,
  InvestmentsAssetEnablementSteps as Steps,
} from './assetSteps';
import { AcknowledgementStep, EducationRiskDisclosureStep, LiquidityStep, SubmittedStep } from './assetStepViews';
import './texts';

const VIEWS: Record<Steps, (props: { onPressNext: () => void }) => React.ReactNode> = {
  Liquidity: LiquidityStep,
  CryptoEducation: EducationRiskDisclosureStep,
  CryptoRiskDisclosure: EducationRiskDisclosureStep,
  DerivativesEducation: EducationRiskDisclosureStep,
  DerivativesRiskDisclosure: EducationRiskDisclosureStep,
  Acknowledgement: AcknowledgementStep,
  Submitted: SubmittedStep,
};

function useViewTransition(inputs: { assetsSelected: AssetsSelected; requireSufficientLiquidityQuestion: boolean }) {
  const t = useTranslation();
  const steps = getSteps(inputs);
  const transition = useHorizontalTransition(steps);
  const { currentStep, currentStepIndex } = transition;
  return {
    ...transition,
    ...getTitleAndSubtitle(t, currentStep),
    ...useErrorAlert(),
    /** From the step whose button sends the request. */
    isLastStep: currentStepIndex >= steps.length - 2,
    isStepWithoutHeader: STEPS_WITHOUT_HEADER.includes(currentStep),
    isStepWithoutProgress: STEPS_WITHOUT_PROGRESS.includes(currentStep),
  };
}

const ENABLABLE: readonly InvestmentProductType[] = [
  InvestmentProductType.Crypto,
  InvestmentProductType.CryptoEtf,
  InvestmentProductType.Derivatives,
];

export function InvestmentsAssetEnablementScreen({ route }: ScreenProps<'InvestmentsAssetEnablementScreen'>) {
  const dispatch = useTypedDispatch();
  const { assetsSelected, requireSufficientLiquidityQuestion, originRoute } = route.params;
  const flow = useViewTransition({ assetsSelected, requireSufficientLiquidityQuestion });
  const { currentStep } = flow;

  const [isLoading, setIsLoading] = useState(false);
  const [hasSufficientLiquidity, setHasSufficientLiquidity] = useState<boolean | null>(null);
  const [hasAcknowledged, setHasAcknowledged] = useState(false);
  const [hasInvestmentPermissionsError, setHasInvestmentPermissionsError] = useState(false);

  function goBack() {
    if (isLoading) return;
    if (currentStep === Steps.Submitted) NavigationService.popTo(originRoute ?? Routes.InvestmentsProfileHub);
    else if (flow.currentStepIndex > 0) flow.onBack();
    else NavigationService.goBack();
  }
  useBackHandler({ backHandler: goBack });

  /** A failure shows on the last page, beside each product that it concerns. */
  async function enable() {
    const products = ENABLABLE.filter((product) => assetsSelected[product]);
    const section = getCryptoDerivativesAcknowledgementSectionId(assetsSelected);
    if (!products.length || !section) return;
    try {
      const areEnabled = await dispatch(enableProducts({ products, acknowledgedSections: [section] }));
      setHasInvestmentPermissionsError(!areEnabled);
    } catch (error) {
      Logger.error(error, {}, loggerContext);
      setHasInvestmentPermissionsError(true);
    }
  }

  async function goOn() {
    if (isLoading) return;
    setIsLoading(true);
    try {
      if (currentStep === Steps.Liquidity) await dispatch(saveLiquidityAnswer(hasSufficientLiquidity === true));
      if (flow.isLastStep) await enable();
      flow.onNext();
    } catch (error) {
      Logger.error(error, {}, loggerContext);
      flow.openErrorAlert();
    } finally {
      setIsLoading(false);
    }
  }

  const StepView = VIEWS[currentStep];
  return (
    <InvestmentsAssetEnablementContext
      value={{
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
      }}
    >
      <View style={styles.page}>
        {!flow.isStepWithoutHeader && (
          <TopNavBar
            centerComponent={flow.title}
            leftComponent={{ icon: 'chevronBack', onPress: goBack }}
            progress={flow.isStepWithoutProgress ? undefined : flow.currentProgress}
          />
        )}
        <StepTransition step={currentStep} getDirection={flow.getTransitionDirection}>
          <StepView onPressNext={goOn} />
        </StepTransition>
        {flow.errorAlert}
      </View>
    </InvestmentsAssetEnablementContext>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
