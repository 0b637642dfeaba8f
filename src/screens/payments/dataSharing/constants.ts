import { config } from '#/core/config/config';

export const CONSUMER = 'consumer';
export const KIV_DOMAIN = config.universalLinkHost;
/** A phone does not hand an app its own web links, so those are opened by the app's scheme. */
export const LOCAL_DEEPLINK_DOMAIN = config.appScheme;

/** In seconds. */
export const IADS_TIMEOUT = 30;
export const MAX_RETRY_COUNT = 2;
export const RENEWAL_DAY_TO_EXPIRY = 7;
export const DAY_IN_MS = 86_400_000;

export const BANK_ICON_LARGE_SIZE = 64;
export const BANK_ICON_SMALL_SIZE = 40;
export const SUCCESS_ICON_SIZE = 48;
export const BOTTOM_MARGIN_HEIGHT = 8;
export const REVOKE_BUTTON_WIDTH = 200;
