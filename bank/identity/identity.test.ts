import assert from 'node:assert/strict';
import { createHash, generateKeyPairSync, hkdfSync, randomBytes, sign } from 'node:crypto';
import { describe, type TestContext, test } from 'node:test';
import { x25519 } from '@noble/curves/ed25519.js';
import { CAST, CAST_PASSCODE } from '../customer/cast.ts';
import { currentCustomer } from '../customer/customer.ts';
import { BankError } from '../frame/BankError.ts';
import type { Bank } from '../frame/bank.ts';
import type { Context } from '../frame/domain.ts';
import { createEvent } from '../frame/events.ts';
import { HOUR, MINUTE, SECOND } from '../frame/time.ts';
import { createApplicant } from '../onboarding/newApplicant.ts';
import { scanCard } from '../testing/scanCard.ts';
import { startTestBank, until } from '../testing/startTestBank.ts';
import { bindDevice, credentialsOf, forceLogout, isPasscodeOf } from './credentials.ts';
import { Aaid, type FidoChallenge } from './fido.ts';
import { FORGEROCK_CLIENT_ID } from './forgeRock.ts';
import { hasPassedSelfie } from './history.ts';
import {
  answerCode,
  answerFido,
  chooseFactor,
  finishJourney,
  type Journey,
  needsExtraVideoCall,
  proveDevice,
  resumeJourney,
  startJourney,
  vouchForDevice,
} from './journeys.ts';
import { checkCode, issueVideoCode, sendCode } from './oneTimeCodes.ts';
import { requireStepUp } from './stepUp.ts';
import {
  authenticate,
  issueTokens,
  letSessionsRunOut,
  openSsoSession,
  type Proof,
  refreshTokens,
  revokeToken,
} from './tokens.ts';

const customerId = CAST.ada.id;
const deviceId = 'adas-phone';
const loggedIn: Proof = { customerId, level: 'acr1' };

function createSigner(aaid: string) {
  const { privateKey, publicKey } = generateKeyPairSync('ed25519');
  const key = { publicKey: publicKey.export({ format: 'jwk' }).x ?? '', counter: 0 };
  const signed = (claims: object) => {
    const assertion = JSON.stringify({ aaid, deviceId, counter: 1, publicKey: key.publicKey, ...claims });
    return JSON.stringify([
      { assertion, signature: sign(null, Buffer.from(assertion), privateKey).toString('base64url') },
    ]);
  };
  return { key, signed };
}

/** As the app's authenticator does it. */
function seal(passcode: string, { sealingSecret, nonce }: FidoChallenge): string {
  const secret = randomBytes(32);
  const bankKey = x25519.getPublicKey(Buffer.from(sealingSecret, 'base64url'));
  const pad = new Uint8Array(hkdfSync('sha256', x25519.getSharedSecret(secret, bankKey), nonce, 'passcode', 6));
  const content = Buffer.from(passcode).map((byte, index) => byte ^ (pad[index] ?? 0));
  return [x25519.getPublicKey(secret), content].map((part) => Buffer.from(part).toString('base64url')).join('.');
}

async function startWithPhone(t: TestContext) {
  const running = await startTestBank(t);
  const [silent, passcode] = [createSigner(Aaid.silent), createSigner(Aaid.passcode)];
  bindDevice(running.bank, customerId, {
    id: deviceId,
    keys: { [Aaid.silent]: silent.key, [Aaid.passcode]: passcode.key },
  });
  return { ...running, silent, passcode };
}

function refusalOf(run: () => unknown): BankError | undefined {
  try {
    run();
    return undefined;
  } catch (error) {
    if (error instanceof BankError) return error;
    throw error;
  }
}

const codeOf = (run: () => unknown) => refusalOf(run)?.errorCode;
const nonceOf = ({ step }: Journey) => (step.kind === 'challenge' ? step.challenge.nonce : '');
const latestCode = (bank: Bank) => bank.state.inbox[0]?.code ?? '';
const contextOf = (bank: Bank, token: string): Context => ({
  bank,
  session: authenticate(bank, token),
  requestId: null,
  origin: '',
});
const adaOf = (bank: Bank) => currentCustomer(contextOf(bank, issueTokens(bank, loggedIn).access_token));

describe('signatures', () => {
  test('only a fresh signature of the bound silent key proves the phone', async (t) => {
    const { bank, silent, passcode } = await startWithPhone(t);
    const prove = (message: string) =>
      codeOf(() => proveDevice(bank, startJourney(bank, 'silentLogin', { customerId }), message));
    const stage = 'singleShot';
    const genuine = silent.signed({ stage, counter: 5 });

    const cases = [
      ['another key', createSigner(Aaid.silent).signed({ stage }), 'ERR_IDX'],
      ['another authenticator of the phone', passcode.signed({ stage }), 'ERR_IDX'],
      ['a changed message', genuine.replace(':5', ':6'), 'ERR_IDX'],
      ['an answer to a challenge', silent.signed({ stage: 'final' }), 'ERR_IDX'],
      ['nonsense', '<>', 'ERR_IDX'],
      ['another phone', silent.signed({ stage, deviceId: 'other' }), 'ERR_IAM_101_002'],
      ['the real one', genuine, undefined],
      ['the real one again', genuine, 'ERR_IDX'],
      ['an older one', silent.signed({ stage, counter: 4 }), 'ERR_IDX'],
    ] as const;
    for (const [name, message, expected] of cases) assert.equal(prove(message), expected, name);
  });

  test('the phone’s passcode key alone does not log in', async (t) => {
    const { bank, passcode } = await startWithPhone(t);
    const journey = startJourney(bank, 'passcodeLogin', { customerId });
    vouchForDevice(bank, journey);
    const answer = (stage: string) =>
      codeOf(() => answerFido(bank, journey, passcode.signed({ stage, challenge: nonceOf(journey) })));

    assert.deepEqual([answer('final'), answer('capture'), answer('final')], ['ERR_IDX', 'ERR_IDX', 'ERR_IDX']);
    assert.ok(codeOf(() => finishJourney(bank, journey)));
  });

  test('a login sets no new passcode, even if its message brings one', async (t) => {
    const { bank, passcode } = await startWithPhone(t);
    const journey = startJourney(bank, 'passcodeLogin', { customerId });
    vouchForDevice(bank, journey);
    assert.ok(journey.step.kind === 'challenge');
    const { challenge } = journey.step;
    const sealed = { passcode: seal(CAST_PASSCODE, challenge), newPasscode: seal('481937', challenge) };
    for (const stage of ['capture', 'final'])
      answerFido(bank, journey, passcode.signed({ stage, challenge: challenge.nonce, ...sealed }));

    assert.ok(finishJourney(bank, journey));
    assert.ok(isPasscodeOf(credentialsOf(bank, customerId), CAST_PASSCODE));
  });

  test('wrong tries on a stranger’s phone lock nobody out of their own, nor of the next one', async (t) => {
    const { bank, as, passcode } = await startWithPhone(t);
    const aaids = { ADoS: Aaid.passcode, ADoSFace: Aaid.selfie };
    const tryElsewhere = (factor: keyof typeof aaids, otherPhone = 'thiefs-phone') => {
      const journey = startJourney(bank, 'rebinding', { idNumber: CAST.ada.idCardNumber, deviceId: otherPhone });
      credentialsOf(bank, customerId).nextSelfie = 'stranger';
      return codeOf(() => {
        chooseFactor(bank, journey, factor);
        const claims = { stage: 'capture', challenge: nonceOf(journey), deviceId: otherPhone, selfieDigest: 'x' };
        answerFido(bank, journey, createSigner(aaids[factor]).signed(claims));
      });
    };
    const [wrong, locked] = ['ERR_IDX', 'ERR_IAM_101_002'];
    assert.deepEqual(
      [...Array(6)].map(() => tryElsewhere('ADoS')),
      [...Array(4).fill(wrong), locked, locked],
    );
    assert.deepEqual(
      [...Array(6)].map(() => tryElsewhere('ADoSFace')),
      [...Array(5).fill(wrong), 'ERR_IAM_101_003'],
    );

    assert.equal((await as('ada').read('{ selfiesStatus { isLocked } }')).selfiesStatus.isLocked, false);
    const login = startJourney(bank, 'passcodeLogin', { customerId, deviceId });
    vouchForDevice(bank, login);
    assert.ok(login.step.kind === 'challenge');
    const sealed = seal(CAST_PASSCODE, login.step.challenge);
    const claims = { stage: 'capture', challenge: nonceOf(login), passcode: sealed };
    assert.equal(answerFido(bank, login, passcode.signed(claims)).isComplete, false);

    // Each phone has tries of its own, but one can make up only so many phones.
    const firstTries = ['new-phone', 'b', 'c', 'd', 'e'].map((phone) => {
      const [first] = [...Array(5)].map(() => tryElsewhere('ADoS', phone));
      return first;
    });
    assert.deepEqual(firstTries, [wrong, wrong, wrong, locked, locked]);
    const { offered } = startJourney(bank, 'rebinding', { idNumber: CAST.ada.idCardNumber, deviceId: 'new-phone' });
    assert.ok(offered.includes('CsVideo'));

    bank.clock.advance(25 * HOUR);
    assert.equal(tryElsewhere('ADoS'), wrong);
    assert.equal(tryElsewhere('ADoS', '__proto__'), wrong, 'a phone by any name');
  });

  test('a phone takes its customer’s passcode and face, whatever was tried on the one before', async (t) => {
    const { bank, as } = await startWithPhone(t);
    Object.assign(credentialsOf(bank, customerId), { wrongPasscodes: 5, wrongSelfies: 5 });
    const passcode = createSigner(Aaid.passcode);
    bindDevice(bank, customerId, { id: 'new-phone', keys: { [Aaid.passcode]: passcode.key } });

    const login = startJourney(bank, 'passcodeLogin', { customerId, deviceId: 'new-phone' });
    vouchForDevice(bank, login);
    assert.ok(login.step.kind === 'challenge');
    const sealed = seal(CAST_PASSCODE, login.step.challenge);
    const claims = { stage: 'capture', challenge: nonceOf(login), deviceId: 'new-phone', passcode: sealed };
    assert.equal(answerFido(bank, login, passcode.signed(claims)).isComplete, false);
    assert.equal((await as('ada').read('{ selfiesStatus { isLocked } }')).selfiesStatus.isLocked, false);
  });

  test('the phone before this one hears that another has taken over, and no other phone does', async (t) => {
    const { bank } = await startWithPhone(t);
    bindDevice(bank, customerId, { id: 'new-phone', keys: {} });
    const begin = (purpose: 'passcodeLogin' | 'forgotPasscode', phone: string) =>
      codeOf(() => startJourney(bank, purpose, { customerId, deviceId: phone }));
    assert.deepEqual(
      [begin('passcodeLogin', deviceId), begin('forgotPasscode', deviceId), begin('passcodeLogin', 'strangers-phone')],
      ['ERR_IAM_101_004', 'ERR_IAM_101_004', 'ERR_IAM_101_002'],
    );
  });

  for (const [scenario, isAsked] of [
    ['aged-62', false],
    ['aged-65', true],
    ['dormant-with-phone', true],
  ] as const) {
    test(`an agent ${isAsked ? 'must see' : 'need not see'} a customer with "${scenario}" on a new phone`, async (t) => {
      const { bank, practice } = await startTestBank(t);
      await practice.scenario('ada', scenario);
      const claimant = { idNumber: CAST.ada.idCardNumber, deviceId };
      const journey = startJourney(bank, 'rebinding', claimant);
      assert.equal(needsExtraVideoCall(bank, journey), false, 'told to somebody who has proved nothing');
      journey.passed.push('ADoS');
      assert.equal(needsExtraVideoCall(bank, journey), isAsked);
    });
  }

  test('however many journeys a stranger begins, the one that the customer is in goes on', async (t) => {
    const { bank } = await startTestBank(t);
    const begin = (phone: string) =>
      startJourney(bank, 'rebinding', { idNumber: CAST.ada.idCardNumber, deviceId: phone });
    const own = begin(deviceId);
    own.passed.push('ADoS');
    for (let count = 0; count < 200; count += 1) begin(`phone ${count}`);
    assert.equal(resumeJourney(bank, own.id), own);
    assert.ok(bank.state.identity.journeys.length < 100);
    assert.deepEqual(credentialsOf(bank, customerId).elsewhere?.phones, {});
  });

  test('only the phone that was theirs hears that a customer has left', async (t) => {
    const { bank } = await startWithPhone(t);
    Object.assign(bank.state.customers[customerId] ?? {}, { extendedStatus: 'CLOSED' });
    const { idCardNumber: idNumber } = CAST.ada;
    const cases = [
      ['passcodeLogin', { customerId, deviceId }, 'ERR_IAM_101_006'],
      ['passcodeLogin', { customerId, deviceId: 'other' }, 'ERR_IAM_101_002'],
      ['rebinding', { idNumber, deviceId: 'other' }, 'ERR_IAM_101_003'],
    ] as const;
    for (const [purpose, claimant, expected] of cases)
      assert.equal(
        codeOf(() => startJourney(bank, purpose, claimant)),
        expected,
      );
  });

  test('a new passcode ends all that somebody has begun or opened with the old one, but for the phone’s own login', async (t) => {
    const { bank, tokenOf, withToken, passcode } = await startWithPhone(t);
    bank.clock.advance(HOUR);
    const otherLogin = tokenOf('ada');
    const { id } = startJourney(bank, 'rebinding', { idNumber: CAST.ada.idCardNumber, deviceId: 'thiefs-phone' });
    const phone = withToken(issueTokens(bank, { ...loggedIn, deviceId }).access_token);
    const { change } = await phone.read('mutation { change: createPasscodeChange { challengeId } }');
    const challenge = bank.state.identity.registrations.at(-1)?.challenge;
    assert.ok(challenge);

    const sealed = { passcode: seal(CAST_PASSCODE, challenge), newPasscode: seal('481937', challenge) };
    for (const [step, stage, more] of [
      ['verify', 'capture', '{ triesLeft }'],
      ['complete', 'final', ''],
    ]) {
      const message = passcode.signed({ stage, challenge: challenge.nonce, ...sealed });
      const query = `mutation ($input: PasscodeChangeInput!) { ${step}PasscodeChange(input: $input) ${more} }`;
      await phone.read(query, { input: { challengeId: change.challengeId, message } });
    }
    assert.equal(
      codeOf(() => resumeJourney(bank, id)),
      'ERR_IAM_101_001',
    );
    assert.equal(authenticate(bank, otherLogin), null);
    await phone.read('{ customer { id } }');
    const enrol = 'mutation { createFidoRegistration { fidoRegistrationChallengeId } }';
    assert.equal(await phone.errorCode(enrol), 'FORBIDDEN', 'a face or fingerprint needs the passcode again');
  });

  for (const [tries, entered, staysLoggedIn] of [
    [4, '135791', false],
    [5, CAST_PASSCODE, true],
  ] as const) {
    test(`a change of passcode after ${tries} wrong tries ${staysLoggedIn ? 'keeps' : 'can end'} the login, and keeps the phone`, async (t) => {
      const { bank, withToken, passcode } = await startWithPhone(t);
      const credentials = Object.assign(credentialsOf(bank, customerId), { wrongPasscodes: tries });
      const token = issueTokens(bank, { ...loggedIn, deviceId }).access_token;
      const phone = withToken(token);
      const { change } = await phone.read('mutation { change: createPasscodeChange { challengeId } }');
      const challenge = bank.state.identity.registrations.at(-1)?.challenge;
      assert.ok(challenge);

      const message = passcode.signed({
        stage: 'capture',
        challenge: challenge.nonce,
        passcode: seal(entered, challenge),
        newPasscode: seal('481937', challenge),
      });
      const verify =
        'mutation ($input: PasscodeChangeInput!) { verdict: verifyPasscodeChange(input: $input) { triesLeft } }';
      const { verdict } = await phone.read(verify, { input: { challengeId: change.challengeId, message } });
      assert.deepEqual([verdict.triesLeft, authenticate(bank, token) !== null], [0, staysLoggedIn]);
      assert.equal(credentials.device?.id, deviceId);
    });
  }

  test('an open phone takes another face or finger only with the passcode, once, and its customer is told', async (t) => {
    const { bank, withToken, passcode } = await startWithPhone(t);
    bank.clock.advance(11 * MINUTE);
    const phone = withToken(issueTokens(bank, { ...loggedIn, deviceId }).access_token);
    const latest = () => bank.state.identity.registrations.at(-1)?.challenge ?? assert.fail();
    const create = 'mutation { created: createFidoRegistration { fidoRegistrationChallengeId } }';
    assert.equal(await phone.errorCode(create), 'FORBIDDEN');

    const { check } = await phone.read('mutation { check: createPasscodeChange { challengeId } }');
    assert.equal(await phone.errorCode(create), 'FORBIDDEN', 'before the passcode is in');
    const sealed = { passcode: seal(CAST_PASSCODE, latest()) };
    const message = passcode.signed({ stage: 'capture', challenge: latest().nonce, ...sealed });
    const verify = 'mutation ($input: PasscodeChangeInput!) { verifyPasscodeChange(input: $input) { triesLeft } }';
    await phone.read(verify, { input: { challengeId: check.challengeId, message } });

    const { created } = await phone.read(create);
    const response = createSigner(Aaid.deviceFingerprint).signed({ stage: 'final', challenge: latest().nonce });
    const complete =
      'mutation ($input: CompleteRegistrationInput!) { completeFidoRegistration(input: $input) { fidoResponseCode } }';
    const input = { ...created, fidoRegistrationResponse: response };
    await phone.read(complete, { input });
    assert.match(bank.state.inbox[0]?.text ?? '', /You confirmed: Log in with a face or fingerprint/);
    const told = bank.state.inbox.length;
    await phone.read(complete, { input });
    assert.equal(bank.state.inbox.length, told, 'again after a lost answer');
    assert.equal(await phone.errorCode(create), 'FORBIDDEN');
  });

  test('a selfie counts only for its own challenge and for the key that took it', async (t) => {
    const { bank } = await startTestBank(t);
    const journey = startJourney(bank, 'rebinding', { idNumber: CAST.ada.idCardNumber, deviceId });
    chooseFactor(bank, journey, 'ADoSFace');
    const [owner, thief] = [createSigner(Aaid.selfie), createSigner(Aaid.selfie)];
    const challenge = nonceOf(journey);
    const answer = (message: string) => codeOf(() => answerFido(bank, journey, message));

    assert.equal(answer(owner.signed({ stage: 'capture', challenge: 'old', selfieDigest: 'x' })), 'ERR_IDX');
    assert.equal(answer(owner.signed({ stage: 'capture', challenge, selfieDigest: 'x' })), undefined);
    assert.equal(answer(thief.signed({ stage: 'final', challenge })), 'ERR_IDX');
    assert.equal(answer(owner.signed({ stage: 'final', challenge })), undefined);
    assert.equal(
      codeOf(() => chooseFactor(bank, journey, 'ADoSFace')),
      'ERR_IAM_101_003',
      'one factor is not two',
    );
  });

  test('a selfie that was set up on the way to a new passcode protects what is locked, also if the passcode stays', async (t) => {
    const { bank } = await startWithPhone(t);
    const journey = startJourney(bank, 'forgotPasscode', { deviceId });
    vouchForDevice(bank, journey);
    chooseFactor(bank, journey, 'ADoSFace', 'Reg');
    const [owner, challenge] = [createSigner(Aaid.selfie), nonceOf(journey)];
    answerFido(bank, journey, owner.signed({ stage: 'capture', challenge, selfieDigest: 'x' }));
    assert.equal(hasPassedSelfie(bank, customerId), false);
    answerFido(bank, journey, owner.signed({ stage: 'final', challenge }));
    assert.equal(hasPassedSelfie(bank, customerId), true);
  });

  test('no selfie resets the passcode of an applicant whose identity document has not been read', async (t) => {
    const { bank, withToken } = await startTestBank(t);
    const { id } = createApplicant(bank, 'DEFAULT', 'HKID');
    bindDevice(bank, id, { id: deviceId, keys: {} });
    const factorsOnOffer = () => {
      const journey = startJourney(bank, 'forgotPasscode', { deviceId });
      vouchForDevice(bank, journey);
      return journey.offered;
    };

    assert.deepEqual(factorsOnOffer(), ['CsVideo']);
    await scanCard(withToken(issueTokens(bank, { customerId: id, level: 'acr1' }).access_token), id);
    assert.deepEqual(factorsOnOffer(), ['ADoSFace', 'CsVideo']);
  });
});

describe('one-time codes', () => {
  const send = (bank: Bank) =>
    sendCode(bank, { key: 'k', channel: 'sms', to: 'ada', customer: adaOf(bank), resourceId: 'r' });

  test('a code that hands over an account or a number says so to whoever has it now', async (t) => {
    const { bank, as } = await startWithPhone(t);
    const journey = startJourney(bank, 'rebinding', { idNumber: CAST.ada.idCardNumber, deviceId: 'thiefs-phone' });
    Object.assign(journey, { passed: ['ADoS'], offered: ['SmsOtp'] });
    chooseFactor(bank, journey, 'SmsOtp');
    assert.match(bank.state.inbox[0]?.text ?? '', /“Use your account on a new phone”/);

    const { phoneNumber: own, email } = adaOf(bank);
    // He may have chosen a language that she doesn’t read.
    const ben = bank.state.customers[CAST.ben.id] ?? assert.fail();
    ben.preferences.locale = 'zh-Hant';
    for (const [asker, input, purpose] of [
      ['ben', { phoneNumber: own }, /“Move this phone number to another account”.*「將此電話號碼轉至另一個戶口」/],
      ['carmen', { phoneNumber: { ...own, number: '55500999' } }, /“Use this phone number for a Kiv account”/],
      [
        'daniel',
        { email },
        /“Use this e-mail address for another account as well, which then gets the payments to it”/,
      ],
    ] as const) {
      const send =
        'mutation ($input: SendContactOtpInput!) { sendContactOtp(input: $input) { otpResendRateInSeconds } }';
      await as(asker).read(send, { input });
      assert.match(bank.state.inbox[0]?.text ?? '', purpose);
    }
  });

  test('a code counts once, and only for what it was sent for', async (t) => {
    const { bank } = await startTestBank(t);
    send(bank);
    const check = (resourceId: string) => codeOf(() => checkCode(bank, 'k', latestCode(bank), resourceId));
    assert.deepEqual([check('other'), check('r'), check('r')], ['ERR_IAM_118_004', undefined, 'ERR_IAM_118_004']);
  });

  test('five wrong tries spoil the right code too', async (t) => {
    const { bank } = await startTestBank(t);
    send(bank);
    const codes = [...Array(5).fill('wrong'), latestCode(bank)].map((code) =>
      codeOf(() => checkCode(bank, 'k', code, 'r')),
    );
    assert.deepEqual(codes, [...Array(4).fill('ERR_IAM_118_004'), 'ERR_IAM_118_006', 'ERR_IAM_118_006']);
  });

  test('no more than five are sent in an hour', async (t) => {
    const { bank } = await startTestBank(t);
    const sendAfter = (ms: number) => {
      bank.clock.advance(ms);
      return codeOf(() => send(bank));
    };
    assert.deepEqual([...Array(6).fill(90 * SECOND), HOUR].map(sendAfter), [
      ...Array(5).fill(undefined),
      'ERR_IAM_117_005',
      undefined,
    ]);
  });

  test('a code that went to the customer’s former number binds no phone', async (t) => {
    const { bank } = await startTestBank(t);
    const journey = startJourney(bank, 'rebinding', { idNumber: CAST.ada.idCardNumber, deviceId: 'new-phone' });
    Object.assign(journey, { offered: ['SmsOtp'] });
    chooseFactor(bank, journey, 'SmsOtp');
    Object.assign(adaOf(bank), { phoneNumber: { countryCode: '+852', number: '61234567' } });
    assert.equal(
      codeOf(() => answerCode(bank, journey, latestCode(bank), '')),
      'ERR_IAM_118_004',
    );
  });

  test('the agent’s code binds only the phone that called, whatever is tried on another', async (t) => {
    const { bank } = await startTestBank(t);
    issueVideoCode(bank, adaOf(bank), deviceId);
    const bindOn = (phone: string) => {
      const journey = startJourney(bank, 'rebinding', { idNumber: CAST.ada.idCardNumber, deviceId: phone });
      chooseFactor(bank, journey, 'CsVideo');
      return (resourceId: string) => codeOf(() => answerCode(bank, journey, latestCode(bank), resourceId));
    };
    const tryElsewhere = bindOn('thiefs-phone');
    for (const resourceId of [deviceId, ...Array(5).fill('thiefs-phone')]) assert.ok(tryElsewhere(resourceId));
    assert.equal(bindOn(deviceId)(deviceId), undefined);
  });
});

describe('tokens', () => {
  test('an authorization code needs its own verifier, client and address, and counts once', async (t) => {
    const { bank, url } = await startTestBank(t);
    const client = { client_id: FORGEROCK_CLIENT_ID, redirect_uri: `${url}/callback` };
    const verifier = 'v'.repeat(43);
    const code_challenge = createHash('sha256').update(verifier).digest('base64url');

    async function authorize(change: object = {}, session = openSsoSession(bank, loggedIn).id) {
      const query = new URLSearchParams({
        ...client,
        service: 'acr1',
        response_type: 'code',
        code_challenge,
        code_challenge_method: 'S256',
        ...change,
      });
      const { headers } = await fetch(`${url}/am/oauth2/authorize?${query}`, {
        redirect: 'manual',
        headers: { cookie: `iPlanetDirectoryPro=${session}` },
      });
      return new URL(headers.get('location') ?? url).searchParams.get('code') ?? '';
    }
    async function redeem(code: string, change: object = {}, path = '/am/oauth2/access_token') {
      const body = new URLSearchParams({
        ...client,
        grant_type: 'authorization_code',
        code,
        code_verifier: verifier,
        ...change,
      });
      return (await fetch(url + path, { method: 'POST', body })).status;
    }

    for (const change of [
      { redirect_uri: 'https://evil.example' },
      { code_challenge_method: 'plain' },
      { service: 'acr2' },
    ]) {
      assert.equal(await authorize(change), '', JSON.stringify(change));
    }
    assert.equal(await authorize({}, 'guessed'), '');

    const [good, spoiled] = [await authorize(), await authorize()];
    assert.deepEqual([await redeem(good), await redeem(good)], [200, 400]);
    assert.deepEqual([await redeem(spoiled, { code_verifier: 'other' }), await redeem(spoiled)], [400, 400]);
    assert.equal(await redeem(await authorize(), { redirect_uri: `${url}/other` }), 400);
    assert.equal(await redeem(await authorize(), { client_id: 'kiv-mobile' }, '/keycloak/token'), 400);
  });

  test('only a genuine, live access token of a customer’s own login names the customer', async (t) => {
    const { bank } = await startTestBank(t);
    const tokens = issueTokens(bank, loggedIn);
    const [header, payload = '', signature] = tokens.access_token.split('.');
    const prolonged = { ...JSON.parse(Buffer.from(payload, 'base64url').toString()), exp: 2 ** 40 };
    const ownerOf = (token: string) => authenticate(bank, token)?.customerId ?? null;

    const others = {
      changed: [header, Buffer.from(JSON.stringify(prolonged)).toString('base64url'), signature].join('.'),
      unsigned: `${header}.${payload}.`,
      refresh: tokens.refresh_token,
      id: tokens.id_token,
      'the phone alone': issueTokens(bank, { customerId, level: 'acr0' }).access_token,
    };
    for (const [name, token] of Object.entries(others)) assert.equal(ownerOf(token), null, name);
    assert.equal(ownerOf(tokens.access_token), customerId);
    bank.clock.advance(5 * MINUTE);
    assert.equal(ownerOf(tokens.access_token), null);
  });

  test('a binding that somebody has under way ends with the customer’s sessions', async (t) => {
    const { bank } = await startWithPhone(t);
    const { id } = startJourney(bank, 'rebinding', { idNumber: CAST.ada.idCardNumber, deviceId: 'thiefs-phone' });
    forceLogout(bank, customerId);
    assert.equal(
      codeOf(() => resumeJourney(bank, id)),
      'ERR_IAM_101_001',
    );
  });

  test('a new phone ends the sessions of the old one and tells it why, and nothing after that', async (t) => {
    const { bank, subscribe, tokenOf } = await startWithPhone(t);
    const [token, events] = [tokenOf('ada'), await subscribe('ada')];
    const ada = Object.assign(adaOf(bank), { pushNotification: { token: 'old phone', channel: 'GCM' } });
    bindDevice(bank, customerId, { id: 'new-phone', keys: {} });
    assert.equal(ada.pushNotification, null);

    const eventsOfNewPhone = await subscribe('ada');
    bank.events.send(createEvent(customerId, 'TransactionCompletedEvent', {}));

    await until(() => events.length > 0 && eventsOfNewPhone.length > 0, 'the events');
    assert.equal(events.length, 1);
    assert.partialDeepStrictEqual(events, [{ payload: { isUnbind: true, unbindReason: 'ERR_IAM_101_004' } }]);
    assert.equal(authenticate(bank, token), null);
  });
});

describe('a step-up', () => {
  const deed = { userAction: 'payment', input: 100, summary: { en: 'Pay', zh: '付款' } };

  async function startStepUp(t: TestContext, options?: Parameters<typeof requireStepUp>[2]) {
    const { bank } = await startTestBank(t);
    const login = issueTokens(bank, loggedIn);
    const refusal = refusalOf(() => requireStepUp(contextOf(bank, login.access_token), deed, options));
    const { userActionReferenceId: stepUpRequestId } = JSON.parse(JSON.stringify(refusal?.extensions.additionalData));
    const journey = startJourney(bank, 'stepUp', { customerId, idToken: login.id_token, stepUpRequestId });
    vouchForDevice(bank, journey);
    return { bank, login, journey };
  }

  test('counts once, for its action and customer only, and ends with its login', async (t) => {
    const { bank, login, journey } = await startStepUp(t);
    chooseFactor(bank, journey, 'SmsOtp');
    answerCode(bank, journey, latestCode(bank), '');
    const proof = finishJourney(bank, journey) ?? loggedIn;
    const { access_token } = issueTokens(bank, proof);
    const forBen = issueTokens(bank, { ...proof, customerId: CAST.ben.id }).access_token;

    const confirm = (token: string, userAction = deed.userAction) =>
      codeOf(() => requireStepUp(contextOf(bank, token), { ...deed, userAction }));
    assert.equal(confirm(access_token, 'update_address'), 'STEP_UP_REQUIRED');
    assert.equal(confirm(forBen), 'STEP_UP_REQUIRED');
    assert.deepEqual([confirm(access_token), confirm(access_token)], [undefined, 'STEP_UP_REQUIRED']);
    revokeToken(bank, login.refresh_token);
    assert.equal(authenticate(bank, access_token), null);
    assert.equal(
      codeOf(() => startJourney(bank, 'stepUp', { customerId, idToken: login.id_token })),
      'ERR_IAM_118_007',
    );
  });

  for (const [options, expected] of [
    [{ allowedAuthFactors: ['CsVideo'] }, 'ERR_IAM_101_003'],
    [{ hasScamWarning: true }, 'ERR_PAY_AUTH_003'],
  ] as const) {
    test(`with ${JSON.stringify(options)} sends no SMS code`, async (t) => {
      const { bank, journey } = await startStepUp(t, options);
      assert.equal(
        codeOf(() => chooseFactor(bank, journey, 'SmsOtp')),
        expected,
      );
    });
  }
});

test('a refresh counts once more after a lost answer, ends the login when it is stolen, and goes on for half a day', async (t) => {
  const { bank } = await startTestBank(t);
  const refresh = ({ refresh_token }: { refresh_token: string }) => refreshTokens(bank, refresh_token, 'test');
  const first = issueTokens(bank, loggedIn);
  assert.ok(refresh(first));
  const second = refresh(first);
  assert.ok(second && authenticate(bank, second.access_token));
  assert.equal(refresh(first), null);
  assert.equal(authenticate(bank, second.access_token), null);

  let tokens = issueTokens(bank, loggedIn);
  const hours = [...Array(30).keys()].findIndex(() => {
    bank.clock.advance(25 * MINUTE);
    const next = refresh(tokens);
    tokens = next ?? tokens;
    return !next;
  });
  assert.equal(Math.floor((hours * 25) / 60), 11);
});

test('after the account has closed, no refresh prolongs what a session can read', async (t) => {
  const { bank } = await startTestBank(t);
  const first = issueTokens(bank, loggedIn);
  const unused = refreshTokens(bank, first.refresh_token, 'test');
  letSessionsRunOut(bank, customerId);
  assert.ok(authenticate(bank, first.access_token));
  assert.equal(refreshTokens(bank, first.refresh_token, 'test'), null);
  assert.equal(unused && refreshTokens(bank, unused.refresh_token, 'test'), null);
});

test('the relay reaches the identity provider and nothing else, and a Keycloak step needs its cookie', async (t) => {
  const { url } = await startTestBank(t);
  const relay = (address: string, headers: object = {}) =>
    fetch(`${url}/relay`, { method: 'POST', body: JSON.stringify({ url: address, method: 'GET', headers }) });
  const read = async (response: Promise<Response>) => JSON.parse(await (await response).text());

  for (const address of [
    `${url}/practice/api/inbox`,
    `${url}/am/../practice/api/inbox`,
    'http://example.com/keycloak/auth',
  ]) {
    assert.equal((await relay(address)).status, 403, address);
  }

  const query = new URLSearchParams({
    client_id: 'kiv-mobile',
    redirect_uri: `${url}/callback`,
    response_type: 'code',
    code_challenge: 'c',
    code_challenge_method: 'S256',
    acr_values: 'acr1',
    'korvel-auth-journey': 'RebindingNewDevice',
  });
  const started = await read(
    relay(`${url}/keycloak/auth?${query}`, { hkid: CAST.ada.idCardNumber, daon_device_id: deviceId }),
  );
  const choose = async (cookie: string) =>
    (
      await read(
        relay(`${url}/keycloak${JSON.parse(started.text).actionUri}`, { cookie, chooseAuthenticationFactor: 'ADoS' }),
      )
    ).status;
  assert.deepEqual(
    [await choose('AUTH_SESSION_ID=other'), await choose(started.setCookies[0].split(';')[0])],
    [400, 200],
  );
});

test('the history is the customer’s own, newest first, and its pages join up under a filter', async (t) => {
  const { as } = await startTestBank(t);
  const query = `query ($after: String, $filter: AuthenticationEventFilter) {
    page: authenticationEvents(first: 4, after: $after, filter: $filter) { items { eventTimestamp status } nextCursor }
  }`;
  const filter = { statuses: ['FAILED'] };
  const first = (await as('ada').read(query, { filter })).page;
  const second = (await as('ada').read(query, { filter, after: first.nextCursor })).page;
  const times = [...first.items, ...second.items].map(({ eventTimestamp }) => eventTimestamp);

  assert.deepEqual([new Set(times).size, second.nextCursor], [6, null]);
  assert.deepEqual(times, times.toSorted().toReversed());
  assert.deepEqual((await as('ben').read(query)).page.items, []);
});
