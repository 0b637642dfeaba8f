import { editHKID, getFormattedHKIDDisplayValue, isValidHKID, splitHKID } from './hkid';

test('the check character must belong to the number', () => {
  const numbers = ['A123456(3)', 'c345678a', 'AB987654(3)', 'A123456(4)', 'A213456(3)', 'A123456', 'A12345633', ''];
  expect(numbers.filter(isValidHKID)).toEqual(['A123456(3)', 'c345678a', 'AB987654(3)']);
});

test.each([
  ['a 123456 3', 'A123456(3)'],
  ['Ａ123456（3）', 'A123456(3)'],
  ['AB987654(3)', 'AB987654(3)'],
  ['A123****', 'A123****'],
])('%p is shown as %p', (number, shown) => {
  expect(getFormattedHKIDDisplayValue(number)).toBe(shown);
});

test.each([
  ['A', 'letters', 'Ab', ['AB', '', ''], 'digits'],
  ['A', 'letters', 'A1', ['A', '1', ''], 'digits'],
  ['A1234563', 'letters', 'A9', ['A', '123456', '3'], 'digits'],
  ['A', 'letters', 'AB234567(1)', ['B', '234567', '1'], 'check'],
  ['A123456', 'digits', '123456a', ['A', '123456', 'A'], 'check'],
  ['A1234563', 'digits', '1293456', ['A', '123456', '3'], 'digits'],
  ['A1234563', 'check', '3B', ['A', '123456', '3'], 'check'],
  ['A1234563', 'check', '73', ['A', '123456', '7'], 'check'],
] as const)('in %s, the %s become %p', (value, section, text, [letters, digits, check], next) => {
  expect(editHKID(splitHKID(value), section, text)).toEqual({ sections: { letters, digits, check }, next });
});
