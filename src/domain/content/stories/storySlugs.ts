/** Of the stories that other screens know. */
export const VERIFY_EMAIL_SLUG = 'VERIFY_EMAIL';
export const RECEIVE_MOBILE_UPDATE_SLUG = 'RECEIVE_MOBILE_UPDATE';
export const AD_TRACKING_SLUG = 'AD_TRACKING';
