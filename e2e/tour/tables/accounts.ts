import { mainAccountOf } from '../../../bank/accounts/accounts.ts';
import type { Tour } from '../Tour.ts';

export const tour: Tour = [
  { route: 'AccountHome', isFlagged: true },
  { route: 'MainAccountDetail', isFlagged: true },
  { route: 'AccountRules', params: ({ bank, customerId }) => ({ accountId: mainAccountOf(bank, customerId).id }) },
  { route: 'AddMoneyModal' },
  {
    route: 'FxMainAccountDetail',
    params: ({ bank, customerId }) => ({ id: mainAccountOf(bank, customerId).id, currencyCode: 'USD', balance: 0 }),
    isFlagged: true,
  },
  {
    route: 'FxMainAccountDetail',
    name: 'first version',
    prepare: ({ practice }) => practice.scenario('ada', 'flag:fx_hub_revamp'),
    params: ({ bank, customerId }) => ({ id: mainAccountOf(bank, customerId).id, currencyCode: 'CNY', balance: 0 }),
  },
  { route: 'InterestEarning' },
  { route: 'CasaBaseRateDetailV2' },
  { route: 'CasaBaseRateDetailV2', name: 'KivPlus', customer: 'carmen' },
  { route: 'DiscoverV2TermsAndConditionsScreen', params: { sections: [], tncType: 'promotions' } },
  { route: 'PayrollHub' },
  { route: 'PayrollCvpPromoScreen', isFlagged: true },
  { route: 'PayrollDetailScreen' },
  { route: 'CopyKivAccount' },
  { route: 'CopyProxy' },
  { route: 'MonthlyAverageBalance' },
  { route: 'MonthlyAverageBalance', name: 'large amounts', customer: 'carmen' },
  { route: 'MonthlyAverageBalanceCurrencyDetail', params: { currencyCode: 'USD' } },
  { route: 'CasaBaseRateDetail', params: { source: 'MainAccountDetail' } },
  { route: 'AccountHome', name: 'large amounts', customer: 'carmen' },
  { route: 'MainAccountDetail', name: 'large amounts', customer: 'carmen' },
];
