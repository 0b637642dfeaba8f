import { formatMessage } from './formatMessage';
import { getTranslation } from './getTranslation';
import { optionalText } from './optionalText';

test('content overrides a built-in text, unless it is empty in that language', () => {
  const content = { 'common.cta.close': { 'en-US': 'Dismiss', 'zh-Hant': '' } };
  expect(getTranslation('common.cta.close', 'en-US', content)).toBe('Dismiss');
  expect(getTranslation('common.cta.close', 'zh-Hant', content)).toBe('關閉');
});

test('a text for what is newer than the app, such as a status, shows no key', () => {
  expect(getTranslation('accounts.goal.status.ON_HOLD' as 'common.cta.close', 'en-US', {})).toBe('–');
});

test.each([
  ['Pay {amount}', { amount: "HK$& $' 5" }, "Pay HK$& $' 5"],
  ['{a} and {b}', { a: '{b}', b: 0 }, '{b} and 0'],
  ['Hello {name}{constructor}', { name: undefined }, 'Hello '],
  ['向 {name} 收 {amount} 元', { name: '陳大文', amount: 5 }, '向陳大文收 5 元'],
  ['由 {a} 轉至 {b} 戶口', { a: 'Ada', b: '美元' }, '由 Ada 轉至美元戶口'],
  ['Spend {amount} HKD', { amount: '5,000' }, 'Spend 5,000\u00a0HKD'],
  ['Code {referralCode}', undefined, 'Code {referralCode}'],
])('formatMessage(%j, %j)', (template, params, expected) => {
  expect(formatMessage(template, params)).toBe(expected);
});

test.each([undefined, ' ', 'promo.title'])('an optional text that is %j is left out', (text) => {
  expect(optionalText('promo.title', 'en-US', { 'promo.title': { 'en-US': text } })).toBe('');
});
