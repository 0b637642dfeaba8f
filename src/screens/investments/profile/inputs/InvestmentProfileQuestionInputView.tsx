/*
 * Picks the input view for a profile question and passes the caller's props through to it. The
 * question acts as the tag of a union type, so TypeScript checks at the call site that the other
 * props fit the chosen view.
 */
import { InvestmentAccountProfileQuestion as Q } from '#/core/graphql/schema.generated';
import {
  InvestmentHorizonInputView,
  InvestmentObjectiveInputView,
  LiquidityInputView,
  MutualFundKnowledgeAndExperienceInputView,
} from './answerListViews';
import { MaxLossPerYearInputView } from './MaxLossPerYearInputView';
import { EducationBackgroundInputView, ExperienceInSecuritiesInputView } from './optionFields';
import { PercentageInCryptoInputView } from './PercentageInCryptoInputView';
import { TotalNetAssetsInputView } from './TotalNetAssetsInputView';
import { TotalNetWorthInputView } from './TotalNetWorthInputView';

/**
 * Joins a fixed question with the props of its view. The never parameter lets a view with any
 * props satisfy the constraint, and Parameters then reads the real props back from the view's
 * type, so they are not written out twice.
 */
type PropsOf<Question extends Q, View extends (props: never) => unknown> = { question: Question } & Parameters<View>[0];

/**
 * A new question needs an entry here and a case in the switch below.
 */
type Props =
  | PropsOf<typeof Q.EducationBackground, typeof EducationBackgroundInputView>
  | PropsOf<typeof Q.InvestmentExperienceInSecuritiesTrading, typeof ExperienceInSecuritiesInputView>
  | PropsOf<typeof Q.InvestmentHorizon, typeof InvestmentHorizonInputView>
  | PropsOf<typeof Q.InvestmentObjective, typeof InvestmentObjectiveInputView>
  | PropsOf<typeof Q.Liquidity, typeof LiquidityInputView>
  | PropsOf<typeof Q.MfKnowledgeAndExperience, typeof MutualFundKnowledgeAndExperienceInputView>
  | PropsOf<typeof Q.MaximumLossPerYear, typeof MaxLossPerYearInputView>
  | PropsOf<typeof Q.TotalNetAssets, typeof TotalNetAssetsInputView>
  | PropsOf<typeof Q.TotalNetWorth, typeof TotalNetWorthInputView>
  | PropsOf<typeof Q.InvestmentPercentageInDigitalAssets, typeof PercentageInCryptoInputView>;

/** The view of a question, with the props that this question takes. */
export function InvestmentProfileQuestionInputView(props: Props) {
  // Each case narrows the props to one member of the union, which is what makes the spread
  // type-check. There is no default, since the cases cover the whole union. The question itself is
  // part of the spread and reaches the view too.
  switch (props.question) {
    case Q.EducationBackground:
      return <EducationBackgroundInputView {...props} />;
    case Q.InvestmentExperienceInSecuritiesTrading:
      return <ExperienceInSecuritiesInputView {...props} />;
    case Q.InvestmentHorizon:
      return <InvestmentHorizonInputView {...props} />;
    case Q.InvestmentObjective:
      return <InvestmentObjectiveInputView {...props} />;
    case Q.Liquidity:
      return <LiquidityInputView {...props} />;
    case Q.MfKnowledgeAndExperience:
      return <MutualFundKnowledgeAndExperienceInputView {...props} />;
    case Q.MaximumLossPerYear:
      return <MaxLossPerYearInputView {...props} />;
    case Q.TotalNetAssets:
      return <TotalNetAssetsInputView {...props} />;
    case Q.TotalNetWorth:
      return <TotalNetWorthInputView {...props} />;
    case Q.InvestmentPercentageInDigitalAssets:
      return <PercentageInCryptoInputView {...props} />;
  }
}
