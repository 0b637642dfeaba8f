/*
 * Puts four profile questions as lists of answers, all through AnswerListView. Each exported view
 * picks its question's texts and options with a hook, using the current value and version, and
 * hands the result on. Two of them take ChoiceViewProps and go through asOptionView first, which
 * reshapes their button and callback.
 */
import { InvestmentAccountProfileQuestion as Q } from '#/core/graphql/schema.generated';
import {
  type QuestionWithOptions,
  useInvestmentObjectiveVersionedTranslation,
  useLiquidityVersionedTranslation,
  useVersionedOptions,
} from '../questions/useQuestionOptions';
import { useQuestionTitle } from '../questions/useQuestionTitle';
import { AnswerList } from './AnswerList';
import { FullScreenWrapper } from './FullScreenWrapper';
import type { ChoiceViewProps, OptionViewProps } from './QuestionViewProps';

type ViewProps = Omit<OptionViewProps, 'version' | 'isDisabled'> & {
  question: QuestionWithOptions;
};

/**
 * Expects the question to be resolved already. The template props are spread last, so a title in
 * them would replace the one worked out here.
 */
function AnswerListView({
  question: { versionedTranslation, options },
  value,
  isFullScreen,
  shouldUseUpdateTitle,
  fullScreenTemplateProps,
  onChange,
}: ViewProps) {
  const { title } = useQuestionTitle(versionedTranslation, shouldUseUpdateTitle);
  return (
    <FullScreenWrapper isFullScreen={isFullScreen} title={title} {...fullScreenTemplateProps}>
      <AnswerList aria-label={title} options={options} selectedKey={value} onChange={onChange} />
    </FullScreenWrapper>
  );
}

export function InvestmentObjectiveInputView(props: OptionViewProps) {
  // The hook runs while this component renders, although it stands inside a prop. It has to stay
  // unconditional like any other hook.
  return (
    <AnswerListView {...props} question={useInvestmentObjectiveVersionedTranslation(props.value, props.version)} />
  );
}

export function InvestmentHorizonInputView(props: OptionViewProps) {
  return <AnswerListView {...props} question={useVersionedOptions(Q.InvestmentHorizon, props.value, props.version)} />;
}

/**
 * Moves the button to where the full-screen template looks for it and passes everything else
 * through unchanged.
 */
const asOptionView = ({ ctaButtonProps, onChange, ...props }: ChoiceViewProps) => ({
  ...props,
  fullScreenTemplateProps: { primaryBtn: ctaButtonProps },
  // The list reports a whole option, but these callers want its key, the same string that comes
  // back as value and marks the chosen answer.
  onChange: ({ key }: { key: string }) => onChange(key),
});

export function LiquidityInputView(props: ChoiceViewProps) {
  return (
    <AnswerListView {...asOptionView(props)} question={useLiquidityVersionedTranslation(props.value, props.version)} />
  );
}

export function MutualFundKnowledgeAndExperienceInputView(props: ChoiceViewProps) {
  const question = useVersionedOptions(Q.MfKnowledgeAndExperience, props.value, props.version);
  return <AnswerListView {...asOptionView(props)} question={question} />;
}
