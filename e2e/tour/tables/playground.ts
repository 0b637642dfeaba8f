/*
 * Lists stops for the developer playground screens. Plain entries open a screen, while the
 * insurance and investment demos are generated from lists of names, each turned into a stop that
 * opens a drawer and picks that demo. Adding a demo therefore takes one more name in a list.
 */
import type { Tour } from '../Tour.ts';

/**
 * Each string is both the stop's name and the label pressed in the drawer, so it has to equal that
 * label exactly.
 */
const INSURANCE = [
  'INSURANCE_PLAN_CARD',
  'INSURANCE_HUB_V2',
  'PLAN_SELECT_CAROUSEL',
  'FAILED_PAYMENT_INSIGHTS_BOX',
  'PLAN_DETAILS_BOTTOM_SHEET',
  'CLAIM_SELECT_BOTTOM_SHEET',
  'NUMBER_OF_TRAVELERS_MODULE',
  'REGION_SELECT_MODULE',
  'DATE_RANGE_SELECT_MODULE',
  'TRAVELER_DETAILS_LIST_ITEM',
  'ADD_ON_LIST_ITEM',
  'INSURANCE_CROSS_SELL',
  'INSURANCE_CANCELLATION_SURVEY',
  'INSURANCE_PRODUCT_OVERVIEW_MODULE',
  'PRODUCT_HIGHLIGHT_CAROUSEL',
  'HOME_INSURANCE_QUOTE_MODULE',
  'HOME_INSURANCE_PLAN_CAROUSEL',
  'PERSONAL_ACCIDENT_INSURANCE_PLAN_CAROUSEL',
  'LIFE_INSURANCE_CALCULATOR',
  'INSURANCE_SPECIAL_OFFER_SECTION',
];

const INVESTMENTS = [
  'IPOSubscriptionDemo',
  'NetworkStatusDemo',
  'PieChartDemo',
  'ProgressDemo',
  'SignatureDemo',
  'StockInputDemo',
  'StockTransferOutFlowDemo',
  'LineChartDemo',
];

/**
 * Opens the drawer first, as the demo is chosen from inside it. The anchors demand a whole label,
 * so a name cannot match part of a longer one. Names go into the pattern unescaped, which works
 * while they hold only letters, digits and underscores.
 */
const picking = (drawer: RegExp, name: string) => [{ press: drawer }, { press: new RegExp(`^${name}$`) }];

/**
 * In the last stop, `^GET_ACCOUNT$` cannot match the label 'GET_ACCOUNT (200)', which the second
 * press is after.
 */
export const tour: Tour = [
  { route: 'LoginDevScreen' },
  { route: 'AmountPlaygroundScreen' },
  { route: 'BackgroundBlurScreen' },
  { route: 'CalculatorPlaygroundScreen' },
  { route: 'FEEPlaygroundScreen', steps: [{ press: /^List$/ }] },
  { route: 'GeolocationPlaygroundScreen' },
  { route: 'IconPlaygroundScreen' },
  { route: 'ImageMarkerPlaygroundScreen' },
  { route: 'PDFTermsAndConditionsScreen' },
  { route: 'QRCodePlaygroundScreen' },
  { route: 'ScreenTransitionDemo' },
  { route: 'SharePlaygroundScreen' },
  { route: 'InsurancePlaygroundScreen' },
  ...INSURANCE.map((name) => ({
    route: 'InsurancePlaygroundScreen' as const,
    name,
    steps: picking(/^Insurance Components$/, name),
  })),
  { route: 'InvestmentPlaygroundScreen' },
  ...INVESTMENTS.map((name) => ({
    route: 'InvestmentPlaygroundScreen' as const,
    name,
    steps: picking(/^Investment Components$/, name),
  })),
  { route: 'LendingPlaygroundScreen' },
  ...['approved', 'declined', 'pending', 'verify'].map((type) => ({
    route: 'LendingPlaygroundPostOnboardingScreen' as const,
    name: type,
    within: 'LendingPlaygroundScreen' as const,
    params: { type },
  })),
  { route: 'IADSTestScreen', steps: [{ press: /^GET_ACCOUNT$/ }, { press: /GET_ACCOUNT \(200\)/ }] },
];
