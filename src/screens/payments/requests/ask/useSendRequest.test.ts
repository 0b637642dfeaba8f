/*
 * Checks which changes make a money request count as a different one, by comparing what `identify`
 * returns for the `tellsApart` rules of `requestMoney`. Nothing is sent.
 */
import { identify } from '#/core/submission/tellApart';
import { toTypedRequestee } from './requestees';
import { type MoneyRequest, requestMoney } from './useSendRequest';

const person = (number: string, payeeKey: string, amount: number) => ({
  ...toTypedRequestee({ countryCode: '+852', number }),
  payeeKey,
  amount,
});
const ben = person('55500102', 'ben', 60);
const emily = person('55500105', 'emily', 40);
const { phoneNumber: _, ...addressless } = ben;
/**
 * Ben without a phone number but with the same `payeeKey`, which is what the comparison uses
 * before it looks at any address.
 */
const benByAccount = { ...addressless, bankAccountTarget: { bankAccount: { bankCode: '389', accountNumber: '1' } } };
const request: MoneyRequest = { asked: [ben, emily], currency: 'HKD', description: 'Dinner' };

// Swapping the amounts gives "ben 40" and "emily 60" instead of "ben 60" and "emily 40". The
// people and the sum are unchanged, yet the request differs, because each amount is tied to its
// person.
test.each<[string, boolean, Partial<MoneyRequest>]>([
  ['another message', true, { description: 'Taxi' }],
  ['a friend by their account, chosen last', true, { asked: [emily, benByAccount] }],
  ['another amount', false, { asked: [{ ...ben, amount: 61 }, emily] }],
  [
    'amounts the other way round',
    false,
    {
      asked: [
        { ...ben, amount: 40 },
        { ...emily, amount: 60 },
      ],
    },
  ],
  ['one friend fewer', false, { asked: [ben] }],
])('%s: the same request is %s', (_name, isSame, change) => {
  const [before, again] = [request, { ...request, ...change }].map((each) => identify(requestMoney.tellsApart, each));
  if (isSame) expect(again).toEqual(before);
  else expect(again).not.toEqual(before);
});
