/*
 * Lists the sign-up stops as ben, from the stack's entry to an application already at status
 * ACTIVE, plus the versioned terms document, which names no customer.
 */
import type { Tour } from '../Tour.ts';

export const tour: Tour = [
  { route: 'InvestmentsStack', customer: 'ben' },
  { route: 'InvestmentsSignupPendingStack', customer: 'ben', reaches: 'InvestmentsSignupScreen' },
  {
    route: 'InvestmentsApplicationProcessing',
    within: 'InvestmentsSignupPendingStack',
    customer: 'ben',
    params: { status: 'ACTIVE' },
  },
  {
    route: 'InvestmentsVersionedDocumentScreen',
    params: { contentfulSectionId: 'investmentTermsAndConditions', hasProgressButton: true },
  },
];
