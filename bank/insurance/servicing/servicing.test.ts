import assert from 'node:assert/strict';
import { test } from 'node:test';
import { mainAccountOf } from '../../accounts/accounts.ts';
import { balanceOf } from '../../activities/ledger.ts';
import { CAST } from '../../customer/cast.ts';
import { printedDay } from '../../documents/printed.ts';
import type { Bank } from '../../frame/bank.ts';
import { addDays, DAY } from '../../frame/time.ts';
import { checklistOf } from '../../offboarding/DomainClosure.ts';
import { endRelationship } from '../../offboarding/offboardings.ts';
import { startTestBank, type TestBank } from '../../testing/startTestBank.ts';
import { lastDayOfYearFrom } from '../lifecycle.ts';
import { ownPolicy, type PolicyOf, recordApplication } from '../policies.ts';
import { seedPolicy } from '../seed.ts';
import { claimsOf } from './claims.ts';
import { ownDocument } from './documents.ts';

const [ACCIDENT, ANNUAL, HOME] = ['PA-2204-8831', 'TR-3310-4172', 'HO-5127-9046'];

const cancel = (policyId: string, requestId = policyId, reviewedRefund = false) =>
  `mutation { cancelInsurancePolicy(input: {policyId: "${policyId}", requestId: "${requestId}", reviewedRefund: ${reviewedRefund}, questionnaireAnswerId: NOT_NEEDED}) { policyId } }`;
const download = (key: string) => `{ bancassuranceDocument(input: {s3Key: "${key}"}) }`;

/** Ada's, bought today. */
const lifeCover = (bank: Bank) =>
  seedPolicy(bank, CAST.ada.id, {
    productId: 'LIFE',
    details: { sumInsured: '500000', isSmoker: false },
    planId: 'L1',
    startDay: bank.clock.today(),
    endDay: lastDayOfYearFrom(bank.clock.today()),
    frequency: 'MONTHLY',
    premium: '39',
    renews: false,
  });

async function openClaimPage({ as, url }: TestBank, policyId: string) {
  const { startClaimVisit: ticket } = await as('ada').read(
    `mutation { startClaimVisit(input: {policyId: "${policyId}"}) }`,
  );
  const address = `${url}/insurer/claims?${new URLSearchParams({ policyId, lang: 'EN', ticket })}`;
  const post = async (form: Record<string, string>) =>
    (await fetch(address, { method: 'POST', body: new URLSearchParams(form) })).status;
  return { address, post };
}

test('nothing of a policy is open to another customer', async (t) => {
  const { as } = await startTestBank(t);
  const input = `(input: {policyId: "${ACCIDENT}"})`;
  const { startClaimVisit: ticket } = await as('ada').read(`mutation { startClaimVisit${input} }`);
  for (const operation of [
    `{ policyDetails${input} { planId } }`,
    `{ insurancePaymentSchedule${input} { date } }`,
    `{ policyDocuments${input} { documentId } }`,
    `{ claimStatusListByPolicyId${input} { claimStatuses { status } } }`,
    `mutation { startClaimVisit${input} }`,
    `{ isClaimVisitDone(ticket: "${ticket}") }`,
    download(`${ACCIDENT}/schedule`),
    cancel(ACCIDENT),
  ]) {
    assert.equal(await as('grace').errorCode(operation), 'FORBIDDEN', operation);
    assert.equal(await as('ada').errorCode(operation), undefined, operation);
  }
});

test('a receipt is a PDF that adds up the premiums paid, and a key is no path', async (t) => {
  const { as, bank } = await startTestBank(t);
  const { bancassuranceDocument } = await as('ada').read(download(`${ACCIDENT}/receipt`));

  assert.match(Buffer.from(bancassuranceDocument, 'base64').toString('latin1'), /^%PDF/);
  assert.equal(ownDocument(bank, CAST.ada.id, `${ACCIDENT}/receipt`).tables?.[0]?.total?.[1], '384.00');
  assert.equal(await as('ada').errorCode(download(`${ACCIDENT}/../../package.json`)), 'FORBIDDEN');
});

test('a policy is cancelled once, and the account can close when no premium is to come', async (t) => {
  const { as, bank } = await startTestBank(t);
  const mayClose = () => !checklistOf(bank, CAST.ada.id).obstacles.some(({ key }) => key === 'insurance');
  const life = lifeCover(bank);

  assert.equal(await as('ada').errorCode(cancel(ACCIDENT, 'refunded', true)), 'ERR_INS_001');
  for (const policyId of [ACCIDENT, ACCIDENT, ANNUAL]) await as('ada').read(cancel(policyId));
  const { status, endDay } = ownPolicy(bank, CAST.ada.id, ACCIDENT);
  assert.equal(status, 'IN_FORCE_CANCELING');
  const told = bank.state.notifications.filter(({ messageCode }) => messageCode.startsWith('BANCA'));
  assert.equal(told.length, 1);
  assert.ok(told[0]?.body.en.includes(`covered until ${printedDay(endDay).en}`));
  assert.equal(await as('ada').errorCode(cancel(ACCIDENT, 'again')), 'ERR_INS_001');
  assert.equal(await as('ada').errorCode(cancel(HOME)), 'ERR_INS_001');

  assert.equal(mayClose(), false);
  const before = balanceOf(bank, mainAccountOf(bank, CAST.ada.id).id, 'HKD');
  const input = `(input: {policyId: "${life.id}"})`;
  const promise = await as('ada').read(`{ policyDetails${input} { refundWhenCancelled } }`);
  await as('ada').read(cancel(life.id));
  // It was bought today.
  assert.equal(balanceOf(bank, mainAccountOf(bank, CAST.ada.id).id, 'HKD').minus(before).toFixed(), '39');
  assert.equal(promise.policyDetails.refundWhenCancelled, 39);
  const { insurancePaymentSchedule } = await as('ada').read(`{ insurancePaymentSchedule${input} { status } }`);
  assert.deepEqual(insurancePaymentSchedule, [{ status: 'REFUNDED' }]);
  assert.equal(mayClose(), true);
});

test('the insurer takes one claim for a ticket, and only for a loss within the cover', async (t) => {
  const testBank = await startTestBank(t);
  const { bank } = testBank;
  const { address, post } = await openClaimPage(testBank, HOME);
  const { startDay } = ownPolicy(bank, CAST.ada.id, HOME);
  const form = { day: startDay, amount: '1200.50', statement: 'A pipe burst.' };

  assert.equal((await fetch(address.replace(HOME, ACCIDENT))).status, 404);
  for (const fault of [
    { day: addDays(startDay, -1) },
    { day: addDays(bank.clock.today(), 1) },
    { amount: '0' },
    { statement: ' ' },
  ]) {
    assert.equal(await post({ ...form, ...fault }), 400, JSON.stringify(fault));
  }
  assert.deepEqual([await post(form), await post(form)], [200, 404]);
  assert.deepEqual(
    claimsOf(bank, HOME).map(({ status, amount }) => [status, amount]),
    [['SUBMITTED', '1200.50']],
  );
});

test('life cover gives its premiums back or pays a claim, never both, and ends with that claim', async (t) => {
  const testBank = await startTestBank(t);
  const { bank, as } = testBank;
  const form = { day: bank.clock.today(), amount: '1', statement: 'A terminal illness.' };
  const [refunded, claimed] = [lifeCover(bank), lifeCover(bank)];
  const pages = [await openClaimPage(testBank, refunded.id), await openClaimPage(testBank, claimed.id)] as const;

  await as('ada').read(cancel(refunded.id, 'refunded', true));
  assert.deepEqual([await pages[0].post(form), await pages[1].post(form)], [404, 200]);
  assert.equal(await as('ada').errorCode(cancel(claimed.id, 'claimed', true)), 'ERR_INS_001');
  assert.equal(claimsOf(bank, claimed.id)[0]?.amount, '500000');

  bank.clock.advance(12 * DAY);
  const isToBePaid = claimed.premiums.some(({ status }) => status === 'DUE');
  assert.deepEqual([claimed.status, claimed.endDay, isToBePaid], ['EXPIRED', addDays(form.day, 11), false]);
  assert.equal(
    await as('ada').errorCode(`mutation { startClaimVisit(input: {policyId: "${claimed.id}"}) }`),
    'FORBIDDEN',
  );
});

test('a loss can be claimed once the cover is over', async (t) => {
  const testBank = await startTestBank(t);
  const policy = ownPolicy(testBank.bank, CAST.ada.id, HOME);
  policy.endDay = addDays(testBank.bank.clock.today(), -1);
  const { post } = await openClaimPage(testBank, HOME);
  assert.equal(await post({ day: policy.startDay, amount: '1200.50', statement: 'A pipe burst.' }), 200);
});

test('a single trip that falls through before it begins can be claimed for, from its purchase on', async (t) => {
  const testBank = await startTestBank(t);
  const { bank, as } = testBank;
  const today = bank.clock.today();
  const { details } = ownPolicy(bank, CAST.ada.id, ANNUAL) as PolicyOf<'TRAVEL'>;
  const bought = (frequency: 'ONCE' | 'YEARLY') => {
    const [startDay, endDay] = [addDays(today, 30), addDays(today, 36)];
    const terms = { productId: 'TRAVEL', details, planId: 'T1', startDay, endDay, frequency, premium: '90' } as const;
    return Object.assign(recordApplication(bank, { customerId: CAST.ada.id }, { ...terms, renews: false }), {
      status: 'IN_FORCE',
    });
  };

  const { post } = await openClaimPage(testBank, bought('ONCE').id);
  const form = { person: 'Ada Chan', amount: '6400', statement: 'The airline has cancelled our flights.' };
  assert.deepEqual([await post({ ...form, day: addDays(today, -1) }), await post({ ...form, day: today })], [400, 200]);
  const onAnnual = `mutation { startClaimVisit(input: {policyId: "${bought('YEARLY').id}"}) }`;
  assert.equal(await as('ada').errorCode(onAnnual), 'FORBIDDEN');
});

test('an answer puts a claim back under review, and a ticket lapses', async (t) => {
  const testBank = await startTestBank(t);
  const { bank } = testBank;
  const waiting = claimsOf(bank, ANNUAL).find(({ status }) => status === 'ADDITIONAL_INFO_REQUIRED');
  const { post } = await openClaimPage(testBank, ANNUAL);
  assert.equal(await post({ claimNumber: waiting?.claimNumber ?? '', statement: 'Police report 4471.' }), 200);
  assert.equal(waiting?.status, 'UNDER_REVIEW');
  bank.clock.advance(11 * DAY);
  assert.equal(waiting?.status, 'PAID');
  const news = bank.state.notifications.find(({ body }) => body.en.includes(waiting?.claimNumber ?? 'none'));
  assert.match(news?.body.en ?? '', /on your Travel .* policy for “Ada Chan”: /);

  const { address } = await openClaimPage(testBank, ANNUAL);
  await testBank.practice.advanceClock({ minutes: 31 });
  assert.equal((await fetch(address)).status, 404);
});

test('what the insurer asks about a claim can be answered when the time for new ones is over', async (t) => {
  const testBank = await startTestBank(t);
  const { bank } = testBank;
  const waiting = claimsOf(bank, ANNUAL).find(({ status }) => status === 'ADDITIONAL_INFO_REQUIRED');
  const endDay = addDays(bank.clock.today(), -366);
  Object.assign(ownPolicy(bank, CAST.ada.id, ANNUAL), { startDay: addDays(endDay, -9), endDay, status: 'EXPIRED' });
  const { address, post } = await openClaimPage(testBank, ANNUAL);
  assert.doesNotMatch(await (await fetch(address)).text(), /Make a claim/);
  const loss = { day: endDay, person: 'Ada Chan', amount: '100', statement: 'A lost bag.' };
  assert.equal(await post(loss), 400);
  assert.equal(await post({ claimNumber: waiting?.claimNumber ?? '', statement: 'Police report 4471.' }), 200);
  assert.equal(waiting?.status, 'UNDER_REVIEW');
});

test('the insurer asks those who have left by post, also what it had asked before', async (t) => {
  const { bank, practice } = await startTestBank(t);
  const { id } = CAST.ada;
  const asked = () =>
    bank.state.inbox
      .filter(({ text }) => /We need to know more about it.*claims@/.test(text))
      .map((sent) => sent.channel);
  endRelationship(bank, bank.state.customers[id] ?? assert.fail());
  assert.deepEqual(asked(), ['letter']);
  await practice.scenario('ada', 'claim-needs-info');
  assert.deepEqual(asked(), ['letter', 'letter']);
});
