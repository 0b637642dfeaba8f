import { editNumberText, groupAroundSelection, type NumberRules, writeNumber } from './numberText';

/** "|" marks the cursor, two of them a selection. */
function type(marked: string, keys: string, rules?: Partial<NumberRules>) {
  const parts = marked.split('|');
  const [before = '', after = ''] = [parts[0], parts.at(-1)];
  const text = parts.join('');
  const edited = keys === '⌫' ? before.slice(0, -1) + after : before + keys + after;
  const selection = { start: before.length, end: text.length - after.length };
  return editNumberText(text, edited, selection, { decimalPlace: 2, ...rules }).text;
}

test.each<[string, string, string, Partial<NumberRules>?]>([
  ['|', '.', '0.'],
  ['0|', '5', '5'],
  ['0.|', '0', '0.0'],
  ['1.25|', '9', '1.25'],
  ['1.2|', '.', '1.2'],
  ['1|234', '.', '1234'],
  ['12|', '.', '12', { decimalPlace: 0 }],
  ['1000|', ',', '1000.'],
  ['1000|', '，', '1000.'],
  ['1|', '。', '1.'],
  ['|', '１２', '12'],
  ['1|', '٥', '15'],
  ['1|', '٫', '1.'],
  ['1000|', '،', '1000.'],
  ['1|000', '⌫', '000'],
  ['99|', '9', '99', { maxValue: 500 }],
  ['99.|99', '⌫', '99.99', { maxValue: 500 }],
  ['9999|', '⌫', '999', { maxValue: 500 }],
  ['999999999999|', '9', '999999999999'],
  ['|50|', 'HKD 1,234.567', '1234.56'],
  ['|', '1 000 000 元', '1000000'],
  ['|', '12.50', '12', { decimalPlace: 0 }],
  ['|7|', '12,5', '7'],
  ['|7|', '1.234,50', '7'],
  ['|7|', '-50', '7'],
  ['|7|', '1e9', '7'],
])('in %s, %p gives %p', (...[marked, keys, text, rules]) => {
  expect(type(marked, keys, rules)).toBe(text);
});

test.each<[string, string, number?]>([
  ['10,000', '10000'],
  ['1,234,567.89', '1234567.89'],
  ['10,000,50', '10000.50'],
  ['1000,50', '1000.50'],
  ['1000,505', '1000.50'],
  ['0,505', '0.50'],
  ['10.000', '10.00'],
  ['10,000', '10000', 0],
  ['7,805', '7.805', 4],
])('%p, key by key, gives %p', (...[keys, expected, decimalPlace = 2]) => {
  let field: ReturnType<typeof editNumberText> = { text: '', cursor: 0 };
  for (const key of keys) {
    const { text, cursor, spelling } = field;
    field = editNumberText(text, text + key, { start: cursor, end: cursor }, { decimalPlace }, spelling);
  }
  expect(field.text).toBe(expected);
});

test('a value is written without an exponent, and cents in full', () => {
  expect([writeNumber(1e-7, 8), writeNumber(12.5, 2), writeNumber(12, 2), writeNumber(Number.NaN, 2)]).toEqual([
    '0.0000001',
    '12.50',
    '12',
    '',
  ]);
});

test('separators do not move the selection', () => {
  expect(groupAroundSelection('1234567.8912', { start: 2, end: 5 })).toEqual(['1,2', '34,5', '67.8912']);
});
