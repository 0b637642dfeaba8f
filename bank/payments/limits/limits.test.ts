/*
 * Runs limits, locks and locked money against a test bank, mostly through GraphQL as a practice
 * customer would. Each test starts its own bank, but within a test the steps share its state, so
 * an accepted change sets the scene for the next one. Scenarios and the practice clock bring about
 * what would otherwise take days. Where a step-up is asked for, some tests go on to look at which
 * factors it offers, since a lock is worth little if a weak one can open it.
 */
import assert from 'node:assert/strict';
import { randomUUID } from 'node:crypto';
import { test } from 'node:test';
import { accountsOf, mainAccountOf } from '../../accounts/accounts.ts';
import { balanceOf } from '../../activities/ledger.ts';
import { saveBill, savedBillsOf } from '../../bills/savedBills.ts';
import { checkCardholder } from '../../cards/supplementary/cardholders.ts';
import { CAST } from '../../customer/cast.ts';
import type { Bank } from '../../frame/bank.ts';
import { addDays } from '../../frame/time.ts';
import { bindDevice } from '../../identity/credentials.ts';
import { Aaid } from '../../identity/fido.ts';
import { startJourney, vouchForDevice } from '../../identity/journeys.ts';
import { issueTokens } from '../../identity/tokens.ts';
import { beginAt } from '../../testing/beginAt.ts';
import { setUpSelfie } from '../../testing/setUpSelfie.ts';
import { startTestBank } from '../../testing/startTestBank.ts';
import { transferableOf } from '../../trading/transferOut/transfers.ts';
import { payeesOf, setPayeeLock } from '../payees/payees.ts';
import { limitsOf, spentToday } from './limits.ts';
import { maxLimitsOf, setLimitLock } from './restrictions.ts';

const UPDATE = 'mutation ($input: UpdateTransactionLimitInput!) { updateTransactionLimitV3(input: $input) }';
const STEP_UP = 'STEP_UP_REQUIRED';

/**
 * Builds the mutation field that sends one lot of Ada's first transferable share to another
 * broker. The default in the pattern is evaluated only if she has none, and then fails the test at
 * once.
 */
function moveSharesOut(bank: Bank): string {
  const [{ instrument } = assert.fail()] = transferableOf(bank, CAST.ada.id, 'HK');
  const stocks = `[{ ric: "${instrument.ric}", quantity: ${instrument.lotSize} }]`;
  const contact = 'contactPersonName: "", contactPersonPhone: "", contactPersonEmail: ""';
  const broker = `{ brokerId: "hk-2", accountName: "Ada Chan", accountNumber: "778-1", ${contact} }`;
  return `submitStockTransferOut(input: { exchangeCountryCode: HK, stocks: ${stocks}, brokerDetails: ${broker} }) { id }`;
}

test('whatever allows more on any day needs a step-up, and nothing goes past the bank’s highest', async (t) => {
  const { bank, as } = await startTestBank(t);
  const day = (days: number) => addDays(bank.clock.today(), days);
  // The order matters: an accepted row changes the limits for those after it, while a refused one
  // or one waiting for a step-up changes nothing. The ATM rows show this. A limit of 5000 until
  // day 7 and then 3000 until day 9 only lower the usual 20000. Starting the 3000 tomorrow would
  // bring 20000 back today, and ending it on day 8 would bring 20000 back on day 9, so both need a
  // step-up.
  const cases = [
    [{ category: 'LOCAL_TRANSFER', amount: 80_000.01 }, STEP_UP],
    [{ category: 'LOCAL_TRANSFER', amount: 80_000 }, undefined],
    [{ category: 'LOCAL_TRANSFER', amount: 1_000_000 }, STEP_UP],
    [{ category: 'LOCAL_TRANSFER', amount: 1_000_000.01 }, 'ERR_PAY_801'],
    [{ category: 'NON_REGISTERED_PAYEE', amount: 80_000.01 }, 'ERR_PAY_801'],
    [{ category: 'LOCAL_TRANSFER', amount: 80_000, nonRegisteredPayee: 20_000.01 }, STEP_UP],
    [{ category: 'LOCAL_TRANSFER', amount: 80_000, nonRegisteredPayee: 80_000.01 }, 'ERR_PAY_001'],
    [{ category: 'LOCAL_TRANSFER', amount: 900_000, nonRegisteredPayee: 200_000 }, STEP_UP],
    [{ category: 'LOCAL_TRANSFER', amount: 900_000, nonRegisteredPayee: 200_000.01 }, 'ERR_PAY_801'],
    [{ category: 'OVERSEAS_TRANSFER', amount: 1, nonRegisteredPayee: 1 }, 'ERR_PAY_001'],
    [{ category: 'ATM', amount: -1 }, 'ERR_PAY_001'],
    [{ category: 'ATM_OVERSEAS', amount: 5000 }, STEP_UP],
    [{ category: 'ATM_OVERSEAS', amount: 4000, startDate: day(0), endDate: day(30) }, STEP_UP],
    [{ category: 'ATM_OVERSEAS', amount: 1, startDate: day(1), endDate: day(-1) }, 'ERR_PAY_304'],
    [{ category: 'ATM_OVERSEAS', amount: 5000, startDate: day(0), endDate: day(0) }, undefined],
    [{ category: 'ATM_OVERSEAS', amount: 4000, startDate: day(0), endDate: day(0) }, undefined],
    [{ category: 'ATM', amount: 5000, startDate: day(0), endDate: day(7) }, undefined],
    [{ category: 'ATM', amount: 3000, startDate: day(0), endDate: day(9) }, undefined],
    [{ category: 'ATM', amount: 3000, startDate: day(1), endDate: day(9) }, STEP_UP],
    [{ category: 'ATM', amount: 3000, startDate: day(0), endDate: day(8) }, STEP_UP],
    [{ category: 'LOCAL_TRANSFER', amount: 10_000 }, undefined],
  ] as const;
  // One at a time, since each row builds on the one before. An undefined code means that the
  // change went through.
  for (const [input, code] of cases)
    assert.equal(await as('ada').errorCode(UPDATE, { input }), code, JSON.stringify(input));

  // The last row lowered local transfers to 10000, which took the 20000 for payees who aren't
  // registered and the 50000 for transfers abroad down with it. Cash abroad is 4000 from the
  // accepted one-day period, although its usual limit is 0.
  const { localTransfer, nonRegisteredPayee, overseasTransfer, atmOverseas } = limitsOf(bank, CAST.ada.id);
  assert.deepEqual(
    [localTransfer, nonRegisteredPayee, overseasTransfer, atmOverseas],
    ['10000', '10000', '10000', '4000'],
  );
  // Ben is still under the cap of a new customer, 200000, so one dollar more is refused outright
  // and no step-up is offered.
  const input = { category: 'LOCAL_TRANSFER', amount: 200_001 };
  assert.equal(await as('ben').errorCode(UPDATE, { input }), 'ERR_PAY_801');
});

test('a limit with dates falls back when its period ends', async (t) => {
  const { bank, practice } = await startTestBank(t);
  assert.equal(limitsOf(bank, CAST.ada.id).atmOverseas, '5000');
  // The seeded period ends at most seven days from today, so day 8 is past it whatever the
  // weekday. Asking for that day ahead of time must agree with moving the clock there.
  assert.equal(limitsOf(bank, CAST.ada.id, addDays(bank.clock.today(), 8)).atmOverseas, '0');
  await practice.advanceClock({ days: 8 });
  assert.equal(limitsOf(bank, CAST.ada.id).atmOverseas, '0');
});

test('what was sent counts until midnight in Hong Kong', async (t) => {
  // This is 23:59 in Hong Kong, which is eight hours ahead of UTC. The two minutes below lead to
  // 00:01 on the next day, while in UTC they only just reach 16:01 on the same one.
  beginAt(t, '2027-03-01T15:59:00Z');
  const { bank, practice } = await startTestBank(t);
  const spent = () => spentToday(bank, CAST.ada.id, 'localTransfer').toNumber();
  assert.equal(spent(), 0, 'nobody has used what no payment accounts for');
  // Spends whatever is left, here the whole seeded limit of 80000.
  await practice.scenario('ada', 'limits-spent');
  assert.equal(spent(), 80_000);
  await practice.advanceClock({ minutes: 2 });
  assert.equal(spent(), 0);
});

test('a cap lowers each transfer limit above it, also one for some days only', async (t) => {
  const { bank, practice } = await startTestBank(t);
  const [customerId, startDate] = [CAST.carmen.id, bank.clock.today()];
  // Carmen starts with the bank's highest limits. The period has no end and covers today, so the
  // local limit read below is the period's amount. It comes out at 50000 only if the cap lowers
  // periods as well as usual limits.
  bank.state.limits.periods.push({ customerId, category: 'localTransfer', amount: '900000', startDate });
  await practice.scenario('carmen', 'limit-questionnaire');
  const { localTransfer, nonRegisteredPayee, overseasTransfer } = limitsOf(bank, CAST.carmen.id);
  assert.deepEqual([localTransfer, nonRegisteredPayee, overseasTransfer], ['50000', '50000', '50000']);
});

test('the cap of a new customer ends 90 days after they joined', async (t) => {
  const { bank, practice } = await startTestBank(t);
  await practice.scenario('iris', 'application-accepted');
  // Both are still capped after 81 days. Two days later Ben no longer is, as he had joined some
  // days before the clock started.
  await practice.advanceClock({ days: 81 });
  for (const name of ['ben', 'iris'] as const) {
    const { localTransfer, overseasTransfer } = maxLimitsOf(bank, CAST[name].id);
    assert.deepEqual([localTransfer, overseasTransfer], ['200000', '200000'], name);
  }
  await practice.advanceClock({ days: 2 });
  assert.equal(maxLimitsOf(bank, CAST.ben.id).localTransfer, '1000000');
  assert.equal(maxLimitsOf(bank, CAST.ben.id).overseasTransfer, '500000');
  // Henry's cap comes from a restriction and not from the day he joined, so it outlasts the 90
  // days.
  assert.equal(maxLimitsOf(bank, CAST.henry.id).localTransfer, '100000');
});

test('whoever has answered the bank’s questions can raise their limit again', async (t) => {
  const { bank, practice } = await startTestBank(t);
  // A function, so that the limit is read afresh after each scenario.
  const highest = () => maxLimitsOf(bank, CAST.ada.id).localTransfer;
  await practice.scenario('ada', 'limit-questionnaire');
  assert.equal(highest(), '50000');
  await practice.scenario('ada', 'limit-questions-answered');
  assert.equal(highest(), '1000000');
});

test('locks close at once and open only with a step-up; the limit lock leaves card limits alone', async (t) => {
  const { practice, as } = await startTestBank(t);
  const ada = as('ada');
  for (const lock of ['setCreatePayeeLock', 'setLimitSettingLock']) {
    assert.equal(await ada.errorCode(`mutation { ${lock}(isLocked: true) }`), undefined);
    // The refusal leaves the lock on, and the checks below rely on both still being closed.
    assert.equal(await ada.errorCode(`mutation { ${lock}(isLocked: false) }`), STEP_UP);
  }
  // Going from 50000 to 1 would need no step-up, so it is the lock alone that refuses this.
  assert.equal(await ada.errorCode(UPDATE, { input: { category: 'OVERSEAS_TRANSFER', amount: 1 } }), 'ERR_PAY_802');
  assert.equal(await ada.errorCode(UPDATE, { input: { category: 'ATM', amount: 1 } }), undefined);
  await practice.scenario('ada', 'transfer-restricted');
  assert.equal(await ada.errorCode('mutation { unlockSameNameLimit }'), 'ERR_PAY_802');
});

// Each order is sent without a step-up, and the reference in the error starts the journey that
// would confirm it. The test reads which factors that journey offers and stops there. No order is
// therefore carried out, and the same list can be sent again for the next device.
test('no lock opens with an SMS code, which whoever has taken the phone reads, once a selfie is set up, nor on the next phone', async (t) => {
  const { bank, as } = await startTestBank(t);
  const { id: customerId } = CAST.ada;
  const [locked] = accountsOf(bank, customerId, 'locked');
  const release = `releaseFromZuzuvOvuv(accountId: "${locked?.id}", input: { requestId: "1", currency: HKD, amount: 1 })`;
  const landlord = payeesOf(bank, customerId).find(({ name }) => name === 'Landlord');
  const toBen = '{ phoneNumber: { countryCode: "+852", number: "55500102" } }';
  const correct = `updatePayee(input: { payeeId: "${landlord?.id}", identifier: ${toBen} })`;
  const share = `openSharedAccount(input: { requestId: "2", name: "Landlord", backgroundPattern: "SharedAccount1", invitees: [${toBen}] })`;
  const [, broadband] = savedBillsOf(bank, customerId);
  // The name is one that Ada knows, but the account is another one. A payment to it has to count
  // as going to somebody new.
  const toThief = '{ account: { bankCode: "801", accountNumber: "123456789", accountHolderName: "Landlord" } }';
  const paid = `fromAccountId: "${mainAccountOf(bank, customerId).id}", amount: 9`;
  const terms = `${paid}, currency: HKD, reviewedFee: 0`;
  // Makes the merchant and one bill account known. The bill payment below goes to the same
  // merchant with a different bill account, so it must not pass as a saved one.
  saveBill(bank, customerId, { merchantNo: '9102', billAccount: '55501111', nickname: 'My card' });
  for (const lock of ['setCreatePayeeLock', 'setLimitSettingLock'])
    await as('ada').read(`mutation { ${lock}(isLocked: true) }`);

  // The rows run in turn for one customer. The first phone may use an SMS code until a selfie is
  // set up, and then the face check takes its place. The next phone has no selfie key of its own,
  // but the SMS code doesn't come back for it, which leaves only the video call.
  for (const [id, keys, factors] of [
    ['phone', {}, ['SmsOtp', 'CsVideo']],
    ['phone', { [Aaid.selfie]: { publicKey: '', counter: 0 } }, ['ADoSFace', 'CsVideo']],
    // A thief who knows the passcode can link one of their own.
    ['next phone', {}, ['CsVideo']],
  ] as const) {
    bindDevice(bank, customerId, { id, keys });
    if (Aaid.selfie in keys) setUpSelfie(bank, customerId);
    for (const order of [
      'setCreatePayeeLock(isLocked: false)',
      'setLimitSettingLock(isLocked: false)',
      `${release} { status }`,
      // With the transfer limits locked, it raises none of the card’s either.
      'updateTransactionLimitV3(input: { category: POS_ECOM_DEBIT, amount: 100000 })',
      // With new payees locked, it gives neither shares nor a name that the customer knows to somebody else.
      moveSharesOut(bank),
      `${correct} { id }`,
      `${share} { id }`,
      `makePayment(input: { requestId: "3", identifier: ${toThief}, ${terms} }) { state }`,
      `makeBillPayment(input: { requestId: "4", merchantNo: "9102", billAccount: "99990007", ${paid} }) { state }`,
      `updateBillPayee(billPayeeId: "${broadband?.id}", nickname: "Electricity") { id }`,
    ]) {
      const { error } = await as('ada').send(`mutation { ${order} }`);
      const { id_token: idToken } = issueTokens(bank, { customerId, level: 'acr1' });
      const stepUpRequestId = error.additionalData.userActionReferenceId;
      const journey = startJourney(bank, 'stepUp', { customerId, idToken, stepUpRequestId });
      vouchForDevice(bank, journey);
      // Compares the whole list in order, so an extra factor fails as surely as a missing one. The
      // order is the message, to show which one it was.
      assert.deepEqual(journey.offered, factors, order);
    }
  }
});

test('each lock holds by itself against an SMS code, once a selfie is set up', async (t) => {
  const { bank, as } = await startTestBank(t);
  const { id: customerId } = CAST.ada;
  const { payeeKey } = checkCardholder(bank, customerId, { countryCode: '+852', number: '55500102' });
  const card = `name: "Ben", phoneNumber: { countryCode: "+852", number: "55500102" }, payeeKey: "${payeeKey}"`;
  // Each row names the lock to close, an order, whether an SMS code may still confirm it, and who
  // sends it, Ada unless stated. The third row is the counterpart to the others: Ada has already
  // chosen a limit for payees who aren't registered, so raising local transfers leaves that one
  // alone and the payee lock has no say. Ben has chosen none, so his 3000 raises it from 0 to 3000
  // as well.
  for (const [lock, order, takesSms, by = 'ada'] of [
    [setPayeeLock, 'updateTransactionLimitV3(input: { category: NON_REGISTERED_PAYEE, amount: 80000 })', false],
    [
      setPayeeLock,
      'updateTransactionLimitV3(input: { category: LOCAL_TRANSFER, amount: 900000, nonRegisteredPayee: 200000 })',
      false,
    ],
    [setPayeeLock, 'updateTransactionLimitV3(input: { category: LOCAL_TRANSFER, amount: 900000 })', true],
    // A first limit comes with one for payees who aren’t registered.
    [setPayeeLock, 'updateTransactionLimitV3(input: { category: LOCAL_TRANSFER, amount: 3000 })', false, 'ben'],
    // It spends within no limit but its own, and shares leave within none.
    [setLimitLock, `inviteCardholder(input: { ${card}, spendingLimit: 5000, acceptsTerms: true }) { id }`, false],
    [setLimitLock, moveSharesOut(bank), false],
  ] as const) {
    setUpSelfie(bank, CAST[by].id);
    // Set directly and not through the API, because opening it there would take a step-up. It is
    // opened again after each row, so that only one lock is ever closed.
    lock(bank, CAST[by].id, true);
    const { error } = await as(by).send(`mutation { ${order} }`);
    assert.equal(error.additionalData.allowedAuthFactors.includes('SmsOtp'), takesSms, order);
    lock(bank, CAST[by].id, false);
  }
});

test('money is locked once, from its minimum, and released only by its owner with a step-up', async (t) => {
  const { bank, as } = await startTestBank(t);
  // A fresh request id each time unless one is given, so that separate calls count as separate
  // orders.
  const money = (amount: number, requestId = randomUUID()) => ({ input: { requestId, currency: 'HKD', amount } });
  const call = (field: string) => `mutation ($input: ZuzuvOvuvTransferInput!) { ${field} input: $input) { status } }`;
  const open = call('openZuzuvOvuvAccount(');

  assert.equal(await as('ben').errorCode(open, money(999.99)), 'ERR_PAY_803');
  // Ben has 25000 in his main account, so this is one cent too much. The check below makes sure
  // that neither refusal left an empty account behind.
  assert.equal(await as('ben').errorCode(open, money(25_000.01)), 'ERR_PAY_101');
  assert.deepEqual(accountsOf(bank, CAST.ben.id, 'locked'), []);

  const order = money(1000);
  await as('ben').read(open, order);
  const id = accountsOf(bank, CAST.ben.id, 'locked')[0]?.id ?? '';
  // Sends the order that opened the account once more, with the same request id. It must not move
  // money again: the balances at the end are 1000 and 24000, not 2000 and 23000.
  await as('ben').read(call(`transferToZuzuvOvuv(accountId: "${id}",`), order);
  const release = call(`releaseFromZuzuvOvuv(accountId: "${id}",`);
  assert.equal(await as('ben').errorCode(release, money(1)), STEP_UP);
  // Somebody else is turned away outright and isn't offered a step-up.
  assert.equal(await as('ada').errorCode(release, money(1)), 'FORBIDDEN');
  assert.deepEqual(
    [id, mainAccountOf(bank, CAST.ben.id).id].map((account) => balanceOf(bank, account, 'HKD').toNumber()),
    [1000, 24_000],
  );
});
