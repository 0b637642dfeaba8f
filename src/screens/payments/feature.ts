import type { Feature } from '#/core/features/feature';
import { iadsReducer } from '#/store/iads/iadsSlice';
import { paymentsReducer } from '#/store/payments/paymentsSlice';

export const paymentsFeature: Feature = {
  name: 'payments',
  reducers: { iads: iadsReducer, payments: paymentsReducer },
  errors: async () => (await import('./transfer/errors/TransferErrors')).TransferErrors,
  links: {
    appToAppPayment: async () => (await import('./transfer/navigateToReadPaymentCode')).navigateToReadPaymentCode,
    consentAuthorisation: async () => (await import('./dataSharing/handleIADSAuthorisation')).handleIADSAuthorisation,
    consentReturn: async () => (await import('./dataSharing/createAccountConsentToken')).createAccountConsentToken,
  },
};
