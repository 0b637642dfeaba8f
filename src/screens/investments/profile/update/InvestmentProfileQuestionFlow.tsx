/*
 * Runs a chosen set of profile questions as a paged form that ends in a confirmation.
 * InvestmentProfileQuestionFlow loads the stored answers and settles the order; Questions then
 * mounts with them, prefills its state and keeps each edit under its question. QuestionStep
 * reports values up, and the Next button moves on or, on the last page, opens ConfirmationModal,
 * from where the answers go to onSubmitRequest. The sending itself is left to the caller, who also
 * supplies isSubmitting.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { StepTransition } from '#/components/flowController/StepTransition';
import { useHorizontalTransition } from '#/components/hooks/useHorizontalTransition';
import { useAllCustomerFeatureFlags } from '#/core/flags/useAllCustomerFeatureFlags';
import { InvestmentAccountProfileQuestion as Q } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { resetEditQuestionAnswerState } from '../../state/investmentsSlice';
import type { InvestmentProfileQuestionAnswerMap } from '../questions/questionAnswerMap';
import { useInvestmentProfileQuestionAnswers } from '../questions/useInvestmentProfileQuestionAnswers';
import { getProfileQuestionLatestVersion } from '../questions/versionedTranslations';
import { type EditedAnswers, isAnswered, prefillAnswers } from './answerChanges';
import { ConfirmationModal } from './ConfirmationModal';
import { type SelectedQuestionsConfig, UPDATABLE_QUESTIONS, type UpdatableQuestion } from './questionOrder';
import { QuestionStep } from './questionSteps';
import { useAnswerText } from './useAnswerText';
import type { GetConfirmationFooterInsightBoxProps } from './useConfirmationFooterInsight';

export type InvestmentProfileQuestionFlowProps = {
  selectedQuestions: SelectedQuestionsConfig;
  onSubmitRequest: (questions: readonly Q[], answers: EditedAnswers) => Promise<unknown>;
  isSubmitting: boolean;
  title: string;
  confirmationTitle: string;
  confirmationDescription: string;
  confirmationFooterDisclaimer?: string;
  /**
   * Called anew on each render with the current and the stored answers; undefined means no box.
   */
  confirmationFooterInsightBox?: GetConfirmationFooterInsightBoxProps;
};

/** Nobody has read about losses yet when a run begins. */
function useInitEditQuestionAnswerState() {
  const dispatch = useTypedDispatch();
  useEffect(() => {
    // The flag lives in the store and outlasts this screen, so without the reset an earlier run's
    // acknowledgement would unlock the loss question.
    dispatch(resetEditQuestionAnswerState());
  }, [dispatch]);
}

/** Asks the chosen questions, one to a page, and has the answers confirmed. */
export function InvestmentProfileQuestionFlow(props: InvestmentProfileQuestionFlowProps) {
  useInitEditQuestionAnswerState();
  const { questionAnswerMap, loading, error, refetch } = useInvestmentProfileQuestionAnswers();
  // Filtering the fixed list, not the selection, sets the order and drops repeats: a selection of
  // MaximumLossPerYear and Liquidity asks Liquidity first. Taking out the first shows the compiler
  // that there is at least one.
  const [first, ...others] = UPDATABLE_QUESTIONS.filter((question) => props.selectedQuestions.includes(question));

  // Questions may mount only once loading is over, because it reads the stored answers a single
  // time for its initial state.
  if (loading) return <FullscreenLoadingWheel withNavbar />;
  // An empty selection also ends here, but without refetch, since loading again could not add a
  // question.
  if (error || !first) return <FullscreenError withNavbar refetch={error && refetch} />;
  return <Questions {...props} questions={[first, ...others]} stored={questionAnswerMap} />;
}

type QuestionsProps = InvestmentProfileQuestionFlowProps & {
  questions: readonly [UpdatableQuestion, ...UpdatableQuestion[]];
  stored: InvestmentProfileQuestionAnswerMap;
};

function Questions({ questions, stored, ...flow }: QuestionsProps) {
  const t = useTranslation();
  const flags = useAllCustomerFeatureFlags();
  const confirmation = useIsVisible();
  // The initialiser runs on the first render only, so later changes to stored do not overwrite
  // what the customer has entered.
  const [answers, setAnswers] = useState<EditedAnswers>(() => prefillAnswers(questions, stored));
  const { currentStep, currentStepIndex, currentProgress, getTransitionDirection, onNext, onBack } =
    useHorizontalTransition(questions);
  const hasReadAboutLosses = useTypedSelector(
    (state) => state.investments.editQuestionAnswer.maxLossEducationAcknowledged,
  );
  const answerText = useAnswerText();

  const isLast = currentStepIndex === questions.length - 1;
  // A loss of 0 counts as answered and is there from the start, so on that page the
  // acknowledgement is what holds Next back.
  const isReady = isAnswered(answers[currentStep]) && (currentStep !== Q.MaximumLossPerYear || hasReadAboutLosses);

  function goBack() {
    // Nobody goes back while answers are on their way. The bar's button and the back handler both
    // come through here.
    if (flow.isSubmitting) return;
    // Going back a page keeps the answers, as they are held here and not in the steps.
    if (currentStepIndex > 0) onBack();
    else NavigationService.goBack();
  }
  useBackHandler({ backHandler: goBack });

  return (
    <View style={styles.page}>
      <TopNavBar
        centerComponent={flow.title}
        leftComponent={{ icon: currentStepIndex > 0 ? 'chevronBack' : 'close', onPress: goBack }}
        progress={currentProgress}
      />
      <StepTransition step={currentStep} getDirection={getTransitionDirection}>
        <QuestionStep
          question={currentStep}
          selectedQuestionNames={questions}
          answers={answers}
          version={getProfileQuestionLatestVersion(currentStep, flags)}
          shouldUseUpdateTitle={stored[currentStep] !== undefined}
          value={answers[currentStep]}
          onValueChange={(value) => setAnswers((current) => ({ ...current, [currentStep]: value }))}
          nextButtonProps={{
            label: t('common.cta.next'),
            isDisabled: !isReady,
            onPress: isLast ? confirmation.show : onNext,
          }}
        />
      </StepTransition>
      <ConfirmationModal
        isVisible={confirmation.isVisible}
        onClose={confirmation.hide}
        menuTitle={flow.confirmationTitle}
        menuDescription={flow.confirmationDescription}
        keyValues={questions.map((question) => answerText(question, answers[question]))}
        footerDisclaimer={flow.confirmationFooterDisclaimer}
        footerInsightBox={flow.confirmationFooterInsightBox?.(answers, stored)}
        isSubmitting={flow.isSubmitting}
        onSubmit={() => flow.onSubmitRequest(questions, answers)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
