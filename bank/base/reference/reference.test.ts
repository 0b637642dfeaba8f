/*
 * Checks the reference data from the outside: dial codes against libphonenumber-js, Chinese names
 * against the content that a running test bank serves, and searches through GraphQL. Each test
 * that needs a bank starts its own and passes it the test context. The last one calls the
 * labelling function directly and needs none.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { getCountries, getCountryCallingCode } from 'libphonenumber-js';
import { startTestBank } from '../../testing/startTestBank.ts';
import { labelled } from './addresses.ts';
import { COUNTRIES } from './countries.ts';
import { HONG_KONG_DISTRICTS } from './districts.ts';

test('every country with a phone network is there with its dial code', () => {
  const dialCodes = new Map(COUNTRIES.map((country) => [country.isoAlpha2Code, country.dialCode]));
  // A country that is missing from the list gives undefined and so counts as wrong too. The
  // comparison goes from the library to the list, so an entry that the library doesn't know passes
  // unnoticed.
  const wrong = getCountries().filter((code) => dialCodes.get(code) !== `+${getCountryCallingCode(code)}`);
  // Ascension and Tristan da Cunha count as part of Saint Helena.
  assert.deepEqual(wrong, ['AC', 'TA']);
});

test('all eighteen districts, their areas and subdistricts have a Chinese name', async (t) => {
  const { withToken } = await startTestBank(t);
  const { appStrings } = await withToken(null, '/content/graphql').read('{ appStrings { identifier zhHant } }');
  const names = new Map<string, string>();
  for (const { identifier, zhHant } of appStrings) names.set(identifier, zhHant);

  // Pins the count, because the loop below would pass over an empty list without checking
  // anything.
  assert.equal(HONG_KONG_DISTRICTS.length, 18);
  for (const { area, districtKey, subdistrictKeys } of HONG_KONG_DISTRICTS) {
    // The content keys are in lower case while the data may not be: a district key of EASTERN is
    // looked up as `district.districtName.eastern`.
    const keys = [
      `areaName.${area.toLowerCase()}`,
      `districtName.${districtKey.toLowerCase()}`,
      ...subdistrictKeys.map((key) => `subdistrictName.${key.toLowerCase()}`),
    ];
    // The pattern wants Han characters from start to end, so a single Latin letter, digit or space
    // makes it fail. The key serves as the message and tells which name is at fault.
    for (const key of keys) assert.match(names.get(`district.${key}`) ?? '', /^\p{Script=Han}+$/u, key);
  }
});

test('addresses and places are found by their words in any order', async (t) => {
  const { as } = await startTestBank(t);
  // Aliases put all the searches into one request. Some belong together: `home` names block 2 and
  // must get that one alone, while `noSuchBlock` names block 12 and must get nothing, rather than
  // block 1 or 2 for sharing a digit.
  const found = await as('ada').read(`{
    estate: autocompleteAddressV2(input: "north point HARBOUR") { block district }
    office: autocompleteAddressV2(input: "compass", filters: [EXCLUDE_NON_RESIDENTIAL]) { block }
    hall: autocompleteAddressV2(input: "scholars", filters: [EXCLUDE_NON_PERMANENT]) { block }
    chinese: autocompleteAddressV2(input: "香港北角臨海薈") { block }
    district: autocompleteAddressV2(input: "Kwun Tong District, Kowloon, Hong Kong") { subdistrict }
    asTyped: autocompleteAddressV2(input: "東涌") { subdistrict block }
    home: autocompleteAddressV2(input: "北角臨海薈第2座15樓C室") { block }
    noSuchBlock: autocompleteAddressV2(input: "北角臨海薈12座") { block }
    homeInEnglish: autocompleteAddressV2(input: "Flat C, 15/F, Block 2, Harbour Lights") { block }
    blank: autocompleteAddress(input: " ") { infoText }
    line: autocompleteAddress(input: "lotus", stripDistrict: true) { infoText }
    city: autocompleteRegionCountry(input: "深圳", options: { restrictSearchForCountry: "CN" }) { infoText }
  }`);
  // The order counts as well as the content, so the blocks have to come as 1, 2, 3.
  assert.deepEqual(found, {
    estate: ['1', '2', '3'].map((block) => ({ block, district: 'EASTERN' })),
    office: [],
    hall: [],
    chinese: ['1', '2', '3'].map((block) => ({ block })),
    district: [{ subdistrict: 'KWUN_TONG' }],
    asTyped: ['1', '2', '3'].map((block) => ({ subdistrict: 'TUNG_CHUNG', block })),
    home: [{ block: '2' }],
    noSuchBlock: [],
    homeInEnglish: [{ block: '2' }],
    blank: [],
    line: [{ infoText: 'Lotus Building, 86 Argyle Street' }],
    city: [{ infoText: 'Shenzhen, Guangdong, China' }],
  });
});

test('a flat is called one unless its name says what it is', () => {
  // The first five are bare designations and get the word in front. The last three say what they
  // are and stay as they were.
  const flats = ['B', '1203A', 'AB', '12-13', 'A&B', 'Room 1203', 'Rm 5', 'Penthouse'];
  assert.deepEqual(
    flats.map((flat) => labelled('Flat', flat)),
    ['Flat B', 'Flat 1203A', 'Flat AB', 'Flat 12-13', 'Flat A&B', 'Room 1203', 'Rm 5', 'Penthouse'],
  );
});
