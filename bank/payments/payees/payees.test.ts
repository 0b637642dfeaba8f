/*
 * Checks how payees are looked up, saved, changed and deleted, and above all when a step-up is
 * demanded before a known name may lead to a new address. The tests send GraphQL operations as a
 * customer and then read the state of the bank directly. Each bank is started afresh, but the
 * calls within a test build on one another, so their order matters. Most rules are written as
 * tables of cases, whose text or input is the message when one fails.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { CAST } from '../../customer/cast.ts';
import { startTestBank } from '../../testing/startTestBank.ts';
import { register, registrationsOf } from '../fps/registrations.ts';
import { lookUp } from './directory.ts';
import type { Identifier } from './identifiers.ts';
import { maskName } from './maskedNames.ts';
import { hongKongPhone } from './outsiders.ts';
import { isRegisteredPayee, payeesOf, recordFrequentPayee } from './payees.ts';

const CREATE = 'mutation ($input: CreatePayeeInput!) { createPayee(input: $input) { id } }';
const PREPARE = 'mutation ($input: PrepareBankPaymentInput!) { prepareBankPayment(input: $input) { payeeKey } }';
const UPDATE = 'mutation ($input: UpdatePayeeInput!) { updatePayee(input: $input) { isRegisteredPayee } }';
const DELETE = 'mutation ($id: ID!) { deletePayee(payeeId: $id) }';
/**
 * The four kinds of address are all asked for, so that onlyKiv alone decides who is left out.
 */
const FREQUENT = `query ($onlyKiv: Boolean!) {
  frequentUsers(input: { withEmail: true, withFpsId: true, withAccount: true, withPhone: true, onlyKiv: $onlyKiv }) { name }
}`;

/**
 * The holder's name has no part in the key of the address, but namesOf counts it among the names
 * that a payee goes by.
 */
const account = (bankCode: string, accountNumber: string, accountHolderName = 'Lo Man') => ({
  account: { bankCode, accountNumber, accountHolderName },
});

test('the directory finds whoever is behind an address, however it is written', async (t) => {
  const { bank } = await startTestBank(t);
  // The expected text is bank code and shown name, or undefined where nobody is found. People are
  // masked and companies are not. A third element limits the search to one bank: 55500104 is found
  // at 803, but not at 801. For this bank, 204815307 and 001204815307 must find the same holder,
  // as keyOf drops the branch code.
  const cases: [Identifier, string | undefined, bankCode?: string][] = [
    [{ phoneNumber: { countryCode: '852', number: '5550 0103' } }, '999 LEE C*****'],
    [{ email: 'Carmen.Lee@example.com' }, '999 LEE C*****'],
    [{ email: 'ben.wong@example.com' }, undefined],
    [hongKongPhone('55500109'), undefined],
    [hongKongPhone('55500104'), '803 HO D*****', '803'],
    [hongKongPhone('55500104'), undefined, '801'],
    [hongKongPhone('55500201'), '801 CHAN M** L***'],
    [{ fpsId: '1000204' }, '801 Brightway Power Limited'],
    [account('999', '204815307'), '999 CHAN A**'],
    [account('999', '001204815307'), '999 CHAN A**'],
    [account('999', '111111111'), undefined],
    [account('801', '204815307'), '801 Lo Man'],
    [account('801', '123450000'), undefined],
    [{}, undefined],
  ];
  for (const [identifier, expected, bankCode] of cases) {
    const found = lookUp(bank, identifier, bankCode);
    assert.equal(found ? `${found.bankCode} ${found.maskedName}` : undefined, expected, JSON.stringify(identifier));
  }
  // With one part nothing is left whole: seven letters become S and six stars.
  assert.equal(maskName('Suharti'), 'S******', 'a single name is not shown whole either');
});

test('a number leads to one bank, the last that was made its default', async (t) => {
  const { bank } = await startTestBank(t);
  // Emptied first, so that the two registrations below are the only ones that can be a default.
  bank.state.fpsRegistrations = [];
  const ben = bank.state.customers[CAST.ben.id] ?? assert.fail();
  register(bank, ben, 'PHONE', true);
  // Also asks to be the default, so it has to take that from the registration made just before.
  register(bank, ben, 'PHONE', true, '803');
  const defaults = registrationsOf(bank, ben, 'PHONE').filter(({ isDefault }) => isDefault);
  assert.deepEqual(
    defaults.map(({ bankCode }) => bankCode),
    ['803'],
  );
});

test('a payee is saved once, reachable, under a name of their own, and registered only with a step-up', async (t) => {
  const { as, bank, practice } = await startTestBank(t);
  // The changes are spread last and replace the defaults, so a case states just what differs from
  // a payee that can be saved. The result is the error code, or undefined once the payee is saved.
  const save = (changes: object) =>
    as('ada').errorCode(CREATE, {
      input: { name: 'New', identifier: account('801', '123456789'), currency: 'HKD', ...changes },
    });
  // Counted before the refusals, to prove afterwards that none of them left a payee behind.
  const before = payeesOf(bank, CAST.ada.id).length;

  // The first two are addresses already in the list, written differently: keyOf lowers the case of
  // an email, and 055500201 loses its 0. The one with both a phone number and an account fails
  // because checkIdentifier takes exactly one address.
  const refusals: [object, string][] = [
    [{ identifier: { email: 'HoiYan@example.com' } }, 'ERR_PAY_602'],
    [{ identifier: hongKongPhone('055500201') }, 'ERR_PAY_602'],
    [{ identifier: hongKongPhone('55509999') }, 'ERR_PAY_601'],
    [{ identifier: { ...hongKongPhone('55500202'), ...account('801', '1') } }, 'ERR_PAY_601'],
    [{ name: 'Mum' }, 'ERR_PAY_603'],
    [{ identifier: account('805', '123456789'), currency: 'USD' }, 'ERR_PAY_605'],
    [{ identifier: hongKongPhone('55500102'), currency: 'CNY' }, 'ERR_PAY_605'],
    [{ register: true }, 'STEP_UP_REQUIRED'],
  ];
  for (const [changes, code] of refusals) assert.equal(await save(changes), code, JSON.stringify(changes));
  await practice.scenario('ada', 'payee-lock');
  // The lock comes before the step-up: the same request got STEP_UP_REQUIRED above.
  assert.equal(await save({ register: true }), 'ERR_PAY_604');
  assert.equal(payeesOf(bank, CAST.ada.id).length, before);

  assert.equal(await save({}), undefined);
  // The account was saved in HKD a line earlier. It can be saved again because holds compares the
  // currency too when the address is an account.
  assert.equal(await save({ name: 'In dollars', currency: 'USD' }), undefined);
  assert.equal(isRegisteredPayee(bank, CAST.ada.id, account('801', '123456789')), false);
});

test('a registration belongs to the address, and a payee to their owner', async (t) => {
  const { as, bank } = await startTestBank(t);
  const mum = payeesOf(bank, CAST.ada.id).find(({ name }) => name === 'Mum');
  // Keeps the identifier from before the move. changePayee assigns a new one to the payee and
  // leaves this object as it is.
  const input = { payeeId: mum?.id, name: 'Mama', identifier: mum?.identifier, currency: 'HKD' };
  const frequent = async (onlyKiv: boolean) =>
    (await as('ada').read(FREQUENT, { onlyKiv })).frequentUsers.map(({ name }: { name: string }) => name);

  assert.equal(await as('ben').errorCode(UPDATE, { input }), 'FORBIDDEN');
  assert.equal(await as('ben').errorCode(DELETE, { id: mum?.id }), 'FORBIDDEN');
  // Only the name differs, so the address and its registration stay.
  assert.equal((await as('ada').read(UPDATE, { input })).updatePayee.isRegisteredPayee, true);
  // The frequent entry refers to the payee by id, which is why the new name shows there at once.
  assert.equal((await frequent(false))[0], 'Mama');
  const shared = account('999', bank.state.sharedAccounts[0]?.accountNumber ?? '');
  // Recorded directly, without a payment, so that the shared account is among the frequent payees
  // before the list is narrowed.
  recordFrequentPayee(bank, CAST.ada.id, shared, 'HKD');
  assert.deepEqual(await frequent(true), ['Carmen'], 'a shared account cannot be asked for money');

  const moved = { input: { ...input, identifier: hongKongPhone('55500202') } };
  // Stopped at the step-up, whose summary names the new address. The payee has not moved yet.
  const { error } = await as('ada').send(UPDATE, moved);
  assert.equal(error.additionalData.summary.en, 'New payment details for “Mama”, +852 55500202');
  const renamed = { input: { ...moved.input, name: 'Plumber' } };
  assert.equal(await as('ada').errorCode(UPDATE, renamed), 'STEP_UP_REQUIRED', 'also under a new name');
  // The input that send was stopped on goes through with read. The registration does not travel to
  // the new address.
  assert.equal((await as('ada').read(UPDATE, moved)).updatePayee.isRegisteredPayee, false);
  // An older page only renames the payee.
  assert.equal(await as('ada').errorCode(UPDATE, { input: { payeeId: mum?.id, name: 'Mother' } }), undefined);
  // This is the very object in the state of the bank, so it shows the move, and that a rename
  // without an identifier leaves the address alone.
  assert.deepEqual(mum?.identifier, hongKongPhone('55500202'));
});

test('a name that the customer knows goes to another address only with a step-up', async (t) => {
  // The payeeId in a step is the name of a payee. It is exchanged for the id just before sending,
  // since ids are random.
  type Step = [operation: string, input: { payeeId?: string; [field: string]: unknown }];
  const LANDLORD = account('803', '335204871');
  const THIEF = account('801', '123456789');
  const add = (name: string, identifier: Identifier, payeeType = 'DOMESTIC_PAYMENT'): Step => [
    CREATE,
    { name, identifier, payeeType, currency: payeeType === 'DOMESTIC_PAYMENT' ? 'HKD' : 'CNY' },
  ];
  // The second element is what happens to the saved landlord before the steps run, and isAsked is
  // whether the last step must demand a step-up. The earlier steps only prepare for it. “Restored”
  // needs none, because the name returns to the address that had it.
  const cases: [what: string, landlord: 'deleted' | 'renamed' | 'kept', steps: Step[], isAsked: boolean][] = [
    ['replaced', 'deleted', [add('Landlord', THIEF)], true],
    ['replaced after a new name', 'renamed', [add('Landlord', THIEF)], true],
    ['replaced by a look-alike', 'kept', [add('landlord.', THIEF)], true],
    ['replaced by a capital I', 'renamed', [add('LandIord', THIEF)], true],
    ['replaced by a Cyrillic а', 'renamed', [add('Lаndlord', THIEF)], true],
    [
      'replaced by an account holder',
      'deleted',
      [add('', { account: { ...THIEF.account, accountHolderName: 'Landlord' } })],
      true,
    ],
    [
      'replaced by an account holder under another name',
      'deleted',
      [add('Plumber', { account: { ...THIEF.account, accountHolderName: 'Landlord' } })],
      true,
    ],
    [
      'replaced on the mainland',
      'deleted',
      [add('Landlord', account('CN01', '6210045518200001'), 'CROSS_BORDER_PAYMENT')],
      true,
    ],
    [
      'replaced by a renamed payee',
      'deleted',
      [add('Plumber', THIEF), [UPDATE, { payeeId: 'Plumber', name: 'Landlord', identifier: THIEF }]],
      true,
    ],
    [
      'replaced by somebody who was accepted there as a new holder',
      'kept',
      [
        [PREPARE, { bankAccount: { ...THIEF.account, accountHolderName: 'Landlord' }, acceptsNewHolder: true }],
        add('Landlord.', THIEF),
      ],
      true,
    ],
    [
      'replaced under the name of the account holder, who was renamed',
      'kept',
      [
        [UPDATE, { payeeId: 'Landlord', identifier: { account: { ...LANDLORD.account, accountHolderName: 'Lo' } } }],
        add('Kwok Siu Fai', THIEF),
      ],
      true,
    ],
    ['restored', 'deleted', [add('Landlord', LANDLORD)], false],
    ['followed by somebody new', 'deleted', [add('Plumber', THIEF)], false],
  ];
  for (const [what, landlordIs, steps, isAsked] of cases) {
    // A new bank for each case, as remembered names are kept for good and would decide the next
    // one.
    const { as, bank } = await startTestBank(t);
    const find = (name: string) => payeesOf(bank, CAST.ada.id).find((payee) => payee.name === name)?.id;
    const told = () => bank.state.inbox.filter(({ text }) => text.includes('Delete the payee “Landlord”, 335204871'));
    if (landlordIs === 'deleted') {
      await as('ada').read(DELETE, { id: find('Landlord') });
      assert.deepEqual(
        told().map(({ channel }) => channel),
        ['email', 'sms'],
      );
    }
    // Renaming at the same address asks for nothing, yet the old name stays known: changePayee
    // remembers the listed names before it changes them.
    const renamed = { payeeId: find('Landlord'), name: 'Flat', identifier: LANDLORD, currency: 'HKD' };
    if (landlordIs === 'renamed') assert.equal(await as('ada').errorCode(UPDATE, { input: renamed }), undefined);

    let summary: string | undefined;
    for (const [operation, input] of steps) {
      const payeeId = input.payeeId && find(input.payeeId);
      const { error } = await as('ada').send(operation, { input: { ...input, payeeId } });
      // Overwritten by each step, so the last one counts. It is undefined when the step went
      // through.
      summary = error?.additionalData.summary.en;
    }
    // A new payee and a changed one are summed up in different words. Comparing them shows that
    // the step-up was for this very operation.
    const words = steps.at(-1)?.[0] === CREATE ? 'Save the payee ' : 'New payment details for ';
    assert.equal(summary?.startsWith(words) ?? false, isAsked, `${what}: ${summary}`);
  }
});

// Two ways to the same state, with the name at the new account: the old payee is deleted and
// another saved, or the payee itself is moved.
for (const before of ['deleted', 'corrected'] as const) {
  test(`a former landlord, ${before} for a new one, gets the name back only with a step-up`, async (t) => {
    const { as, bank } = await startTestBank(t);
    const ada = as('ada');
    const save = (name: string, identifier: Identifier) =>
      ada.errorCode(CREATE, { input: { name, identifier, currency: 'HKD' } });
    const find = (name: string) => payeesOf(bank, CAST.ada.id).find((payee) => payee.name === name)?.id;
    const remove = (name: string) => ada.read(DELETE, { id: find(name) });
    const [FORMER, CURRENT] = [account('803', '335204871', 'Kwok Siu Fai'), account('801', '123456789')];

    const input = { name: 'Landlord', identifier: CURRENT, currency: 'HKD' };
    if (before === 'deleted') await remove('Landlord');
    await (before === 'deleted'
      ? ada.read(CREATE, { input })
      : ada.read(UPDATE, { input: { ...input, payeeId: find('Landlord') } }));

    assert.equal(await save('landlord.', FORMER), 'STEP_UP_REQUIRED', 'beside the new one');
    await remove('Landlord');
    // Nobody in the list has the name now, but it was handed over. The last record for the former
    // account gives it up, so keepsName is false there.
    assert.equal(await save('Landlord', FORMER), 'STEP_UP_REQUIRED', 'in place of the new one');
    // The current account still keeps the name, so it needs no step-up. It has to be saved here,
    // since the next removal looks it up by name.
    assert.equal(await save('Landlord', CURRENT), undefined, 'deleted by mistake');

    // The customer goes back to the former one, and deletes them by mistake, too.
    await remove('Landlord');
    // Confirming the former account adds a newer record after the one that gave the name up. As
    // the last record counts, the final save passes without a step-up.
    await ada.read(CREATE, { input: { ...input, identifier: FORMER } });
    await remove('Landlord');
    assert.equal(await save('Landlord', FORMER), undefined);
  });
}
