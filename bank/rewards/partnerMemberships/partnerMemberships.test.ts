/*
 * Exercises both partners through the app's own queries and mutations, on a test bank that each
 * test starts for itself. The tests move the clock to reach what depends on time: a new year of
 * changes, miles that are credited late, a trade across the end of a month, and a purchase that
 * settles after linking. Where the seed has already given a customer a balance, they compare with
 * a reading taken beforehand.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { milesAccountId, pointsAccountId } from '../../accounts/accounts.ts';
import { balanceOf } from '../../activities/ledger.ts';
import { CAST } from '../../customer/cast.ts';
import { addDays, addMonths, dayOf, firstOfMonth, SECOND, startOfDay } from '../../frame/time.ts';
import { beginAt } from '../../testing/beginAt.ts';
import { holdPurchase } from '../../testing/holdPurchase.ts';
import { startTestBank } from '../../testing/startTestBank.ts';

const MEMBERSHIP = '{ zephyrMembershipV2 { membershipNumber remainingMembershipChanges } }';
const save = (kind: 'create' | 'update') =>
  `mutation ($input: ZephyrMembershipInput!) { ${kind}ZephyrMembership(input: $input) { createdAt } }`;
/**
 * An empty given name is accepted: only the family name must not be blank.
 */
const input = (membershipNumber: string) => ({ input: { membershipNumber, familyName: 'Chan', givenName: '' } });

test('a membership is linked once, checked by the bank itself, and changed twice a year', async (t) => {
  const { as, practice } = await startTestBank(t);
  const ben = as('ben');
  // The last digit decides: 1 stands for a wrong name and 2 for an unknown membership, while the
  // third number has eight digits instead of ten. A refusal stores nothing, so Ben is still
  // unlinked afterwards.
  for (const [number, code] of [
    ['1700550101', 'ZEPHYR_NAME_MISMATCH'],
    ['1700550102', 'ZEPHYR_UNKNOWN'],
    ['17005501', 'ZEPHYR_INVALID_NUMBER'],
  ] as const) {
    assert.equal(await ben.errorCode(save('create'), input(number)), code);
  }
  assert.equal(await ben.errorCode(save('update'), input('1700550105')), 'ZEPHYR_NOT_LINKED');
  await ben.read(save('create'), input('1700550105'));
  assert.equal(await ben.errorCode(save('create'), input('1700550106')), 'ZEPHYR_ALREADY_LINKED');

  // Another phone may have saved the same already.
  for (const kind of ['update', 'update', 'create'] as const) await ben.read(save(kind), input('1700550106'));
  // Three saves of the same number cost one change. The first update counts; the second update and
  // the create find the membership as they want it and write nothing, so 2 − 1 = 1 is left.
  assert.deepEqual((await ben.read(MEMBERSHIP)).zephyrMembershipV2, {
    membershipNumber: '1700550106',
    remainingMembershipChanges: 1,
  });
  await ben.read(save('update'), input('1700550107'));
  assert.equal(await ben.errorCode(save('update'), input('1700550108')), 'ZEPHYR_NO_CHANGE_LEFT');
  // 366 days reach past the anniversary even in a leap year, so the changes made on the first day
  // no longer count.
  await practice.advanceClock({ days: 366 });
  await as('ben').read(save('update'), input('1700550108'));
});

test('card purchases earn a joined campaign’s miles once, and points for linked members only', async (t) => {
  const { bank, as, practice } = await startTestBank(t);
  const join = 'mutation { enrolZephyrCampaign(campaignId: "miles-first-flight") { campaignId } }';
  assert.equal(await as('emily').errorCode(join), 'ZEPHYR_NOT_LINKED');

  const carmen = as('carmen');
  const { id } = CAST.carmen;
  const firstDay = bank.clock.today();
  const balances = () => [
    balanceOf(bank, milesAccountId(id), 'ZEPHYR').toNumber(),
    balanceOf(bank, pointsAccountId(id), 'LUMEN_POINTS').toNumber(),
  ];
  await carmen.read(join);
  // Read after joining and before spending. Carmen starts with points from the seed, so the checks
  // below look at differences.
  const [miles = 0, points = 0] = balances();
  await practice.spend('carmen', { kind: 'purchase', amount: '5002', merchant: 'Circuit Lane' });
  // 5002 / 5 is 1000.4, and only whole points are credited. The miles stay as they were, because
  // the campaign pays them later.
  assert.deepEqual(balances(), [miles, points + 1000]);

  // The credit is expected on day 55 + 7 = 62, so 70 days leave it well behind.
  await practice.advanceClock({ days: 70 });
  // Picks out the campaign's 3000 miles by amount. Comparing the whole list of days with a single
  // one also proves that they came just once.
  const credited = bank.state.activities.filter(
    ({ customerId, currencyCode, amount }) => customerId === id && currencyCode === 'ZEPHYR' && amount === '3000',
  );
  // A week after the campaign's last day, as its terms say.
  assert.deepEqual(
    credited.map(({ timestamp }) => dayOf(timestamp)),
    [addDays(firstDay, 55 + 7)],
  );
  // Refunding the full amount takes back both the points and the campaign's miles, down to the
  // balances from before the purchase.
  await practice.spend('carmen', { kind: 'refund', amount: '5002' });
  assert.deepEqual(balances(), [miles, points]);
  // Other messages may have been sent to her as well, so only the two codes are compared. The
  // refund adds neither of them.
  const told = bank.state.notifications.filter(({ customerId }) => customerId === id).map((sent) => sent.messageCode);
  assert.deepEqual(
    told.filter((code) => /^(LUMEN_POINT_CREDIT|ZEPHYR_CAMPAIGN)$/.test(code)),
    ['LUMEN_POINT_CREDIT', 'ZEPHYR_CAMPAIGN'],
  );
});

test('shares earn miles for the month in which they traded, and their fees earn none', async (t) => {
  beginAt(t);
  const { bank, as } = await startTestBank(t);
  const invested = async () => {
    const { zephyrInvestmentCampaigns: campaigns } = await as('ada').read(
      '{ zephyrInvestmentCampaigns { campaignId milesEarned eligibleSpendRecord { eligibleSpend } } }',
    );
    const monthly = campaigns.find(({ campaignId }: { campaignId: string }) => campaignId === 'miles-invest-monthly');
    return [monthly.milesEarned, monthly.eligibleSpendRecord.eligibleSpend];
  };
  // Stops the clock one second before the next month begins, so that the order is placed in the
  // old month and trades in the new one.
  const nextMonth = startOfDay(addMonths(firstOfMonth(bank.clock.today()), 1));
  bank.clock.advance(Date.parse(nextMonth) - bank.clock.now().getTime() - SECOND);
  const [miles] = await invested();

  const input = { orderDirection: 'BUY', orderType: 'MARKET', exchangeCountryCode: 'HK', ticker: '', ric: '66.HK' };
  const { createInvestmentOrderV2: order } = await as('ada').read(
    `mutation ($input: CreateInvestmentOrderInput!) {
      createInvestmentOrderV2(input: $input) { id estimatedCost { amount } }
    }`,
    { input: { ...input, sharesQuantity: 500, isOddLotOrder: false } },
  );
  await as('ada').read(
    'mutation ($input: ConfirmInvestmentOrderInput!) { confirmInvestmentOrder(input: $input) { id } }',
    { input: { requestId: 'one', orderId: order.id } },
  );
  bank.clock.advance(5 * SECOND);
  // The eligible spend equals the estimated cost of this one order, so nothing of the old month is
  // counted in the new one.
  assert.deepEqual(await invested(), [miles + 500, order.estimatedCost.amount]);
});

test('Lumen knows a customer by the bank’s data, and nobody gets a second membership', async (t) => {
  const { bank, as, practice } = await startTestBank(t);
  const find = '{ findLumenMembership { maskedMembershipId } linkedLumenMembership { membershipId } }';
  const link = 'mutation { linkLumenMembership { membershipId } }';
  const create = 'mutation { createLumenMembership { membershipId } }';

  assert.deepEqual(await as('ada').read(find), {
    findLumenMembership: { maskedMembershipId: '•••• 0127' },
    linkedLumenMembership: null,
  });
  holdPurchase(bank, CAST.ada.id, '100', 1);
  // Without this second, purchase and linking could share one moment, and a purchase at the very
  // moment of linking does earn points.
  await practice.advanceClock({ seconds: 1 });
  assert.equal((await as('ada').read(link)).linkLumenMembership.membershipId, '880100127');
  assert.equal(await as('ben').errorCode(link), 'LUMEN_NOT_FOUND');
  const { membershipId } = (await as('ben').read(create)).createLumenMembership;
  // The second call finds Ben's record, keeps it, and answers with the same id.
  assert.equal((await as('ben').read(create)).createLumenMembership.membershipId, membershipId);

  await practice.scenario('emily', 'lumen-refused');
  assert.equal(await as('emily').errorCode(create), 'LUMEN_REFUSED');
  assert.equal((await as('emily').read(find)).linkedLumenMembership, null);

  // Leaves the held purchase time to settle. Points go by when it was made, which was before Ada
  // linked.
  await practice.advanceClock({ days: 4 });
  const points = balanceOf(bank, pointsAccountId(CAST.ada.id), 'LUMEN_POINTS');
  assert.ok(points.isZero(), 'what she had bought before earns nothing when it settles');
});
