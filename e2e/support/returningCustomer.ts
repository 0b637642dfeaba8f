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
};
