/*
 * Contributes the payment errors alone, imported when `errors` is called.
 */
import type { Feature } from '#/core/features/feature';

export const paymentErrorsFeature: Feature = {
  name: 'paymentErrors',
  errors: async () => (await import('#/domain/payments/errors/PaymentsErrors')).PaymentsErrors,
};
