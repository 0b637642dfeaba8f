/** The countries and regions that the app's rules name; the full list is reference data. */
export const CountryIsoAlpha2Codes = {
  CHINA: 'CN',
  HONG_KONG: 'HK',
  MACAO: 'MO',
  SINGAPORE: 'SG',
  TAIWAN: 'TW',
  UNITED_KINGDOM: 'GB',
  UNITED_STATES: 'US',
} as const;
export type CountryIsoAlpha2Codes = (typeof CountryIsoAlpha2Codes)[keyof typeof CountryIsoAlpha2Codes];
