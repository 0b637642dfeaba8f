import { getTranslation } from '#/core/texts/getTranslation';
import { SupportedLanguages } from '#/core/texts/languages';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import { initialData, type PaymentData } from '#/domain/payments/transfers/PaymentData';
import { getFeeRows } from '../confirmation/paymentRows';
import { describeBorrowing } from './describeBorrowing';

const t: TranslationFunction = (key, params) => getTranslation(key, SupportedLanguages.En, {}, params);
const balance = { __typename: 'Money', amount: 0, currency: 'HKD' } as const;

const onCredit: PaymentData = {
  ...initialData,
  amount: 1000,
  fromAccount: {
    __typename: 'CreditAccount',
    id: 'credit',
    status: 'ACCOUNT_STATUS_OPEN',
    creditLimit: 50_000,
    isDrp: false,
    creditAccountDpd: { __typename: 'CreditAccountDpd', currentDpd: 0 },
    balances: {
      __typename: 'CreditAccountBalances',
      availableBalance: balance,
      outstandingBalance: balance,
      creditSpentBalance: balance,
    },
  },
  fpsUsageAndStatus: {
    __typename: 'FpsUsageAndStatus',
    chargeRate: 0.01,
    fixedFee: 5,
    accumulatedAmountTransferredThisMonth: 9000,
    monthlyFreeOfChargeTransferLimit: 10_000,
    hasThreshold: true,
    promotional: false,
  },
};
const pair = { selectedEvent: 'CHOOSE_LAISEE', laisee: { coverId: 'cny202601', message: '', isPair: true } } as const;

test.each<[Partial<PaymentData>, RegExp, boolean]>([
  [{}, /1,000.00.*no transfer fee/, false],
  [{ amount: 1000.01 }, /1,005.01.*fee of 5.00/, true],
  [pair, /2,010.00.*fee of 10.00/, true],
  [{ dateToTransfer: '2027-04-01' }, /up to 10.00/, true],
  [{ frequency: 'MONTHLY' }, /no transfer fee.*later transfer costs up to 10.00/, true],
])('on credit, %j is put as %s', (differences, text, hasFee) => {
  expect(describeBorrowing(t, { ...onCredit, ...differences })).toEqual({ text: expect.stringMatching(text), hasFee });
});

test.each([
  [1000.01, 'Fee (minimum)'],
  [3000, 'Fee (1%)'],
])('the fee for %d is named for what it is', (amount, title) => {
  expect(getFeeRows(t, { ...onCredit, amount })[0]?.keyTitle).toBe(title);
});
