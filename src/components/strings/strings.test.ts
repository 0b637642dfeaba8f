import { hasAlphaCharacters, hasNonEnglishCharacters, stripEmojis } from './characters';
import { isDefined } from './isDefined';
import { isLinkInText } from './isLinkInText';
import { isNonEmptyString } from './isNonEmptyString';
import { mapStringToEnum } from './mapStringToEnum';
import { maskEmail, maskHkid, maskName, maskPhoneNumber } from './masks';
import { removeNonAplhaNumericCharacters } from './removeNonAplhaNumericCharacters';
import { searchByText } from './searchByText';
import { unwrapLines } from './unwrapLines';

test.each([
  [maskName('Chan', 'Tai Man'), 'Chan T** M**'],
  [maskName('', 'A  Ling'), 'A  L***'],
  [maskName('陳', '𡃁文'), '陳 𡃁*'],
  [maskHkid('AB123456(7)'), 'AB123******'],
  [maskHkid('1234567'), '123****'],
  [maskHkid('ABC'), 'ABC'],
  [maskEmail('wingchan@example.com'), 'w*******@example.com'],
  [maskEmail('wingchan'), 'w******n'],
  [maskEmail('@example.com'), '@example.com'],
  [maskPhoneNumber({ countryCode: '852', number: '91234567' }).number, '9123****'],
  [maskPhoneNumber({ countryCode: '852', number: '999' }).number, '999'],
])('a mask gives %p', (masked, expected) => {
  expect(masked).toBe(expected);
});

test('only absent values and blank texts count as missing', () => {
  expect([0, false, '', null, undefined].filter(isDefined)).toEqual([0, false, '']);
  expect([' \t', null, '0'].filter(isNonEmptyString)).toEqual(['0']);
});

test('an enumeration is matched by value, exactly', () => {
  const Reward = { Cash: 'CASH' } as const;
  expect(['CASH', 'cash', 'Cash'].map((text) => mapStringToEnum(text, Reward))).toEqual(['CASH', undefined, undefined]);
});

test('characters are told apart by kind', () => {
  expect(
    ['O’Neil, Flat 3/F', 'Flat １２，\u00a0Block（A）', 'café', '陳', 'ok👍'].map(hasNonEnglishCharacters),
  ).toEqual([false, false, true, true, true]);
  expect([hasAlphaCharacters('a1b', 2), hasAlphaCharacters('a1陳', 2)]).toEqual([true, false]);
  expect(removeNonAplhaNumericCharacters('A１ é_陳(7)')).toBe('A17');
  expect(stripEmojis('🇯🇵Japan 2027 #1👨‍👩‍👧👍🏽1️⃣❤️ 旅行™')).toBe('Japan 2027 #1 旅行™');
  expect(['see https://example.com/a.png', 'bannerImage', null].map(isLinkInText)).toEqual([true, false, false]);
});

test.each([
  ['', ['Réunion', 'United States', 'Tunisia']],
  ['uni', ['United States', 'Réunion', 'Tunisia']],
  ['ＲＥＵ', ['Réunion']],
  [' states unit ', ['United States']],
  ['(', []],
])('searching for %p', (query, found) => {
  expect(searchByText(['Réunion', 'United States', 'Tunisia'], query, String)).toEqual(found);
});

test('a text of a fixed width flows, and its headings and lists stay as they are', () => {
  const long = 'Permission is hereby granted, free of charge, to any person obtaining a copy';
  expect(unwrapLines(`MIT License\nCopyright (c) Yan\n\n  ${long}\n  of this software.\n\n${long}\n(a) freely`)).toBe(
    `MIT License\nCopyright (c) Yan\n\n  ${long} of this software.\n\n${long}\n(a) freely`,
  );
});
