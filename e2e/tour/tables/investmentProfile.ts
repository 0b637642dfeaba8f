/*
 * Lists stops on the investment profile, product enablement and sign-up screens as plain data. An
 * entry names a route and, where needed, adds params, a customer, a `prepare` callback or steps
 * that press and look for things on the screen. Several entries share a route and are told apart
 * by `name`. The crypto and derivatives enablement stops build on one params object and override
 * single flags in it, so the difference between two such stops can be read from the overrides.
 */
import type { Tour } from '../Tour.ts';

/**
 * Base params for the InvestmentsCryptoDerivativesEnablementFlow stops. Overrides have to come
 * after the spread, because the later key wins. With requireSufficientLiquidityQuestion set to
 * false, the 'document' stop keeps both permission flags true; 'experience' turns both permissions
 * off and still inherits the liquidity flag as true. `as const` keeps values such as 'BUY' as
 * literal types rather than string.
 */
const purchase = {
  requireCryptoEtfPermission: true,
  requireDerivativesEtfPermission: true,
  requireSufficientLiquidityQuestion: true,
  requireTradingExperienceQuestion: false,
  ric: 'AETH.NB',
  tradeDirection: 'BUY',
  exchangeCountryCode: 'US',
} as const;

/**
 * The 'liquidity' and 'document' stops press the same start button, so the liquidity flag alone
 * sends them to different places. In the success stop, `previous` and `current` list the same
 * products in the same order, which gives each product a before and after: SINGLE_FUNDS goes from
 * ELIGIBLE to INELIGIBLE, CRYPTO_ETF from INELIGIBLE to UPGRADE_NEEDED.
 */
export const tour: Tour = [
  { route: 'InvestmentsProfileHub' },
  { route: 'InvestmentsProfileHub', name: 'editor', params: { autoOpenProfileEditor: true }, isFlagged: true },
  {
    route: 'InvestmentsProfileHub',
    name: 'nothing suits',
    customer: 'carmen',
    // Takes the customer from the callback's argument instead of writing 'carmen' a second time.
    prepare: ({ practice, customer }) => practice.scenario(customer, 'cautious'),
  },
  {
    route: 'InvestmentProfileUpdateFlowScreen',
    params: {
      selectedQuestions: ['INVESTMENT_OBJECTIVE', 'TOTAL_NET_WORTH'],
      originRoute: 'InvestmentsProfileHub',
    },
    steps: [{ press: 'common.cta.next' }],
  },
  {
    route: 'InvestmentProfileUpdateFlowScreen',
    name: 'confirmation',
    params: { selectedQuestions: ['LIQUIDITY'], originRoute: 'InvestmentsProfileHub' },
    steps: [{ press: 'common.cta.next' }, { see: 'investments.profile.updateFlow.confirmation.title' }],
  },
  {
    route: 'InvestmentProfileUpdateFlowScreen',
    name: 'outgrown answers',
    params: {
      selectedQuestions: ['INVESTMENT_EXPERIENCE_IN_SECURITIES_TRADING'],
      originRoute: 'InvestmentsProfileHub',
    },
    steps: [{ press: /More than a year|一年以上/ }, { see: 'investments.profile.question.outgrown' }],
  },
  {
    route: 'InvestmentProfileUpdateSuccessScreen',
    params: {
      previous: [
        { product: 'SINGLE_FUNDS', state: 'ELIGIBLE' },
        { product: 'CRYPTO_ETF', state: 'INELIGIBLE' },
      ],
      current: [
        { product: 'SINGLE_FUNDS', state: 'INELIGIBLE' },
        { product: 'CRYPTO_ETF', state: 'UPGRADE_NEEDED' },
      ],
      originRoute: 'InvestmentsProfileHub',
    },
  },
  { route: 'InvestmentsCryptoDerivativesEnablementFlow', params: purchase },
  {
    route: 'InvestmentsCryptoDerivativesEnablementFlow',
    name: 'liquidity',
    params: purchase,
    steps: [{ press: 'investments.cryptoDerivativesEnablement.start.cta' }],
  },
  {
    route: 'InvestmentsCryptoDerivativesEnablementFlow',
    name: 'document',
    params: { ...purchase, requireSufficientLiquidityQuestion: false },
    steps: [{ press: 'investments.cryptoDerivativesEnablement.start.cta' }],
  },
  {
    route: 'InvestmentsCryptoDerivativesEnablementFlow',
    name: 'experience',
    params: {
      ...purchase,
      requireCryptoEtfPermission: false,
      requireDerivativesEtfPermission: false,
      requireTradingExperienceQuestion: true,
    },
  },
  {
    route: 'InvestmentsAssetEnablementStartScreen',
    params: { assetsSelected: { CRYPTO_ETF: true, DERIVATIVES: true } },
  },
  {
    route: 'InvestmentsAssetEnablementScreen',
    params: { assetsSelected: { DERIVATIVES: true }, requireSufficientLiquidityQuestion: false },
  },
  {
    route: 'InvestmentsAssetEnablementScreen',
    name: 'enabled',
    params: { assetsSelected: { SINGLE_FUNDS: true }, requireSufficientLiquidityQuestion: false },
  },
  { route: 'InvestmentsSignupIntro', within: 'InvestmentsStack' },
  { route: 'InvestmentsSignupStatus', within: 'InvestmentsStack', customer: 'frankie' },
  { route: 'InvestmentsApplicationApproved', within: 'InvestmentsStack' },
];
