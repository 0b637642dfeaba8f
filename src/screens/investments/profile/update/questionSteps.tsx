/*
 * Picks the input page for one question and adapts the flow's generic props to it. QuestionStep
 * switches on the question; the steps turn the value into the text or number their input takes,
 * pass changes up through onValueChange and keep no state of their own. The net worth and virtual
 * asset steps also work out an exposure limit from two figures, the one being edited and one from
 * the other question.
 */
import { AcknowledgementContentfulSectionIdType } from '#/components/legalDocument/sectionIds';
import { useGetMonthlyIncomeQuery } from '#/components/occupation/monthlyIncome.generated';
import { CurrencyCode, InvestmentAccountProfileQuestion as Q } from '#/core/graphql/schema.generated';
import { Journey } from '#/core/log/logTags';
import type { ButtonRecord } from '#/designKit/button/types';
import { InvestmentProfileQuestionInputView } from '../inputs/InvestmentProfileQuestionInputView';
import { getProfileQuestionUpdateOptionConstraint } from '../questions/optionSequences';
import { useInvestmentProfileQuestionAnswers } from '../questions/useInvestmentProfileQuestionAnswers';
import type { QuestionOption } from '../questions/useQuestionOptions';
import type { EditedAnswers } from './answerChanges';
import type { UpdatableQuestion } from './questionOrder';
import { useExposureLimitOfAnswers } from './useExposureLimitOfAnswers';

type Value = string | number | undefined;
type StepProps = {
  nextButtonProps: ButtonRecord;
  version?: number;
  value: Value;
  onValueChange: (value: Value) => void;
  /** The customer has answered before. */
  shouldUseUpdateTitle: boolean;
};

/**
 * Keeps undefined as it is, since String would turn it into the text 'undefined', which looks like
 * a choice.
 */
const textOf = (value: Value) => (value === undefined ? undefined : String(value));
/**
 * Number would turn undefined into NaN, and the ?? 0 in the steps below would no longer apply.
 */
const numberOf = (value: Value) => (value === undefined ? undefined : Number(value));

type OptionQuestion =
  | typeof Q.EducationBackground
  | typeof Q.InvestmentExperienceInSecuritiesTrading
  | typeof Q.InvestmentHorizon
  | typeof Q.InvestmentObjective;

/**
 * For questions whose input reports a whole option, of which only the key is kept as the answer.
 * The rest props are named question and hold the version and title flag too, hence
 * question.question.
 */
function OptionStep({ nextButtonProps, value, onValueChange, ...question }: StepProps & { question: OptionQuestion }) {
  // The constraint follows the answer on record, not the one being edited, so choosing an option
  // does not change which ones are disabled.
  const stored = useInvestmentProfileQuestionAnswers().questionAnswerMap[question.question]?.answer;
  const constraint = getProfileQuestionUpdateOptionConstraint(question.question, textOf(stored));
  return (
    <InvestmentProfileQuestionInputView
      isFullScreen
      {...question}
      value={textOf(value)}
      onChange={({ key }: QuestionOption) => onValueChange(key)}
      disabledOptions={constraint?.disabledOptions}
      fullScreenTemplateProps={{ primaryBtn: nextButtonProps }}
    />
  );
}

type ChoiceQuestion = typeof Q.Liquidity | typeof Q.MfKnowledgeAndExperience;

/**
 * Differs from OptionStep in that the input reports the bare value and takes the button as
 * ctaButtonProps, and no disabled options are passed.
 */
function ChoiceStep({ nextButtonProps, value, onValueChange, ...question }: StepProps & { question: ChoiceQuestion }) {
  return (
    <InvestmentProfileQuestionInputView
      isFullScreen
      {...question}
      value={textOf(value)}
      onChange={onValueChange}
      ctaButtonProps={nextButtonProps}
    />
  );
}

export const EducationBackgroundStep = (props: StepProps) => <OptionStep question={Q.EducationBackground} {...props} />;
export const ExperienceInSecuritiesStep = (props: StepProps) => (
  <OptionStep question={Q.InvestmentExperienceInSecuritiesTrading} {...props} />
);
export const InvestmentHorizonStep = (props: StepProps) => <OptionStep question={Q.InvestmentHorizon} {...props} />;
export const InvestmentObjectiveStep = (props: StepProps) => <OptionStep question={Q.InvestmentObjective} {...props} />;
export const LiquidityStep = (props: StepProps) => <ChoiceStep question={Q.Liquidity} {...props} />;
export const MutualFundKnowledgeAndExperienceStep = (props: StepProps) => (
  <ChoiceStep question={Q.MfKnowledgeAndExperience} {...props} />
);

export function MaxLossPerYearStep({ nextButtonProps, value, ...step }: StepProps) {
  return (
    <InvestmentProfileQuestionInputView
      question={Q.MaximumLossPerYear}
      {...step}
      value={numberOf(value) ?? 0}
      ctaButtonProps={nextButtonProps}
      acknowledgementContentfulSectionIdType={AcknowledgementContentfulSectionIdType.cryptoAndFund}
    />
  );
}

/**
 * An unanswered amount is passed on as 0 but stays undefined in the flow, so Next remains disabled
 * until the input reports a value.
 */
export function TotalNetAssetsStep({ nextButtonProps, value, ...step }: StepProps) {
  return (
    <InvestmentProfileQuestionInputView
      question={Q.TotalNetAssets}
      {...step}
      value={numberOf(value) ?? 0}
      ctaButtonProps={nextButtonProps}
      journey={Journey.INVESTMENT_PROFILE_UPDATE}
    />
  );
}

type WithAnswers = { answers: EditedAnswers };

function DigitalAssetsShareStep({ nextButtonProps, value, answers, ...step }: StepProps & WithAnswers) {
  // The net worth comes from this run's answers alone: it is asked on an earlier page if selected,
  // and undefined if it is not part of the run.
  const exposureLimit = useExposureLimitOfAnswers({
    totalNetWorth: numberOf(answers[Q.TotalNetWorth]),
    percentageInDigitalAssets: numberOf(value),
  });
  return (
    <InvestmentProfileQuestionInputView
      question={Q.InvestmentPercentageInDigitalAssets}
      {...step}
      value={numberOf(value)}
      ctaButtonProps={nextButtonProps}
      exposureLimit={exposureLimit}
    />
  );
}

type NetWorthProps = StepProps & { selectedQuestionNames: readonly UpdatableQuestion[] };

export function TotalNetWorthStep({ nextButtonProps, value, selectedQuestionNames, ...step }: NetWorthProps) {
  const income = useGetMonthlyIncomeQuery();
  // The fallback covers the time before the query has data. An income in a currency other than HKD
  // is left out below, as nothing here converts it.
  const { avgMonthlyIncome, avgMonthlyIncomeCurrency } = income.data?.customer.occupation ?? {};
  const { questionAnswerMap, loading } = useInvestmentProfileQuestionAnswers();
  // Positions in the run, with -1 for a question that was not selected.
  const order = [Q.TotalNetWorth, Q.InvestmentPercentageInDigitalAssets].map((question) =>
    selectedQuestionNames.indexOf(question),
  );
  // A share that is about to be given anew does not count yet.
  const isAskedAfter = (order[1] ?? -1) > (order[0] ?? -1);
  const stored = Number(questionAnswerMap[Q.InvestmentPercentageInDigitalAssets]?.answer ?? 0);
  // With both selected the positions are, say, 0 and 1, so the stored share is ignored and 0 is
  // used. With the net worth alone they are 0 and -1, and a stored 30 counts as 30.
  const percentageInCrypto = isAskedAfter ? 0 : stored;
  const exposureLimit = useExposureLimitOfAnswers({
    totalNetWorth: numberOf(value),
    percentageInDigitalAssets: percentageInCrypto,
  });
  return (
    <InvestmentProfileQuestionInputView
      question={Q.TotalNetWorth}
      {...step}
      value={numberOf(value)}
      ctaButtonProps={nextButtonProps}
      percentageInCrypto={percentageInCrypto}
      monthlyIncome={avgMonthlyIncomeCurrency === CurrencyCode.HKD ? avgMonthlyIncome : undefined}
      isLoading={income.loading || loading}
      exposureLimit={exposureLimit}
    />
  );
}

export function QuestionStep({
  question,
  answers,
  ...props
}: NetWorthProps & WithAnswers & { question: UpdatableQuestion }) {
  // Taken out so that the other steps do not spread it on to the input view; only the net worth
  // step gets the full props.
  const { selectedQuestionNames, ...step } = props;
  // There is no default, so a question added to UPDATABLE_QUESTIONS needs a case here.
  switch (question) {
    case Q.EducationBackground:
      return <EducationBackgroundStep {...step} />;
    case Q.InvestmentExperienceInSecuritiesTrading:
      return <ExperienceInSecuritiesStep {...step} />;
    case Q.InvestmentHorizon:
      return <InvestmentHorizonStep {...step} />;
    case Q.InvestmentObjective:
      return <InvestmentObjectiveStep {...step} />;
    case Q.Liquidity:
      return <LiquidityStep {...step} />;
    case Q.MfKnowledgeAndExperience:
      return <MutualFundKnowledgeAndExperienceStep {...step} />;
    case Q.MaximumLossPerYear:
      return <MaxLossPerYearStep {...step} />;
    case Q.TotalNetAssets:
      return <TotalNetAssetsStep {...step} />;
    case Q.TotalNetWorth:
      return <TotalNetWorthStep {...props} />;
    case Q.InvestmentPercentageInDigitalAssets:
      return <DigitalAssetsShareStep {...step} answers={answers} />;
  }
}
