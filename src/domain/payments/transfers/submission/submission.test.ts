import { Event, PostingState } from '#/core/graphql/schema.generated';
import { getResultButtons } from '#/screens/payments/transfer/result/getResultButtons';
import { initialData, type PaymentData } from '../PaymentData';
import { getPaymentOperation, toPaymentInput } from './paymentOrder';
import { paymentTransactionEventHandler, readPosting } from './paymentVerdicts';

const TODAY = '2027-03-01';
const payment: PaymentData = {
  ...initialData,
  amount: 88,
  payee: { name: 'Mum', currency: 'HKD', email: 'mum@example.com' },
  fromAccount: {
    __typename: 'MainAccount',
    id: 'main',
    status: 'ACCOUNT_STATUS_OPEN',
    totalBalanceInHKD: 0,
    currencyBalances: [],
  },
};

test.each<[Partial<PaymentData>, boolean, string]>([
  [{ currency: 'USD', kivCustomerName: 'HO D*****' }, true, 'executeRtgsPayment'],
  [{ kivCustomerName: 'HO D*****', dateToTransfer: '2027-04-01' }, false, 'makePayment'],
  [{}, false, 'executeFpsPayment'],
  [{}, true, 'makePayment'],
  [{ frequency: 'WEEKLY' }, true, 'executeFpsPayment'],
])('%j with the newer mutation %s goes by %s', (differences, enablePaymentV5, expected) => {
  expect(getPaymentOperation({ ...payment, ...differences }, enablePaymentV5)).toBe(expected);
});

test('a pair of laisee doubles the amount, and no longer once the customer has gone back', () => {
  const laisee = { coverId: 'cny202601', message: 'Luck', isPair: true };
  expect(toPaymentInput({ ...payment, laisee, selectedEvent: 'CHOOSE_LAISEE' }, TODAY)).toMatchObject({
    amount: 176,
    purpose: 'ELAISEE',
    laisee: { cover: 'cny202601Pair' },
  });
  expect(toPaymentInput({ ...payment, laisee }, TODAY)).toMatchObject({ amount: 88, laisee: undefined });
});

test.each<[Partial<PaymentData>, number | undefined]>([
  [{ amount: 100, merchantFee: { fixed: 5.5, percentage: 0 } }, 105.5],
  [{ amount: 10.05, merchantFee: { fixed: 0, percentage: 10 } }, 11.06],
  [{ amount: undefined, merchantFee: { fixed: 5.5, percentage: 0 } }, undefined],
])('with what the merchant adds, %j pays %s', (differences, expected) => {
  expect(toPaymentInput({ ...payment, ...differences }, TODAY)?.amount).toBe(expected);
});

test('there is no order by RTGS until its fee is known', () => {
  expect(toPaymentInput({ ...payment, currency: 'USD' }, TODAY)).toBeUndefined();
  expect(toPaymentInput({ ...payment, currency: 'USD', rtgsFeeAmount: 5 }, TODAY)?.reviewedFee).toBe(5);
});

test.each([
  [Event.TransactionCompletedEvent, { transactionId: 'ours' }, 'done'],
  [Event.TransactionCompletedEvent, { transactionId: 'other' }, undefined],
  [Event.TransactionCompletedEvent, { transactionId: 'ours', errorCode: 'ERR_PAY_107' }, 'refused'],
  [Event.TransactionRejectedEvent, { transactionId: 'ours' }, 'refused'],
  [Event.TransactionRejectedEvent, null, undefined],
])('%s with %j means %s', (payloadType, payload, expected) => {
  const verdict = paymentTransactionEventHandler({ payloadType, payload }, { accepted: { transactionId: 'ours' } });
  expect(verdict?.kind).toBe(expected);
});

test('a posting that is accepted without any id is no success yet', () => {
  const ids = { debitTransactionTmId: null, paymentInstructionDbId: null, errorCode: null };
  const details = { feeAmount: null, fromAccountId: null, description: null, laiseeCover: null };
  expect(readPosting({ __typename: 'CustomerPosting', state: PostingState.Accepted, ...ids, ...details })?.kind).toBe(
    'processing',
  );
});

test.each([
  [{}, ['shareTransaction', 'done']],
  [{ isScheduled: true }, ['done']],
  [{ isLaisee: true }, ['tellYourFriend', 'done']],
  [{ isAppToApp: true }, ['shareTransaction', 'done']],
  [{ isAppToApp: true, hasCallbackUrl: true }, ['goBackToMerchant', 'done']],
  [{ isAppToApp: true, hasCallbackUrl: true, canReturnToCallingApp: true, isPaid: false }, ['done']],
  [{ isAppToApp: true, canReturnToCallingApp: true, isPaid: false }, ['goBackToMerchant', 'done']],
])('the result of %j offers %j', (differences, expected) => {
  const kind = { isScheduled: false, isLaisee: false, isAppToApp: false };
  const result = { ...kind, isPaid: true, hasCallbackUrl: false, canReturnToCallingApp: false };
  expect(getResultButtons({ ...result, ...differences })).toEqual(expected);
});
