/** The host names of links on the app's own scheme. */
export const DeeplinkTypes = {
  Dashboard: 'dashboard',
  EditPhoneNumber: 'edit-phone-number',
  IADS: 'iads',
  InsuranceHub: 'insurance-hub',
  InsuranceProductDetail: 'insurance-product-detail',
  InsuranceTravelProductDetail: 'insurance-travel-product-detail',
  LumenAccountLinkage: 'lumen-account-linkage',
  LumenHub: 'lumen-hub',
  Mcv: 'mcv',
  Story: 'story',
  Zephyr: 'zephyr',
} as const;
export type DeeplinkTypes = (typeof DeeplinkTypes)[keyof typeof DeeplinkTypes];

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
