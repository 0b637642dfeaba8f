import { identify as identifyOrder } from '#/core/submission/tellApart';
import type { PaymentOrder } from '#/domain/payments/transfers/submission/paymentOrder';
import { paymentSubmission } from './paymentSubmission';

const laisee = { cover: 'cny202601', message: 'Luck' };
const input = {
  fromAccountId: 'main',
  identifier: { phoneNumber: { countryCode: '+852', number: '55500102' } },
  proxyLookupId: 'first',
  merchantReference: 'TABLE 1-2',
  amount: 88,
  currency: 'HKD',
  reviewedFee: 0,
  purpose: 'ELAISEE',
  laisee,
} as const;
const order: PaymentOrder = { operation: 'makePayment', input, payeeKey: 'ben' };
const identify = (change: Partial<PaymentOrder>, inputChange: Partial<PaymentOrder['input']> = {}) =>
  identifyOrder(paymentSubmission.tellsApart, { ...order, ...change, input: { ...input, ...inputChange } });

test.each<[string, boolean, Partial<PaymentOrder>, Partial<PaymentOrder['input']>?]>([
  ['another cover and greeting', true, {}, { laisee: { cover: 'cny202603', message: 'Health' } }],
  ['another look-up and message', true, {}, { proxyLookupId: 'second', description: 'For the tram' }],
  ['two packets', false, {}, { laisee: { ...laisee, cover: 'cny202601Pair' } }],
  ['the account behind the number', true, {}, { identifier: { account: { bankCode: '389', accountNumber: '1' } } }],
  ['a reference that is typed otherwise', true, {}, { merchantReference: 'Table-1.2' }],
  ['another reference', false, {}, { merchantReference: 'TABLE 12' }],
  ['another payee', false, { payeeKey: 'emily' }],
  ['another amount', false, {}, { amount: 89 }],
  ['another day', false, {}, { schedule: { startDate: '2099-01-01' } }],
])('%s: the same order is %s', (_, isSame, change, inputChange = {}) => {
  const [before, again] = [identify({}), identify(change, inputChange)];
  if (isSame) expect(again).toEqual(before);
  else expect(again).not.toEqual(before);
});

test('an account is known by its number too, for when the bank does not say whose it is', () => {
  const toAccount = { ...input, identifier: { account: { bankCode: '389', accountNumber: '204815307' } } };
  const unnamed = { ...order, payeeKey: undefined, input: toAccount };
  expect(paymentSubmission.alsoSentAs?.({ ...order, input: toAccount })).toEqual([unnamed]);
  expect(paymentSubmission.alsoSentAs?.(order)).toEqual([]);
});

test('a payment is known by the same text in every release, or one before an update could be made again after it', () => {
  jest.useFakeTimers({ now: new Date('2027-01-02T12:00:00+08:00') });
  const { amount, currency, identifier, fromAccountId, reviewedFee } = input;
  const toPhone: PaymentOrder = {
    operation: 'makePayment',
    input: { amount, currency, identifier, fromAccountId, reviewedFee },
  };
  expect(JSON.stringify(identifyOrder(paymentSubmission.tellsApart, toPhone))).toBe(
    '{"input":{"identifier":"phone +852 5550 0102","amount":88,"currency":"HKD","schedule":{"startDate":"2027-01-02"}}}',
  );
});
