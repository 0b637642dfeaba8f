/** Of the stories that other screens know. */
export const VERIFY_EMAIL_SLUG = 'VERIFY_EMAIL';
export const RECEIVE_MOBILE_UPDATE_SLUG = 'RECEIVE_MOBILE_UPDATE';
export const AD_TRACKING_SLUG = 'AD_TRACKING';

/** They ask for something, or tell of something on its way, and are over when it is done. */
export const TASK_SLUGS = [
  'CARD_ACTIVATION',
  'CARD_DELIVERY',
  'CREDIT_LIMIT_INCREASE',
  'CVP3_DEBIT',
  'GET_CREDIT',
  'MANAGE_CREDIT_LIMIT',
  'PENDING_APPLICATION',
  'PUSH_NOTIFICATION',
  'SPEND_AUTO_SWITCH',
  'UPLOAD_CREDIT_DOCUMENTS',
  VERIFY_EMAIL_SLUG,
];
