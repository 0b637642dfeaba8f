import type { Tour } from '../Tour.ts';

export const tour: Tour = [
  { route: 'FaqHome' },
  { route: 'FaqFiltered', params: { primaryTags: ['main-payments'], relatedTags: ['main-accounts'] } },
  { route: 'PICSHome', within: 'PICSStack' },
  { route: 'PICSSection', within: 'PICSStack', params: { sectionId: 'whatWeCollect' } },
  { route: 'PrivacyPolicyHome', within: 'PrivacyPolicyStack' },
  { route: 'PrivacyPolicySection', within: 'PrivacyPolicyStack', params: { sectionId: 'protection' } },
  { route: 'TermsAndConditionsHome', within: 'TermsAndConditionsStack' },
  {
    route: 'TermsAndConditionsSection',
    within: 'TermsAndConditionsStack',
    params: { sectionId: 'majorTermsAndConditions' },
  },
];
