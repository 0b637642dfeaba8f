import { crossBorderSubmission } from './useExecuteCrossBorderPayment';

const account = { bankCode: 'CN01', accountNumber: '6210045518201234', accountHolderName: 'Li Wei' };
const phoneNumber = { countryCode: '+86', number: '13800138001' };
const identify = (payee: object, change: object = {}) =>
  crossBorderSubmission.identify?.({ fromAccountId: 'main', payee, amount: 50, currency: 'CNY', ...change });

test.each<[string, boolean, object, object, object?]>([
  ['the name in capitals', true, { account }, { account: { ...account, accountHolderName: 'LI WEI' } }],
  ['the number with spaces', true, { phoneNumber }, { phoneNumber: { countryCode: '86', number: '138 0013 8001' } }],
  ['another message and look-up', true, { phoneNumber }, { phoneNumber }, { description: 'Hi', proxyLookupId: '2' }],
  ['another account', false, { account }, { account: { ...account, accountNumber: '6210045518205678' } }],
  ['another amount', false, { account }, { account }, { amount: 51 }],
])('%s: the same order is %s', (_, isSame, before, again, change = {}) => {
  if (isSame) expect(identify(again, change)).toEqual(identify(before));
  else expect(identify(again, change)).not.toEqual(identify(before));
});
