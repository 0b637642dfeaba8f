import assert from 'node:assert/strict';
import { test } from 'node:test';
import { startJourney, vouchForDevice } from '../identity/journeys.ts';
import { tellOfDeed } from '../identity/stepUp.ts';
import { issueTokens } from '../identity/tokens.ts';
import { endRelationship } from '../offboarding/offboardings.ts';
import { lookUp } from '../payments/payees/directory.ts';
import { addPayee, isRegisteredPayee } from '../payments/payees/payees.ts';
import { startTestBank, type TestBank } from '../testing/startTestBank.ts';
import { englishText } from './answers/answerChecks.ts';
import { CAST, type CastName } from './cast.ts';
import { findCustomerAt, takeContacts } from './contacts.ts';
import { toPhoneNumber } from './customer.ts';
import { mayMoveMoney } from './mayMoveMoney.ts';
import { isUsTaxpayer } from './usTaxpayer.ts';

const SEND = 'mutation ($input: SendContactOtpInput!) { sendContactOtp(input: $input) { otpResendRateInSeconds } }';
const VERIFY = 'mutation ($code: String!) { verifyContactOtp(input: { code: $code }) { id email isContactOfOther } }';
const PROFILE =
  'email emailVerificationRequirements { isRequired } phoneNumber { number } phoneNumberInvalid usCitizenOrGreenCardHolder';
const COMMIT = `mutation ($id: ID!) { customer: commitCustomerStagingProfile(input: { stagingProfileId: $id }) { ${PROFILE} } }`;

const phone = (number: string) => ({ phoneNumber: { countryCode: '+852', number } });

async function stage({ as, practice }: TestBank, name: CastName, input: object): Promise<{ id: string }> {
  await as(name).read(SEND, { input });
  const { verifyContactOtp } = await as(name).read(VERIFY, { code: await practice.latestCode() });
  return { id: verifyContactOtp.id };
}

async function commitWithStepUp({ as, bank, withToken }: TestBank, name: CastName, staged: object) {
  const { error } = await as(name).send(COMMIT, staged);
  assert.equal(error?.errorCode, 'STEP_UP_REQUIRED');
  const stepUpRequestId = error.additionalData.userActionReferenceId;
  const token = issueTokens(bank, { customerId: CAST[name].id, level: 'acr2', stepUpRequestId }).access_token;
  return (await withToken(token).read(COMMIT, staged)).customer;
}

test('a new phone number needs its code and a step-up, and ends the task', async (t) => {
  const world = await startTestBank(t);
  await world.practice.scenario('ada', 'bad-phone');

  const staged = await stage(world, 'ada', phone('61234567'));
  assert.equal((await world.practice.inbox())[0]?.to, '+852 61234567');
  assert.equal((await world.practice.customer('ada')).phoneNumber, '+852 55500101');
  assert.equal(await world.as('ben').errorCode(COMMIT, staged), 'FORBIDDEN');

  const customer = await commitWithStepUp(world, 'ada', staged);
  assert.partialDeepStrictEqual(customer, { phoneNumber: { number: '61234567' }, phoneNumberInvalid: false });
  // The old number may be somebody else's by now, and so may be whoever reads the e-mail: they don't learn the new one.
  const told = (await world.practice.inbox()).filter(({ text }) =>
    text.startsWith('You confirmed: Change your profile: new phone number. If'),
  );
  assert.deepEqual(
    told.map(({ channel }) => channel),
    ['email'],
  );
});

test('the address on record is verified without a step-up, and a repeat undoes nothing', async (t) => {
  const world = await startTestBank(t);
  await world.practice.scenario('ben', 'unverified-email');

  const verification = await stage(world, 'ben', { email: 'ben.wong@example.com' });
  const { customer } = await world.as('ben').read(COMMIT, verification);
  assert.equal(customer.emailVerificationRequirements.isRequired, false);

  await commitWithStepUp(world, 'ben', await stage(world, 'ben', { email: 'ben@example.org' }));
  assert.equal((await world.as('ben').read(COMMIT, verification)).customer.email, 'ben@example.org');
});

test('a contact that is proved leaves its former holder, with all that rested on it', async (t) => {
  const world = await startTestBank(t);
  const { bank, practice } = world;
  const { ada, ben, carmen } = { ada: CAST.ada.id, ben: CAST.ben.id, carmen: CAST.carmen.id };
  const number = { countryCode: '+852', number: '55500103' };
  const identifier = { phoneNumber: number };
  addPayee(bank, ada, { name: 'Carmen', identifier, currency: 'HKD', payeeType: 'DOMESTIC_PAYMENT' }, true);
  assert.equal(findCustomerAt(bank, identifier)?.id, carmen);
  const proxies = '{ customer { isOwnFPSRegisteredV2 payableProxies phoneNumberInvalid emailInvalid } }';

  const staged = await stage(world, 'ben', identifier);
  const { verifyContactOtp: read } = await world.as('ben').read(VERIFY, { code: await practice.latestCode() });
  assert.equal(read.isContactOfOther, true, 'Ben confirms it knowing that somebody loses it');
  await commitWithStepUp(world, 'ben', staged);
  assert.equal(findCustomerAt(bank, identifier)?.id, ben);
  assert.equal(isRegisteredPayee(bank, ada, identifier), false);
  assert.equal((await world.as('ben').read(proxies)).customer.isOwnFPSRegisteredV2, false);
  const lost = { phoneNumberInvalid: true, payableProxies: ['EMAIL', 'HKID'] };
  assert.partialDeepStrictEqual((await world.as('carmen').read(proxies)).customer, lost);
  const told = bank.state.notifications.filter(({ customerId }) => customerId === carmen);
  assert.match(told.at(-1)?.body.en ?? '', /Your FPS registration there has ended/);
  assert.ok(!told.some(({ body }) => body.en.includes('Register again')), 'there is nothing to register');
  const mail = bank.state.inbox.find(({ customerId, channel }) => customerId === carmen && channel === 'email');
  assert.match(mail?.text ?? '', /Someone else has verified \+852 55500103/);

  // Whoever lost the number gets no more codes there.
  const { id_token: idToken } = issueTokens(bank, { customerId: carmen, level: 'acr1' });
  const journey = startJourney(bank, 'stepUp', { customerId: carmen, idToken });
  vouchForDevice(bank, journey);
  assert.deepEqual(journey.offered, ['CsVideo']);

  await practice.advanceClock({ minutes: 2 });
  const email = bank.state.customers[ada]?.email ?? '';
  await commitWithStepUp(world, 'ben', await stage(world, 'ben', { email: email.toUpperCase() }));
  assert.equal(findCustomerAt(bank, { email })?.id, ben);
  // They may share it: both read their messages there.
  assert.partialDeepStrictEqual(bank.state.customers[ada], { emailInvalid: false, emailVerified: true });
  const { customer } = await world.as('ada').read(proxies);
  assert.deepEqual(customer.payableProxies, ['PHONE', 'HKID'], 'her code would pay Ben');
  const sms = bank.state.inbox.find(({ customerId, channel }) => customerId === ada && channel === 'sms');
  assert.match(sms?.text ?? '', /paid there from now on/, 'Ben could delete an e-mail');
  await practice.advanceClock({ minutes: 2 });
  await world.as('ada').read(COMMIT, await stage(world, 'ada', { email }));
  assert.equal(findCustomerAt(bank, { email })?.id, ada);
});

test('whoever shares an email address is paid there again once the other has given it up or left', async (t) => {
  const { bank } = await startTestBank(t);
  const { [CAST.ada.id]: ada, [CAST.ben.id]: ben } = bank.state.customers;
  assert.ok(ada && ben);
  const { email } = ada;
  const identifier = { email };
  const endings = [() => takeContacts(bank, ben, { email: 'ben@example.org' }), () => endRelationship(bank, ben)];
  for (const end of endings) {
    takeContacts(bank, ben, { email, emailVerified: true });
    assert.equal(findCustomerAt(bank, identifier), ben);
    tellOfDeed(bank, ada, { en: 'Set a new passcode', zh: '設定新密碼' });
    assert.match(bank.state.inbox[0]?.text ?? '', /^For Ada\. You confirmed: Set a new passcode/);
    addPayee(bank, CAST.carmen.id, { name: 'Ben', identifier, currency: 'HKD', payeeType: 'DOMESTIC_PAYMENT' }, true);
    end();
    assert.equal(findCustomerAt(bank, identifier), ada);
    assert.equal(isRegisteredPayee(bank, CAST.carmen.id, identifier), false, 'the payee stood for Ben');
  }
});

test('whoever gets the number of a former customer is paid at their own default bank', async (t) => {
  const { bank, as } = await startTestBank(t);
  const { [CAST.daniel.id]: daniel, [CAST.ben.id]: ben } = bank.state.customers;
  assert.ok(daniel && ben);
  const { phoneNumber } = daniel;
  assert.equal(lookUp(bank, { phoneNumber })?.isKivDefault, false);
  endRelationship(bank, daniel);
  takeContacts(bank, ben, { phoneNumber });
  await as('ben').read('mutation { registerFpsProxy(input: { proxyType: PHONE, isDefault: true }) { __typename } }');
  assert.equal(lookUp(bank, { phoneNumber })?.isKivDefault, true);
  assert.equal(lookUp(bank, { phoneNumber }, '803'), null);
});

test('a code counts once, in time, and only for the contact that it went to', async (t) => {
  const { as, practice } = await startTestBank(t);
  const ada = as('ada');
  assert.equal(await ada.errorCode(VERIFY, { code: '123456' }), 'ERR_VER_101');

  await ada.read(SEND, { input: { email: 'mine@example.org' } });
  const code = await practice.latestCode();
  assert.equal(await ada.errorCode(SEND, { input: { email: 'theirs@example.org' } }), 'ERR_IAM_117_006');
  assert.equal(await ada.errorCode(VERIFY, { code: 'wrong' }), 'ERR_VER_101');
  const { verifyContactOtp: staged } = await ada.read(VERIFY, { code });
  assert.equal(staged.email, 'mine@example.org');
  assert.deepEqual((await ada.read(VERIFY, { code })).verifyContactOtp, staged, 'again after a lost answer');
  await ada.read(COMMIT, { id: staged.id });
  assert.equal(await ada.errorCode(VERIFY, { code }), 'ERR_VER_101');

  await ada.read(SEND, { input: phone('61234567') });
  await practice.advanceClock({ minutes: 11 });
  assert.equal(await ada.errorCode(VERIFY, { code: await practice.latestCode() }), 'ERR_VER_102');
});

for (const [contact, inputs] of [
  ['phone', [phone('61234567'), phone('61234567'), phone('061234567')]],
  ['mailbox', ['theirs@example.org', 'Theirs@example.org', 'THEIRS@example.org'].map((email) => ({ email }))],
] as const) {
  test(`many customers together flood no stranger’s ${contact} with codes, however they write it`, async (t) => {
    const { as, bank } = await startTestBank(t);
    const codes = [];
    for (const [index, name] of (['ada', 'ben', 'carmen'] as const).entries()) {
      for (let count = 0; count < 5; count += 1) {
        codes.push(await as(name).errorCode(SEND, { input: inputs[index] }));
        bank.clock.advance(91_000);
      }
    }
    assert.deepEqual(codes, [...Array(10).fill(undefined), ...Array(5).fill('ERR_IAM_117_005')]);
  });
}

test('whoever has to prove the number on their record gets a code, however many others have asked for there', async (t) => {
  const { as, bank } = await startTestBank(t);
  const [phoneNumber, ben] = [bank.state.customers[CAST.ada.id]?.phoneNumber, bank.state.customers[CAST.ben.id]];
  assert.ok(phoneNumber && ben);
  const input = { phoneNumber };
  takeContacts(bank, ben, input);
  for (const name of ['carmen', 'daniel'] as const) {
    for (let count = 0; count < 5; count += 1) {
      await as(name).read(SEND, { input });
      bank.clock.advance(91_000);
    }
  }
  assert.equal(await as('emily').errorCode(SEND, { input }), 'ERR_IAM_117_005');
  assert.equal(await as('ada').errorCode(SEND, { input }), undefined, 'her login lets her go no further without it');
});

test('no code goes to something that is not one contact', async (t) => {
  const { as, practice } = await startTestBank(t);
  const inputs = [{}, { email: 'ada@' }, phone('123'), phone('6123 4567x'), { email: 'a@b.hk', ...phone('61234567') }];
  for (const input of inputs) assert.equal(await as('ada').errorCode(SEND, { input }), 'UNKNOWN_ERROR');
  assert.deepEqual(await practice.inbox(), []);
});

test('a form that was open while the details were changed elsewhere puts no older list back', async (t) => {
  const { bank, as } = await startTestBank(t);
  const ben = as('ben');
  const readVersion = async () => (await ben.read('{ customer { profileVersion } }')).customer.profileVersion;
  const stageOn = (version: string, change: string) =>
    ben.send(`mutation { staged: ${change.replace(')', `, reviewedVersion: "${version}")`)} { id } }`);
  const naturalise = 'updateCustomerNationalities(input: { nationalities: ["HK", "GB"] })';
  const opened = await readVersion();
  // None of these forms sends it.
  Object.assign(bank.state.customers[CAST.ben.id] ?? {}, { email: 'ben.wong@example.com' });
  const beingConfirmed = (await stageOn(opened, naturalise.replace('GB', 'FR'))).data.staged;
  await ben.read(COMMIT, (await stageOn(opened, naturalise)).data.staged);
  assert.equal(await ben.errorCode(COMMIT, beingConfirmed), 'ANSWERS_CHANGED');

  for (const change of [
    naturalise,
    'updateCustomerTaxInfo(input: { taxInfos: [] })',
    'updateCustomerOccupation(input: { status: "RETIRED" })',
  ]) {
    assert.equal((await stageOn(opened, change)).error?.errorCode, 'ANSWERS_CHANGED', change);
  }
  assert.equal((await stageOn(await readVersion(), naturalise)).error, undefined);
});

test('a change that concerns tax asks for a missing record and the US question, and no other does', async (t) => {
  const world = await startTestBank(t);
  const stageEdit = async (name: CastName, edit: string) =>
    (await world.as(name).read(`mutation { staged: ${edit} { id } }`)).staged;
  const rename = (name: CastName) => stageEdit(name, 'updateCustomerNickname(input: { nickname: "Sunny" })');
  const naturalise = (name: CastName, ...codes: string[]) =>
    stageEdit(name, `updateCustomerNationalities(input: { nationalities: ${JSON.stringify(codes)} })`);
  assert.equal(await world.as('ben').errorCode(COMMIT, await naturalise('ben', 'HK', 'GB')), undefined);

  await world.practice.scenario('ben', 'lives-abroad');
  assert.equal(await world.as('ben').errorCode(COMMIT, await rename('ben')), undefined);
  const { error } = await world.as('ben').send(COMMIT, await naturalise('ben', 'HK'));
  assert.partialDeepStrictEqual(error, {
    errorCode: 'ERR_CUST_050',
    additionalData: { validationErrors: [{ countryId: 'SG' }] },
  });

  await world.practice.scenario('ada', 'us-national');
  assert.equal(await world.as('ada').errorCode(COMMIT, await rename('ada')), undefined);
  const staged = await naturalise('ada', 'HK', 'US');
  const declare = (isUsCitizen: boolean) =>
    world
      .as('ada')
      .read(
        `mutation ($id: ID) { updateCustomerGreenCardStatus(input: { stagingProfileId: $id, usCitizenOrGreenCardHolder: ${isUsCitizen} }) { id } }`,
        staged,
      );
  assert.equal(await world.as('ada').errorCode(COMMIT, staged), 'ERR_CUST_051');
  await declare(false);
  assert.equal(await world.as('ada').errorCode(COMMIT, staged), 'ERR_CUST_051', 'a US national is a US citizen');
  await declare(true);
  assert.equal((await world.as('ada').read(COMMIT, staged)).customer.usCitizenOrGreenCardHolder, true);
});

test('a phone gets the pushes of whoever registered it last and wants them, and the rest stays as it was', async (t) => {
  const { as, practice } = await startTestBank(t);
  const register = `mutation { customer: updateCustomerMetadataPreferences(
    input: { metadata: { pushNotification: { token: "phone", channel: "web" } } }
  ) { preferences { locale pushEnabled } } }`;
  const push = { messageCode: 'TD_ACCOUNT_OPEN', text: 'Open' };

  await as('ada').read(register);
  const { customer } = await as('carmen').read(register);

  assert.deepEqual(customer.preferences, { locale: 'en-US', pushEnabled: true });
  await practice.sendPush('carmen', push);
  await assert.rejects(practice.sendPush('ada', push), /no phone/);

  await as('carmen').read(
    'mutation { updateCustomerMetadataPreferences(input: { preferences: { pushEnabled: false } }) { id } }',
  );
  await assert.rejects(practice.sendPush('carmen', push));
});

test('a consent to marketing calls brings back none that was withdrawn on another phone', async (t) => {
  const { as, bank } = await startTestBank(t);
  const { preferences } = bank.state.customers[CAST.ada.id] ?? assert.fail();
  for (const consents of ['{ email: false, push: false }', '{ phoneCalls: true, sms: null }'])
    await as('ada').read(
      `mutation { updateCustomerMetadataPreferences(input: { preferences: { marketingConsents: ${consents} } }) { id } }`,
    );
  const expected = { sms: true, phoneCalls: true, push: false, email: false, directMail: false };
  assert.deepEqual(preferences.marketingConsents, expected);
});

test('only the customer who was asked can confirm their details', async (t) => {
  const { as, bank, practice } = await startTestBank(t);
  await practice.scenario('ada', 'dormant');
  const { customer } = await as('ada').read('{ customer { personalDetailsConfirmations { id } } }');
  const confirm = `mutation ($id: ID!) {
    confirmPersonalDetails(input: { personalDetailsConfirmationId: $id }) { personalDetailsConfirmations { confirmedAt } }
  }`;
  const [entry] = customer.personalDetailsConfirmations;

  assert.equal(await as('ben').errorCode(confirm, entry), 'FORBIDDEN');
  const { confirmPersonalDetails } = await as('ada').read(confirm, entry);
  assert.ok(confirmPersonalDetails.personalDetailsConfirmations[0].confirmedAt);

  // Money stays barred until the identity check has been repeated.
  await practice.scenario('ben', 'retake');
  const retake = bank.state.customers[CAST.ben.id]?.personalDetailsConfirmations.at(-1);
  assert.equal(await as('ben').errorCode(confirm, { id: retake?.id }), 'FORBIDDEN');
  assert.equal(mayMoveMoney(bank, CAST.ben.id), false);
});

test('a consent outside Hong Kong is given to the current text alone, and withdrawn at any time', async (t) => {
  const { as, bank } = await startTestBank(t);
  const GIVE = `mutation ($version: String) { staged: updateCustomerReverseConsent(input: { version: $version }) { id } }`;
  assert.equal(await as('ada').errorCode(GIVE, { version: '0' }), 'ERR_ONB_107');

  const { staged } = await as('ada').read(GIVE, { version: null });
  await as('ada').read(COMMIT, staged);
  assert.equal(bank.state.customers[CAST.ada.id]?.reverseConsentVersion, null);
});

test('post that goes to the US makes nobody a taxpayer there, and a home does', async (t) => {
  const { as, bank } = await startTestBank(t);
  const ada = bank.state.customers[CAST.ada.id] ?? assert.fail();
  const address = { sourceType: 'RAW', countryCodeISO2: 'US', unstructuredAddress: '12 Main Street, Boston' };
  const move = async (addressType: string) =>
    (
      await as('ada').read(
        'mutation ($input: UpdateCustomerAddressInput!) { staged: updateCustomerAddress(input: $input) { id } }',
        { input: { addressType, address } },
      )
    ).staged;

  const post = await move('MAILING');
  assert.equal(await as('ada').errorCode(COMMIT, post), 'ERR_CUST_050');
  const taxInfos = [...ada.taxInfo, { country: 'US', reason: 'My sister takes my post' }];
  await as('ada').read(
    'mutation ($input: UpdateCustomerTaxInfoInput!) { updateCustomerTaxInfo(input: $input) { id } }',
    {
      input: { taxInfos, stagingProfileId: post.id },
    },
  );
  await as('ada').read(COMMIT, post);
  assert.equal(isUsTaxpayer(ada), false);

  await as('ada').read(COMMIT, await move('RESIDENTIAL'));
  assert.equal(isUsTaxpayer(ada), true);
});

test('a phone number is the same however it is written', () => {
  const read = (countryCode: string, number: string) => toPhoneNumber({ countryCode, number });
  for (const [countryCode, number] of [
    ['+852', '55500101'],
    ['+85', '255500101'],
    ['+8', '5255500101'],
    ['+852', '055500101'],
  ] as const) {
    assert.deepEqual(read(countryCode, number), { countryCode: '+852', number: '55500101' });
  }
  for (const number of ['123', '01234', '00000000']) assert.equal(read('+852', number), undefined);
});

test('English that was typed on a Chinese keyboard is kept as English', () => {
  assert.equal(englishText('Flat １２，Block（A）', 'address'), 'Flat 12,Block(A)');
  assert.throws(() => englishText('Flat 12, 彌敦道', 'address'));
});
