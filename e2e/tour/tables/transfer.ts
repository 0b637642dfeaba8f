/*
 * Plays the local transfer flow from different starting points. Sync data hands the flow a payee
 * in advance, so a stop can begin at the details page, and the steps then go as far as the amount,
 * the review or sending.
 */
import type { Tour } from '../Tour.ts';

/**
 * The currency is written both into the payee and into an entry of its own; one argument keeps the
 * two equal.
 */
const toAccount = (accountNumber: string, currency: 'HKD' | 'USD') =>
  [
    {
      key: 'payee',
      value: {
        name: 'Landlord',
        currency,
        account: { bankCode: '808', accountNumber, accountHolderName: 'Au Yeung Ming Fai' },
      },
    },
    { key: 'currency', value: currency },
    { key: 'supportRtgs', value: true },
    { key: 'isRegisteredPayee', value: true },
  ] as const;

/**
 * The first stop overrides `syncStep` after spreading this, and so begins at the choice of
 * account.
 */
const details = { syncStep: 'INPUT_DETAILS', syncData: toAccount('335204871', 'HKD') } as const;
const toReview = (amount: string) =>
  [{ fill: 'payment.inputDetails.amount', with: amount }, { press: 'payment.inputDetails.review' }] as const;
const send = { press: 'payment.confirmMenu.send' } as const;

export const tour: Tour = [
  { route: 'PaymentFlow', params: { ...details, syncStep: 'CHOOSE_ACCOUNT' }, isFlagged: true },
  { route: 'PaymentFlow', params: details, steps: [{ fill: 'payment.inputDetails.amount', with: '12800' }] },
  { route: 'PaymentFlow', params: details, steps: [...toReview('12800')] },
  { route: 'PaymentFlow', params: details, steps: [...toReview('12800'), send], isFlagged: true },
  { route: 'PaymentFlow', params: details, steps: [...toReview('5555'), send] },
  {
    route: 'PaymentFlow',
    params: { ...details, syncData: [...toAccount('335204666', 'USD'), { key: 'isSuspicious', value: true }] },
    steps: [{ fill: 'payment.inputDetails.amount', with: '9000' }],
  },
  { route: 'PaymentFlow', params: details, customer: 'ben' },
];
