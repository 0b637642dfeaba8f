export const VoiceCallEvents = {
  VOICE_CALL: 'voice_call',
  VOICE_MUTE: 'voice_mute',
  VOICE_UNMUTE: 'voice_unmute',
  VOICE_SPEAKER_PHONE_ON: 'voice_speaker_phone_on',
  VOICE_SPEAKER_PHONE_OFF: 'voice_speaker_phone_off',
  VOICE_END_CALL: 'voice_end_call',
  VOICE_MINIMIZE_CALL_BAR_APPEAR: 'voice_minimize_call_bar_appear',
  VOICE_TAP_MINIMIZE_CALL_BAR: 'voice_tap_minimize_call_bar',
  VOICE_TASK_ACCEPTED: 'voice_task_accepted',
} as const;

export const CsOpsEvents = {
  CustomerServiceDrawerContactUs: 'CustomerService_drawer_ContactUs',
} as const;

export const SharedEvents = {
  SharedOpenFromPush: 'Shared_openFromPush',
  SharedReadStory: 'Shared_readStory',
  SharedShareKivInit: 'Shared_shareKiv_init',
  SharedFaceADoSPayloadSize: 'Shared_FaceADoS_payloadSize',
  SharedFaceADoSServerDataPayloadSize: 'Shared_FaceADoS_serverDataPayloadSize',
  SharedAppSettingSelectTheme: 'Shared_AppSetting_selectTheme',
} as const;

export const ForeignExchangeEvents = {
  ForeignExchangeTransactionSuccess: 'ForeignExchange_transactionSuccess',
  ForeignExchangeTransactionFail: 'ForeignExchange_transactionFail',
} as const;

export const LendingEvents = {
  LendingCreditCardYouOweApply: 'Lending_creditCard_youOwe_apply',
  LendingCreditCardApplyCardChanges: 'Lending_creditCard_apply_cardChanges',
  LendingCreditCardApplyLegal: 'Lending_creditCard_apply_legal',
  LendingCreditCardApplySubmit: 'Lending_creditCard_apply_submit',
} as const;

/** What the log's breadcrumbs say of the application. */
export const InvestmentsEvents = {
  OnboardingExit: 'Investment onboarding exit',
  OnboardingESignatureTipsNext: 'Investment onboarding e-signature tips next',
} as const;

/** The event names of all domains. Of two members with one name the later holds. */
export const AnalyticsEvent = {
  ...VoiceCallEvents,
  ...CsOpsEvents,
  ...SharedEvents,
  ...ForeignExchangeEvents,
  ...LendingEvents,
  ...InvestmentsEvents,
};
