import type { Tour } from '../Tour.ts';

export const tour: Tour = [
  { route: 'InvestmentsStack', customer: 'ben' },
  {
    route: 'InvestmentsVersionedDocumentScreen',
    params: { contentfulSectionId: 'investmentTermsAndConditions', hasProgressButton: true },
  },
];
