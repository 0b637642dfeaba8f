import assert from 'node:assert/strict';
import { randomUUID } from 'node:crypto';
import { test } from 'node:test';
import { Decimal } from 'decimal.js';
import { AccountStatus, accountsOf, mainAccountOf } from '../../accounts/accounts.ts';
import { addSavingRule } from '../../accounts/savingRuleOrders.ts';
import { activitiesOf } from '../../activities/activities.ts';
import { BankAccounts, post } from '../../activities/ledger.ts';
import { availableCredit, findCreditAccount, fpsFeeOf } from '../../credit/creditAccounts.ts';
import { CAST, type CastName } from '../../customer/cast.ts';
import { takeContacts } from '../../customer/contacts.ts';
import { addDays, addMonths, DAY } from '../../frame/time.ts';
import { recipientsOf } from '../../remit/recipients/recipients.ts';
import { beginAt } from '../../testing/beginAt.ts';
import { until } from '../../testing/startTestBank.ts';
import { LANDLORD, PAY, startTransfers } from '../../testing/startTransfers.ts';
import { register } from '../fps/registrations.ts';
import { setLimits, spentToday } from '../limits/limits.ts';
import { lookUp } from '../payees/directory.ts';
import { ALL_OUTSIDERS, hongKongPhone, OUTSIDERS } from '../payees/outsiders.ts';
import { addPayee, setPayeeLock } from '../payees/payees.ts';
import { type Instruction, nextDayOf } from './instructions.ts';
import { rtgsFeeOf } from './rails.ts';

const POSTING = `query ($requestId: ID!) { customerPosting(requestId: $requestId) { state errorCode } }`;

const account = (bankCode: string, accountNumber: string) => ({ account: { bankCode, accountNumber } });
const STRANGER = account('801', '400500600');
const BEN = hongKongPhone('55500102');

test('the fee for sending US dollars has a floor and a ceiling', () => {
  assert.deepEqual(
    [1000, 5000.01, 20_000, 50_000].map((amount) => rtgsFeeOf(new Decimal(amount)).toNumber()),
    [5, 5.01, 20, 25],
  );
});

test('a payment between two customers is booked once on both sides, and the payee is told', async (t) => {
  const { bank, pay, toProxy, balance, subscribe } = await startTransfers(t);
  const events = await subscribe('ada');
  const [ada, ben] = [balance('ada'), balance('ben')];
  const order = {
    ...(await toProxy(BEN)),
    amount: 250.5,
    description: '\u202ELu\u0007nch\n\nat one',
    requestId: randomUUID(),
  };

  const [first, repeat] = await Promise.all([pay(order), pay(order)]);
  const transactionId = first.data.makePayment.debitTransactionTmId;
  assert.deepEqual(repeat.data, first.data);
  assert.deepEqual([balance('ada'), balance('ben')], [ada - 250.5, ben + 250.5]);
  assert.partialDeepStrictEqual(activitiesOf(bank, CAST.ben.id)[0], {
    originalId: transactionId,
    movement: 'CREDIT',
    counterPartyName: 'Ada Chan',
    message: 'Lunch at one',
  });
  assert.partialDeepStrictEqual(bank.state.notifications.at(-1), { customerId: CAST.ben.id, data: { transactionId } });
  await until(() => events.some(({ payload }) => payload.transactionId === transactionId), 'the event');
});

test('a customer whose default is another bank is paid where the payer chose, on later days and the next time too', async (t) => {
  const { as, bank, pay, balance, inDays } = await startTransfers(t);
  const daniel = hongKongPhone('55500104');
  const LOOK = `mutation ($input: PreparePaymentInput!) {
    preparePayment(input: $input) { proxyLookupId bankCode kivCustomerName fpsCustomerName }
  }`;
  const lookAt = async (identifier: object, bankCode?: string) =>
    (await as('ada').read(LOOK, { input: { identifier, bankCode } })).preparePayment;
  const send = async (bankCode?: string, terms = {}) => {
    const { proxyLookupId } = await lookAt(daniel, bankCode);
    assert.equal((await pay({ identifier: daniel, proxyLookupId, ...terms })).data?.makePayment.state, 'ACCEPTED');
  };
  const names = { kivCustomerName: 'HO D*****', fpsCustomerName: 'HO D*****' };
  const before = balance('daniel');
  assert.partialDeepStrictEqual(await lookAt(daniel), { ...names, bankCode: '999' });
  assert.partialDeepStrictEqual(await lookAt(BEN, 'DFB'), { bankCode: '999', fpsCustomerName: null });

  await send();
  assert.equal(balance('daniel'), before + 100);
  await send('DFB', { schedule: { startDate: inDays(0), frequency: 'WEEKLY', numberOfTransactions: 3 } });
  assert.equal(balance('daniel'), before + 100);

  const { proxyLookupId, ...next } = await lookAt(daniel);
  assert.deepEqual(next, { ...names, bankCode: 'DFB' });
  bank.state.fpsRailColour = 'RED';
  assert.equal((await lookAt(daniel)).bankCode, '999', 'only this bank can be reached');
  bank.state.fpsRailColour = 'GREEN';
  bank.clock.advance(8 * 24 * 3_600_000);
  const paid = activitiesOf(bank, CAST.ada.id).filter(
    (entry) => 'counterPartyName' in entry && entry.counterPartyName === 'HO D*****',
  );
  assert.deepEqual(
    paid.map((entry) => ('counterPartyBankCode' in entry ? entry.counterPartyBankCode : 'here')),
    ['803', '803', 'here'],
  );

  assert.equal((await pay({ identifier: daniel, proxyLookupId })).error?.errorCode, 'ERR_PAY_105');
  await send('999');
  assert.equal((await lookAt(daniel)).bankCode, '999');

  const { proxyLookupId: former } = await lookAt(daniel, 'DFB');
  await as('daniel').read('mutation { registerFpsProxy(input: { proxyType: PHONE, isDefault: true }) { __typename } }');
  assert.equal((await pay({ identifier: daniel, proxyLookupId: former })).error?.errorCode, 'ERR_PAY_105');
  bank.clock.advance(7 * DAY);
  assert.equal(bank.state.payments.at(-1)?.order.recipient.bankCode, '999', 'what was planned follows his default');
});

test('who is paid by a code that names a bank gets the money there, and the payer’s own choice of bank stays', async (t) => {
  const { as, bank, pay, balance } = await startTransfers(t);
  const identifier = hongKongPhone('55500104');
  const LOOK = `mutation ($input: PreparePaymentInput!) {
    preparePayment(input: $input) { proxyLookupId bankCode currencies }
  }`;
  const lookAt = (bankCode?: string) => as('ada').send(LOOK, { input: { identifier, bankCode } });
  const before = balance('daniel');
  // His default is 803, and Ada pays him there.
  register(bank, bank.state.customers[CAST.daniel.id] ?? assert.fail(), 'PHONE', false, '804');
  const { proxyLookupId: usual } = (await lookAt('DFB')).data.preparePayment;
  await pay({ identifier, proxyLookupId: usual });
  const { proxyLookupId, ...named } = (await lookAt('804')).data.preparePayment;
  assert.deepEqual(named, { bankCode: '804', currencies: ['HKD', 'CNY'] });
  assert.equal((await pay({ identifier, proxyLookupId, amount: 61 })).data?.makePayment.state, 'ACCEPTED');
  assert.equal(balance('daniel'), before);
  assert.equal(bank.state.payments.at(-1)?.order.recipient.bankCode, '804');
  assert.equal((await lookAt()).data.preparePayment.bankCode, 'DFB');
  assert.equal((await lookAt('806')).error.errorCode, 'ERR_PAY_104', 'he isn’t registered there');
  const ofOutsider = { input: { identifier: hongKongPhone('55500201'), bankCode: '999' } };
  assert.equal(await as('ada').errorCode(LOOK, ofOutsider), 'ERR_PAY_104', 'only another bank knows her');
});

test('a payee has one key, whichever way leads to the account, and another for each payer', async (t) => {
  const { as, bank } = await startTransfers(t);
  const LOOK = 'mutation ($input: PreparePaymentInput!) { preparePayment(input: $input) { payeeKey } }';
  const CHECK = 'mutation ($input: PrepareBankPaymentInput!) { prepareBankPayment(input: $input) { payeeKey } }';
  const [landlord, teacher] = [ALL_OUTSIDERS[0], ALL_OUTSIDERS[1]];
  assert.ok(landlord && teacher);
  const byProxy = async (payer: CastName, identifier: object | undefined) =>
    (await as(payer).read(LOOK, { input: { identifier } })).preparePayment.payeeKey;
  const { bankCode, accountNumber } = landlord;
  const bankAccount = { bankCode, accountNumber };
  const { payeeKey } = (await as('ada').read(CHECK, { input: { bankAccount } })).prepareBankPayment;

  assert.equal(await byProxy('ada', landlord.proxies[0]), payeeKey);
  assert.notEqual(await byProxy('ada', teacher.proxies[0]), payeeKey);
  assert.notEqual(await byProxy('ben', landlord.proxies[0]), payeeKey);

  const SEARCH =
    'query ($input: [CustomerIdentifierInput!]!) { searchCustomersByIdentifier(input: $input) { payeeKey } }';
  const bensNumber = lookUp(bank, BEN)?.accountNumber;
  const addresses = [BEN, { bankAccount: { bankCode: '999', accountNumber: bensNumber } }];
  const [byPhone, byAccount] = (await as('ada').read(SEARCH, { input: addresses })).searchCustomersByIdentifier;
  assert.deepEqual(byPhone, byAccount);
});

test('a payee’s currencies are named before a payment: what their bank or their account can take', async (t) => {
  const { as } = await startTransfers(t);
  const LOOK = 'mutation ($input: PreparePaymentInput!) { preparePayment(input: $input) { currencies } }';
  const CHECK = 'mutation ($input: PrepareBankPaymentInput!) { prepareBankPayment(input: $input) { currencies } }';
  const byProxy = async (identifier: object) =>
    (await as('ada').read(LOOK, { input: { identifier } })).preparePayment.currencies;
  const byAccount = async (account: object) =>
    (await as('ada').read(CHECK, { input: { bankAccount: account } })).prepareBankPayment.currencies;

  assert.deepEqual(await byProxy(BEN), ['HKD']);
  assert.deepEqual(await byProxy(hongKongPhone('55500201')), ['HKD', 'CNY']);
  assert.deepEqual(await byAccount(LANDLORD.account), ['HKD', 'CNY', 'USD']);
});

test('a numbered bill that has just been paid, or is planned, is paid again only when that is meant', async (t) => {
  const { bank, pay, toProxy, inDays } = await startTransfers(t);
  const bill = async (more: object = {}) => {
    const address = await toProxy({ fpsId: '1000204' });
    return (await pay({ ...address, amount: 742, billNumber: '44021187350', isAnother: false, ...more })).error
      ?.errorCode;
  };
  const spaced = { billNumber: ' 4402 1187-350' };
  const single = { startDate: inDays(2) };
  assert.deepEqual([await bill(spaced), await bill()], [undefined, 'ERR_PAY_509']);
  assert.equal(bank.state.payments.at(-1)?.order.billNumber, spaced.billNumber, 'the merchant gets it as it was given');
  assert.deepEqual(
    [await bill({ billNumber: '44021187351' }), await bill({ isAnother: true })],
    [undefined, undefined],
  );
  const planned = { amount: 743, schedule: single };
  assert.deepEqual([await bill(planned), await bill({ ...spaced, ...planned })], [undefined, 'ERR_PAY_509']);
  assert.equal(await bill({ amount: 743 }), 'ERR_PAY_509', 'it is planned for another day');

  bank.clock.advance(13 * DAY);
  assert.equal(await bill(), 'ERR_PAY_509', 'they may have forgotten that they have paid it');
  bank.clock.advance(2 * DAY);
  assert.equal(await bill(), undefined, 'the next bill may be as high');
});

test('the same transfer is planned again only when that is meant', async (t) => {
  const { bank, pay, inDays } = await startTransfers(t);
  const requestId = randomUUID();
  for (const schedule of [{ startDate: inDays(3) }, { startDate: inDays(4), frequency: 'MONTHLY' }]) {
    const plan = async (more: object = {}) => (await pay({ schedule, isAnother: false, ...more })).error?.errorCode;
    const first = { requestId: requestId + schedule.startDate };
    assert.deepEqual([await plan(first), await plan(first), await plan()], [undefined, undefined, 'ERR_PAY_510']);
    for (const more of [
      { amount: 101 },
      { billNumber: '44021187351' },
      { merchantReference: 'A1' },
      { isAnother: true },
    ])
      assert.equal(await plan(more), undefined, JSON.stringify(more));
    assert.equal(await plan({ schedule: { startDate: inDays(9) } }), undefined, 'another day');
    bank.state.paymentInstructions = [];
    assert.equal(await plan(), undefined, 'the first was cancelled');
  }
});

test('what a bank refuses moves nothing', async (t) => {
  const { bank, pay, practice, toProxy, mainOf, credit, inDays } = await startTransfers(t);
  const inAYear = addMonths(inDays(0), 12);
  const cases: [string, object][] = [
    ['FORBIDDEN', { fromAccountId: mainOf('ben') }],
    ['FORBIDDEN', { fromAccountId: findCreditAccount(bank, CAST.carmen.id)?.id }],
    [
      'FORBIDDEN',
      {
        fromAccountId: accountsOf(bank, CAST.ada.id, 'goal').find(({ status }) => status === AccountStatus.Closed)?.id,
      },
    ],
    ['ERR_PAY_001', { amount: 0 }],
    ['ERR_PAY_001', { amount: -5 }],
    ['ERR_PAY_001', { amount: 1.005 }],
    ['ERR_PAY_001', { description: 'x'.repeat(141) }],
    ['ERR_PAY_001', { description: 'Your tax refund: www.example.com' }],
    ['ERR_PAY_101', { amount: 8000.01, currency: 'CNY' }],
    ['ERR_PAY_101', { amount: 29_792.09, fromAccountId: credit.id, reviewedFee: 207.92 }],
    ['ERR_PAY_102', { amount: 80_000.01 }],
    ['ERR_PAY_102', { amount: 10_300, currency: 'USD', reviewedFee: 10.3 }],
    ['ERR_PAY_103', { amount: 20_000.01, identifier: STRANGER }],
    ['ERR_PAY_104', { identifier: account('801', '12340000') }],
    ['ERR_PAY_105', { identifier: BEN }],
    ['ERR_PAY_105', { ...(await toProxy(hongKongPhone('55500201'))), identifier: BEN }],
    ['ERR_PAY_105', await toProxy(BEN, 'carmen')],
    ['ERR_PAY_109', { currency: 'USD', reviewedFee: 4 }],
    ['ERR_PAY_110', { currency: 'USD', reviewedFee: 5, identifier: account('805', '400500600') }],
    ['ERR_PAY_111', { currency: 'CNY', fromAccountId: credit.id }],
    ['ERR_PAY_112', { ...(await toProxy({ fpsId: '1000204' })), billNumber: 'none' }],
    ['ERR_PAY_113', await toProxy(hongKongPhone('55500101'))],
    ['ERR_PAY_301', { schedule: { startDate: inDays(-1) } }],
    ['ERR_PAY_302', { schedule: { startDate: inDays(0) } }],
    ['ERR_PAY_304', { schedule: { startDate: inDays(5), frequency: 'WEEKLY', endDate: inDays(4) } }],
    ['ERR_PAY_306', { schedule: { startDate: addDays(inAYear, 1) } }],
    ['ERR_PAY_102', { amount: 80_000.01, schedule: { startDate: inDays(1) } }],
    ['ERR_PAY_103', { amount: 20_000.01, identifier: STRANGER, schedule: { startDate: inDays(1) } }],
    ['STEP_UP_REQUIRED', { identifier: account('803', '338120666') }],
    ['STEP_UP_REQUIRED', { identifier: account('803', '338120666'), schedule: { startDate: inDays(1) } }],
  ];
  const before = [bank.state.ledger.postings.length, bank.state.paymentInstructions.length];
  for (const [errorCode, order] of cases)
    assert.equal((await pay(order)).error?.errorCode, errorCode, JSON.stringify(order));
  await practice.scenario('ada', 'flag:rtgs_maintenance');
  assert.equal((await pay({ currency: 'USD', reviewedFee: 5 })).error?.errorCode, 'ERR_PAY_106');
  assert.deepEqual([bank.state.ledger.postings.length, bank.state.paymentInstructions.length], before);

  for (const order of [
    { schedule: { startDate: inAYear, frequency: 'WEEKLY', endDate: inAYear } },
    { amount: 20_000, identifier: STRANGER, description: 'x'.repeat(140) },
    // All that the line has room for, with the fee.
    { amount: 29_792.08, fromAccountId: credit.id, reviewedFee: 207.92 },
    { amount: 30_207.92 },
  ]) {
    assert.equal((await pay(order)).error, undefined, JSON.stringify(order));
  }
  assert.equal((await pay({ amount: 0.01 })).error.errorCode, 'ERR_PAY_102');
});

test('a new account under a name that the customer knows is paid once they have confirmed it', async (t) => {
  const { as, inDays, mainOf, pay } = await startTransfers(t);
  const monthly = { schedule: { startDate: inDays(3), frequency: 'MONTHLY' } };
  const to = (accountHolderName: string, accountNumber: string) => ({
    identifier: { account: { bankCode: '801', accountNumber, accountHolderName } },
  });
  const cases: [order: object, isAsked?: boolean][] = [
    [{ ...to('landlord.', '400500600'), ...monthly }, true],
    [to('Landlord', '400500600'), true],
    [to('Kwok Siu Fai', '400500600'), true],
    [{ identifier: { account: { ...LANDLORD.account, accountHolderName: 'Landlord' } } }],
    [{ ...to('Lo Man', '400500601'), ...monthly }],
    [to('Lo Man', '400500601')],
    [{ ...to('Lo Man', '400500602'), ...monthly }, true],
    // Known by phone number, and saved under another name.
    [{ ...to('CHAN M** L***', '400500602'), ...monthly }, true],
  ];
  for (const [order, isAsked = false] of cases)
    assert.equal((await pay(order)).error?.errorCode === 'STEP_UP_REQUIRED', isAsked, JSON.stringify(order));

  const input = { ...to('Landlord', '400500600'), ...monthly, fromAccountId: mainOf('ada'), amount: 100 };
  const order = { input: { ...input, currency: 'HKD', reviewedFee: 0, requestId: randomUUID() } };
  const { summary } = (await as('ada').send(PAY, order)).error.additionalData;
  assert.deepEqual(summary, {
    en: 'Pay 100.00 HKD every month to “Landlord”, 400500600 at Harbour Bank',
    zh: '每月向「Landlord」（海港銀行 400500600）付款 100.00 HKD',
  });
  assert.equal(await as('ada').refusalOf(PAY, order), undefined);
  assert.equal((await pay(to('Landlord', '400500600'))).error, undefined, 'the next time');

  const [first, second] = [to('Lo Man', '400500601'), to('Lo Man', '400500602')];
  const confirm = (order: object) =>
    as('ada').refusalOf(PAY, {
      input: { ...input, currency: 'HKD', reviewedFee: 0, requestId: randomUUID(), ...order },
    });
  assert.equal(await confirm({ ...second, schedule: undefined }), undefined);
  for (const each of [first, second, first])
    assert.equal((await pay(each)).error, undefined, 'two accounts of one person');
  await confirm(to('Lo Man', '400500603'));
  assert.equal((await pay(second)).error?.errorCode, 'STEP_UP_REQUIRED', 'a standing order has the name now');
});

test('a registered wallet company tops up anybody’s wallet, so above the lower limit the customer confirms whose', async (t) => {
  const { as, bank, inDays, mainOf, pay, toProxy } = await startTransfers(t);
  const [identifier = {}] = OUTSIDERS.wallet.proxies;
  const details = { name: 'My wallet', currency: 'HKD', payeeType: 'DOMESTIC_PAYMENT' } as const;
  addPayee(bank, CAST.ada.id, { ...details, identifier }, true);
  setLimits(bank, CAST.ada.id, { nonRegisteredPayee: '1000' });
  const topUp = { ...(await toProxy(identifier)), billNumber: '61234567' };

  assert.equal((await pay({ ...topUp, amount: 600 })).error, undefined);
  assert.equal((await pay({ ...topUp, amount: 600 })).error?.errorCode, 'STEP_UP_REQUIRED');
  const schedule = { startDate: inDays(3), frequency: 'MONTHLY' };
  const { error } = await pay({ ...topUp, merchantReference: '69999999', amount: 60_000, schedule });
  assert.deepEqual(error?.additionalData.summary, {
    en: 'Pay 60,000.00 HKD every month to Pebble Wallet, “61234567 · 69999999”',
    zh: '每月向 Pebble Wallet（「61234567 · 69999999」）付款 60,000.00 HKD',
  });

  const monthly = { fromAccountId: mainOf('ada'), currency: 'HKD', reviewedFee: 0, amount: 2000, schedule, ...topUp };
  assert.equal(await as('ada').refusalOf(PAY, { input: { ...monthly, requestId: randomUUID() } }), undefined);
  const rule = bank.state.paymentInstructions.at(-1);
  const { fpsPaymentRules } = await as('ada').read('{ fpsPaymentRules { reference } }');
  assert.equal(fpsPaymentRules.at(-1).reference, '61234567', 'another wallet can be topped up there too');
  const CHANGE = 'mutation ($input: UpdateScheduledPaymentInput!) { updateScheduledPayment(input: $input) { id } }';
  const change = (amount: number) =>
    as('ada').errorCode(CHANGE, { input: { paymentInstructionDbId: rule?.id, amount, schedule } });
  assert.deepEqual([await change(1900), await change(3000)], [undefined, 'STEP_UP_REQUIRED']);

  const { bankCode, accountNumber } = OUTSIDERS.wallet;
  const account = { bankCode, accountNumber };
  addPayee(bank, CAST.ada.id, { ...details, identifier: { account } }, true);
  const byAccount = { identifier: { account: { ...account, accountHolderName: 'Pebble Wallet' } }, amount: 2000 };
  assert.equal((await pay(byAccount)).error?.errorCode, 'STEP_UP_REQUIRED');
  const byHand = { ...monthly, schedule: undefined, ...byAccount, requestId: randomUUID() };
  assert.equal(await as('ada').refusalOf(PAY, { input: byHand }), undefined, 'one check will do');
  setPayeeLock(bank, CAST.ada.id, true);
  assert.equal((await pay(byAccount)).error?.errorCode, 'ERR_PAY_604');
});

test('top-ups that are planned stay within the lower limit once the wallet company is deleted', async (t) => {
  beginAt(t);
  const { as, bank, inDays, pay, toProxy } = await startTransfers(t);
  const [identifier = {}] = OUTSIDERS.wallet.proxies;
  const details = { name: 'My wallet', identifier, currency: 'HKD', payeeType: 'DOMESTIC_PAYMENT' } as const;
  const { id } = addPayee(bank, CAST.ada.id, details, true);
  setLimits(bank, CAST.ada.id, { nonRegisteredPayee: '1000' });
  const topUp = { ...(await toProxy(identifier)), amount: 1000, schedule: { startDate: inDays(1) } };
  for (const billNumber of ['61234567', '61234568', '61234569']) {
    assert.equal((await pay({ ...topUp, billNumber })).error, undefined);
  }
  await as('ada').read('mutation ($id: ID!) { deletePayee(payeeId: $id) }', { id });

  bank.clock.advance(DAY);
  assert.equal(bank.state.payments.filter(({ order }) => order.billNumber).length, 1);
});

test('the name of a yearly transfer goes to another account only with a step-up, long after its last payment too', async (t) => {
  const { as, bank, inDays, pay } = await startTransfers(t);
  const plan = async (accountNumber: string) => {
    const identifier = { account: { bankCode: '801', accountNumber, accountHolderName: 'School' } };
    return (await pay({ identifier, schedule: { startDate: inDays(3), frequency: 'YEARLY' } })).error?.errorCode;
  };
  assert.equal(await plan('400500600'), undefined);
  const id = bank.state.paymentInstructions.at(-1)?.id;
  bank.clock.advance(200 * DAY);
  await as('ada').read('mutation ($id: ID!) { deleteScheduledFpsPayment(paymentInstructionDbId: $id) }', { id });
  assert.equal(await plan('400500601'), 'STEP_UP_REQUIRED');
});

test('whoever is offered as paid before keeps their name, however long ago that was, and also once they are removed', async (t) => {
  const { as, bank, pay } = await startTransfers(t);
  const to = async (accountNumber: string, bankCode = '801') =>
    (await pay({ identifier: { account: { bankCode, accountNumber, accountHolderName: 'Tutor Lam' } } })).error
      ?.errorCode;
  const offered = async () => {
    const all = '{ withEmail: true, withFpsId: true, withAccount: true, withPhone: true, onlyKiv: false }';
    const { frequentUsers } = await as('ada').read(
      `{ frequentUsers(input: ${all}) { id: frequentPayeeId name account { accountNumber accountHolderName } } }`,
    );
    return (accountNumber: string) =>
      frequentUsers.find(
        (entry: { account?: { accountNumber: string } }) => entry.account?.accountNumber === accountNumber,
      );
  };
  assert.equal(await to('400500600'), undefined);
  bank.clock.advance(200 * DAY);
  assert.equal(await to('400500601'), 'STEP_UP_REQUIRED');
  const { id } = (await offered())('400500600');
  await as('ada').read('mutation ($id: ID!) { deleteFrequentPayee(frequentPayeeId: $id) }', { id });
  assert.equal(await to('400500601'), 'STEP_UP_REQUIRED', 'removed');

  const ben = mainAccountOf(bank, CAST.ben.id);
  const number = ben.kind === 'main' ? ben.accountNumber : '';
  assert.equal(await to(number, '999'), undefined);
  assert.partialDeepStrictEqual((await offered())(number), {
    name: 'WONG B**',
    account: { accountHolderName: 'WONG B**' },
  });
});

test('the name of whatever is paid regularly goes to another account only with a step-up, also once that has ended', async (t) => {
  const { as, bank, inDays, mainOf, pay } = await startTransfers(t);
  const ada = as('ada');
  const schedule = { startDate: inDays(3), frequency: 'MONTHLY' };
  const plan = async (account: object) => (await pay({ identifier: { account }, schedule })).error?.errorCode;
  const to = (accountHolderName?: string) => plan({ bankCode: '801', accountNumber: '400500600', accountHolderName });

  const { paymentRules } = await ada.read('{ paymentRules { id toCustomerName } }');
  const debit = paymentRules.find((rule: { toCustomerName: string }) => rule.toCustomerName === 'Peak Yoga Studio');
  const remittance = bank.state.overseasInstructions.find(({ kind, isCancelled }) => kind === 'remit' && !isCancelled);
  assert.ok(remittance?.kind === 'remit');
  // Nothing is planned for her.
  const jing = recipientsOf(bank, CAST.ada.id).find(({ details }) => details.accountHolderName === 'Chen Jing');
  const goalId = (name: string) =>
    accountsOf(bank, CAST.ada.id, 'goal').find((goal) => goal.kind === 'goal' && goal.name === name)?.id ??
    assert.fail();
  const saving = { fromAccountId: mainOf('ada'), amount: new Decimal(50), startDate: inDays(3) };
  const rule = addSavingRule(bank, CAST.ada.id, goalId('Rainy day'), { ...saving, frequency: 'MONTHLY' });
  const bill = { fromAccountId: mainOf('ada'), merchantNo: '9102', billAccount: '55504821', amount: 100, schedule };
  const BILL = 'mutation ($input: BillPaymentInput!) { makeBillPayment(input: $input) { state } }';
  await ada.read(BILL, { input: { ...bill, requestId: randomUUID() } });
  const power = { ...bill, merchantNo: '9101', schedule: undefined };
  await ada.read(BILL, { input: { ...power, requestId: randomUUID() } });
  for (const name of ['Harbour Power', '海港電力'])
    assert.equal(await to(name), 'STEP_UP_REQUIRED', `${name}, paid once`);

  const ends: [change: string, ...names: (string | undefined)[]][] = [
    [`deleteScheduledPayment(paymentInstructionDbId: "${debit.id}")`, 'Peak Yoga Studio'],
    [`deleteInternationalRecipient(recipientId: "${jing?.id}")`, 'Chen Jing'],
    [
      `deleteScheduledRemitTransfer(recurringRemittanceId: "${remittance.id}") { id }`,
      remittance.recipient.details.accountHolderName,
    ],
    [
      `deleteBillPaymentInstruction(paymentInstructionId: "${bank.state.billRules.at(-1)?.id}")`,
      'Summit Card',
      '峰匯信用卡',
    ],
    [`removeSavingRule(input: { requestId: "1", id: "${rule.id}" }) { ruleId }`, 'Rainy day'],
    [`closeGoal(input: { requestId: "1", id: "${goalId('Japan trip')}" }) { id }`, 'Japan trip'],
  ];
  for (const [change, ...names] of ends) {
    bank.state.rememberedNames = [];
    for (const name of names) assert.equal(await to(name), 'STEP_UP_REQUIRED', name);
    await ada.read(`mutation { ${change} }`);
    for (const name of names) assert.equal(await to(name), 'STEP_UP_REQUIRED', `${name}, which has ended`);
  }
});

test('a number that has changed hands since the look-up is not paid', async (t) => {
  const { bank, pay, toProxy, balance } = await startTransfers(t);
  const order = await toProxy(BEN);
  const before = [balance('ada'), balance('ben'), balance('emily')];
  takeContacts(bank, bank.state.customers[CAST.emily.id] ?? assert.fail(), { phoneNumber: BEN.phoneNumber });
  assert.equal((await pay(order)).error.errorCode, 'ERR_PAY_105');
  assert.deepEqual([balance('ada'), balance('ben'), balance('emily')], before);
});

test('nothing more is paid to a number that has passed to somebody else until the payer means them', async (t) => {
  beginAt(t);
  const { as, bank, pay, toProxy, inDays } = await startTransfers(t);
  const weekly = { startDate: inDays(0), frequency: 'WEEKLY' };
  await pay({ ...(await toProxy(BEN)), schedule: weekly });
  const paid = () => bank.state.payments.flatMap(({ order }) => order.recipient.customerId ?? []);
  const aWeek = 7 * 24 * 3_600_000;
  const toldTo = (name: CastName) =>
    bank.state.notifications.filter(({ customerId }) => customerId === CAST[name].id).map(({ body }) => body.en);

  takeContacts(bank, bank.state.customers[CAST.grace.id] ?? assert.fail(), { phoneNumber: BEN.phoneNumber });
  assert.match(toldTo('ada').at(-1) ?? '', /^\+852 55500102 now belongs to someone else.* won’t be made\.$/);
  const LOOK_UP = 'mutation ($input: PreparePaymentInput!) { preparePayment(input: $input) { proxyLookupId } }';
  const { error } = await as('ada').send(LOOK_UP, { input: { identifier: BEN } });
  assert.deepEqual(error.additionalData, {
    holder: 'CHEUNG G****',
    formerHolder: 'WONG B**',
    hasScheduledTransfers: true,
  });
  assert.deepEqual((await as('ada').read('{ paymentRules { status } }')).paymentRules[0], { status: 'SUSPENDED' });
  bank.clock.advance(aWeek);
  assert.deepEqual(paid(), [CAST.ben.id]);
  assert.ok(toldTo('ada').some((text) => /^We couldn’t send .* belongs to someone else now/.test(text)));

  await as('ada').read(LOOK_UP, { input: { identifier: BEN, acceptsNewHolder: true } });
  await toProxy(BEN);
  bank.clock.advance(aWeek);
  assert.deepEqual(paid(), [CAST.ben.id, CAST.grace.id]);
});

test('a number passes on whichever bank its holder was paid at, but not by becoming the payer’s own', async (t) => {
  const { as, bank, pay, inDays } = await startTransfers(t);
  const LOOK_UP =
    'mutation ($input: PreparePaymentInput!) { preparePayment(input: $input) { proxyLookupId kivMyself } }';
  const schedule = { startDate: inDays(1), frequency: 'WEEKLY' };
  const isTold = () => bank.state.notifications.at(-1)?.body.en.endsWith('won’t be made.');
  for (const [number, bankCode, taker, refusedWith] of [
    ['55500201', undefined, 'grace', 'ERR_PAY_114'],
    ['55500104', 'DFB', 'grace', 'ERR_PAY_114'],
    ['55500102', undefined, 'ada', undefined],
  ] as const) {
    const identifier = hongKongPhone(number);
    const { proxyLookupId } = (await as('ada').read(LOOK_UP, { input: { identifier, bankCode } })).preparePayment;
    assert.equal((await pay({ identifier, proxyLookupId, schedule })).error, undefined);
    takeContacts(bank, bank.state.customers[CAST[taker].id] ?? assert.fail(), { phoneNumber: identifier.phoneNumber });
    assert.equal(isTold(), Boolean(refusedWith), number);
    assert.equal(await as('ada').errorCode(LOOK_UP, { input: { identifier } }), refusedWith, number);
  }
});

test('a disturbed rail closes its routes one after the other', async (t) => {
  const { pay, toProxy, practice } = await startTransfers(t);
  const orders = [await toProxy(hongKongPhone('55500201')), {}, await toProxy(BEN)];
  for (const [colour, expected] of [
    ['amber', 0],
    ['orange', 1],
    ['red', 2],
    ['black', 3],
  ] as const) {
    await practice.scenario('ada', `rail-${colour}`);
    const answers = await Promise.all(orders.map(pay));
    const closed = answers.map(({ error }) => error?.errorCode === 'ERR_PAY_106');
    assert.deepEqual(
      closed,
      orders.map((_, position) => position < expected),
      colour,
    );
  }
});

test('a transfer that was charged uses up nothing of the free allowance', async (t) => {
  const { bank, as } = await startTransfers(t);
  const line = findCreditAccount(bank, CAST.grace.id) ?? assert.fail();
  const input = { fromAccountId: line.id, identifier: LANDLORD, amount: 2000, currency: 'HKD', reviewedFee: 20 };
  assert.ok(line.isFpsThresholdLocked);
  await as('grace').read(PAY, { input: { ...input, requestId: randomUUID() } });
  line.isFpsThresholdLocked = false;
  assert.equal(fpsFeeOf(bank, line, new Decimal(10_000)).toNumber(), 0);
});

test('a rejection gives back amount, fee, limit and allowance, and the payee never had the money', async (t) => {
  const { bank, as, pay, toProxy, balance, credit, practice } = await startTransfers(t);
  await pay({ fromAccountId: credit.id, amount: 9000 });
  const standing = () => [
    availableCredit(bank, credit).toNumber(),
    spentToday(bank, CAST.ada.id, 'localTransfer').toNumber(),
    Object.values(credit.fpsUsage),
  ];
  const [before, ben, requestId] = [standing(), balance('ben'), randomUUID()];

  await pay({ ...(await toProxy(BEN)), fromAccountId: credit.id, amount: 1111, reviewedFee: 11.11, requestId });
  assert.equal(availableCredit(bank, credit).toNumber(), 19877.89);
  assert.equal(balance('ben'), ben);

  await practice.advanceClock({ minutes: 1 });
  assert.deepEqual([standing(), balance('ben')], [before, ben]);
  const rejected = { state: 'REJECTED', errorCode: 'ERR_PAY_107' };
  assert.deepEqual(await as('ada').read(POSTING, { requestId }), { customerPosting: rejected });
  assert.deepEqual(await as('ben').read(POSTING, { requestId }), { customerPosting: null });

  const planned = bank.state.paymentInstructions.length;
  const weekly = { startDate: bank.clock.today(), frequency: 'WEEKLY' };
  await pay({ ...(await toProxy(BEN)), amount: 1111, schedule: weekly });
  await practice.advanceClock({ minutes: 1 });
  assert.equal(bank.state.paymentInstructions.length, planned);
  assert.match(bank.state.notifications.at(-1)?.body.en ?? '', /came from\. The later payments are cancelled\.$/);
});

test('instructions run as the clock passes their days, leave out what cannot be paid, and end', async (t) => {
  const { bank, pay, toProxy, inDays, practice } = await startTransfers(t);
  bank.state.paymentInstructions = [];
  // They would be told, too.
  bank.state.timeDeposits = [];
  bank.state.enrolments = [];
  bank.state.directDebits = [];
  const weekly = { startDate: inDays(0), frequency: 'WEEKLY', numberOfTransactions: 3 };
  await pay({ ...(await toProxy(BEN)), amount: 70, description: 'Weekly', schedule: weekly });
  await pay({ amount: 70_000, description: 'Too much', schedule: { startDate: inDays(2) } });
  setLimits(bank, CAST.ada.id, { localTransfer: '60000' });
  const statuses = (name: CastName, message: string) =>
    activitiesOf(bank, CAST[name].id)
      .filter((activity) => 'message' in activity && activity.message === message)
      .map(({ status }) => status);
  assert.deepEqual([statuses('ben', 'Weekly'), statuses('ada', 'Too much')], [['COMPLETED'], []]);

  const told = bank.state.notifications.length;
  await practice.advanceClock({ days: 30 });
  assert.deepEqual(statuses('ben', 'Weekly'), ['COMPLETED', 'COMPLETED', 'COMPLETED']);
  assert.deepEqual(statuses('ada', 'Too much'), ['FAILED']);
  const missed = activitiesOf(bank, CAST.ada.id).find((each) => 'message' in each && each.message === 'Too much');
  assert.equal(missed?.failureReason?.en, 'Your transfer limit was too low.');
  const codes = bank.state.notifications
    .slice(told)
    .filter(
      ({ customerId, messageCode }) =>
        customerId === CAST.ada.id && /^(UPCOMING_)?PAYMENT_|LIMIT_TOO_LOW/.test(messageCode),
    )
    .map(({ messageCode }) => messageCode);
  const [reminder, sent] = ['UPCOMING_PAYMENT_TRANSACTION', 'PAYMENT_TRANSACTION'];
  assert.deepEqual(codes, [reminder, 'REMAINING_TRANSACTION_LIMIT_TOO_LOW', reminder, sent, reminder, sent]);
  assert.deepEqual(bank.state.paymentInstructions, []);
});

test('a scheduled transfer can spend what another customer’s brings on the same morning', async (t) => {
  const { bank, as, pay, toProxy, mainOf, balance, inDays, practice } = await startTransfers(t);
  const schedule = { startDate: inDays(2) };
  setLimits(bank, CAST.ben.id, { localTransfer: '5000', nonRegisteredPayee: '5000' });
  const rent = { fromAccountId: mainOf('ben'), identifier: LANDLORD, amount: 300, currency: 'HKD', reviewedFee: 0 };
  await as('ben').read(PAY, { input: { ...rent, requestId: randomUUID(), schedule } });
  await pay({ ...(await toProxy(BEN)), amount: 500, schedule });
  post(bank, { from: mainOf('ben'), to: BankAccounts.otherBanks, unit: 'HKD', amount: balance('ben') });
  await practice.advanceClock({ days: 3 });
  assert.equal(balance('ben'), 200);
});

test('a number of payments counts those that were made, until three in a row have failed', async (t) => {
  const { bank, pay, toProxy, inDays, practice } = await startTransfers(t);
  bank.state.paymentInstructions = [];
  const schedule = { startDate: inDays(0), frequency: 'WEEKLY', numberOfTransactions: 3 };
  await pay({ ...(await toProxy(BEN)), amount: 70, description: 'Counted', schedule });
  const statuses = () =>
    activitiesOf(bank, CAST.ada.id)
      .filter((activity) => 'message' in activity && activity.message === 'Counted')
      .map(({ status }) => status)
      .toReversed();

  const limits = bank.state.limits.byCustomer[CAST.ada.id] ?? {};
  const setLimits = (changed: typeof limits) =>
    void Object.assign(bank.state.limits.byCustomer, { [CAST.ada.id]: changed });
  setLimits({ ...limits, localTransfer: '0' });
  await practice.advanceClock({ days: 8 });
  setLimits(limits);
  await practice.advanceClock({ days: 7 });
  assert.deepEqual(statuses(), ['COMPLETED', 'FAILED', 'COMPLETED']);
  // Whoever pays by hand now would pay once too often.
  assert.ok(bank.state.notifications.some(({ body }) => body.en.endsWith('the order will run once more at the end.')));
  await practice.scenario('ada', 'rail-black');
  await practice.advanceClock({ days: 28 });
  await practice.scenario('ada', 'rail-green');
  // The bank's own maintenance counts for none.
  assert.deepEqual(statuses().slice(3), ['FAILED', 'FAILED', 'FAILED', 'FAILED']);
  setLimits({ ...limits, localTransfer: '0' });
  await practice.advanceClock({ days: 60 });
  assert.deepEqual(statuses().slice(7), ['FAILED', 'FAILED', 'FAILED']);
  assert.ok(bank.state.notifications.some(({ body }) => body.en.endsWith('so the order has ended.')));
  assert.deepEqual(bank.state.paymentInstructions, []);
});

test('a monthly instruction keeps its day, or the end of the month', async (t) => {
  const [seeded] = (await startTransfers(t)).bank.state.paymentInstructions;
  assert.ok(seeded);
  const days = (schedule: Instruction['schedule']) => [1, 2].map((runs) => nextDayOf({ ...seeded, schedule, runs }));
  assert.deepEqual(days({ startDate: '2027-01-30', frequency: 'MONTHLY' }), ['2027-02-28', '2027-03-30']);
  assert.deepEqual(days({ startDate: '2027-02-28', frequency: 'MONTHLY' }), ['2027-03-31', '2027-04-30']);
  assert.deepEqual(days({ startDate: '2027-01-05', frequency: 'MONTHLY', endDate: '2027-02-05' }), [
    '2027-02-05',
    undefined,
  ]);
});
