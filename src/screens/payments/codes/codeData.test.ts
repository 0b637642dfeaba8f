/*
 * Checks how a code and the bank's look-up are combined: the code decides the currency, though the
 * look-up lists HKD first, and the look-up decides whether the fee counts.
 */
import { toFpsPaymentData } from './codeData';

test('a renminbi code is paid in renminbi, and only a merchant adds a fee', () => {
  const merchantFee = { fixed: 0, percentage: 900 };
  const payee = { kind: 'fps', identifier: { fpsId: '1000206' }, bankCode: undefined } as const;
  const code = { ...payee, currency: 'CNY', amount: 88, merchantFee, asksFor: [] } as const;
  const shop = {
    __typename: 'PreparePaymentResponse',
    proxyLookupId: 'look-up',
    bankCode: 'DFB',
    payeeKey: 'shop',
    currencies: ['HKD', 'CNY'],
    kivCustomerName: null,
    fpsCustomerName: null,
    fpsMerchantName: 'Shop',
    kivMyself: false,
    fpsReceiptModeIsRealTime: true,
    isSuspicious: false,
    isRegisteredPayee: false,
    isMerchantParticipant: true,
    isBillNumberValidationEnabled: false,
    isTopupParticipant: false,
  } as const;
  expect(toFpsPaymentData(code, { ...shop, currencies: [...shop.currencies] }, false)).toMatchObject({
    currency: 'CNY',
    amount: 88,
    payee: { currency: 'CNY' },
    merchantFee,
  });
  // The code still carries its percentage of 900, so the undefined fee below can only come from
  // the merchant flag being off.
  const person = { ...shop, currencies: [...shop.currencies], fpsMerchantName: null, isMerchantParticipant: false };
  expect(toFpsPaymentData(code, person, false).merchantFee).toBeUndefined();
});
