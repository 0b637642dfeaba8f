/*
 * Adapts the liquidity question, the documents and the declaration to one common set of props, so
 * that enablement flows can use the same pages. Each step picks what it needs from the state it is
 * given, and it reads no context of its own.
 */
import { getEducationRiskDisclosureSectionId } from '../purchase/purchaseSteps';
import { Acknowledgement, EducationRiskDisclosure, type InvestmentsSectionId } from './documentSteps';
import { LiquidityQuestionnaire } from './LiquidityQuestionnaire';

/**
 * Derived from the props of the pages, so a change to those shows up here as a type error in the
 * callers.
 */
type SharedState = Omit<React.ComponentProps<typeof LiquidityQuestionnaire>, 'onPressNext'> &
  Pick<React.ComponentProps<typeof Acknowledgement>, 'hasAcknowledged' | 'setHasAcknowledged'> & {
    /**
     * A plain string, because flows may have step names of their own.
     */
    currentStep: string;
  };

/** What the pages get that every enablement has. */
export type SharedStepProps = {
  onPressNext: () => void;
  state: SharedState;
  /**
   * Chosen by the flow, since the declaration depends on the products and not on the step name.
   */
  acknowledgementSection?: InvestmentsSectionId;
};

export const LiquidityStep = ({ onPressNext, state }: SharedStepProps) => (
  <LiquidityQuestionnaire
    onPressNext={onPressNext}
    isLoading={state.isLoading}
    hasSufficientLiquidity={state.hasSufficientLiquidity}
    setHasSufficientLiquidity={state.setHasSufficientLiquidity}
    openErrorAlert={state.openErrorAlert}
    dismissErrorAlert={state.dismissErrorAlert}
  />
);

export function EducationRiskDisclosureStep({ onPressNext, state: { currentStep, isLoading } }: SharedStepProps) {
  // Gives undefined for a step without a document, and then the component renders nothing.
  const sectionId = getEducationRiskDisclosureSectionId(currentStep);
  return sectionId && <EducationRiskDisclosure onPressNext={onPressNext} sectionId={sectionId} isLoading={isLoading} />;
}

/**
 * Without a section there is no declaration to show, so nothing is rendered, and no button either.
 */
export const AcknowledgementStep = ({ onPressNext, state, acknowledgementSection }: SharedStepProps) =>
  acknowledgementSection && (
    <Acknowledgement
      onPressNext={onPressNext}
      sectionId={acknowledgementSection}
      isLoading={state.isLoading}
      hasAcknowledged={state.hasAcknowledged}
      setHasAcknowledged={state.setHasAcknowledged}
    />
  );
