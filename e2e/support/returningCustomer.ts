/**
 * What the app has stored on the phone of somebody who knows the home screen: there, nothing opens by itself.
 * Times lie far ahead, so that a journey may let weeks go by.
 */
export const RETURNING_CUSTOMER = {
  TOOLTIPS_SHOWN: [
    'APP_V2_TUTORIAL',
    'CUSTOMER_TOP_NAV_BAR_NOTIFICATION_BUTTON',
    'LENDING_BOTTOM_BAR_CREDIT_NAVIGATION_BUTTON',
    'KIV_PLUS_TOTAL_ASSET_TITLE',
  ],
  FORCE_PUSH_NOTIFICATION_TURN_ON_POPUP_LAST_SHOWN_AT: '2999-01-01T00:00:00.000Z',
  HAS_VIEWED_CARD_RENEWAL_AUTO_ACTIVATION: '2999-01-01T00:00:00.000Z',
  HAS_VIEWED_CARD_RENEWAL_ADDRESS_CONFIRMATION: '2999-01-01T00:00:00.000Z',
  IS_CVP3_DEBIT_SPLASH_AD_DISPLAYED: true,
  LAUNCH_PROMPTS_SHOWN_AT: { 'own transfers': '2999-01-01T00:00:00.000Z' },
  SPLASH_SCREEN_LOGINS: { count: 1, day: '2999-01-01', isDue: false },
};
