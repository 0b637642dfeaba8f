import type { Feature } from '#/core/features/feature';
import { iadsReducer } from '#/store/iads/iadsSlice';

export const paymentsFeature: Feature = {
  name: 'payments',
  reducers: { iads: iadsReducer },
  links: {
    appToAppPayment: async () => (await import('./transfer/navigateToReadPaymentCode')).navigateToReadPaymentCode,
    consentAuthorisation: async () => (await import('./dataSharing/handleIADSAuthorisation')).handleIADSAuthorisation,
    consentReturn: async () => (await import('./dataSharing/createAccountConsentToken')).createAccountConsentToken,
  },
};
