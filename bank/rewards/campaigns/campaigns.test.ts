/*
 * These tests play customers against a whole test bank: they join campaigns through GraphQL, spend
 * and refund through `practice`, and move the clock so that due prizes get paid. Results are read
 * back through the same queries, or from the bank's activities and balances. Each test starts a
 * bank of its own, so days add up within a test only.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { mainAccountOf } from '../../accounts/accounts.ts';
import { activitiesOf, isKind } from '../../activities/activities.ts';
import { balanceOf } from '../../activities/ledger.ts';
import { CAST } from '../../customer/cast.ts';
import { startTestBank } from '../../testing/startTestBank.ts';

const REGISTER = `mutation ($codes: [String!]!, $requestId: ID!) {
  registerInvitationCodes(input: { codes: $codes, requestId: $requestId }) { codes }
}`;
const JOINED = '{ joinedCampaigns { invitationCode parentCode invitationStatus criteria { data } } }';

/**
 * The request id defaults to the codes themselves, so registering the same codes twice repeats one
 * request. An empty list would join to an empty id and takes 'none' instead. Tests that join the
 * same code again on purpose pass an id of their own.
 */
const register = (codes: string[], requestId = codes.join() || 'none') => [REGISTER, { codes, requestId }] as const;

test('a reward is earned by what was bought after joining, kept, and is paid once', async (t) => {
  const { bank, practice, as } = await startTestBank(t);
  const rewards = () => activitiesOf(bank, CAST.carmen.id).filter(isKind('ActivityCampaignReward'));
  const buy = (amount: string) => practice.spend('carmen', { kind: 'purchase', amount });
  const join = as('carmen');

  // Bought before joining, so it must not count; otherwise the stamps below would already reach
  // eight.
  await buy('9000');
  await join.read(...register(['STOPS', 'TREATS']));
  // The same request id again: it is answered like the first time. Under a new id this would be
  // refused, as both codes are joined by now.
  await join.read(...register(['STOPS', 'TREATS']));
  // Eight purchases but seven stamps, because 29.99 is below the minimum of 30.
  for (const amount of ['30', '29.99', '31', '32', '33', '34', '35', '36']) await buy(amount);
  await practice.advanceClock({ days: 2 });
  assert.equal(rewards().length, 0);

  await buy('30');
  const treats = async () => (await join.read(JOINED)).joinedCampaigns.at(-1).criteria.data.purchases;
  assert.equal(await treats(), 8);
  // One dollar back leaves a purchase of 30 at 29, under the minimum, so its stamp is lost and the
  // count falls from 8 to 7.
  await practice.spend('carmen', { kind: 'refund', amount: '1' });
  assert.equal(await treats(), 7);
  // The prize had been reached for a moment, but what is due is worked out anew from the
  // purchases, so nothing is paid.
  await practice.advanceClock({ days: 2 });
  assert.equal(rewards().length, 0);

  await buy('30');
  const { joinedCampaigns } = await as('carmen').read(JOINED);
  assert.deepEqual(
    joinedCampaigns.map(({ invitationCode, invitationStatus }: Record<string, string>) => [
      invitationCode,
      invitationStatus,
    ]),
    [
      ['STOPEAT', 'ONBOARDED'],
      ['STOPSEE', 'ONBOARDED'],
      ['STOPSHOP', 'ONBOARDED'],
      ['TREATS', 'ACHIEVED'],
    ],
  );
  // The first step pays the prize, and the second shows that it isn't paid again the day after.
  await practice.advanceClock({ days: 2 });
  await practice.advanceClock({ days: 2 });
  assert.deepEqual(
    rewards().map(({ amount }) => amount),
    ['40'],
  );

  // Taking back 40 outweighs the 30 refunded, so the balance falls even if the refund lands in
  // this same account.
  const main = () => balanceOf(bank, mainAccountOf(bank, CAST.carmen.id).id, 'HKD');
  const before = main();
  await practice.spend('carmen', { kind: 'refund', amount: '30' });
  assert.ok(main().lt(before), 'the reward goes back with the purchase');
  // Eight days have passed, and the stops run until day 11 and the treats until day 25. So the
  // lost prize shows as still open and not as failed.
  assert.ok(
    (await as('carmen').read(JOINED)).joinedCampaigns.every(
      ({ invitationStatus }: Record<string, string>) => invitationStatus === 'ONBOARDED',
    ),
  );
});

/**
 * All are tried as Ada. TABLE has ended, yet it is refused as already joined, because enrolment is
 * checked before the dates. BASKET could be joined alone, but RIDES beside it is full and the pair
 * is refused as a whole.
 */
const REFUSALS: [codes: string[], errorCode: string][] = [
  [['NOSUCHCODE'], 'ERR_RDM_104'],
  [['TREATS'], 'ERR_RDM_102'],
  [['FRIEND'], 'ERR_RDM_105'],
  [['PAUSED'], 'ERR_RDM_205'],
  [['TABLE'], 'ERR_RDM_102'],
  [['HELLOCARD'], 'ERR_RDM_104'],
  [['RIDES'], 'ERR_RDM_209'],
  [['BASKET', 'RIDES'], 'ERR_RDM_209'],
  [[], 'ERR_RDM_101'],
];

test('a code that cannot be used is refused with its reason, and joins nothing', async (t) => {
  const { as, bank } = await startTestBank(t);
  const before = await as('ada').read(JOINED);
  for (const [codes, errorCode] of REFUSALS) {
    assert.equal(await as('ada').errorCode(...register(codes)), errorCode, codes.join());
  }
  // Ben is asked here because Ada has joined LANTERN and would be told so before its dates are
  // looked at.
  assert.equal(await as('ben').errorCode(...register(['LANTERN'])), 'ERR_RDM_207');
  // Whoever takes the last place leaves none.
  const PLACES = '{ getInvitationCodeConfigs(invitationCodes: ["BREATHE"]) { quota usedQuota } }';
  // Of 5000 places 3180 were taken beforehand and one is Ada's, which makes 3181. Adding 1818
  // leaves exactly one, which Carmen takes before Grace is refused.
  const { quota, usedQuota } = (await as('ada').read(PLACES)).getInvitationCodeConfigs[0];
  const taken = { customerId: '', code: 'BREATHE', joinedAt: bank.clock.now().toISOString() };
  bank.state.campaigns.participations.push(...Array(quota - usedQuota - 1).fill(taken));
  await as('carmen').read(...register(['BREATHE']));
  assert.equal(await as('grace').errorCode(...register(['BREATHE'])), 'ERR_RDM_209');
  assert.deepEqual(await as('ada').read(JOINED), before);
});

test('Ada has a campaign in each state', async (t) => {
  const { as } = await startTestBank(t);
  const { joinedCampaigns, eligibleCampaignsV2 } = await as('ada').read(
    '{ joinedCampaigns { invitationStatus } eligibleCampaignsV2 { enrolmentStatus } }',
  );
  const states = (records: Record<string, string>[]) => [...new Set(records.flatMap(Object.values))].sort();
  // FAILED comes from LANTERN, which ended the day before, and REWARDED from TABLE, which is
  // seeded as paid.
  assert.deepEqual(states(joinedCampaigns), ['ACHIEVED', 'FAILED', 'ONBOARDED', 'REWARDED']);
  assert.deepEqual(states(eligibleCampaignsV2), ['ENROLLED', 'FULL', 'OPEN']);
});

test('a friend’s welcome can be joined until its last day, and not again when it comes round', async (t) => {
  const { practice, as } = await startTestBank(t);
  const welcomes = async () => {
    const { eligibleCampaignsV2 } = await as('ben').read('{ eligibleCampaignsV2 { campaignId group } }');
    return eligibleCampaignsV2
      .filter(({ group }: { group?: string }) => group === 'refer-a-friend')
      .map(({ campaignId }: { campaignId: string }) => campaignId);
  };
  // Ben's welcomes stay whole whatever this changes for Ada, since they depend on the record of
  // his referral alone.
  await practice.scenario('ada', 'referral-off');
  assert.deepEqual(await welcomes(), ['friend-first-month', 'friend-city-tour', 'friend-dinner']);
  await as('ben').read(...register(['HELLOCARD']));
  await practice.advanceClock({ days: 60 });
  // Day 60 is the last day of the city tour and still counts. The dinner's first season ended on
  // day 45, so what is listed here is a later one.
  assert.deepEqual(await welcomes(), ['friend-first-month', 'friend-city-tour', 'friend-dinner']);
  await practice.advanceClock({ days: 8 });
  assert.deepEqual(await welcomes(), ['friend-first-month', 'friend-dinner']);
  // The answer is "not found" and not "outside its dates": measured against the new season, Ben is
  // no longer a new friend. The dinner has no such condition and stays.
  assert.equal(await as('ben').errorCode(...register(['HELLOCITY'])), 'ERR_RDM_104');
});

test('a campaign comes round, and is earned anew', async (t) => {
  const { bank, practice, as } = await startTestBank(t);
  const rewards = () => activitiesOf(bank, CAST.carmen.id).filter(isKind('ActivityCampaignReward'));
  const takenBack = () =>
    activitiesOf(bank, CAST.carmen.id).filter(({ movement, amount }) => movement === 'DEBIT' && amount === '40');
  const earn = async () => {
    // The number of rewards so far serves as request id, '0' and then '1', so the second season's
    // joining isn't taken for a repeat of the first.
    await as('carmen').read(...register(['TREATS'], String(rewards().length)));
    for (let treat = 0; treat < 8; treat++) await practice.spend('carmen', { kind: 'purchase', amount: '30' });
    await practice.advanceClock({ days: 2 });
  };

  await earn();
  assert.equal(await as('carmen').errorCode(...register(['TREATS'], 'again')), 'ERR_RDM_102');
  assert.equal(await as('ben').errorCode(...register(['RIDES'], 'full')), 'ERR_RDM_209');
  await practice.advanceClock({ days: 35 });
  assert.equal(rewards().length, 1);
  // The 2000 places taken beforehand weigh on the first season only, so Ben gets in now.
  await as('ben').read(...register(['RIDES'], 'with new places'));
  await earn();

  assert.equal(rewards().length, 2);
  const { joinedCampaigns } = await as('carmen').read(JOINED);
  // Both participations are kept by the bank, but only the one of the latest season is shown.
  assert.equal(joinedCampaigns.length, 1);

  const before = takenBack().length;
  // All sixteen purchases of both seasons are undone. Each season's prize goes back once, however
  // many refunds follow, which makes two debits of 40.
  for (let treat = 0; treat < 16; treat++) await practice.spend('carmen', { kind: 'refund', amount: '30' });
  assert.equal(takenBack().length - before, 2);
});

test('what Discover offers can be joined on that day', async (t) => {
  const { practice, as } = await startTestBank(t);
  const offered = async (): Promise<string[]> =>
    (
      await as('ben').read(`{ contentfulDiscoverFeaturedPostCollection(locations: ["discover"]) { items {
        invitationCodesConfigsCollection { items { invitationCode } } } } }`)
    ).contentfulDiscoverFeaturedPostCollection.items.flatMap(
      ({ invitationCodesConfigsCollection: { items } }: { invitationCodesConfigsCollection: { items: object[] } }) =>
        items.flatMap(Object.values),
    );

  const seen: string[] = [];
  // The steps add up to days 0, 18, 32 and 40. RIDES ends on day 14 and BASKET on day 30, and both
  // are back by day 40.
  for (const days of [0, 18, 14, 8]) {
    await practice.advanceClock({ days });
    const codes = await offered();
    seen.push(codes.join());
    for (const code of codes) {
      // The day is part of the request id, so each visit is a fresh attempt. Being full or already
      // joined is a fair refusal here; only being outside the dates is not.
      const refusal = await as('ben').errorCode(...register([code.replace('_registration', '')], `${code} ${days}`));
      assert.notEqual(refusal, 'ERR_RDM_207', code);
    }
  }
  const both = 'BASKET_registration,RIDES_registration';
  assert.deepEqual(seen, [both, 'BASKET_registration', '', both]);
});
