import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { HomeDetailQuoteInput } from '../../frame/schema.generated.ts';
import { underwriteHome } from './homeCover.ts';

const TODAY = '2028-02-01';
const address = {
  floor: '9',
  address: 'Lotus Building',
  district: 'Mong Kok',
  region: 'Kowloon',
  countryCodeISO2: 'HK',
};
const input: HomeDetailQuoteInput = {
  productId: 'HOME',
  usePromotion: true,
  floorArea: 'LE560',
  occupancyType: 'OWNER_OCCUPIED',
  homePlan: 'PM',
  buildingType: 'MULTI_STOREY',
  insuredAddress: address,
  clientAddress: address,
  effectiveDate: '2028-02-29',
  expiryDate: '2029-02-27',
};

test('a year from a leap day is priced with its levy', () => {
  assert.equal(underwriteHome(input, TODAY).premium, '1013.01');
});

const refused: [string, Partial<HomeDetailQuoteInput>, string][] = [
  ['more than a year', { expiryDate: '2029-02-28' }, 'COVER_DATES'],
  ['a start in the past', { effectiveDate: '2028-01-31', expiryDate: '2029-01-30' }, 'COVER_DATES'],
  ['a start 91 days ahead', { effectiveDate: '2028-05-02', expiryDate: '2029-05-01' }, 'COVER_DATES'],
  ['a plan that the size has no price for', { floorArea: 'LE2400', homePlan: 'PS' }, 'UNKNOWN_PLAN'],
  ['a home abroad', { insuredAddress: { ...address, countryCodeISO2: 'MO' } }, 'ADDRESS'],
  ['an unknown district', { insuredAddress: { ...address, district: 'Taipa' } }, 'ADDRESS'],
  ['a whole tower', { insuredAddress: { ...address, floor: ' ' } }, 'ADDRESS'],
  ['letters to a PO box', { clientAddress: { ...address, address: 'P.O. Box 12' } }, 'ADDRESS'],
];

for (const [name, change, reason] of refused) {
  test(`refuses ${name}`, () => {
    assert.throws(() => underwriteHome({ ...input, ...change }, TODAY), { additionalData: { reason } });
  });
}
