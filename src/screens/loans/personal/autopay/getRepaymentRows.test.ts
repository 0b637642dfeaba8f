import { getRepaymentRows } from './getRepaymentRows';

const accountDetails = { currency: 'HKD' };
const t = (key: string) => key.split('.').slice(-2).join('.');
const debit = { type: 'DIRECT_DEBIT', bankName: 'Harbour Bank', accountNumber: '7215' } as const;

test.each([
  ['the main account has no number', { ...debit, type: 'CASA' }, ['autopayMethodType.CASA', 'bankName.kivBank']],
  [
    'a bank without a Chinese name keeps its English one',
    debit,
    ['autopayMethodType.DIRECT_DEBIT', 'Harbour Bank', '7215'],
  ],
  ['no method', undefined, ['autopayMethodType.fallback', 'bankName.fallback', 'accountNo.fallback']],
] as const)('%s', (_, method, values) => {
  const rows = getRepaymentRows({ accountDetails, isClosed: false, method, locale: 'zh-Hant', t });
  expect(rows.map(({ value }) => value)).toEqual(values);
});

test('a closed loan has no rows', () => {
  expect(getRepaymentRows({ accountDetails, isClosed: true, method: debit, locale: 'en-US', t })).toEqual([]);
});
