/*
 * Lists stops for moving money between a customer's own accounts, both by opening screens directly
 * and by pressing through the flow one screen further each time.
 */
import type { Tour } from '../Tour.ts';

/**
 * The first press picks the source account, the second the target. The `^` keeps the first pattern
 * from matching in the middle of a label.
 */
const toAmount = [
  { press: /^(USD account|USD 戶口|美元 ?戶口)/ },
  { press: /USD (investment account|投資戶口)/ },
] as const;
/**
 * Serves as the route of the full flow and as `within` for its single screens.
 */
const route = 'OwnAccountTransferStack';

export const tour: Tour = [
  { route: 'OwnAccountTransferFromAccount', within: route },
  { route: 'OwnAccountTransferFromAccount', within: route, name: 'one account', customer: 'ben' },
  { route: 'OwnAccountTransferFail', within: route, params: {} },
  { route: 'OwnAccountTransferFail', name: 'an account is gone', within: route, params: { errorCode: 'FORBIDDEN' } },
  {
    route: 'OwnAccountTransferFail',
    name: 'over the highest limit',
    within: route,
    params: { errorCode: 'ERR_PAY_102', amount: 200_000.01 },
  },
  { route, steps: [toAmount[0]], reaches: 'OwnAccountTransferToAccount' },
  { route, steps: [...toAmount, { press: 'payment.transferMoney.input.all' }], reaches: 'OwnAccountTransferInput' },
  {
    route,
    steps: [
      ...toAmount,
      { press: 'payment.transferMoney.input.all' },
      { press: 'payment.transferMoney.input.review' },
      { press: 'common.cta.confirm' },
    ],
    reaches: 'OwnAccountTransferConfirmation',
  },
];
