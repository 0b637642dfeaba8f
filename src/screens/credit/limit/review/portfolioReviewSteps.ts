import { Directions } from '#/components/flowController/Directions';

export const PortfolioReviewSteps = { INTRO: 'INTRO', AMOUNT: 'AMOUNT', DECISION: 'DECISION' } as const;
export type PortfolioReviewSteps = (typeof PortfolioReviewSteps)[keyof typeof PortfolioReviewSteps];

export const PortfolioReviewStepOrder: readonly PortfolioReviewSteps[] = ['INTRO', 'DECISION', 'AMOUNT'];

export const getProgress = (step: PortfolioReviewSteps, order: readonly PortfolioReviewSteps[]) =>
  (order.indexOf(step) + 1) / order.length;

export const getDirection = (from: PortfolioReviewSteps, to: PortfolioReviewSteps): Directions =>
  PortfolioReviewStepOrder.indexOf(from) < PortfolioReviewStepOrder.indexOf(to) ? Directions.LEFT : Directions.RIGHT;
