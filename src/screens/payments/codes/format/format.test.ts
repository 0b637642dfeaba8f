/*
 * Tests the code format from both ends: objects and own codes are built, raw texts are split and
 * read, and codes of both schemes are accepted or refused. The helpers make the input, with object
 * writing one field, sign closing a payload with its checksum, and fps wrapping the payee's fields
 * in the account template. Each case then adds only the fields it is about. The UnionPay tips and
 * totals are checked at the end.
 */
import { AppError } from '#/core/errors/AppError';
import { getTip, getUpiTotals } from '../unionPay/upiAmounts';
import { buildReceivingCode, MAX_PROXY_LENGTH } from './buildReceivingCode';
import { createCrcChecksumValue } from './createCrcChecksumValue';
import {
  createMerchantTimeoutTimeFormatStringFromDate,
  createPrimitiveDataObject,
  createTemplateDataObject,
} from './dataObjects';
import { validateCrcChecksum } from './fpsFields';
import { readPaymentCode } from './readPaymentCode';
import { splitIntoRawDataObjects } from './splitIntoRawDataObjects';
import { isValidUnionPayQr, parseUnionPayQr } from './unionPayCode';

const object = (id: string, value: string) => `${id}${String(value.length).padStart(2, '0')}${value}`;
const sign = (payload: string) => `${payload}6304${createCrcChecksumValue(payload)}`;
/**
 * Signing comes last, so extra fields are covered by the checksum and a case is refused for what
 * it contains.
 */
const fps = (account: string, rest = '') =>
  sign(`000201${object('26', object('00', 'hk.com.hkicl') + account)}${rest}`);
const SHOP = object('02', '1000206');

/** The example of EMVCo's merchant-presented mode, whose Chinese name makes the bytes count. */
const EMV_EXAMPLE =
  '00020101021229300012D156000000000510A93FO3230Q31280012D15600000001030812345678520441115802CN5914BEST TRANSPORT6007BEIJING64200002ZH0104最佳运输0202北京540523.7253031565502016233030412340603***0708A60086670902ME91320016A0112233449988770708123456786304A13A';

test('the checksum agrees with the published example, in either case, and notices a changed amount', () => {
  // The last eight characters are 6304A13A. They are cut off whole because the function adds 6304
  // by itself.
  expect(createCrcChecksumValue(EMV_EXAMPLE.slice(0, -8))).toBe('A13A');
  expect(() => validateCrcChecksum(EMV_EXAMPLE.replace(/A13A$/, 'a13a'))).not.toThrow();
  expect(() => validateCrcChecksum(EMV_EXAMPLE.replace('23.72', '93.72'))).toThrow(
    'Checksum A13A provided in raw code',
  );
});

test('objects are encoded within their lengths', () => {
  // Encodes to 5903ABC, seven characters, so two of them make the 14 in the template's header.
  const name = createPrimitiveDataObject('59', 'ABC', { type: 'fixed', length: 3 });
  expect(createTemplateDataObject('26', [name, name], { type: 'variable', length: 99 }).encode()).toBe(
    '26145903ABC5903ABC',
  );
  expect(() => createPrimitiveDataObject('59', 'ABC', { type: 'fixed', length: 4 })).toThrow(
    '(3) does not match the required fixed length (4)',
  );
  // Fifteen children of seven characters make 105, which is over 99 although the requirement
  // allows 200.
  expect(() => createTemplateDataObject('26', Array(15).fill(name), { type: 'variable', length: 200 })).toThrow(
    '(105)',
  );
  expect(createMerchantTimeoutTimeFormatStringFromDate(new Date(2026, 2, 5, 9, 7, 3))).toBe('20260305090703');
});

test('splitting refuses a repeated id and a value that runs past the end', () => {
  expect(() => splitIntoRawDataObjects('000201000202')).toThrow('Encountered duplicate object ID 00');
  // With duplicates allowed the later object replaces the earlier one, so 02 is left.
  expect(splitIntoRawDataObjects('000201000202', true).get('00')?.value).toBe('02');
  // The header asks for five characters and only two follow it. The message gives the length of
  // the whole text.
  expect(() => splitIntoRawDataObjects('000501')).toThrow('Cannot take 5 elements from data with length 6');
});

// The longest address fills the account template to exactly 99: 16 for the scheme, 7 for the
// clearing code, and 4 plus 72 for the address.
test.each([
  [{ phoneNumber: { countryCode: '+852', number: '55500101' } }, 88.8],
  [{ email: '@example.com'.padStart(MAX_PROXY_LENGTH, 'a') }, undefined],
])('an own code for %j reads back', (identifier, amount) => {
  expect(readPaymentCode(buildReceivingCode(identifier, amount), true)).toMatchObject({
    identifier,
    bankCode: '999',
    amount,
    currency: 'HKD',
  });
});

// Object 55 is there as in a real code, but the fee is read from 56 and 57 alone. A missing amount
// comes back as undefined, not as zero.
test.each([
  [
    object('54', '100') + object('55', '02') + object('56', '5.5'),
    { amount: 100, merchantFee: { fixed: 5.5, percentage: 0 } },
  ],
  [
    object('54', '10.05') + object('55', '03') + object('57', '10'),
    { amount: 10.05, merchantFee: { fixed: 0, percentage: 10 } },
  ],
  [object('55', '02') + object('56', '5'), { amount: undefined, merchantFee: { fixed: 5, percentage: 0 } }],
  [
    object('62', object('01', '***') + object('05', '***')),
    { billNumber: undefined, merchantReference: undefined, asksFor: ['billNumber', 'merchantReference'] },
  ],
  [object('62', object('01', '88120045')), { billNumber: '88120045', asksFor: [] }],
])('a code with %s asks for %j', (rest, expected) => {
  expect(readPaymentCode(fps(SHOP, rest), true)).toMatchObject(expected);
});

test('a time-out is Hong Kong time', () => {
  // Eight in the morning at +08:00 is midnight UTC. The far year keeps the code from being refused
  // as expired.
  expect(readPaymentCode(fps(SHOP + object('05', '20990101080000')), true)).toMatchObject({
    expiresAt: '2099-01-01T00:00:00.000Z',
  });
});

/**
 * Just the mandatory tags. Tag 15 has the shortest length accepted, and the checksum is made up,
 * since its form is all that is tested.
 */
const UNION_PAY = {
  '00': '01',
  '15': '1'.repeat(31),
  '52': '5812',
  '53': '344',
  '58': 'hk',
  '59': 'Shop',
  '60': 'HK',
  '63': 'aB12',
};
/**
 * JavaScript lists keys such as 15 before 00, because 00 is not a plain integer key. Without the
 * sort the text would not start with 0002, and readPaymentCode would refuse it at once.
 */
const unionPay = Object.entries(UNION_PAY)
  .sort()
  .map(([id, value]) => object(id, value))
  .join('');

// The changed payee is altered after signing, so its checksum no longer fits. The two amounts fail
// as a repeated id while the text is split, and the other damaged codes fail in the reading of one
// field.
test.each([
  ['a web address', 'https://example.com', 'UNSUPPORTED'],
  ['another scheme', EMV_EXAMPLE, 'UNSUPPORTED'],
  ['US dollars', fps(SHOP, '5303840'), 'UNSUPPORTED'],
  ['UnionPay while it is off', unionPay, 'UNSUPPORTED'],
  ['a changed payee', fps(SHOP).replace('1000206', '1000207'), '701'],
  ['two payees', fps(SHOP + object('04', 'a@example.com')), '701'],
  ['two amounts', fps(SHOP, '54011540299'), '701'],
  ['a negative amount', fps(SHOP, '5402-5'), '701'],
  ['a time-out that is no time', fps(SHOP + object('05', '20991399000000')), '701'],
  ['a past time-out', fps(SHOP + object('05', '200101000000')), 'EXPIRED'],
])('%s is refused', (_, code, ending) => {
  const refusal = expect.objectContaining({ errorCode: expect.stringMatching(new RegExp(`${ending}$`)) });
  expect(() => readPaymentCode(code, false)).toThrow(AppError);
  expect(() => readPaymentCode(code, false)).toThrow(refusal);
});

// An amount may end in a bare point, but three decimals are too many. Tag 55 with 02 needs 56, and
// 57 may not come with 01. A name must be printable ASCII, and tag 64 needs both 00 and 01.
test.each([
  [{}, true],
  [{ '55': '02', '56': '5', '54': '12.' }, true],
  [{ '55': '02' }, false],
  [{ '55': '01', '57': '10' }, false],
  [{ '54': '1.234' }, false],
  [{ '59': '商店' }, false],
  [{ '15': '1'.repeat(30) }, false],
  [{ '64': { '00': 'ZH' } }, false],
])('a UnionPay code with %j is valid: %s', (changes, isValid) => {
  expect(isValidUnionPayQr({ ...parseUnionPayQr(unionPay), ...changes })).toBe(isValid);
});

test('a UnionPay text with characters left over is not a code', () => {
  // Two characters are left over, fewer than a header needs, hence null. An empty text has nothing
  // left over and gives an empty tree.
  expect([parseUnionPayQr(`${unionPay}00`), parseUnionPayQr('')]).toEqual([null, {}]);
});

test('tips and totals are worked out in cents, with the whole rate', () => {
  // Ten per cent of 10.05 is 1.005, which binary fractions cannot hold exactly. Plain rounding
  // could give 1.00, so the half cent is tested here.
  expect(getTip({ currency: 'HKD', asksForTip: false, tipPercentage: 10 }, 10.05, 20)).toBe(1.01);
  expect(getUpiTotals({ currency: 'HKD' }, 900, 100, 0.9235)).toEqual({ hkd: 1000, cny: 923.5 });
  // 100 / 0.9235 is about 108.284, so the Hong Kong side is expected to be rounded up to the next
  // cent.
  expect(getUpiTotals({ currency: 'CNY' }, 100, 0, 0.9235)).toEqual({ hkd: 108.29, cny: 100 });
});
