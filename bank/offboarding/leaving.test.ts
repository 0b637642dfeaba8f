import assert from 'node:assert/strict';
import { test } from 'node:test';
import { mainAccountOf, milesAccountId } from '../accounts/accounts.ts';
import { receiveFromOtherBank } from '../accounts/transfers.ts';
import { activitiesOf, book, isKind } from '../activities/activities.ts';
import { BankAccounts, balanceOf, post, sum } from '../activities/ledger.ts';
import { mainCardOf } from '../cards/cards.ts';
import { spend } from '../cards/spend.ts';
import { CAST } from '../customer/cast.ts';
import { printedDay } from '../documents/printed.ts';
import { DAY, dayOf } from '../frame/time.ts';
import type { Currency } from '../fx/rates.ts';
import { underwriteHome } from '../insurance/home/homeCover.ts';
import { acceptApplication, lastDayOfYearFrom } from '../insurance/lifecycle.ts';
import { recordApplication } from '../insurance/policies.ts';
import { addInvestmentAccount } from '../investments/signUp/investmentAccounts.ts';
import { isActive, loansOf } from '../loans/accounts/loans.ts';
import { linkZephyr } from '../rewards/partnerMemberships/zephyr.ts';
import { enrolInZephyrCampaign } from '../rewards/partnerMemberships/zephyrCampaigns.ts';
import { SCRATCH_CAMPAIGNS } from '../rewards/scratchCards/campaigns.ts';
import { deal } from '../rewards/scratchCards/cards.ts';
import { beginAt } from '../testing/beginAt.ts';
import { startTestBank } from '../testing/startTestBank.ts';
import { checklistOf } from './DomainClosure.ts';
import {
  blockCards,
  cancelOffboarding,
  endRelationship,
  initOffboarding,
  saveReasons,
  submitOffboarding,
} from './offboardings.ts';

async function startWith(t: Parameters<typeof startTestBank>[0], name: 'frankie' | 'daniel' | 'ada') {
  const { bank } = await startTestBank(t);
  const customer = bank.state.customers[CAST[name].id] ?? assert.fail();
  return { bank, customer };
}

const address = {
  floor: '9',
  address: 'Lotus Building',
  district: 'Mong Kok',
  region: 'Kowloon',
  countryCodeISO2: 'HK',
};

test('the interest of the month leaves with the money', async (t) => {
  const { bank, customer } = await startWith(t, 'frankie');
  const main = mainAccountOf(bank, customer.id);
  const move = (unit: Currency, amount: string) =>
    post(bank, { from: BankAccounts.otherBanks, to: main.id, unit, amount });
  const takeOut = (unit: Currency) =>
    post(bank, { from: main.id, to: BankAccounts.otherBanks, unit, amount: balanceOf(bank, main.id, unit) });
  const earned = () =>
    sum(
      activitiesOf(bank, customer.id)
        .filter(isKind('ActivityInterestTransaction'))
        .map(({ amount }) => amount),
    ).toFixed(2);

  while (!bank.clock.today().endsWith('-02')) bank.clock.advance(DAY);
  move('HKD', '1000000');
  move('USD', '1000');
  bank.clock.advance(3 * DAY);
  takeOut('USD');
  const { id } = initOffboarding(customer);
  saveReasons(customer, { offboardingId: id, reason: { customReason: 'Moving' } });
  blockCards(bank, customer, id);
  // 500,000 HKD at 1.25% and as much at 0.8%, and 0.16 USD in a currency that needs no sale.
  assert.equal(earned(), '85.49');
  assert.ok(balanceOf(bank, main.id, 'USD').isZero());

  bank.clock.advance(2 * DAY);
  takeOut('HKD');
  submitOffboarding(bank, customer, id, sum(['1000']));
  const afterwards = earned();
  assert.equal(afterwards, '141.66');
  bank.clock.advance(40 * DAY);
  assert.equal(earned(), afterwards);
});

test('whoever stays after all gets no less interest, neither in that month nor in the next', async (t) => {
  beginAt(t, '2027-01-01T04:00:00Z');
  const { bank, customer } = await startWith(t, 'frankie');
  const main = mainAccountOf(bank, customer.id);
  post(bank, { from: BankAccounts.otherBanks, to: main.id, unit: 'HKD', amount: '100000' });
  bank.clock.advance(10 * DAY);
  const { id } = initOffboarding(customer);
  blockCards(bank, customer, id);
  cancelOffboarding(bank, customer, id);

  const balances = [];
  for (let month = 0; month < 2; month++) {
    do bank.clock.advance(DAY);
    while (!bank.clock.today().endsWith('-01'));
    balances.push(balanceOf(bank, main.id, 'HKD').toNumber());
  }
  // 31 days at 1.25%, then 28.
  assert.deepEqual(balances, [100106.18, 100202.17]);
});

test('the checklist names what is lost or goes on, and holds nothing up for it', async (t) => {
  const { bank, customer } = await startWith(t, 'daniel');
  const { id } = customer;
  const named = () =>
    checklistOf(bank, id)
      .items.filter(({ section }) => section === 'BEFORE_YOU_GO')
      .map(({ title }) => title.en)
      .sort();
  const obstacles = checklistOf(bank, id).obstacles.map(({ key }) => key);
  assert.deepEqual(named(), []);

  book(
    bank,
    { from: BankAccounts.rewards, to: milesAccountId(id), unit: 'ZEPHYR', amount: '2362' },
    {
      __typename: 'ActivityUnifiedTransaction',
      transactionType: 'LOYALTY_REWARD',
      customerId: id,
      category: 'Zephyr',
      movement: 'CREDIT',
    },
  );
  for (const campaign of SCRATCH_CAMPAIGNS) deal(bank, campaign, id);
  const investing = addInvestmentAccount(bank, id, { status: 'PENDING' });
  Object.assign(bank.state.directDebits[0] ?? assert.fail(), { customerId: id });
  const today = bank.clock.today();
  const cover = underwriteHome(
    {
      productId: 'HOME',
      usePromotion: false,
      floorArea: 'LE560',
      occupancyType: 'TENANT',
      homePlan: 'BS',
      buildingType: 'MULTI_STOREY',
      insuredAddress: address,
      clientAddress: address,
      effectiveDate: today,
      expiryDate: lastDayOfYearFrom(today),
    },
    today,
  );
  const policy = recordApplication(bank, { customerId: id }, cover);
  acceptApplication(bank, policy);
  assert.deepEqual(named(), [
    'Cards to scratch first: 2',
    'Home Cover Basic goes on',
    'Take your 2,362 miles with you',
    'Your investment account application ends',
    'Your planned payments end',
  ]);
  assert.deepEqual(
    checklistOf(bank, id).obstacles.map(({ key }) => key),
    obstacles,
  );

  linkZephyr(bank, id, { membershipNumber: '1700550400', familyName: 'Ho', givenName: 'Daniel' });
  assert.ok(!named().some((title) => title.includes('miles')));

  endRelationship(bank, customer);
  assert.equal(investing.status, 'CLOSED');
  const letter = bank.state.inbox.find(({ channel, customerId }) => channel === 'letter' && customerId === id);
  assert.match(letter?.text ?? '', new RegExp(`${policy.id}.*claims@`));
});

test('miles that are credited later are named with their day', async (t) => {
  const { bank, customer } = await startWith(t, 'frankie');
  linkZephyr(bank, customer.id, { membershipNumber: '1700550600', familyName: 'Ng', givenName: '' });
  enrolInZephyrCampaign(bank, customer.id, 'miles-first-flight');
  const card = mainCardOf(bank, customer.id) ?? assert.fail();
  receiveFromOtherBank(bank, mainAccountOf(bank, customer.id), { amount: '5000' });
  spend(bank, card, { kind: 'purchase', amount: '5000', merchant: 'Shop' });

  const itemOf = () => checklistOf(bank, customer.id).items.find(({ key }) => key === 'milesToCome');
  assert.equal(itemOf()?.title.en, 'Miles still to come: 3,000');
  const [, day] = /3,000 on (.+)\.$/.exec(itemOf()?.advice.en ?? '') ?? [];
  while (itemOf()) bank.clock.advance(DAY);
  assert.equal(printedDay(bank.clock.today()).en, day);
  assert.equal(balanceOf(bank, milesAccountId(customer.id), 'ZEPHYR').toNumber(), 3000);
});

test('a loan that has to run to its end is named with its last day', async (t) => {
  const { bank, customer } = await startWith(t, 'daniel');
  const bound = loansOf(bank, customer.id).find((loan) => isActive(loan) && loan.isEarlyRepaymentBarred);
  const lastDay = printedDay(dayOf(bound?.instalments.at(-1)?.dueAt ?? '')).en;
  const item = checklistOf(bank, customer.id).items.find(({ key }) => key === 'loans');
  assert.ok(item?.advice.en.includes(`can’t be repaid early. Its last instalment is due on ${lastDay}.`));
});
