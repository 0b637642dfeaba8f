import assert from 'node:assert/strict';
import { randomUUID } from 'node:crypto';
import { test } from 'node:test';
import { mainAccountOf } from '../../accounts/accounts.ts';
import { balanceOf } from '../../activities/ledger.ts';
import { CAST } from '../../customer/cast.ts';
import type { HomeDetailQuoteInput } from '../../frame/schema.generated.ts';
import { addDays, DAY } from '../../frame/time.ts';
import { startTestBank } from '../../testing/startTestBank.ts';
import { lastDayOfYearFrom } from '../lifecycle.ts';
import { underwriteHome } from './homeCover.ts';

const APPLY = `mutation ($requestId: ID!, $input: HomeDetailQuoteInput!, $amount: Decimal!) {
  applyForHome(requestId: $requestId, input: $input, amount: $amount) { policyId }
}`;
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

test('sells at the confirmed price only', async (t) => {
  const { bank, as } = await startTestBank(t);
  const effectiveDate = addDays(bank.clock.today(), 3);
  const order = { ...input, effectiveDate, expiryDate: lastDayOfYearFrom(effectiveDate) };
  const apply = async (amount: number) => {
    const { error } = await as('ben').send(APPLY, { requestId: randomUUID(), input: order, amount });
    return [error?.additionalData?.reason, balanceOf(bank, mainAccountOf(bank, CAST.ben.id).id, 'HKD').toNumber()];
  };
  assert.deepEqual(await apply(1012), ['PRICE_CHANGED', 25_000]);
  assert.deepEqual(await apply(1013.01), [undefined, 23_986.99]);
});

test('a home is covered once on each day, and cover to come can be cancelled', async (t) => {
  const { bank, as } = await startTestBank(t);
  async function apply(daysAhead: number, changes = {}) {
    const effectiveDate = addDays(bank.clock.today(), daysAhead);
    const order = { ...input, effectiveDate, expiryDate: lastDayOfYearFrom(effectiveDate) };
    const variables = {
      requestId: randomUUID(),
      input: { ...order, insuredAddress: { ...address, ...changes } },
      amount: 1013.01,
    };
    const { data, error } = await as('ben').send(APPLY, variables);
    return error ? error.additionalData.reason : data.applyForHome.policyId;
  }
  const first = await apply(3);
  assert.equal(await apply(90, { address: 'LOTUS  Building,' }), 'HOME_COVERED');
  assert.match(await apply(3, { flat: 'B' }), /^HO-/);
  assert.equal(await apply(90, { flat: 'Flat B' }), 'HOME_COVERED');
  await as('ben').read(
    `mutation { cancelInsurancePolicy(input: {policyId: "${first}", requestId: "1", reviewedRefund: true, questionnaireAnswerId: NOT_NEEDED}) { policyId } }`,
  );
  assert.match(await apply(4), /^HO-/);
  bank.clock.advance(330 * DAY);
  assert.match(await apply(60), /^HO-/);
});
