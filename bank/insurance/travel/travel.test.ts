/*
 * Takes travel cover at a test bank through quotes, applications, renewals and cancellations, and
 * checks the prices, money, miles, policies and notices that result. Tests that need a bank start
 * their own through `open`, which also builds the dates and a standard trip that a test changes
 * key by key. Requests go in as a customer, where `read` returns the data and `send` lets a
 * refusal be examined, while results are often taken straight from the bank's state. An
 * application must name the current price, so a test either quotes first or uses the known amount
 * for its trip. Tests move the clock forward to reach the start, end or renewal of cover.
 */
import assert from 'node:assert/strict';
import { randomUUID } from 'node:crypto';
import { type TestContext, test } from 'node:test';
import { mainAccountOf, milesAccountId } from '../../accounts/accounts.ts';
import { balanceOf } from '../../activities/ledger.ts';
import { findCreditAccount } from '../../credit/creditAccounts.ts';
import { CAST } from '../../customer/cast.ts';
import { addDays, addMonths, DAY } from '../../frame/time.ts';
import { startTestBank } from '../../testing/startTestBank.ts';
import { lastDayOfYearFrom } from '../lifecycle.ts';
import { setPaymentMethod } from '../paymentMethods.ts';
import { ownPolicy } from '../policies.ts';
import { addOnsFor } from './addOns.ts';
import { savedPersonsOf } from './savedPersons.ts';

const QUOTE = 'query ($input: TravelQuoteInput!) { travelQuote(input: $input) { amount totalPromotionValue } }';
/**
 * Repeating a `requestId` gives the first answer again and takes no second payment. `amount` is
 * the price the customer agreed to, and the application is refused with PRICE_CHANGED when it is
 * not the current one.
 */
const APPLY = `mutation ($requestId: ID!, $input: TravelQuoteInput!, $amount: Decimal!) {
  applyForTravel(requestId: $requestId, input: $input, amount: $amount) { policyId policyStatus }
}`;
const CANCEL = 'mutation ($input: CancelInsurancePolicyInput!) { cancelInsurancePolicy(input: $input) { policyId } }';
/**
 * Without a `personId`, the document number decides which saved person is updated. With one, the
 * request is about that person, who must belong to the caller.
 */
const SAVE =
  'mutation ($input: InsuredSavedPersonInput!) { postInsuredSavedPerson(input: $input) { personId idType } }';
const DELETE = 'mutation ($personId: ID!) { deleteInsuredSavedPerson(personId: $personId) }';

/**
 * Starts a bank and derives the dates from its clock, so that no test depends on a fixed day.
 * Cover starts three to six days ahead, which leaves time to cancel before it begins, and the
 * tests advance the clock far enough to allow for either start.
 */
async function open(t: TestContext) {
  const testBank = await startTestBank(t);
  const { bank } = testBank;
  const now = bank.clock.today();
  const soon = addDays(now, 3);
  // Around a leap day, a birthday cannot fall exactly on the first day.
  const start = soon.slice(5) >= '02-28' && soon.slice(5) <= '03-01' ? addDays(soon, 3) : soon;
  // Somebody who turns `years` on the first day of cover, or `daysShort` days after it. `aged(18,
  // 1)` has their birthday one day late and is still 17 at the start. The document number follows
  // from `years`, so `aged(30)` is the same person in two trips, P100030, and `aged(31)` is
  // somebody else.
  const aged = (years: number, daysShort = 0, idNumber = `P${100_000 + years}`) => ({
    fullName: 'Sam Lee',
    dateOfBirth: addDays(addMonths(start, -12 * years), daysShort),
    idType: 'PASSPORT',
    idNumber,
  });
  // The standard trip runs seven days, as both the first and the sixth day after it count.
  // `change` comes last and replaces whole keys, so a new list of travellers takes the place of
  // the old one instead of adding to it.
  const trip = (change: object = {}) => ({
    productId: 'TRAVEL',
    usePromotion: true,
    planId: 'T1',
    travelRegion: 'ASIA',
    effectiveDate: start,
    expiryDate: addDays(start, 6),
    travelInsuredPersons: [aged(30)],
    addOnIds: [],
    isAutoRenew: false,
    ...change,
  });
  // Meant to be spread over the standard trip. The last day has to match `lastDayOfYearFrom`
  // exactly, because annual cover of any other length is refused.
  const annual = { planId: 'T5', travelRegion: 'WORLDWIDE', expiryDate: lastDayOfYearFrom(start) };
  return { ...testBank, ben: testBank.as('ben'), now, start, aged, trip, annual };
}

test('prices by the age on the first day, whatever group the phone names', async (t) => {
  const { ben, trip, aged, annual, start } = await open(t);
  const one = (person: object) => ({ travelInsuredPersons: [person] });
  // One adult on the standard trip costs 126.13. Under 18 on the first day costs half, 63.06, and
  // from 70 on half as much again, 189.19. The date of birth outranks the group, so the
  // 18-year-old labelled CHILD pays 126.13, and the group counts where no date of birth is given,
  // as for the SENIOR.
  const cases: [object, number][] = [
    [one(aged(18, 1)), 63.06],
    [one({ ...aged(18), ageGroup: 'CHILD' }), 126.13],
    [one(aged(70, 1)), 126.13],
    [one(aged(70)), 189.19],
    [one({ ageGroup: 'SENIOR' }), 189.19],
    [{ expiryDate: start }, 54.05],
    [{ addOnIds: ['delay-boost', 'gadgets'] }, 176.18],
    [{ addOnIds: ['delay-boost', 'gadgets'], usePromotion: false }, 310.31],
    [annual, 1681.68],
  ];
  for (const [change, amount] of cases) {
    assert.equal((await ben.read(QUOTE, { input: trip(change) })).travelQuote.amount, amount, JSON.stringify(change));
  }
});

test('a long trip never costs more than a year of the same cover, which takes it in', async (t) => {
  const { ben, trip, annual, start } = await open(t);
  const priceOf = async (change: object) => (await ben.read(QUOTE, { input: trip(change) })).travelQuote.amount;
  // Each trip plan stands beside the annual plan of the same tier, so that the two prices compare
  // equal cover.
  const plans = [
    ['T1', 'T4'],
    ['T2', 'T5'],
    ['T3', 'T6'],
  ] as const;
  for (const travelRegion of ['ASIA', 'WORLDWIDE']) {
    for (const [planId, ofYear] of plans) {
      // Day 89 after the start is the 90th day of cover, as the first day counts too.
      const long = await priceOf({ planId, travelRegion, expiryDate: addDays(start, 89) });
      const year = await priceOf({ ...annual, planId: ofYear, travelRegion });
      assert.ok(long <= year, `${travelRegion} ${planId}: ${long} for 90 days, ${year} for a year`);
    }
  }
});

test('refuses what the insurer does not cover, and takes nothing', async (t) => {
  const { bank, ben, trip, aged, annual, now, start } = await open(t);
  const party = (...travelInsuredPersons: object[]) => ({ travelInsuredPersons });
  // The number A123456(4) has the right shape but fails the check digit. The weighted sum is 324
  // for the blank, 80 for the A, 77 for the six digits and 4 for the last, which makes 485 and
  // leaves 1 when divided by 11.
  const card = (idNumber: string) => party({ ...aged(30), idType: 'HKID', idNumber });
  // The cases sit just past a limit where there is one: 182 days after the start makes 183 days of
  // cover, and travellers of 11 and 16 have no adult with them. Two spellings of one passport
  // number count as the same document. B234567(1) passes the check digit and is refused because
  // the holder's own card comes with another date of birth.
  const cases: [object, string][] = [
    [{ effectiveDate: addDays(now, -1) }, 'COVER_DATES'],
    [{ expiryDate: addDays(start, 182) }, 'COVER_DATES'],
    [{ ...annual, expiryDate: addDays(annual.expiryDate, 1) }, 'COVER_DATES'],
    [{ ...annual, addOnIds: ['gadgets'] }, 'ADD_ON_NOT_OFFERED'],
    [{ addOnIds: ['rental-car'] }, 'ADD_ON_NOT_OFFERED'],
    [{ isAutoRenew: true }, 'RENEWAL_NOT_OFFERED'],
    [{ ...annual, ...party(aged(71)) }, 'TRAVELLER_TOO_OLD'],
    [party(aged(12, 1), aged(16)), 'CHILD_ALONE'],
    [party(aged(30, 0, 'k1234567'), aged(40, 0, 'K1234567')), 'TRAVELLER_TWICE'],
    [party({ ageGroup: 'ADULT' }), 'TRAVELLER_NAME'],
    [party(...Array.from({ length: 11 }, (_, place) => aged(20 + place))), 'NUMBER_OF_TRAVELLERS'],
    [card('A123456(4)'), 'TRAVELLER_DOCUMENT'],
    [party({ ...aged(16), idType: 'HKID', idNumber: 'B234567(1)' }), 'TRAVELLER_BIRTH_DATE'],
    [{ travelRegion: 'WORLDWIDE' }, 'PRICE_CHANGED'],
  ];
  for (const [change, reason] of cases) {
    // The amount is right for the unchanged trip. Only the last case is refused for its price,
    // which shows that the other reasons are found before prices are compared.
    const { error } = await ben.send(APPLY, { requestId: randomUUID(), input: trip(change), amount: 126.13 });
    assert.equal(error?.additionalData?.reason, reason, JSON.stringify(change));
  }
  assert.equal(balanceOf(bank, mainAccountOf(bank, CAST.ben.id).id, 'HKD').toNumber(), 25_000);
});

test('charges a repeated application once, and pays the miles once the cover has begun', async (t) => {
  const { bank, ben, trip } = await open(t);
  const application = { requestId: randomUUID(), input: trip(), amount: 126.13 };
  // Both calls carry the same `requestId`, so the second has to return the same policy and leave
  // the balance at 25,000 − 126.13 = 24,873.87.
  assert.deepEqual(await ben.read(APPLY, application), await ben.read(APPLY, application));
  assert.equal(balanceOf(bank, mainAccountOf(bank, CAST.ben.id).id, 'HKD').toNumber(), 24_873.87);
  // A fresh `requestId` makes this a new application, and it is refused because the same person
  // already holds the same plan and region for those days.
  const again = await ben.send(APPLY, { ...application, requestId: randomUUID() });
  assert.equal(again.error.additionalData.reason, 'ALREADY_COVERED');

  const miles = () => balanceOf(bank, milesAccountId(CAST.ben.id), 'ZEPHYR').toNumber();
  assert.equal(miles(), 0);
  // Twenty days go past the latest possible end of the trip: it starts at most six days ahead and
  // lasts seven.
  bank.clock.advance(20 * DAY);
  assert.equal(miles(), 200);
});

test('a policy says what its add-ons and what its plan includes pay for, for whoever has to claim', async (t) => {
  const { ben, trip } = await open(t);
  const input = trip({ planId: 'T3', addOnIds: ['gadgets'] });
  const { travelQuote } = await ben.read(QUOTE, { input });
  // Applying with the amount just quoted keeps this test independent of the price of the plan and
  // its add-on.
  const { applyForTravel } = await ben.read(APPLY, { requestId: randomUUID(), input, amount: travelQuote.amount });
  const { travelPolicyDetails } = await ben.read(
    `query ($policyId: ID!) {
      travelPolicyDetails(input: { policyId: $policyId }) { trip { addOns(locale: "en") { name description } } }
    }`,
    { policyId: applyForTravel.policyId },
  );
  // Only the gadget cover was chosen; the other two come with plan T3. They follow the chosen one
  // in the list, and the comparison holds them to that order.
  assert.deepEqual(
    travelPolicyDetails.trip.addOns.map(({ name, description }: Record<string, string>) => `${name}: ${description}`),
    [
      'Phones and cameras: Up to 5,000 HKD each if a phone, tablet or camera is stolen or damaged.',
      'Double delay allowance: Twice the Value plan’s cash allowance when your flight leaves six hours late or more.',
      '24-hour emergency help: A hotline that finds you a doctor, guarantees hospital bills and brings you home.',
    ],
  );
});

test('pays the miles of a year of cover that was cancelled and has ended', async (t) => {
  const { bank, ben, trip, annual } = await open(t);
  const application = { requestId: randomUUID(), input: trip({ ...annual, isAutoRenew: true }), amount: 1681.68 };
  const { policyId } = (await ben.read(APPLY, application)).applyForTravel;
  // Ten days are enough for the cover to have begun, so this cancellation does not undo it from
  // the start. The status ends as CANCELED, and the miles are still due.
  bank.clock.advance(10 * DAY);
  await ben.read(CANCEL, { input: { policyId, requestId: randomUUID(), reviewedRefund: false } });
  // With the ten days before, 385 days have passed, which is beyond the end of the year of cover
  // even from the latest start.
  bank.clock.advance(375 * DAY);
  assert.equal(ownPolicy(bank, CAST.ben.id, policyId).status, 'CANCELED');
  assert.equal(balanceOf(bank, milesAccountId(CAST.ben.id), 'ZEPHYR').toNumber(), 200);
});

test('names who would be covered twice, and for which days', async (t) => {
  const { bank, ben, as, trip, aged, annual, start } = await open(t);
  const { policyId } = (await ben.read(APPLY, { requestId: randomUUID(), input: trip(), amount: 126.13 }))
    .applyForTravel;
  const day = (days: number) => addDays(start, days);
  // Asks for a quote and keeps the first and last day of each overlap. `api` lets another customer
  // ask about the very same trip.
  const doubleCover = async (change: object, api = ben) => {
    const query = `query ($input: TravelQuoteInput!) {
      travelQuote(input: $input) { doubleCover { policyId fullNames firstDay lastDay } }
    }`;
    const { travelQuote } = await api.read(query, { input: trip(change) });
    return travelQuote.doubleCover.map((cover: Record<string, string>) => [cover.firstDay, cover.lastDay]);
  };
  // The policy held covers days 0 to 6, and the overlap is what both periods share. A trip from
  // day 6 to day 9 shares day 6 alone, and one from day 7 shares nothing. A traveller without a
  // document number matches nobody.
  const cases: [string, object, [string, string][]][] = [
    ['a larger plan', { planId: 'T3' }, [[day(0), day(6)]]],
    ['another region', { travelRegion: 'WORLDWIDE' }, [[day(0), day(6)]]],
    ['the last day', { effectiveDate: day(6), expiryDate: day(9) }, [[day(6), day(6)]]],
    ['a year', annual, [[day(0), day(6)]]],
    ['the day after', { effectiveDate: day(7), expiryDate: day(9) }, []],
    ['somebody else', { travelInsuredPersons: [aged(31)] }, []],
    ['nobody named yet', { travelInsuredPersons: [{ ageGroup: 'ADULT' }] }, []],
  ];
  for (const [name, change, expected] of cases) assert.deepEqual(await doubleCover(change), expected, name);
  assert.deepEqual(await doubleCover({}, as('emily')), [], 'another customer');

  // A policy that renews has no fixed end for this comparison, so the overlap now runs to the end
  // of the new trip, days 7 to 9, although the present term ends on day 6.
  ownPolicy(bank, CAST.ben.id, policyId).renews = true;
  assert.deepEqual(await doubleCover({ effectiveDate: day(7), expiryDate: day(9) }), [[day(7), day(9)]], 'it renews');
});

test('gives a year of cover back in full, once, and no miles, when it is cancelled before it begins', async (t) => {
  const { bank, ben, trip, annual } = await open(t);
  const balance = () => balanceOf(bank, mainAccountOf(bank, CAST.ben.id).id, 'HKD').toNumber();
  const application = { requestId: randomUUID(), input: trip(annual), amount: 1681.68 };
  const { policyId } = (await ben.read(APPLY, application)).applyForTravel;
  assert.equal(balance(), 23_318.32);

  // The second request repeats the first and the third is a new one for a policy already
  // cancelled. Neither may pay again, so the balance returns to 25,000 and no higher. `send` is
  // used because the answers themselves are not what is tested.
  for (const requestId of ['first', 'first', 'second'])
    await ben.send(CANCEL, { input: { policyId, requestId, reviewedRefund: true } });
  assert.deepEqual([balance(), ownPolicy(bank, CAST.ben.id, policyId).status], [25_000, 'CANCELED_FROM_INCEPTION']);
  bank.clock.advance(20 * DAY);
  assert.equal(balanceOf(bank, milesAccountId(CAST.ben.id), 'ZEPHYR').toNumber(), 0);
});

test('gives back on the credit line what that has paid', async (t) => {
  const { bank, as, trip, annual } = await open(t);
  // The payment method is set before buying, as it decides which account the premium is taken
  // from.
  setPaymentMethod(bank, { customerId: CAST.emily.id, productId: 'TRAVEL', planId: annual.planId }, 'CREDIT');
  const accounts = [mainAccountOf(bank, CAST.emily.id).id, findCreditAccount(bank, CAST.emily.id)?.id ?? ''];
  const balances = () => accounts.map((account) => balanceOf(bank, account, 'HKD').toNumber());
  const [main = 0, credit = 0] = balances();
  const application = { requestId: randomUUID(), input: trip(annual), amount: 1681.68 };
  const { policyId } = (await as('emily').read(APPLY, application)).applyForTravel;
  // The premium lowers the credit account and leaves the main account alone. The refund has to go
  // the same way back, not into the main account as cash.
  assert.deepEqual(balances(), [main, credit - 1681.68]);
  await as('emily').read(CANCEL, { input: { policyId, requestId: randomUUID(), reviewedRefund: true } });
  assert.deepEqual(balances(), [main, credit]);
});

test('keeps one saved person for a document, and only for their customer', async (t) => {
  const { bank, ben, as } = await open(t);
  const [marcus, margaret] = savedPersonsOf(bank, CAST.ada.id);
  // The document is the one already saved for Marcus, and no `personId` is given. The bank
  // therefore renames the existing person and returns the same id instead of adding a second
  // entry.
  const input = { fullName: 'Marcus Y Lam', dateOfBirth: '1988-04-19', idNumber: 'Z683365(A)' };
  const saved = (await as('ada').read(SAVE, { input })).postInsuredSavedPerson;
  assert.deepEqual({ ...saved }, { personId: marcus?.personId, idType: 'HKID' });

  // Giving Margaret's entry the document of Marcus would leave two people with one document, so it
  // is refused.
  const double = await as('ada').send(SAVE, { input: { ...input, personId: margaret?.personId } });
  assert.equal(double.error?.additionalData?.reason, 'TRAVELLER_TWICE');

  const theft = await ben.send(SAVE, { input: { ...input, fullName: 'Ben', personId: saved.personId } });
  const deletion = await ben.send(DELETE, { personId: saved.personId });
  assert.deepEqual(
    [theft, deletion].map(({ error }) => error?.errorCode),
    ['FORBIDDEN', 'FORBIDDEN'],
  );
  // Three names, with the one change made by their owner, show that neither the refused update nor
  // the requests of the other customer left a trace.
  assert.deepEqual(
    savedPersonsOf(bank, CAST.ada.id).map(({ fullName }) => fullName),
    ['Marcus Y Lam', 'Margaret Wong', 'Chloe Lam'],
  );
});

test('cruises are covered on journeys of three days or more', () => {
  const trip = { tier: 'value', isAnnual: false, region: 'WORLDWIDE', firstDay: '2027-01-01' } as const;
  // Needs no bank, since the offer follows from the trip alone. Two days is the longest journey
  // without the cruise add-on and three the shortest with it.
  const isOffered = (days: number) => addOnsFor({ ...trip, days }).some(({ id }) => id === 'cruise');
  assert.deepEqual([isOffered(2), isOffered(3)], [false, true]);
});

test('whoever’s money renews a year of cover for others reads whose it is', async (t) => {
  const { bank, ben, trip, annual, aged } = await open(t);
  const input = trip({ ...annual, isAutoRenew: true, travelInsuredPersons: [aged(30), aged(40)] });
  const { amount } = (await ben.read(QUOTE, { input })).travelQuote;
  await ben.read(APPLY, { requestId: randomUUID(), input, amount });
  // Goes past the end of the first year from any start `open` can choose, so both the reminder and
  // the renewal have happened by now.
  bank.clock.advance(375 * DAY);
  const told = bank.state.notifications.filter(({ customerId }) => customerId === CAST.ben.id);
  // Two travellers are insured, so the notice names the first and counts the other. Both notices
  // must say this, as the customer who pays is not on the policy.
  const named = told.filter(({ body }) => body.en.includes('cover for “Sam Lee” and 1 other '));
  assert.deepEqual(
    named.map(({ title }) => title.en),
    ['Your insurance renews soon', 'Your insurance has been renewed'],
  );
});

test('whoever has bought another plan for the next year is reminded that the present one renews', async (t) => {
  const { bank, ben, trip, annual, start } = await open(t);
  // Buys a year of cover that renews, from any first day, at the price quoted at that moment.
  async function buy(planId: string, firstDay: string) {
    const dates = { effectiveDate: firstDay, expiryDate: lastDayOfYearFrom(firstDay) };
    const input = trip({ ...annual, ...dates, planId, isAutoRenew: true });
    const { amount } = (await ben.read(QUOTE, { input })).travelQuote;
    await ben.read(APPLY, { requestId: randomUUID(), input, amount });
  }
  await buy('T5', start);
  bank.clock.advance(330 * DAY);
  // Comes after 330 days because cover can be bought at most 180 days ahead. The first year ends
  // about five weeks later, and the new plan starts the day after.
  await buy('T6', addMonths(start, 12));
  bank.clock.advance(45 * DAY);
  const told = bank.state.notifications.filter(({ customerId }) => customerId === CAST.ben.id);
  // The first plan still renews although another has been bought for the same year, so its holder
  // must be told both before and after. The second plan is far from its own renewal and adds no
  // notice.
  assert.deepEqual(
    told.map(({ title }) => title.en).filter((title) => /renew/.test(title)),
    ['Your insurance renews soon', 'Your insurance has been renewed'],
  );
});
