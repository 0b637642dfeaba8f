import { timeDepositsOf } from '../../../bank/deposits/timeDeposits.ts';
import type { Setting } from '../Stop.ts';
import type { Tour } from '../Tour.ts';

const depositOf = ({ bank, customerId }: Setting) => ({
  id: timeDepositsOf(bank, customerId)[0]?.id ?? '',
});
const detail = { route: 'TimeDepositDetail', within: 'TimeDepositDetailStack', params: depositOf } as const;
const withdraw = { press: 'accounts.timeDeposit.detail.withdraw' } as const;
const confirm = [withdraw, { press: 'common.continue' }, { press: 'common.confirm' }] as const;

export const tour: Tour = [
  detail,
  { route: 'TimeDepositDetailAutoRenew', within: 'TimeDepositDetailStack', params: depositOf },
  { ...detail, steps: [{ press: 'accounts.timeDeposit.detail.advice' }], reaches: 'TimeDepositDetailAdvice' },
  { ...detail, steps: [withdraw], reaches: 'TimeDepositEarlyWithdrawalInfo' },
  { ...detail, steps: [...confirm], reaches: 'TimeDepositEarlyWithdrawalConfirmation' },
  { route: 'TimeDepositEarlyWithdrawalFail', within: 'TimeDepositEarlyWithdrawal', params: {} },
];
