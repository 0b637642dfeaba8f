import { isAcceptableCnid, isAcceptableDriverLicence } from './idNumbers';

test.each([
  ['44030019920315101X', true],
  ['44030019920315101x', true],
  ['440300199203151011', false],
  ['44030019920315102X', false],
  ['44030019920315101', false],
  ['D1234567', true],
  ['12345', false],
  ['ABCDEFGH', false],
  ['D123 4567', false],
])('"%s" is acceptable: %s', (text, isAcceptable) => {
  expect(isAcceptableCnid(text) || isAcceptableDriverLicence(text)).toBe(isAcceptable);
});
