import { renderHookWithApp } from '#testing/renderWithApp';
import { useAddressText } from './useAddressText';

const at = (bankCode: string, accountNumber: string) => ({ account: { bankCode, accountNumber } });

it.each([
  ['Kiv Bank · 001204818364', at('999', '001204818364')],
  ['Harbour Bank · 123456', at('801', '123456')],
  ['802-123456', at('802', '123456')],
])('writes "%s"', async (text, identifier) => {
  const { result } = await renderHookWithApp(useAddressText);
  expect(result.current(identifier, [{ bankCode: '801', bankName: 'Harbour Bank' }])).toBe(text);
});
