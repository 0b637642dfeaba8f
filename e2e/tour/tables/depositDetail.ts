import { timeDepositsOf } from '../../../bank/deposits/timeDeposits.ts';
import type { Setting } from '../Stop.ts';
import type { Tour } from '../Tour.ts';

const depositOf = ({ bank, customerId }: Setting, index = 0) => ({
  id: timeDepositsOf(bank, customerId)[index]?.id ?? '',
});
const detail = { route: 'TimeDepositDetail', within: 'TimeDepositDetailStack', params: depositOf } as const;
const withdraw = { press: 'accounts.timeDeposit.detail.withdraw' } as const;
const confirm = [withdraw, { press: 'common.cta.continue' }, { press: 'common.cta.confirm' }] as const;

export const tour: Tour = [
  detail,
  { ...detail, name: 'pending', params: (setting) => depositOf(setting, 3) },
  { route: 'TimeDepositDetailAutoRenew', within: 'TimeDepositDetailStack', params: depositOf },
  ...[true, false].map(
    (renews) =>
      ({
        route: 'TimeDepositDetailAutoRenew',
        name: `renewals are no longer offered, and it ${renews ? 'renews' : 'does not'}`,
        within: 'TimeDepositDetailStack',
        prepare: ({ practice, customer }) => practice.scenario(customer, 'flag:td_auto_renew'),
        params: ({ bank, customerId }) => ({
          id:
            timeDepositsOf(bank, customerId).find(
              ({ renewalStrategy }) => (renewalStrategy !== 'NO_RENEWAL') === renews,
            )?.id ?? '',
        }),
      }) satisfies Tour[number],
  ),
  { ...detail, steps: [{ press: 'accounts.timeDeposit.detail.advice' }], reaches: 'TimeDepositDetailAdvice' },
  { ...detail, steps: [withdraw], reaches: 'TimeDepositEarlyWithdrawalInfo' },
  {
    ...detail,
    name: 'asks first',
    steps: [withdraw, { press: 'common.cta.continue' }, { see: 'common.cta.confirm' }],
    reaches: 'TimeDepositEarlyWithdrawal',
  },
  { ...detail, steps: [...confirm], reaches: 'TimeDepositEarlyWithdrawalConfirmation' },
  {
    ...detail,
    prepare: ({ practice }) =>
      practice.addFault({ operation: 'CloseTimeDeposit', kind: 'code', code: 'ERR_DEP_TIME_001' }),
    steps: [...confirm],
    reaches: 'TimeDepositEarlyWithdrawalFail',
  },
];
