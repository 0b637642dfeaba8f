import type { Tour } from '../Tour.ts';

const INVITATION = /Video call from Kiv|Kiv 視像通話/;

export const tour: Tour = [
  { route: 'FaqHome' },
  { route: 'FaqFiltered', params: { primaryTags: ['main-payments'], relatedTags: ['main-accounts'] } },
  { route: 'HelpCentreV2' },
  { route: 'HelpCentreAllFeatures' },
  {
    route: 'HelpCentreFeature',
    params: { contentfulId: 'send-money', title: 'FPS', category: 'paying', chatWithCsIsEnabled: true },
  },
  { route: 'HelpCentreContact', params: { category: 'loanSales' } },
  { route: 'HelpCentreOffersAndPromotions' },
  { route: 'Enquiry', params: { title: 'Enquiry', type: 'general' } },
  { route: 'FaqListV2', params: { enquiryCategory: 'somethingIsWrong', primaryTags: ['main-something-is-wrong'] } },
  { route: 'FaqList', params: { primaryTags: ['main-about'] } },
  { route: 'ContactUs' },
  { route: 'ContactUsTopicSelect', params: { navTitle: 'Kiv', headerDescription: 'Topic', method: 'Voice' } },
  { route: 'VoiceCallEndToSurveyOverlay' },
  { route: 'VoiceCall', prepare: ({ practice }) => practice.voiceDesk.setAutomatic(false) },
  {
    route: 'NotificationCentre',
    name: 'invitation to a video call',
    prepare: ({ practice, customer }) => practice.desk.openCase(customer),
    steps: [{ press: INVITATION }],
    reaches: 'VideoAcceptanceHome',
  },
  {
    route: 'NotificationCentre',
    name: 'identity call',
    prepare: ({ practice, customer }) => practice.desk.openCase(customer),
    steps: [
      { press: INVITATION },
      { press: 'contactService.videoCall.acceptance.accept' },
      { see: 'contactService.contactus.call.mute' },
    ],
    reaches: 'VideoIdvCall',
  },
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
