import { toFpsPaymentData } from './codeData';

test('a renminbi code is paid in renminbi', () => {
  const code = { kind: 'fps', identifier: { fpsId: '1000206' }, currency: 'CNY', amount: 88, asksFor: [] } as const;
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
  });
});
