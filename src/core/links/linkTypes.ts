import universalLinkTypes from './universalLinkTypes.json';

/** The hosts on the app's own scheme that the link router itself knows. All others are keys of a feature's `links`. */
export const DeeplinkTypes = { Dashboard: 'dashboard', IADS: 'iads', Mcv: 'mcv' } as const;

/** The kinds of link on the bank's web domain. They are keys of `links` too, but no host opens them. */
export const WEB_LINK_KINDS = ['promotions', 'appToAppPayment', 'consentAuthorisation', 'consentReturn'] as const;
export type WebLinkKind = (typeof WEB_LINK_KINDS)[number];

export const DEEPLINK_REGARDLESS_AUTH: readonly string[] = [DeeplinkTypes.Mcv];

/** The paths on the bank's web domain that open the app. The rest of the site stays in the browser. */
export const UniversalLinkTypes = universalLinkTypes;

export const UNIVERSAL_LINK_FEATURE_IAM_SMART = 'iamsmart';
