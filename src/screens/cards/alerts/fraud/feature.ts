import type { Feature } from '#/core/features/feature';

export const transactionReviewFeature: Feature = {
  name: 'transactionReview',
  errors: async () => (await import('./TransactionReviewErrors')).TransactionReviewErrors,
};
