import assert from 'node:assert/strict';
import { test } from 'node:test';
import { activitiesOf } from '../activities/activities.ts';
import { BankAccounts, post, sum } from '../activities/ledger.ts';
import { CAST, CAST_NAMES } from '../customer/cast.ts';
import { portfolioWorthInHkd } from '../investments/portfolio/holdingValues.ts';
import { beginAt } from '../testing/beginAt.ts';
import { startTestBank, until } from '../testing/startTestBank.ts';
import { mainAccountOf } from './accounts.ts';
import { interestSince } from './interest.ts';
import { receiveFromOtherBank } from './transfers.ts';

const BALANCES = 'currencyBalances { id currencyCode balance balanceHkdEquivalent interestEarnedCurrentMonth }';
const HOME = `{
  customer {
    balance assets aggregatedBalancesInHKD { totalBalance }
    mainAccount { accountNumber ${BALANCES} }
    subAccounts { name avatar goalEndDate rules { nextRunDate } ${BALANCES} }
    zuzuvOvuvAccounts { ${BALANCES} }
    bonusInterestAccounts { campaignEnrolmentId ${BALANCES} }
    timeDepositAccountsV5 { id principalAmount startDate maturityDate zephyrReward }
    interestRateTiers { tiers { effectiveRate upperBoundary } }
    activities { items { id amount account { __typename } } }
  }
  investmentBalanceV2 { balances { hkdEquivalent } }
  casaNewFundCampaignEnrolmentsV6 { expiresAt phases { cashBonusInterestRate } }
}`;

test('everybody’s totals are the sums of what they see, to the cent', async (t) => {
  const { as, bank } = await startTestBank(t);
  const total = (items: Record<string, number>[], field: string) => sum(items.map((item) => item[field] ?? 0));

  // Iris has applied, and has no account yet.
  for (const name of CAST_NAMES.filter((each) => each !== 'iris')) {
    const { customer, investmentBalanceV2 } = await as(name).read(HOME);
    const invested = total(investmentBalanceV2?.balances ?? [], 'hkdEquivalent');
    assert.equal(total(customer.aggregatedBalancesInHKD, 'totalBalance').toNumber(), customer.assets, name);
    const held = portfolioWorthInHkd(bank, CAST[name].id);
    assert.equal(invested.plus(customer.balance).plus(held).toNumber(), customer.assets, name);
  }
  // HKD 97,300 and USD 640 at 7.7825.
  assert.equal((await as('grace').read(HOME)).customer.balance, 102280.8);
});

test('the ids of others are refused', async (t) => {
  const { as, bank } = await startTestBank(t);
  const accountId = mainAccountOf(bank, CAST.ada.id).id;
  const activityId = activitiesOf(bank, CAST.ada.id)[0]?.id;

  for (const query of [
    `{ depositAccount(filter: { id: "${accountId}" }) { __typename } }`,
    `{ accountRuleList(accountId: "${accountId}") { savingRules { id } eddas { id } } }`,
    `{ customer { activity(activityId: "${activityId}") { id } } }`,
    `{ customer { activities(filter: { accountIds: ["${accountId}"] }) { items { id } } } }`,
    `{ customer { activities(after: "${activityId}") { items { id } } } }`,
  ]) {
    await as('ada').read(query);
    assert.equal(await as('ben').errorCode(query), 'FORBIDDEN', query);
  }
});

test('pages of activities neither skip nor repeat when money arrives in between', async (t) => {
  const { as, bank, practice } = await startTestBank(t);
  const expected = activitiesOf(bank, CAST.ada.id).flatMap(({ id, parentId }) => (parentId ? [] : id));
  const query = `query ($after: String) {
    customer { activities(first: 50, after: $after) { items { id } pageInfo { endCursor hasNextPage } } }
  }`;

  const seen: string[] = [];
  let pageInfo = { endCursor: null, hasNextPage: true };
  while (pageInfo.hasNextPage) {
    const { activities } = (await as('ada').read(query, { after: pageInfo.endCursor })).customer;
    for (const { id } of activities.items) seen.push(id);
    pageInfo = activities.pageInfo;
    await practice.scenario('ada', 'top-up');
  }
  assert.deepEqual(seen, expected);
});

test('interest accrues by the day and by tier, and is paid on the first', async (t) => {
  beginAt(t);
  const { as, bank, practice } = await startTestBank(t);
  receiveFromOtherBank(bank, mainAccountOf(bank, CAST.frankie.id), { amount: '600000' });
  const read = async () => (await as('frankie').read(HOME)).customer.mainAccount.currencyBalances[0];

  // 500,000 at 1.25 % and 100,000 at 0.8 % make 7,050 a year.
  await practice.advanceClock({ days: 9 });
  assert.partialDeepStrictEqual(await read(), { balance: 600000, interestEarnedCurrentMonth: 173.83 });
  await practice.advanceClock({ days: 1 });
  // 193.15, and 6.84 for the new-funds mission.
  assert.partialDeepStrictEqual(await read(), { balance: 600199.99, interestEarnedCurrentMonth: 0 });
});

test('pounds earn by a year of 365 days', async (t) => {
  beginAt(t, '2027-04-01T04:00:00Z');
  const { bank, practice } = await startTestBank(t);
  const main = mainAccountOf(bank, CAST.frankie.id).id;
  post(bank, { from: BankAccounts.otherBanks, to: main, unit: 'GBP', amount: '100000' });
  await practice.advanceClock({ days: 10 });
  assert.equal(interestSince(bank, main, 'GBP', '2027-04-01').toFixed(2), '41.09');
});

test('a saving rule without money fails with its code and moves nothing', async (t) => {
  beginAt(t, '2027-04-10T04:00:00Z');
  const { as, practice } = await startTestBank(t);
  await practice.advanceClock({ days: 3 });
  await practice.scenario('ada', 'low-balance');
  await practice.advanceClock({ days: 6 });

  const { customer } = await as('ada').read(`{ customer { activities(
    first: 1, includePending: false, filter: { movement: OWN_ACCOUNT_TRANSFER }
  ) { items {
    status amount ... on ActivityInternalTransferTransaction { errorCodes }
  } } } }`);
  assert.deepEqual(customer.activities.items, [{ status: 'FAILED', amount: 2000, errorCodes: ['ERR_DEP_TRANS_001'] }]);
  assert.equal((await practice.balances('ada')).main.HKD, '50.00');
});

test('goals under way open and close, with their events', async (t) => {
  const { as, practice, subscribe } = await startTestBank(t);
  const events = await subscribe('ada');
  await practice.scenario('ada', 'goals-settle');
  await until(() => events.length >= 2, 'the events');

  const { customer } = await as('ada').read(
    '{ customer { subAccounts(filter: { statuses: [ACCOUNT_STATUS_OPEN] }) { name } } }',
  );
  assert.deepEqual(customer.subAccounts, [{ name: 'Japan trip' }, { name: 'Rainy day' }, { name: 'New laptop' }]);
  assert.deepEqual(
    events.slice(0, 2).map(({ payloadType }) => payloadType),
    ['SubAccountCreatedEvent', 'SubAccountClosedEvent'],
  );
});
