/** The hosts on the app's own scheme that the link router itself knows. All others are keys of a feature's `links`. */
export const DeeplinkTypes = { Dashboard: 'dashboard', IADS: 'iads', Mcv: 'mcv' } as const;

/** The kinds of link on the bank's web domain. They are keys of `links` too, but no host opens them. */
export const WEB_LINK_KINDS = ['promotions', 'appToAppPayment', 'consentAuthorisation', 'consentReturn'] as const;
export type WebLinkKind = (typeof WEB_LINK_KINDS)[number];

export const DEEPLINK_REGARDLESS_AUTH: readonly string[] = [DeeplinkTypes.Mcv];

/** Paths on the bank's web domain. */
export const UniversalLinkTypes = {
  FpsPayment: 'fps-payment',
  FpsPaymentDev: 'fps-payment-dev',
  FpsPaymentStg: 'fps-payment-stg',
  OpenAPI: 'open-api',
  OpenAPIDev: 'open-api-dev',
  OpenAPIStg: 'open-api-stg',
  IADS: 'iads',
  IADSDev: 'iads-dev',
  IADSStg: 'iads-stg',
  promotions: 'promotions',
  promotionsZh: 'zh/promotions',
  promotionsDev: 'promotions-dev',
  promotionsStg: 'promotions-stg',
} as const;

export const UNIVERSAL_LINK_FEATURE_IAM_SMART = 'iamsmart';
