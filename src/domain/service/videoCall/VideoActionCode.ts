/** What a video call verifies. The bank names a step-up's action by the same words. */
export const VideoActionCode = {
  LIMIT_INCREASE_APPLICATION: 'limit_increase_application',
  CASH_LOAN_APPLICATION: 'cash_loan_application',
  ETB_APPLY_FOR_CREDIT: 'etb_apply_for_credit',
  BILL_PAYMENT: 'bill_payment',
  SELFIE_REGISTRATION: 'selfie_registration',
  UPDATE_SCHEDULED_PAYMENT: 'update_scheduled_payment',
  UPDATE_TRANSACTION_LIMIT: 'update_transaction_limit',
  UPDATE_ADDRESS: 'update_address',
  UPDATE_EMAIL_ADDRESS: 'update_email_address',
  UPDATE_PHONE_NUMBER: 'update_phone_number',
  UPDATE_CARD_PIN: 'update_card_pin',
  APPROVE_PAYMENT_REQUEST: 'approve_payment_request',
  UPDATE_PAYEE: 'update_payee',
  ADD_PAYEE: 'add_payee',
  FORGOTTEN_PASSWORD: 'forgotten_password',
  PASSWORD_RESET: 'password_reset',
  PROFILE_UPDATE: 'profile_update',
  PAYMENT: 'payment',
  FORGOT_PASSCODE: 'forgot_passcode',
} as const;
export type VideoActionCode = (typeof VideoActionCode)[keyof typeof VideoActionCode];

/** An action without a code of its own still gets its call: the bank knows it by the step-up's reference. */
export const toVideoActionCode = (userAction: string): VideoActionCode =>
  Object.values(VideoActionCode).find((code) => code === userAction) ?? VideoActionCode.PROFILE_UPDATE;
