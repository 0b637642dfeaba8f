/*
 * Registers the payment codes feature, importing its error texts only on demand.
 */
import type { Feature } from '#/core/features/feature';

export const paymentCodesFeature: Feature = {
  name: 'paymentCodes',
  errors: async () => (await import('./CodeErrors')).CodeErrors,
};
