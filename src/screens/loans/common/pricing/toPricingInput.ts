import type { LoanPricingInput } from '#/core/graphql/schema.generated';
import type { LoanPricingFragment } from './pricing.generated';

/** The reviewed price for a submission, without the cache's type names. */
export function toPricingInput({ __typename, promotionDetails, ...figures }: LoanPricingFragment): LoanPricingInput {
  if (!promotionDetails) return figures;
  const { __typename: _, ...details } = promotionDetails;
  return { ...figures, promotionDetails: details };
}
