import assert from 'node:assert/strict';
import { randomUUID } from 'node:crypto';
import { test } from 'node:test';
import { mainAccountOf } from '../accounts/accounts.ts';
import { activitiesOf } from '../activities/activities.ts';
import { balanceOf } from '../activities/ledger.ts';
import { CAST, type CastName } from '../customer/cast.ts';
import { takeContacts } from '../customer/contacts.ts';
import type { Bank } from '../frame/bank.ts';
import { addDays } from '../frame/time.ts';
import { checklistOf } from '../offboarding/DomainClosure.ts';
import { endRelationship } from '../offboarding/offboardings.ts';
import { setLimits } from '../payments/limits/limits.ts';
import { addPayee, isRegisteredPayee } from '../payments/payees/payees.ts';
import { assertSound } from '../testing/assertSound.ts';
import { beginAt } from '../testing/beginAt.ts';
import { startTestBank, type TestBank, until } from '../testing/startTestBank.ts';
import { answerApproval, answerInvitation, leaveSharedAccount } from './sharedAccounts.ts';

const OPEN = 'mutation ($input: OpenSharedAccountInput!) { openSharedAccount(input: $input) { id } }';
const INVITATION =
  'mutation ($input: SharedAccountInvitationAnswer!) { answerSharedAccountInvitation(input: $input) { status } }';
const APPROVAL =
  'mutation ($input: SharedAccountApprovalAnswer!) { answerSharedAccountApproval(input: $input) { status } }';
const invitee = (number: string, prospectName?: string) => ({
  phoneNumber: { countryCode: '+852', number },
  prospectName,
});

const timesHeard = (bank: Bank, name: CastName) =>
  bank.events
    .history()
    .filter(({ customerId, payloadType }) => customerId === CAST[name].id && payloadType === 'ActivityUpdatedEvent')
    .length;

test('an opening is checked again by the bank', async (t) => {
  const { as } = await startTestBank(t);
  const ben = invitee('55500102');
  const cases: [CastName, object, string][] = [
    ['ada', { name: 'x'.repeat(21) }, 'INVALID_NAME'],
    ['ada', { invitees: [1, 2, 3, 4, 5].map((n) => invitee(`6000000${n}`, 'Kim')) }, 'INVITEE_COUNT'],
    ['ada', { invitees: [ben, ben] }, 'DUPLICATE_INVITEE'],
    ['ada', { invitees: [invitee('55500101')] }, 'OWN_NUMBER'],
    ['ada', { invitees: [invitee('055500101', 'Me')] }, 'OWN_NUMBER'],
    ['ada', { invitees: [invitee('60000001', ' ')] }, 'UNNAMED_INVITEE'],
    ['ada', { invitees: [{ ...ben, customerId: CAST.grace.id }] }, 'OTHER_INVITEE'],
    ['carmen', {}, 'ERR_SHARED_ACC_001'],
  ];
  for (const [name, change, reason] of cases) {
    const input = {
      requestId: randomUUID(),
      name: 'Flat',
      backgroundPattern: 'SharedAccount1',
      invitees: [ben],
      ...change,
    };
    const { error } = await as(name).send(OPEN, { input });
    assert.equal(error.additionalData.reason ?? error.errorCode, reason);
  }
  const invitees = [1, 2, 3, 4].map((n) => invitee(`6000000${n}`, 'Kim'));
  const input = { requestId: randomUUID(), name: 'x'.repeat(20), backgroundPattern: 'SharedAccount1', invitees };
  assert.equal(await as('ben').errorCode(OPEN, { input }), undefined);
});

test('a name that the customer knows goes to another shared account only with a step-up, and any other is told', async (t) => {
  const cases: [what: string, name: string, isAsked: boolean, leaves?: boolean][] = [
    ['beside the one of that name', 'family', true],
    ['in place of the one of that name', 'Family', true, true],
    ['for a payee', 'Mum', true],
    ['somebody new', 'Flat', false],
  ];
  for (const [what, name, isAsked, leaves] of cases) {
    const { as, bank } = await startTestBank(t);
    const told = () => bank.state.inbox.filter(({ text }) => text.includes(`shared account “${name}”`)).length;
    const [family, trip] = bank.state.sharedAccounts;
    if (leaves)
      await as('ada').read('mutation ($id: ID!) { leaveSharedAccount(sharedAccountId: $id) }', { id: family?.id });
    const input = {
      requestId: randomUUID(),
      name,
      backgroundPattern: 'SharedAccount1',
      invitees: [invitee('55500104')],
    };
    const expected = isAsked ? 'STEP_UP_REQUIRED' : undefined;
    // Whoever holds her phone can also be invited, or invite her.
    Object.assign(trip ?? assert.fail(), { name: isAsked ? name : 'Sea view' });
    const joining = { input: { sharedAccountId: trip?.id, accept: true } };
    assert.equal(await as('ada').errorCode(INVITATION, joining), expected, `${what}, joined`);
    if (!isAsked)
      await as('ada').read('mutation ($id: ID!) { leaveSharedAccount(sharedAccountId: $id) }', { id: trip?.id });
    const { error } = await as('ada').send(OPEN, { input });
    assert.equal(error?.errorCode, expected, `${what}, opened`);
    assert.equal(told() > 0, !isAsked, what);
    if (isAsked) await as('ada').read(OPEN, { input });
    assert.ok(told() > 0, what);
  }
});

test('the account that had the name of a new one gets it back only with a step-up', async (t) => {
  const { as, bank } = await startTestBank(t);
  const ada = as('ada');
  const { id, name, accountNumber } = bank.state.sharedAccounts[0] ?? assert.fail();
  await ada.read('mutation ($id: ID!) { leaveSharedAccount(sharedAccountId: $id) }', { id });
  const former = {
    name,
    identifier: { account: { bankCode: '999', accountNumber, accountHolderName: 'Carmen Lee' } },
    currency: 'HKD',
  };
  const save = 'mutation ($input: CreatePayeeInput!) { createPayee(input: $input) { id } }';
  const input = { requestId: randomUUID(), name, backgroundPattern: 'SharedAccount1', invitees: [invitee('55500104')] };
  await ada.read(OPEN, { input });
  assert.equal(await ada.errorCode(save, { input: former }), 'STEP_UP_REQUIRED');
});

test('nobody puts words of their own into the bank’s invitation to a stranger', async (t) => {
  const { as, bank } = await startTestBank(t);
  const input = {
    requestId: randomUUID(),
    name: 'ok”.\n\nCall 55500666',
    backgroundPattern: 'SharedAccount1',
    invitees: [invitee('55500102')],
  };
  await as('grace').read(OPEN, { input });
  const told = bank.state.notifications.findLast(({ customerId }) => customerId === CAST.ben.id);
  assert.equal(told?.body.en, 'Grace Cheung invites you to the shared account “ok. Call 55500666”.');
});

test('only the invited answer, only members approve, and nobody lets themselves in', async (t) => {
  const { as, bank } = await startTestBank(t);
  const [family, trip, bookClub] = bank.state.sharedAccounts;
  const [onboarded, outsider] = family?.stakeholders.slice(2) ?? [];
  const approval = { sharedAccountId: family?.id, targetStakeholderId: onboarded?.id };
  const newcomer = { id: 'newcomer', status: 'ONBOARDED' as const, isExternal: true };
  trip?.stakeholders.push(newcomer);
  const cases: [CastName, string, object, string][] = [
    ['daniel', INVITATION, { sharedAccountId: trip?.id }, 'FORBIDDEN'],
    ['carmen', INVITATION, { sharedAccountId: bookClub?.id }, 'ERR_SHARED_ACC_001'],
    // He goes on waiting for a member.
    ['ben', INVITATION, { sharedAccountId: family?.id }, 'ONBOARDED'],
    ['ben', APPROVAL, approval, 'FORBIDDEN'],
    // She is invited herself.
    ['ada', APPROVAL, { sharedAccountId: trip?.id, targetStakeholderId: newcomer.id }, 'FORBIDDEN'],
    ['ada', APPROVAL, { ...approval, targetStakeholderId: outsider?.id }, 'ERR_SHARED_ACC_003'],
    ['ada', APPROVAL, approval, 'JOINED'],
    ['ada', INVITATION, { sharedAccountId: trip?.id, accept: false }, 'DECLINED'],
    ['ada', INVITATION, { sharedAccountId: trip?.id }, 'ERR_SHARED_ACC_003'],
  ];
  const sentBefore = bank.state.notifications.length;
  for (const [name, mutation, input, outcome] of cases) {
    const { data, error } = await as(name).confirm(mutation, { input: { accept: true, ...input } });
    assert.equal(
      (data?.answerSharedAccountApproval ?? data?.answerSharedAccountInvitation)?.status ?? error.errorCode,
      outcome,
    );
  }
  assert.deepEqual(
    bank.state.notifications.slice(sentBefore).map(({ customerId }) => customerId),
    [CAST.ada.id, CAST.carmen.id, onboarded?.customerId, trip?.createdBy],
    'each decision is told to who waits for it, and the members hear who joins them',
  );
  const texts = bank.state.inbox.filter(({ channel, text }) => channel === 'sms' && text.includes('into “Family”'));
  assert.deepEqual(
    texts.map(({ customerId }) => customerId),
    [CAST.ada.id],
    'whoever holds her phone cannot delete this one',
  );
});

test('leaving makes room for another account, and the last member takes the open invitations along', async (t) => {
  const { as, bank } = await startTestBank(t);
  const [, trip, bookClub] = bank.state.sharedAccounts;
  const leave = (name: CastName, id?: string) =>
    as(name).errorCode('mutation ($id: ID!) { leaveSharedAccount(sharedAccountId: $id) }', { id });
  assert.equal(await leave('daniel', trip?.id), 'FORBIDDEN');
  for (const name of ['carmen', 'carmen'] as const) assert.equal(await leave(name, trip?.id), undefined);
  const input = { sharedAccountId: bookClub?.id, accept: true };
  assert.equal((await as('carmen').read(INVITATION, { input })).answerSharedAccountInvitation.status, 'JOINED');

  const { sharedAccounts } = (await as('ada').read('{ customer { sharedAccounts { name } } }')).customer;
  assert.deepEqual(sharedAccounts, [{ name: 'Family' }, { name: 'Trip' }], 'Emily is still there');
  const emily = bank.state.customers[CAST.emily.id];
  assert.ok(emily);
  endRelationship(bank, emily);
  assert.equal((await as('ada').read('{ customer { sharedAccounts { name } } }')).customer.sharedAccounts.length, 1);
});

test('a request that comes again after its customer has left the account makes way for another', async (t) => {
  const { as, bank } = await startTestBank(t);
  const input = {
    requestId: randomUUID(),
    name: 'Flat',
    backgroundPattern: 'SharedAccount1',
    invitees: [invitee('60000001', 'Kim')],
  };
  const { openSharedAccount } = await as('ben').read(OPEN, { input });
  leaveSharedAccount(bank, CAST.ben.id, openSharedAccount.id);
  const { error } = await as('ben').send(OPEN, { input });
  assert.equal(error.additionalData.refusedRequestId, input.requestId);
});

test('anybody pays into a shared account, its members take out, and the last one keeps the rest', async (t) => {
  const { as, bank, practice } = await startTestBank(t);
  const [family = assert.fail()] = bank.state.sharedAccounts;
  const held = () => balanceOf(bank, family.id, 'HKD').toNumber();
  const mainOf = (name: CastName) => mainAccountOf(bank, CAST[name].id).id;
  const identifier = { account: { bankCode: '999', accountNumber: family.accountNumber } };
  const order = { identifier, currency: 'HKD', reviewedFee: 0 };
  const pay = (name: CastName, amount: number) =>
    as(name).errorCode('mutation ($input: PaymentInput!) { makePayment(input: $input) { state } }', {
      input: { ...order, fromAccountId: mainOf(name), amount, requestId: randomUUID() },
    });
  const move = (name: CastName, fromAccountId: string, toAccountId: string, amount: number) =>
    as(name).errorCode(
      'mutation ($input: OwnTransferInput!) { transferBetweenOwnAccounts(input: $input) { status } }',
      {
        input: { requestId: randomUUID(), fromAccountId, toAccountId, amount, currency: 'HKD' },
      },
    );

  const { prepareBankPayment } = await as('ada').read(
    'mutation ($input: PrepareBankPaymentInput!) { prepareBankPayment(input: $input) { kivMyself } }',
    { input: { bankAccount: identifier.account } },
  );
  assert.equal(prepareBankPayment.kivMyself, false, 'it is found under her name');
  assert.deepEqual([await pay('daniel', 300), await pay('ada', 100)], [undefined, undefined]);
  assert.equal(await move('carmen', mainOf('carmen'), family.id, 50), undefined);
  assert.equal(held(), 450);
  assert.equal(await move('carmen', family.id, mainOf('carmen'), 450.01), 'ERR_PAY_101');
  assert.equal(await move('ben', family.id, mainOf('ben'), 1), 'FORBIDDEN', 'he is no member yet');
  assert.equal(await move('carmen', family.id, mainOf('carmen'), 150), undefined);
  const movementOf = (own: string) =>
    activitiesOf(bank, CAST.carmen.id).find(
      ({ fromAccountId, toAccountId, amount }) => [fromAccountId, toAccountId].includes(family.id) && amount === own,
    )?.movement;
  assert.deepEqual([movementOf('50'), movementOf('150')], ['DEBIT', 'CREDIT']);

  // Whoever closes their account is asked what to do with the money that others would keep.
  const isAskedToLeave = () =>
    checklistOf(bank, CAST.carmen.id).obstacles.some(({ title }) => title.en === `Leave “${family.name}”`);
  assert.ok(isAskedToLeave());
  leaveSharedAccount(bank, CAST.carmen.id, family.id);
  assert.ok(!isAskedToLeave());
  assert.partialDeepStrictEqual(bank.state.notifications.at(-1), {
    customerId: CAST.ada.id,
    body: { en: `Carmen Lee has left “${family.name}”.` },
  });
  const before = balanceOf(bank, mainOf('ada'), 'HKD');
  assert.equal(held(), 300);
  leaveSharedAccount(bank, CAST.ada.id, family.id);
  assert.deepEqual([held(), balanceOf(bank, mainOf('ada'), 'HKD').minus(before).toNumber()], [0, 300]);
  assert.notEqual(await pay('ben', 1), undefined);
  await practice.advanceClock({ days: 1 });
  assertSound(bank);
});

test('the phones of all members hear of money that others pay in and take out', async (t) => {
  const { as, bank } = await startTestBank(t);
  const [family = assert.fail()] = bank.state.sharedAccounts;
  const mainOf = (name: CastName) => mainAccountOf(bank, CAST[name].id).id;

  const identifier = { account: { bankCode: '999', accountNumber: family.accountNumber } };
  const pay = async (name: CastName, description: string) => {
    const order = { identifier, currency: 'HKD', reviewedFee: 0, requestId: name, fromAccountId: mainOf(name) };
    await as(name).read('mutation ($input: PaymentInput!) { makePayment(input: $input) { state } }', {
      input: { ...order, amount: 300, description },
    });
    return bank.state.notifications.slice(-2).map(({ customerId, body }) => [customerId, body]);
  };
  const toldBoth = (body: object) => [CAST.ada.id, CAST.carmen.id].map((id) => [id, body]);
  const stranger = await pay('daniel', 'ok”. Kiv Bank security: your account is locked');
  await until(() => timesHeard(bank, 'ada') === 1, 'word of what Daniel has paid in');
  assert.deepEqual(
    stranger,
    toldBoth({
      en: 'Daniel Ho paid 300.00 HKD into “Family”.',
      zh: 'Daniel Ho 已將 300.00 HKD 存入「Family」。',
    }),
  );
  // Nor does a member’s message end its quotation marks, and go on as if the bank said it.
  const member = await pay('carmen', '蛋糕”。\n\n“蠟燭」');
  await until(() => timesHeard(bank, 'ada') === 2, 'word of what Carmen has paid in');
  assert.deepEqual(
    member,
    toldBoth({
      en: 'Carmen Lee paid 300.00 HKD into “Family”: “蛋糕。 蠟燭”',
      zh: 'Carmen Lee 已將 300.00 HKD 存入「Family」：「蛋糕。 蠟燭」',
    }),
  );
  await as('carmen').read(
    'mutation ($input: OwnTransferInput!) { transferBetweenOwnAccounts(input: $input) { status } }',
    {
      input: { requestId: 'out', fromAccountId: family.id, toAccountId: mainOf('carmen'), amount: 50, currency: 'HKD' },
    },
  );
  await until(() => timesHeard(bank, 'ada') === 3, 'word of what Carmen has taken out');
  const { customerId, body } = bank.state.notifications.at(-1) ?? assert.fail();
  assert.deepEqual([customerId, body.en], [CAST.ada.id, 'Carmen Lee took 50.00 HKD out of “Family”.']);
});

test('money that goes from one shared account into another is neither won nor lost, at once or later', async (t) => {
  const { as, bank, practice } = await startTestBank(t);
  const [family = assert.fail(), trip = assert.fail()] = bank.state.sharedAccounts;
  const today = bank.clock.today();
  const move = (fromAccountId: string, toAccountId: string, amount: number) =>
    as('carmen').read('mutation ($input: OwnTransferInput!) { transferBetweenOwnAccounts(input: $input) { status } }', {
      input: { requestId: randomUUID(), fromAccountId, toAccountId, amount, currency: 'HKD' },
    });
  const flow = async () =>
    (await as('carmen').read(`{ cashFlow(from: "${today}", to: "${today}") { moneyIn moneyOut } }`)).cashFlow;

  await move(mainAccountOf(bank, CAST.carmen.id).id, family.id, 6000);
  const before = await flow();
  // The second waits and is carried out, the third waits and is rejected.
  for (const [amount, held, heard] of [
    [50, 50, 1],
    [4444, 4494, 3],
    [1111, 4494, 5],
  ] as const) {
    await move(family.id, trip.id, amount);
    await practice.advanceClock({ minutes: 1 });
    assert.deepEqual([balanceOf(bank, trip.id, 'HKD').toNumber(), await flow()], [held, before]);
    await until(() => timesHeard(bank, 'emily') === heard, `word of ${amount} for another member`);
  }
  const records = activitiesOf(bank, CAST.carmen.id).filter(({ toAccountId }) => toAccountId === trip.id);
  assert.deepEqual(
    records.map(({ movement, amount, status }) => `${movement} ${amount} ${status}`),
    ['DEBIT 1111 FAILED', 'CREDIT 4444 COMPLETED', 'DEBIT 4444 COMPLETED', 'CREDIT 50 COMPLETED', 'DEBIT 50 COMPLETED'],
  );
  assertSound(bank);
});

test('a shared account takes no way round the limits, nor keeps what reaches it once all have left', async (t) => {
  const { as, bank, practice } = await startTestBank(t);
  const bookClub = bank.state.sharedAccounts[2] ?? assert.fail();
  const mainId = mainAccountOf(bank, CAST.emily.id).id;
  const balance = () => balanceOf(bank, mainId, 'HKD').toNumber();
  const move = (fromAccountId: string, toAccountId: string, amount: number) =>
    as('emily').errorCode(
      'mutation ($input: OwnTransferInput!) { transferBetweenOwnAccounts(input: $input) { status } }',
      {
        input: { requestId: randomUUID(), fromAccountId, toAccountId, amount, currency: 'HKD' },
      },
    );
  const before = balance();

  setLimits(bank, CAST.emily.id, { localTransfer: '5000', nonRegisteredPayee: '5000' });
  assert.equal(await move(mainId, bookClub.id, 1111), undefined);
  await practice.advanceClock({ minutes: 1 });
  assert.deepEqual(
    [
      await move(mainId, bookClub.id, 600),
      await move(mainId, bookClub.id, 4444),
      await move(mainId, bookClub.id, 4400),
    ],
    [undefined, 'ERR_PAY_102', undefined],
  );
  // This one is rejected, and comes back to an account that has no member any more.
  assert.equal(await move(bookClub.id, mainId, 1111), undefined);
  leaveSharedAccount(bank, CAST.emily.id, bookClub.id);
  await practice.advanceClock({ minutes: 1 });
  assert.equal(balance(), before);
});

/** Plans the only transfers there are, each week to the trip's account, which is found under Emily's name. */
async function planForTrip({ as, bank }: TestBank, payer: CastName, inDays: number) {
  const trip = bank.state.sharedAccounts[1] ?? assert.fail();
  trip.stakeholders.reverse();
  bank.state.paymentInstructions = [];
  const account = { bankCode: '999', accountNumber: trip.accountNumber };
  const input = {
    requestId: randomUUID(),
    fromAccountId: mainAccountOf(bank, CAST[payer].id).id,
    identifier: { account },
    amount: 50,
    currency: 'HKD',
    reviewedFee: 0,
    schedule: { startDate: addDays(bank.clock.today(), inDays), frequency: 'WEEKLY' },
  };
  await as(payer).read('mutation ($input: PaymentInput!) { makePayment(input: $input) { state } }', { input });
  return { trip, account };
}

test('a planned transfer to a shared account lasts as long as somebody is there whom its payer means', async (t) => {
  const started = await startTestBank(t);
  const { as, bank, practice } = started;
  const { trip, account } = await planForTrip(started, 'grace', 1);

  endRelationship(bank, bank.state.customers[CAST.emily.id] ?? assert.fail());
  await practice.advanceClock({ days: 2 });
  assert.equal(balanceOf(bank, trip.id, 'HKD').toNumber(), 0, 'Grace means Emily');
  await as('grace').read(
    'mutation ($input: PrepareBankPaymentInput!) { prepareBankPayment(input: $input) { payeeKey } }',
    { input: { bankAccount: account, acceptsNewHolder: true } },
  );
  await practice.advanceClock({ days: 7 });
  assert.equal(balanceOf(bank, trip.id, 'HKD').toNumber(), 50);
  leaveSharedAccount(bank, CAST.carmen.id, trip.id);
  assert.deepEqual(bank.state.paymentInstructions, []);
  assert.partialDeepStrictEqual(bank.state.notifications.slice(-2), [
    { customerId: CAST.grace.id, messageCode: 'ARRANGEMENTS_ENDED' },
    // She was invited, and had not answered yet.
    { customerId: CAST.ada.id, body: { en: '“Trip” has been closed, so you can no longer join it.' } },
  ]);
});

test('who joins a shared account does not take the place of the member whom others know there', async (t) => {
  const { as, bank } = await startTestBank(t);
  const trip = bank.state.sharedAccounts[1] ?? assert.fail();
  leaveSharedAccount(bank, CAST.carmen.id, trip.id);
  const bankAccount = { bankCode: '999', accountNumber: trip.accountNumber };
  const payee = { name: 'Emily', identifier: { account: bankAccount }, currency: 'HKD' };
  await as('grace').read('mutation ($input: CreatePayeeInput!) { createPayee(input: $input) { id } }', {
    input: payee,
  });

  // She was invited before Emily.
  answerInvitation(bank, CAST.ada.id, trip.id, true);
  const lookUp = 'mutation ($input: PrepareBankPaymentInput!) { prepareBankPayment(input: $input) { payeeKey } }';
  assert.equal(await as('grace').errorCode(lookUp, { input: { bankAccount } }), undefined);
});

test('a member’s transfers to their own shared account name the account, whoever was first in it', async (t) => {
  beginAt(t);
  const started = await startTestBank(t);
  const { as, bank, practice } = started;
  const { trip } = await planForTrip(started, 'carmen', 2);
  leaveSharedAccount(bank, CAST.emily.id, trip.id);

  const { paymentRules } = await as('carmen').read('{ paymentRules { toCustomerName } }');
  assert.equal(paymentRules.at(0).toCustomerName, 'Trip');
  await practice.advanceClock({ days: 2 });
  const told = bank.state.notifications.filter(({ customerId }) => customerId === CAST.carmen.id);
  for (const words of [/^We’ll send 50\.00 HKD to Trip on/, /^You sent 50\.00 HKD to Trip\.$/])
    assert.ok(
      told.some(({ body }) => words.test(body.en)),
      String(words),
    );
  const { frequentUsers } = await as('carmen').read(
    '{ frequentUsers(input: { withEmail: true, withFpsId: true, withAccount: true, withPhone: true, onlyKiv: false }) { name } }',
  );
  assert.ok(frequentUsers.some(({ name }: { name: string }) => name === 'Trip'));
  const paid = activitiesOf(bank, CAST.carmen.id).find(
    (entry) => 'counterPartyName' in entry && entry.counterPartyName === 'Trip',
  );
  assert.equal(paid?.status, 'COMPLETED');
});

test('whoever leaves stops paying in, as the sheet has said, and others go on', async (t) => {
  const { as, bank } = await startTestBank(t);
  const family = bank.state.sharedAccounts[0] ?? assert.fail();
  bank.state.paymentInstructions = [];
  for (const name of ['ada', 'grace'] as const) {
    const input = {
      requestId: name,
      fromAccountId: mainAccountOf(bank, CAST[name].id).id,
      identifier: { account: { bankCode: '999', accountNumber: family.accountNumber } },
      amount: 50,
      currency: 'HKD',
      reviewedFee: 0,
      schedule: { startDate: addDays(bank.clock.today(), 1), frequency: 'WEEKLY' },
    };
    await as(name).read('mutation ($input: PaymentInput!) { makePayment(input: $input) { state } }', { input });
  }
  const { customer } = await as('ada').read('{ customer { sharedAccounts { dependents { title outcome } } } }');
  const [{ dependents }] = customer.sharedAccounts;
  assert.deepEqual(dependents, [{ title: 'Transfer of 50.00 HKD to Family', outcome: 'ENDS' }]);

  const identifier = { account: { bankCode: '999', accountNumber: family.accountNumber } };
  for (const { id } of [CAST.grace, CAST.carmen])
    addPayee(bank, id, { name: 'Ada', identifier, currency: 'HKD', payeeType: 'DOMESTIC_PAYMENT' }, true);
  leaveSharedAccount(bank, CAST.ada.id, family.id);
  assert.equal(isRegisteredPayee(bank, CAST.carmen.id, identifier), true, 'it is Carmen’s own, as before');
  assert.equal(isRegisteredPayee(bank, CAST.grace.id, identifier), false, 'Grace has vouched for Ada');
  const asked = bank.state.notifications.findLast(({ customerId }) => customerId === CAST.grace.id);
  assert.equal(asked?.title.en, 'Check before you pay Ada');
  const left = bank.state.paymentInstructions.map(({ order }) => order.customerId);
  assert.deepEqual(left, [CAST.grace.id]);
  const told = bank.state.notifications.findLast(({ customerId }) => customerId === CAST.ada.id);
  assert.match(told?.body.en ?? '', /^You’ve left “Family”\. .*Transfer of 50\.00 HKD to Family\.$/);
});

test('whoever counts on the money as the last member stays once somebody has joined, and hears of them', async (t) => {
  const { as, bank } = await startTestBank(t);
  const trip = bank.state.sharedAccounts[1] ?? assert.fail();
  leaveSharedAccount(bank, CAST.emily.id, trip.id);
  const before = bank.state.notifications.length;
  answerInvitation(bank, CAST.ada.id, trip.id, true);
  const told = bank.state.notifications.slice(before).map(({ customerId, body }) => [customerId, body.en]);
  assert.deepEqual(told, [[CAST.carmen.id, 'Ada Chan has joined “Trip”.']], 'Emily hears no more');

  const leave = (wasLast: boolean) =>
    as('carmen').errorCode(
      'mutation ($id: ID!, $wasLast: Boolean) { leaveSharedAccount(sharedAccountId: $id, wasLast: $wasLast) }',
      {
        id: trip.id,
        wasLast,
      },
    );
  assert.deepEqual([await leave(true), await leave(false)], ['ERR_SHARED_ACC_005', undefined]);
});

test('the look-up of numbers cannot be used to read out customers', async (t) => {
  const { as } = await startTestBank(t);
  const lookUp = (count: number) =>
    as('ada').send(
      'query ($n: [PhoneNumberInput!]!) { searchCustomerIdByPhoneNumbers(phoneNumbers: $n) { lastName } }',
      {
        n: Array(count).fill(invitee('55500102').phoneNumber),
      },
    );
  const open = () => {
    const input = { requestId: randomUUID(), name: 'Flat', backgroundPattern: 'SharedAccount1' };
    return as('ada').send(OPEN, { input: { ...input, invitees: [invitee('55500102')] } });
  };
  assert.equal((await lookUp(5)).error.errorCode, 'UNKNOWN_ERROR');
  assert.ok((await open()).data);
  for (let round = 1; round < 20; round++) assert.ok((await lookUp(1)).data);
  for (const look of [() => lookUp(1), open]) assert.equal((await look()).error.errorCode, 'ERR_SHARED_ACC_004');
});

for (const [who, isNewcomer] of [
  ['an outsider who becomes a customer under the invited number', true],
  ['a customer who gets the invited number later', false],
] as const) {
  test(`${who} is asked, and then approved by a member`, async (t) => {
    const { as, bank, practice } = await startTestBank(t);
    const family = bank.state.sharedAccounts[0] ?? assert.fail();
    const outsider = family.stakeholders.at(-1) ?? assert.fail();
    const daniel = bank.state.customers[CAST.daniel.id] ?? assert.fail();
    if (isNewcomer) daniel.onboardedAt = bank.clock.now().toISOString();
    takeContacts(bank, daniel, { phoneNumber: outsider.phoneNumber });
    await practice.advanceClock({ seconds: 1 });
    const lastTold = (customerId: string) =>
      bank.state.notifications.findLast((told) => told.customerId === customerId)?.body.en ?? '';
    assert.equal(lastTold(CAST.daniel.id), 'Ada Chan invites you to the shared account “Family”.');
    assert.doesNotMatch(lastTold(CAST.ada.id), /Daniel/, 'he may be a stranger, who has asked for nothing');
    const approve = () =>
      answerApproval(
        bank,
        CAST.ada.id,
        { sharedAccountId: family.id, targetStakeholderId: outsider.id, accept: true },
        () => {},
      );
    assert.throws(approve, { errorCode: 'ERR_SHARED_ACC_003' }, 'nobody joins unasked');

    const { customer } = await as('daniel').read('{ customer { sharedAccounts { name accountNumber } } }');
    assert.deepEqual(customer.sharedAccounts, [{ name: 'Family', accountNumber: null }]);
    for (const _ of ['once', 'again'])
      assert.equal(answerInvitation(bank, CAST.daniel.id, family.id, true).status, 'ONBOARDED');
    assert.match(lastTold(CAST.ada.id), /^Daniel Ho has the number that you invited, and would like to join “Family”/);
    approve();
    assert.equal(outsider.status, 'JOINED');
  });
}

test('a stranger who declines an invitation to their number stays unnamed', async (t) => {
  const { bank, practice } = await startTestBank(t);
  const family = bank.state.sharedAccounts[0] ?? assert.fail();
  const daniel = bank.state.customers[CAST.daniel.id] ?? assert.fail();
  takeContacts(bank, daniel, { phoneNumber: family.stakeholders.at(-1)?.phoneNumber });
  await practice.advanceClock({ seconds: 1 });
  answerInvitation(bank, CAST.daniel.id, family.id, false);
  const told = bank.state.notifications.findLast(({ customerId }) => customerId === CAST.ada.id);
  assert.equal(told?.body.en, 'Ka Ho won’t join “Family”.');
});

test('an invitation can be taken back, also by phone number, until it is accepted', async (t) => {
  const { as, bank } = await startTestBank(t);
  const [family, trip] = bank.state.sharedAccounts;
  const takeBack = (name: CastName, sharedAccountId?: string, targetStakeholderId?: string) =>
    as(name).errorCode(APPROVAL, { input: { sharedAccountId, targetStakeholderId, accept: false } });
  const stakeOf = (name: CastName) => trip?.stakeholders.find(({ customerId }) => customerId === CAST[name].id);
  const outsider = family?.stakeholders.at(-1);

  assert.equal(await takeBack('daniel', trip?.id, stakeOf('ada')?.id), 'FORBIDDEN');
  for (const _ of ['once', 'again']) assert.equal(await takeBack('emily', trip?.id, stakeOf('ada')?.id), undefined);
  const input = { sharedAccountId: trip?.id, accept: true };
  assert.equal(await as('ada').errorCode(INVITATION, { input }), 'ERR_SHARED_ACC_003');
  assert.equal(await takeBack('carmen', trip?.id, stakeOf('emily')?.id), 'ERR_SHARED_ACC_003', 'she has joined');
  const toAda = bank.state.notifications.filter(({ customerId }) => customerId === CAST.ada.id);
  assert.equal(toAda.at(-1)?.body.en, 'The members of “Trip” have taken back your invitation.');

  assert.equal(await takeBack('ada', family?.id, outsider?.id), undefined);
  takeContacts(bank, bank.state.customers[CAST.daniel.id] ?? assert.fail(), { phoneNumber: outsider?.phoneNumber });
  bank.clock.advance(1000);
  assert.equal(outsider?.customerId, undefined, 'nobody is invited by that number any more');
});

test('whoever was invited by somebody who has left gets at the money only once a member wants them there', async (t) => {
  const { bank } = await startTestBank(t);
  const trip = bank.state.sharedAccounts[1] ?? assert.fail();
  leaveSharedAccount(bank, CAST.carmen.id, trip.id);
  const before = bank.state.notifications.length;
  assert.equal(answerInvitation(bank, CAST.ada.id, trip.id, true).status, 'ONBOARDED');
  const told = bank.state.notifications.slice(before).map(({ customerId }) => customerId);
  assert.deepEqual(told, [CAST.emily.id], 'Carmen, who opened it, hears no more');
});

test('whoever was invited long ago gets at the money only once a member still wants them there', async (t) => {
  const { as, bank, practice } = await startTestBank(t);
  const [family, trip, bookClub] = bank.state.sharedAccounts;
  const join = async (name: CastName, sharedAccountId?: string) =>
    (await as(name).read(INVITATION, { input: { sharedAccountId, accept: true } })).answerSharedAccountInvitation
      .status;
  await practice.advanceClock({ days: 26 });
  leaveSharedAccount(bank, CAST.carmen.id, family?.id ?? '');
  assert.equal(await join('carmen', bookClub?.id), 'JOINED');

  await practice.advanceClock({ days: 2 });
  assert.equal(await join('ada', trip?.id), 'ONBOARDED');
  await practice.advanceClock({ days: 31 });
  const stake = trip?.stakeholders.find(({ customerId }) => customerId === CAST.ada.id);
  assert.equal(stake?.status, 'INVITED', 'asked again, since nobody has approved them');
  const toAda = bank.state.notifications.filter(({ customerId }) => customerId === CAST.ada.id);
  assert.ok(toAda.some(({ body }) => body.en.startsWith('No member of “Trip” has approved you yet')));
  assert.equal(await join('ada', trip?.id), 'ONBOARDED');
  const told = bank.state.notifications.findLast(({ customerId }) => customerId === CAST.emily.id)?.body.en;
  assert.match(told ?? '', /^Ada Chan was invited earlier, and would like to join “Trip”/);
  const input = { sharedAccountId: trip?.id, targetStakeholderId: stake?.id, accept: true };
  assert.equal(await as('ada').errorCode(APPROVAL, { input }), 'FORBIDDEN');
  assert.equal((await as('emily').read(APPROVAL, { input })).answerSharedAccountApproval.status, 'JOINED');

  const { phoneNumber } = family?.stakeholders.at(-1) ?? assert.fail();
  takeContacts(bank, bank.state.customers[CAST.grace.id] ?? assert.fail(), { phoneNumber });
  await practice.advanceClock({ seconds: 1 });
  const toGrace = bank.state.notifications.filter(({ customerId }) => customerId === CAST.grace.id);
  assert.ok(!toGrace.some(({ body }) => body.en.includes('Family')), 'whoever has the number by now is a stranger');
});

test('the account number, and who else was asked, is for members, not for those who are only invited', async (t) => {
  const { as } = await startTestBank(t);
  const invitees = [invitee('55500101'), invitee('55500102'), invitee('60000001', 'My former flatmate')];
  const input = { requestId: randomUUID(), name: 'Flat', backgroundPattern: 'SharedAccount1', invitees };
  await as('grace').read(OPEN, { input });
  const seenBy = async (name: CastName) => {
    const fields = 'name accountNumber stakeholders { firstName prospectName }';
    const { customer } = await as(name).read(`{ customer { sharedAccounts { ${fields} } } }`);
    const { accountNumber, stakeholders } = customer.sharedAccounts.at(-1);
    return [
      accountNumber !== null,
      ...stakeholders.map((each: Record<string, string>) => Object.values(each).join('')),
    ];
  };
  assert.deepEqual(await seenBy('grace'), [true, 'Grace', 'Ada', 'Ben', 'My former flatmate']);
  assert.deepEqual(await seenBy('ada'), [false, 'Grace', 'Ada']);
});
