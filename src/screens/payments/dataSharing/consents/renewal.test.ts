import { isPendingRenewal } from './renewal';

test.each([
  ['2026-03-08T10:01:00Z', false],
  ['2026-03-08T10:00:00Z', true],
  ['2026-02-01T10:00:00Z', true],
])('on 1 March at ten, a consent that ends %s is pending renewal: %s', (expiryDate, expected) => {
  expect(isPendingRenewal(expiryDate, Date.parse('2026-03-01T10:00:00Z'))).toBe(expected);
});
