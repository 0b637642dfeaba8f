import { mainAccountOf } from '../../../bank/accounts/accounts.ts';
import type { Tour } from '../Tour.ts';

export const tour: Tour = [
  { route: 'AccountHome' },
  { route: 'MainAccountDetail' },
  { route: 'AccountRules', params: ({ bank, customerId }) => ({ accountId: mainAccountOf(bank, customerId).id }) },
  { route: 'AddMoneyModal' },
  { route: 'CasaBaseRateDetail', params: { source: 'MainAccountDetail' } },
  { route: 'AccountHome', name: 'large amounts', customer: 'carmen' },
  { route: 'MainAccountDetail', name: 'large amounts', customer: 'carmen' },
];
