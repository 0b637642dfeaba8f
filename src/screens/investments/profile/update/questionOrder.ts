import { InvestmentAccountProfileQuestion as Q } from '#/core/graphql/schema.generated';

/** What the customer may change, as it is asked. The net worth comes before the share of it in virtual assets. */
export const UPDATABLE_QUESTIONS = [
  Q.EducationBackground,
  Q.InvestmentExperienceInSecuritiesTrading,
  Q.InvestmentObjective,
  Q.InvestmentHorizon,
  Q.Liquidity,
  Q.MfKnowledgeAndExperience,
  Q.TotalNetAssets,
  Q.TotalNetWorth,
  Q.InvestmentPercentageInDigitalAssets,
  Q.MaximumLossPerYear,
] as const;
export type UpdatableQuestion = (typeof UPDATABLE_QUESTIONS)[number];

/** The questions to update. */
export type SelectedQuestionsConfig = readonly UpdatableQuestion[];
