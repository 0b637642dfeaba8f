/*
 * Describes the payments feature to the app: reducers and routes are imported at once, while the
 * errors and the handlers wait behind dynamic imports until they are asked for.
 */
import type { Feature } from '#/core/features/feature';
import { paymentsReducer } from '#/domain/payments/transfers/paymentsSlice';
import { iadsReducer } from './dataSharing/iadsSlice';
import { transferRoutes } from './transfer/routes';

export const paymentsFeature: Feature = {
  name: 'payments',
  reducers: { iads: iadsReducer, payments: paymentsReducer },
  errors: async () => (await import('#/domain/payments/transfers/errors/TransferErrors')).TransferErrors,
  routes: transferRoutes,
  // Runs the completion itself, with `false`, whereas the link loaders below hand over their
  // function uncalled.
  completeAppToApp: async () =>
    (await import('./transfer/result/completeAppToAppPayment')).completeAppToAppPayment(false),
  links: {
    appToAppPayment: async () => (await import('./transfer/navigateToReadPaymentCode')).navigateToReadPaymentCode,
    consentAuthorisation: async () => (await import('./dataSharing/handleIADSAuthorisation')).handleIADSAuthorisation,
    consentReturn: async () => (await import('./dataSharing/createAccountConsentToken')).createAccountConsentToken,
  },
};
