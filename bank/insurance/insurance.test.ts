import assert from 'node:assert/strict';
import { randomUUID } from 'node:crypto';
import { type TestContext, test } from 'node:test';
import { mainAccountOf } from '../accounts/accounts.ts';
import { receiveFromOtherBank } from '../accounts/transfers.ts';
import { balanceOf } from '../activities/ledger.ts';
import { closeCreditAccount, endingOf } from '../credit/closure.ts';
import { findLiveCreditAccount } from '../credit/creditAccounts.ts';
import { CAST, type CastName } from '../customer/cast.ts';
import { printedDay } from '../documents/printed.ts';
import { addDays, addMonths, ageOn, HOUR, later, startOfDay } from '../frame/time.ts';
import { describeDependents } from '../offboarding/endings.ts';
import { beginAt } from '../testing/beginAt.ts';
import { startTestBank } from '../testing/startTestBank.ts';
import { HAZARDOUS_SECTORS } from './eligibility.ts';
import { cancelPolicy, lastDayOfYearFrom } from './lifecycle.ts';
import { setPaymentMethod } from './paymentMethods.ts';
import { closePolicy, ownPolicy, policiesOf } from './policies.ts';
import { INSURER_ACCOUNT, rebateToCome } from './premiums.ts';
import { homeTerms, seedPolicy } from './seed.ts';
import { decideClaim, fileClaim } from './servicing/claims.ts';
import { ownDocument } from './servicing/documents.ts';

const APPLY = `mutation ($input: ApplyForPersonalAccidentInput!) { applyForPersonalAccident(input: $input) { policyId policyStatus } }`;
const MAX = { planId: 'B3', quote: 88.5, hasPromotion: false };
const BASIC = { planId: 'B1', quote: 20, hasPromotion: true };

async function start(t: TestContext, name: CastName) {
  const world = await startTestBank(t);
  const { bank } = world;
  const firstDay = bank.clock.today();
  // The premiums of the cast would reach the insurer too.
  bank.state.insurance.policies = [];
  for (const planId of ['B1', 'B3']) {
    setPaymentMethod(bank, { customerId: CAST[name].id, productId: 'PERSONAL_ACCIDENT', planId }, 'CASH');
  }
  return {
    ...world,
    apply: (order: object, requestId = randomUUID()) => world.as(name).send(APPLY, { input: { ...order, requestId } }),
    policies: () => policiesOf(bank, CAST[name].id),
    paid: () => balanceOf(bank, INSURER_ACCOUNT, 'HKD').toFixed(),
    goTo(months: number, days = 0) {
      const evening = later(startOfDay(addDays(addMonths(firstDay, months), days)), 20 * HOUR);
      bank.clock.advance(Date.parse(evening) - bank.clock.now().getTime());
    },
  };
}

test('a request id buys one policy, and a second application is refused', async (t) => {
  const { apply, policies, paid } = await start(t, 'ben');
  const requestId = randomUUID();
  const first = await apply(MAX, requestId);

  assert.deepEqual((await apply(MAX, requestId)).data, first.data);
  assert.equal((await apply(MAX)).error.additionalData.reason, 'ALREADY_COVERED');
  assert.deepEqual([policies().length, paid()], [1, '88.5']);
});

for (const [reason, name, order, scenario] of [
  ['PRICE_CHANGED', 'ben', { ...MAX, quote: 20 }],
  ['PRICE_CHANGED', 'ben', { ...MAX, hasPromotion: true }],
  ['UNKNOWN_PLAN', 'ben', { ...MAX, planId: 'T1' }],
  ['INSUFFICIENT_FUNDS', 'frankie', MAX],
  ['CREDIT_ON_HOLD', 'ada', { ...MAX, paymentMethod: 'CREDIT' }, 'dpd-14'],
  ['PAYMENT_METHOD_NOT_OFFERED', 'ben', { ...MAX, paymentMethod: 'CREDIT' }],
  ['IDENTITY_DOCUMENT', 'henry', MAX],
  ['OCCUPATION', 'ben', MAX, 'hazardous-occupation'],
  ['MAINTENANCE', 'ben', MAX, 'insurer-maintenance'],
] as const) {
  test(`${reason}: ${name} gets no policy for ${JSON.stringify(order)}`, async (t) => {
    const { apply, policies, paid, practice } = await start(t, name);
    if (scenario) await practice.scenario(name, scenario);
    assert.equal((await apply(order)).error?.additionalData.reason, reason);
    assert.deepEqual([policies(), paid()], [[], '0']);
  });
}

test('a purchase is paid from where the customer’s card spends, unless they choose otherwise', async (t) => {
  const { as, practice } = await startTestBank(t);
  const methodFor = async (name: CastName) =>
    (
      await as(name).read(
        '{ bancassurancePaymentMethods(input: { productId: "HOME", planId: "BS" }) { defaultPaymentMethod } }',
      )
    ).bancassurancePaymentMethods.defaultPaymentMethod;
  assert.deepEqual(
    [await methodFor('ada'), await methodFor('emily'), await methodFor('ben')],
    ['CREDIT', 'CASH', 'CASH'],
  );
  await practice.scenario('ada', 'dpd-14');
  assert.equal(await methodFor('ada'), 'CASH', 'nor from a credit line on hold, which would refuse it');
  const held = 'bancassurancePaymentMethods(input: { productId: "HOME", planId: "PM", policyId: "HO-5127-9046" })';
  const { paymentMethods } = (await as('ada').read(`{ ${held} { paymentMethods } }`)).bancassurancePaymentMethods;
  assert.deepEqual(paymentMethods, ['CREDIT', 'CASH'], 'a policy’s next premium may come after the hold');
  await practice.scenario('ada', 'credit-closed');
  assert.equal(await methodFor('ada'), 'CASH');
});

test('premiums come from where the customer confirmed, whatever another phone has chosen since', async (t) => {
  const { apply, policies } = await start(t, 'ada');
  await apply({ ...MAX, paymentMethod: 'CREDIT' });
  assert.equal(policies()[0]?.paymentMethod, 'CREDIT');
});

test('the rebate is to come until the fourth premium, comes once, and the policy renews', async (t) => {
  const { apply, paid, goTo, policies, bank } = await start(t, 'ben');
  const toCome = () => policies().map(rebateToCome).join();
  const receipt = () => ownDocument(bank, CAST.ben.id, `${policies()[0]?.id}/receipt`);
  const paidBack = () => receipt().facts.find(([label]) => label.startsWith('Welcome rebate'))?.[1];
  await apply({ planId: 'B2', quote: 48, hasPromotion: true });
  goTo(3, -1);
  assert.deepEqual([paid(), toCome(), paidBack()], ['144', '96', undefined]);
  goTo(3);
  assert.deepEqual([paid(), toCome(), paidBack()], ['96', '0', '96.00 HKD']);
  goTo(12, 1);
  assert.deepEqual([paid(), policies()[0]?.status], ['528', 'IN_FORCE']);
});

test('whoever has free months is told before they end, and pays nothing if they cancel then', async (t) => {
  const { apply, paid, goTo, policies, bank } = await start(t, 'ben');
  const told = () => bank.state.notifications.filter(({ title }) => title.en === 'Your free months end soon').length;
  await apply(BASIC);
  goTo(3, -15);
  assert.equal(told(), 0);
  goTo(3, -14);
  assert.deepEqual([told(), paid()], [1, '0']);
  cancelPolicy(bank, policies()[0] ?? assert.fail());
  goTo(4);
  assert.deepEqual([told(), paid(), policies()[0]?.status], [1, '0', 'CANCELED']);
});

test('a year without a claim earns the bonus, and one with a claim does not', async (t) => {
  beginAt(t);
  const { apply, goTo, policies, bank } = await start(t, 'ben');
  const bonuses = () =>
    bank.state.notifications.filter(({ messageCode }) => messageCode === 'BANCASSURANCE_POLICY_NO_CLAIM_BONUS').length;
  const vouchers = () => bank.state.inbox.filter(({ text }) => text.includes('voucher for a free health check')).length;
  await apply({ planId: 'B2', quote: 48, hasPromotion: true });
  const [policy] = policies();
  assert.ok(policy);
  goTo(12, 1);
  assert.equal(bonuses(), 1);
  fileClaim(bank, { policyId: policy.id, dateOfLoss: bank.clock.today(), amount: '500', statements: [] });
  goTo(24, 1);
  assert.equal(bonuses(), 1);
  const declined = fileClaim(bank, {
    policyId: policy.id,
    dateOfLoss: bank.clock.today(),
    amount: '500',
    statements: [],
  });
  decideClaim(bank, declined, 'CLOSED');
  goTo(36, 1);
  assert.deepEqual([bonuses(), vouchers()], [2, 2]);

  // The insurer takes its time, and declines after the year.
  goTo(48, -1);
  const slow = fileClaim(bank, {
    policyId: policy.id,
    dateOfLoss: bank.clock.today(),
    amount: '500',
    statements: [],
  });
  goTo(48, 1);
  assert.equal(bonuses(), 2);
  decideClaim(bank, slow, 'CLOSED');
  assert.equal(bonuses(), 3);

  // Cancelling takes the bonus from nobody who has held the cover to the end of a year.
  goTo(59, 1);
  cancelPolicy(bank, policy);
  goTo(60, 1);
  assert.deepEqual([policy.status, bonuses()], ['CANCELED', 4]);
});

test('no month counts for two bonuses, and who has left is not asked to apply again', async (t) => {
  const { apply, goTo, policies, bank } = await start(t, 'ben');
  const told = (pattern: RegExp) =>
    bank.state.notifications.filter(({ customerId, body }) => customerId === CAST.ben.id && pattern.test(body.en))
      .length;
  await apply({ planId: 'B2', quote: 48, hasPromotion: true });
  goTo(12, 1);
  const [policy] = policies();
  assert.ok(policy);
  cancelPolicy(bank, policy);
  Object.assign(bank.state.customers[CAST.ben.id] ?? {}, { extendedStatus: 'CLOSED' });
  goTo(13, 1);
  assert.deepEqual([policy.status, told(/free health check/), told(/apply again/)], ['CANCELED', 1, 0]);
});

test('premiums that a credit line pays are named before it closes, and then come from the main account', async (t) => {
  const { bank } = await startTestBank(t);
  const { id: customerId } = CAST.ada;
  const [policy] = policiesOf(bank, customerId, 'PERSONAL_ACCIDENT');
  const line = findLiveCreditAccount(bank, customerId);
  assert.ok(policy && line);
  policy.paymentMethod = 'CREDIT';
  const named = () =>
    describeDependents(bank, endingOf(line), 'en').map(({ title, outcome }) => `${title}: ${outcome}`);

  assert.ok(named().includes('Premiums for Accident Cushion Value: GOES_ON'));
  closeCreditAccount(bank, line);
  assert.deepEqual([policy.paymentMethod, policy.status], ['CASH', 'IN_FORCE']);
});

test('who has bought the next policy for a home is only told of another one whose cover ends', async (t) => {
  const { bank, goTo } = await start(t, 'ben');
  const buy = (flat: string, startDay: string) => seedPolicy(bank, CAST.ben.id, homeTerms(startDay, flat));
  const followed = buy('A', bank.clock.today());
  buy('B', bank.clock.today());
  buy(' a', addDays(followed.endDay, 1));
  goTo(12, 1);
  const told = bank.state.notifications.filter(
    ({ customerId, title }) => customerId === CAST.ben.id && /ends soon|has ended/.test(title.en),
  );
  assert.deepEqual(
    told.map(({ body }) => /Flat B/.test(body.en)),
    [true, true],
  );
});

test('after the free months an unpaid premium is made up in grace, or the policy lapses', async (t) => {
  const { apply, paid, goTo, policies, bank } = await start(t, 'frankie');
  const state = () => [policies()[0]?.status, paid()];
  const told = () =>
    bank.state.notifications.map(({ messageCode }) => messageCode).filter((code) => /^BANC/.test(code));
  await apply(BASIC);
  goTo(3, -1);
  assert.deepEqual(state(), ['IN_FORCE', '0']);
  goTo(3);
  assert.deepEqual(state(), ['IN_GRACE', '0']);
  receiveFromOtherBank(bank, mainAccountOf(bank, CAST.frankie.id), { amount: '20' });
  goTo(3, 1);
  assert.deepEqual(state(), ['IN_FORCE', '20']);
  goTo(4, 30);
  assert.deepEqual(state(), ['IN_GRACE', '20']);
  Object.assign(bank.state.customers[CAST.frankie.id]?.occupation ?? {}, { sector: HAZARDOUS_SECTORS[0] });
  goTo(4, 31);
  assert.deepEqual(state(), ['LAPSED', '20']);
  assert.doesNotMatch(bank.state.notifications.at(-1)?.body.en ?? '', /apply again/);
  const failed = 'BANCASSURANCE_PREMIUM_FAILED';
  assert.deepEqual(told(), ['BANCASSURANCE_POLICY_UPDATED', failed, failed, 'BANCASSURANCE_POLICY_LAPSED']);
  const promise = bank.state.notifications.findLast(({ messageCode }) => messageCode === failed)?.body.en ?? '';
  assert.ok(promise.includes(`covered until ${printedDay(policies()[0]?.endDay ?? '').en}`), 'the cover ends as told');
});

test('a dormant customer still pays for the cover that runs, and keeps it', async (t) => {
  const { apply, policies, paid, goTo, practice } = await start(t, 'ben');
  await apply(MAX);
  await practice.scenario('ben', 'dormant-with-phone');
  goTo(3);
  assert.deepEqual([paid(), policies()[0]?.status], ['354', 'IN_FORCE']);
});

for (const [scenario, reason] of [
  ['low-balance', /There wasn’t enough money in the account\.$/],
  ['dormant-with-phone', /You hadn’t confirmed your details in the app yet\.$/],
] as const) {
  test(`an accepted application says why its cover doesn’t start: ${scenario}`, async (t) => {
    const { apply, policies, practice, bank } = await start(t, 'ben');
    await practice.scenario('ben', 'application-in-review');
    await apply(MAX);
    await practice.scenario('ben', scenario);
    bank.clock.advance(2 * HOUR);
    assert.equal(policies()[0]?.status, 'FAILED');
    assert.match(bank.state.notifications.at(-1)?.body.en ?? '', reason);
  });
}

test('a premium that failed is taken again, and paid once', async (t) => {
  const { apply, policies, paid, goTo, practice } = await start(t, 'ben');
  await apply(MAX);
  await practice.scenario('ben', 'premium-failed');
  assert.deepEqual([paid(), policies()[0]?.status], ['0', 'IN_GRACE']);
  goTo(0, 2);
  assert.deepEqual([paid(), policies()[0]?.status], ['88.5', 'IN_FORCE']);
});

test('who pays in on the last day of grace keeps the cover', async (t) => {
  const { apply, goTo, policies, bank } = await start(t, 'frankie');
  await apply(BASIC);
  goTo(3, 30);
  receiveFromOtherBank(bank, mainAccountOf(bank, CAST.frankie.id), { amount: '40' });
  goTo(3, 31);
  assert.equal(policies()[0]?.status, 'IN_FORCE');
});

test('each policy keeps its own payment method, whatever is chosen for the next purchase of its plan', async (t) => {
  const { as, bank } = await startTestBank(t);
  const [policyId, plan] = ['TR-3310-4172', { productId: 'TRAVEL', planId: 'T5' }];
  const methodOf = async () => {
    const { policies } = (
      await as('ada').read('{ customer { bancassurancePolicies { policies { policyId paymentMethod } } } }')
    ).customer.bancassurancePolicies;
    return policies.find((policy: { policyId: string }) => policy.policyId === policyId).paymentMethod;
  };
  const CHOOSE = `mutation ($input: BancassuranceChangePaymentMethodInput!) {
    bancassuranceChangePaymentMethod(input: $input) { defaultPaymentMethod }
  }`;

  await as('ada').read(CHOOSE, { input: { ...plan, paymentMethod: 'CREDIT' } });
  assert.equal(await methodOf(), 'CASH');
  const forPolicy = { input: { ...plan, policyId, paymentMethod: 'CREDIT' } };
  assert.equal(await as('ben').errorCode(CHOOSE, forPolicy), 'FORBIDDEN');
  await as('ada').read(CHOOSE, forPolicy);
  assert.equal(await methodOf(), 'CREDIT');

  closePolicy(ownPolicy(bank, CAST.ada.id, policyId), 'CANCELED');
  assert.equal(await as('ada').errorCode(CHOOSE, forPolicy), 'FORBIDDEN');
});

test('annual travel cover ends with the term in which a traveller turns 71', async (t) => {
  const { bank, goTo } = await start(t, 'ben');
  const startDay = bank.clock.today();
  const cover = (age: number) =>
    seedPolicy(bank, CAST.ben.id, {
      productId: 'TRAVEL',
      details: {
        region: 'ASIA',
        insuredPersons: [
          {
            fullName: 'Chan Siu Ming',
            dateOfBirth: addDays(addMonths(startDay, -12 * age), -30),
            idType: 'HKID',
            idNumber: String(age),
          },
        ],
        addOns: [],
      },
      planId: 'T5',
      startDay,
      endDay: lastDayOfYearFrom(startDay),
      frequency: 'YEARLY',
      premium: '100',
      renews: true,
    });
  const [younger, older] = [cover(68), cover(69)];
  goTo(12, 1);
  assert.deepEqual([younger.renews, older.renews], [true, false]);
  goTo(24, 1);
  assert.deepEqual([younger.status, older.status], ['IN_FORCE', 'EXPIRED']);
  // Nobody is told to apply for what they would be refused.
  const told = bank.state.notifications.filter(
    ({ customerId, title }) => customerId === CAST.ben.id && /ends soon|has ended/.test(title.en),
  );
  assert.deepEqual(
    told.map(({ body }) => /single trips/.test(body.en)),
    [true, true],
  );
});

test('accident cover ends with the term in which its holder turns 66', async (t) => {
  const { apply, bank, goTo, policies } = await start(t, 'ben');
  const holder = bank.state.customers[CAST.ben.id] ?? assert.fail();
  // 65 from tomorrow on.
  Object.assign(holder, { dateOfBirth: addDays(addMonths(bank.clock.today(), -12 * 65), 1) });
  await apply(MAX);
  goTo(12, 1);
  const [policy] = policies();
  assert.deepEqual([policy?.status, policy?.renews], ['IN_FORCE', false]);
  goTo(24, 1);
  assert.equal(policy?.status, 'EXPIRED');
});

test('an application in review pays only once it is accepted', async (t) => {
  const { apply, paid, goTo, practice } = await start(t, 'ben');
  await practice.scenario('ben', 'application-in-review');
  assert.equal((await apply(MAX)).data.applyForPersonalAccident.policyStatus, 'PENDING_APPROVAL');
  assert.equal(paid(), '0');
  goTo(0, 2);
  assert.equal(paid(), '88.5');
});

test('life cover is for customers in good health, and a smoker pays a smoker’s premium', async (t) => {
  const { as, bank, goTo, policies, paid } = await start(t, 'ben');
  const quoteFor = async (isSmoker: boolean) =>
    (await as('ben').read(`{ lifeQuotes(input: {isSmoker: ${isSmoker}}) { quote } }`)).lifeQuotes[0].quote;
  const order = { planId: 'L1', isSmoker: true, isInGoodHealth: true, quote: await quoteFor(true) };
  const apply = async (change: object = {}) => {
    const input = { ...order, ...change, requestId: randomUUID() };
    const apply = 'mutation ($input: ApplyForLifeInput!) { applyForLife(input: $input) { policyId } }';
    return (await as('ben').send(apply, { input })).error?.additionalData.reason;
  };

  assert.equal(await apply({ isInGoodHealth: false }), 'HEALTH');
  assert.equal(await apply({ quote: await quoteFor(false) }), 'PRICE_CHANGED');
  assert.deepEqual([policies(), paid()], [[], '0']);
  assert.equal(await apply(), undefined);
  assert.equal(paid(), String(order.quote));

  // There are 21 days to change one's mind.
  const cancel = () => cancelPolicy(bank, policies()[0] ?? assert.fail());
  goTo(0, 21);
  cancel();
  assert.equal(paid(), '0');
  // Once: nobody is covered for nothing by one policy after the other.
  assert.equal(await apply(), undefined);
  cancel();
  assert.equal(paid(), String(order.quote));
});

test('a year of age is complete on the birthday', () => {
  const ages = ['2026-02-27', '2026-02-28', '2026-03-01'].map((day) => [
    ageOn('2008-03-01', day),
    ageOn('2008-02-29', day),
  ]);
  assert.deepEqual(ages, [
    [17, 17],
    [17, 18],
    [18, 18],
  ]);
});
