import type { Wording } from '../content/DomainContent.ts';
import { type Customer, formatPhoneNumber, hasShownIdentity } from '../customer/customer.ts';
import type { Bank } from '../frame/bank.ts';
import { addMonths, later, MINUTE } from '../frame/time.ts';
import { answerChallenge, type Challenge, checkSingleShot, newChallenge } from './challenges.ts';
import { type Claimant, findCustomer, identify, notBound } from './claimants.ts';
import {
  bindDevice,
  credentialsOf,
  findDeviceOwner,
  type Key,
  MAX_TRIES,
  setPasscode,
  triesElsewhere,
} from './credentials.ts';
import { Aaid, BIOMETRIC_AAIDS } from './fido.ts';
import { type AuthenticationEvent, recordEvent } from './history.ts';
import type { AuthorizationRequest } from './oauth.ts';
import { CODE_LIFETIME, checkCode, secondsLeftOfFreshCode, sendCode, videoCodeKey } from './oneTimeCodes.ts';
import { badRequest, Refusal, RefusalCode } from './Refusal.ts';
import { type Expiring, isLive, keep, newRecord, removeWhere } from './records.ts';
import { NEW_PASSCODE_DEED, STEP_UP_FACTORS, type StepUpRequest, tellOfDeed } from './stepUp.ts';
import { endSessions, type Level, type Proof } from './tokens.ts';

/** The passcode, a selfie, a code by SMS, a code from a video call. */
export type Factor = 'ADoS' | 'ADoSFace' | 'SmsOtp' | 'CsVideo';
type Check = Factor | 'device' | 'biometric';

export type Purpose =
  'enrolment' | 'silentLogin' | 'biometricLogin' | 'passcodeLogin' | 'rebinding' | 'forgotPasscode' | 'stepUp';

type Step =
  | { readonly kind: 'device' | 'biometric' | 'choice' | 'done' }
  | { readonly kind: 'code'; readonly factor: 'SmsOtp' | 'CsVideo' }
  | { readonly kind: 'challenge'; readonly challenge: Challenge };

/** The rules of every journey stand in this file. The two back ends only translate. */
export interface Journey extends Expiring {
  readonly purpose: Purpose;
  readonly customerId: string;
  readonly deviceId: string | null;
  readonly ipAddress: string | null;
  readonly stepUp?: { readonly loginId: string; readonly request?: StepUpRequest };
  step: Step;
  /** Open to choice, also while one of them is under way. */
  offered: Factor[];
  readonly passed: Check[];
  /** These take effect only when the journey is finished. */
  readonly keys: Record<string, Key>;
  newPasscodeHash?: string;
  spentSmsCode?: string;
  /** The phone has signed in this very journey, as opposed to being vouched for. */
  isSignedByDevice?: boolean;
  /** Keycloak takes the authorization request at the start of a journey, ForgeRock after its end. */
  keycloak?: { readonly request: AuthorizationRequest; readonly cookie: string };
}

const LIFETIME = 30 * MINUTE;
export const ELDERLY_AGE = 65;
const MAX_FAILED_LOGINS_A_MINUTE = 10;
const MAX_UNPROVED_JOURNEYS = 50;

const OUTCOME: Record<Purpose, { level: Level | null; eventType?: AuthenticationEvent['eventType'] }> = {
  enrolment: { level: 'acr0', eventType: 'DEVICE_BINDING' },
  silentLogin: { level: 'acr0' },
  biometricLogin: { level: 'acr1', eventType: 'LOGIN' },
  passcodeLogin: { level: 'acr1', eventType: 'LOGIN' },
  rebinding: { level: 'acr1', eventType: 'DEVICE_BINDING' },
  forgotPasscode: { level: null, eventType: 'PASSCODE_RESET' },
  stepUp: { level: 'acr2', eventType: 'STEP_UP' },
};

const NEW_PHONE_DEED: Wording = { en: 'Use your account on a new phone', zh: '在新手機使用你的戶口' };

const METHOD = {
  ADoS: 'PASSCODE',
  ADoSFace: 'SELFIE',
  SmsOtp: 'SMS',
  CsVideo: 'VIDEO_CALL',
  biometric: 'BIOMETRICS',
} as const;

const journeyGone = (purpose: Purpose | undefined, message: string) =>
  new Refusal(purpose === 'stepUp' ? RefusalCode.stepUpExpired : RefusalCode.journeyGone, message);
/** An app that has missed a reply answers a step that is over, and can only start again. */
const outOfTurn = ({ purpose }: Journey) => journeyGone(purpose, 'The journey does not ask for this now.');

function customerOf(bank: Bank, { customerId }: Journey): Customer {
  const customer = findCustomer(bank, customerId);
  if (!customer) throw notBound();
  return customer;
}

/**
 * An elderly customer, or a dormant one, must be seen by an agent before a new phone is bound. Whoever has only named
 * them does not hear of it.
 */
export function needsExtraVideoCall(bank: Bank, journey: Journey): boolean {
  const { dateOfBirth, personalDetailsConfirmations } = customerOf(bank, journey);
  const isElderly = addMonths(dateOfBirth, 12 * ELDERLY_AGE) <= bank.clock.today();
  const isDormant = personalDetailsConfirmations.some(
    ({ source, confirmedAt }) => source === 'DORMANCY' && !confirmedAt,
  );
  return journey.purpose === 'rebinding' && journey.passed.length > 0 && (isElderly || isDormant);
}

/** A number that was found invalid may be somebody else's by now. */
const smsNumberOf = ({ phoneNumber, phoneNumberInvalid }: Customer) => (phoneNumberInvalid ? null : phoneNumber);

/** A binding proves no phone before it takes a passcode or a selfie. */
const triesOf = (bank: Bank, { purpose, customerId, deviceId }: Journey) =>
  purpose === 'rebinding' ? triesElsewhere(bank, customerId, deviceId ?? '') : credentialsOf(bank, customerId);

function canUse(bank: Bank, journey: Journey, factor: Factor): boolean {
  const { passcodeHash, device } = credentialsOf(bank, journey.customerId);
  switch (factor) {
    case 'ADoS':
      return passcodeHash !== null;
    case 'ADoSFace':
      // A step-up takes the selfie only from a phone on which it has been set up.
      return (
        hasShownIdentity(customerOf(bank, journey)) &&
        triesOf(bank, journey).wrongSelfies < MAX_TRIES &&
        (journey.purpose !== 'stepUp' || Boolean(device?.keys[Aaid.selfie]))
      );
    case 'SmsOtp':
      return smsNumberOf(customerOf(bank, journey)) !== null;
    case 'CsVideo':
      return true;
  }
}

/** A step, or the factors to choose from. */
type Next = Step | readonly Factor[];

const DONE: Step = { kind: 'done' };
const challenge = (...args: Parameters<typeof newChallenge>): Step => ({
  kind: 'challenge',
  challenge: newChallenge(...args),
});

/** Two factors, for some a video call as well, and then the phone's own keys. */
function nextOfBinding(bank: Bank, journey: Journey): Next {
  const { passed, keys } = journey;
  if (passed.length === 0) {
    return credentialsOf(bank, journey.customerId).passcodeHash ? ['ADoS', 'ADoSFace', 'CsVideo'] : ['CsVideo'];
  }
  if (!passed.includes('CsVideo')) {
    if (passed.length === 1) return passed.includes('ADoSFace') ? ['SmsOtp'] : ['SmsOtp', 'ADoSFace'];
    if (needsExtraVideoCall(bank, journey)) return { kind: 'code', factor: 'CsVideo' };
  }
  if (!keys[Aaid.silent]) return challenge('Reg', 'deviceKey');
  return keys[Aaid.passcode] ? DONE : challenge('Reg', 'newPasscode');
}

/** The phone proves itself first, and then its customer does. */
function nextOnBoundPhone({ purpose, passed, newPasscodeHash, stepUp }: Journey): Next {
  if (!passed.includes('device')) return { kind: 'device' };
  const isCustomerProved = passed.some((check) => check !== 'device');
  if (purpose === 'forgotPasscode') {
    if (!isCustomerProved) return ['ADoSFace', 'CsVideo'];
    return newPasscodeHash ? DONE : challenge('Auth', 'newPasscode');
  }
  if (purpose === 'silentLogin' || isCustomerProved) return DONE;
  if (purpose === 'stepUp') return stepUp?.request?.allowedAuthFactors ?? STEP_UP_FACTORS;
  return purpose === 'biometricLogin' ? { kind: 'biometric' } : challenge('Auth', 'passcode');
}

function whatFollows(bank: Bank, journey: Journey): Next {
  if (journey.purpose === 'enrolment') return journey.keys[Aaid.silent] ? DONE : challenge('Reg', 'deviceKey');
  return journey.purpose === 'rebinding' ? nextOfBinding(bank, journey) : nextOnBoundPhone(journey);
}

function advance(bank: Bank, journey: Journey, passed?: Check): void {
  if (passed) journey.passed.push(passed);
  const next = whatFollows(bank, journey);
  journey.offered = 'kind' in next ? [] : next.filter((factor) => canUse(bank, journey, factor));
  journey.step = 'kind' in next ? next : { kind: 'choice' };
}

function record(bank: Bank, journey: Journey, status: AuthenticationEvent['status'], checks: readonly Check[]): void {
  const { eventType } = OUTCOME[journey.purpose];
  const methods = checks.filter((check) => check !== 'device').map((check) => METHOD[check]);
  if (eventType)
    recordEvent(bank, { customerId: journey.customerId, ipAddress: journey.ipAddress, eventType, status, methods });
}

/** A check that is refused goes into the customer's history. */
function attempt<T>(bank: Bank, journey: Journey, check: Check | undefined, run: () => T): T {
  try {
    return run();
  } catch (error) {
    if (check) record(bank, journey, 'FAILED', [check]);
    throw error;
  }
}

/** Only the bound phone gets far enough to fail a login, so a stranger cannot hold the customer back. */
function throttleLogins(bank: Bank, customerId: string): void {
  const since = later(bank.clock.now(), -MINUTE);
  const failures = bank.state.identity.history.filter(
    (event) =>
      event.customerId === customerId &&
      event.eventType === 'LOGIN' &&
      event.status === 'FAILED' &&
      event.eventTimestamp > since,
  );
  if (failures.length >= MAX_FAILED_LOGINS_A_MINUTE)
    throw new Refusal(RefusalCode.loginsHeldBack, 'Too many logins have failed within a minute.');
}

/** A name is enough to begin a journey, so those in which nothing has been proved make way, the oldest first. */
function makeRoom(bank: Bank, { customerId, purpose }: Journey): void {
  const { journeys } = bank.state.identity;
  const unproved = journeys.filter(
    (other) => other.customerId === customerId && other.purpose === purpose && other.passed.length === 0,
  );
  const superfluous = new Set(unproved.slice(0, -MAX_UNPROVED_JOURNEYS));
  if (superfluous.size > 0) removeWhere(journeys, (other) => superfluous.has(other));
}

export function startJourney(bank: Bank, purpose: Purpose, claimant: Claimant): Journey {
  const journey: Journey = {
    ...newRecord(bank, LIFETIME),
    ...identify(bank, purpose, claimant),
    purpose,
    ipAddress: claimant.ipAddress || null,
    step: { kind: 'device' },
    offered: [],
    passed: [],
    keys: {},
  };
  if (OUTCOME[purpose].eventType === 'LOGIN') throttleLogins(bank, journey.customerId);
  advance(bank, journey);
  keep(bank, bank.state.identity.journeys, journey);
  makeRoom(bank, journey);
  return journey;
}

export function resumeJourney(bank: Bank, id: unknown): Journey {
  const journey = bank.state.identity.journeys.find((candidate) => candidate.id === id);
  if (!journey || !isLive(bank, journey)) throw journeyGone(journey?.purpose, 'The journey has expired.');
  const startedBound = journey.purpose !== 'rebinding' && journey.purpose !== 'enrolment' && journey.deviceId;
  if (startedBound && findDeviceOwner(bank, journey.deviceId) !== journey.customerId) throw notBound();
  return journey;
}

/** What a video call is about lasts as long as the call, and then long enough to enter the agent's code. */
export function keepForCall(bank: Bank, { customerId, resourceId }: { customerId: string; resourceId: string }): void {
  const { journeys, stepUpRequests } = bank.state.identity;
  const until = later(bank.clock.now(), CODE_LIFETIME);
  const held = [
    ...journeys.filter(
      (journey) =>
        journey.customerId === customerId && (journey.stepUp?.request?.id ?? journey.deviceId) === resourceId,
    ),
    ...stepUpRequests.filter(({ id }) => id === resourceId),
  ];
  for (const record of held) if (isLive(bank, record) && record.expiresAt < until) record.expiresAt = until;
}

export function proveDevice(bank: Bank, journey: Journey, message: string): void {
  if (journey.step.kind !== 'device') throw outOfTurn(journey);
  checkSingleShot(credentialsOf(bank, journey.customerId), [Aaid.silent], message);
  journey.isSignedByDevice = true;
  advance(bank, journey, 'device');
}

/** For a back end that has its own evidence of the phone, such as the session of an earlier journey. */
export const vouchForDevice = (bank: Bank, journey: Journey) => advance(bank, journey, 'device');

/** For a journey that starts anew without a signature: the phone must have signed in one that still runs. */
export function vouchForRestart(bank: Bank, journey: Journey): void {
  const hasSigned = bank.state.identity.journeys.some(
    (other) =>
      other.isSignedByDevice &&
      other.purpose === journey.purpose &&
      other.customerId === journey.customerId &&
      isLive(bank, other),
  );
  if (!hasSigned) throw journeyGone(journey.purpose, 'The phone has not proved itself.');
  vouchForDevice(bank, journey);
}

export function proveBiometric(bank: Bank, journey: Journey, message: string): void {
  if (journey.step.kind !== 'biometric') throw outOfTurn(journey);
  attempt(bank, journey, 'biometric', () =>
    checkSingleShot(credentialsOf(bank, journey.customerId), BIOMETRIC_AAIDS, message),
  );
  advance(bank, journey, 'biometric');
}

/** Names the number, since a code that went to an earlier one proves nothing. */
function smsCodeKey(bank: Bank, journey: Journey): string {
  const number = smsNumberOf(customerOf(bank, journey));
  return [journey.purpose, journey.customerId, number && formatPhoneNumber(number)].join(':');
}

/**
 * A binding's code is the phone's, and a step-up's confirms one deed, so that both still count after the customer has
 * had to start again.
 */
const smsCodeResource = ({ purpose, deviceId, stepUp, id }: Journey) =>
  (purpose === 'rebinding' ? deviceId : stepUp?.request?.digest) || id;

/** Of the code that the journey has sent, or found on its way. */
export const secondsUntilResend = (bank: Bank, journey: Journey) =>
  secondsLeftOfFreshCode(bank, smsCodeKey(bank, journey), smsCodeResource(journey));

function sendSmsCode(bank: Bank, journey: Journey): void {
  if (journey.stepUp?.request?.hasScamWarning)
    throw new Refusal(RefusalCode.scamWarning, 'The payee is under a scam warning.');
  const customer = customerOf(bank, journey);
  const number = smsNumberOf(customer);
  if (!number) throw new Refusal(RefusalCode.noFactor, 'No valid phone number is on record.');
  const to = formatPhoneNumber(number);
  if (journey.step.kind === 'choice' && secondsUntilResend(bank, journey) > 0) return;
  const [key, resourceId] = [smsCodeKey(bank, journey), smsCodeResource(journey)];
  // The only journey beside a step-up that sends a code is a binding.
  const purpose = journey.stepUp?.request?.summary ?? (journey.purpose === 'rebinding' ? NEW_PHONE_DEED : undefined);
  sendCode(bank, { key, channel: 'sms', to, customer, resourceId, purpose });
}

/** Choosing the SMS code again sends another. A phone that is being bound registers its keys as it goes. */
export function chooseFactor(
  bank: Bank,
  journey: Journey,
  choice: unknown,
  op: Challenge['op'] = journey.purpose === 'rebinding' ? 'Reg' : 'Auth',
): void {
  if (journey.offered.length === 0 && journey.step.kind !== 'choice') throw outOfTurn(journey);
  const factor = journey.offered.find((offered) => offered === choice);
  if (!factor) throw new Refusal(RefusalCode.noFactor, 'This factor is not on offer.');
  if (factor === 'SmsOtp') sendSmsCode(bank, journey);
  journey.step =
    factor === 'SmsOtp' || factor === 'CsVideo'
      ? { kind: 'code', factor }
      : { kind: 'challenge', challenge: newChallenge(op, factor === 'ADoS' ? 'passcode' : 'selfie') };
}

export function answerCode(bank: Bank, journey: Journey, code: string, resourceId: string): void {
  if (journey.step.kind !== 'code') throw outOfTurn(journey);
  const { factor } = journey.step;
  // An agent's code may follow the SMS code. That step answered once more is no try at the agent's.
  if (journey.spentSmsCode && (code === journey.spentSmsCode || !resourceId)) throw outOfTurn(journey);
  attempt(bank, journey, factor, () => {
    if (factor === 'SmsOtp') return checkCode(bank, smsCodeKey(bank, journey), code, smsCodeResource(journey));
    const ownResourceId = journey.purpose === 'stepUp' ? (journey.stepUp?.request?.id ?? '') : journey.deviceId;
    if (resourceId !== ownResourceId) throw badRequest('The code is given for something else than this journey.');
    return checkCode(bank, videoCodeKey(journey.customerId), code, resourceId);
  });
  if (factor === 'SmsOtp') journey.spentSmsCode = code;
  advance(bank, journey, factor);
}

export function answerFido(bank: Bank, journey: Journey, message: string) {
  if (journey.step.kind !== 'challenge') throw outOfTurn(journey);
  const { challenge } = journey.step;
  const credentials = credentialsOf(bank, journey.customerId);
  const factor = challenge.task === 'passcode' ? 'ADoS' : challenge.task === 'selfie' ? 'ADoSFace' : undefined;
  const answer = attempt(bank, journey, factor, () =>
    answerChallenge(credentials, journey.deviceId, challenge, message, triesOf(bank, journey)),
  );
  if (!answer.isComplete) return answer;

  if (challenge.op === 'Reg') {
    // A bound phone holds its new selfie key from now on, whether or not the journey is finished.
    const isBound = journey.purpose === 'forgotPasscode';
    const keys = isBound ? credentials.device?.keys : journey.keys;
    if (keys) keys[answer.aaid] = answer.key;
    if (isBound) {
      const { customerId, ipAddress } = journey;
      recordEvent(bank, { customerId, ipAddress, eventType: 'SELFIE_SETUP', status: 'SUCCESS', methods: ['SELFIE'] });
    }
  }
  // A login's message may ask for a new passcode too. Of that the customer would never hear.
  if (challenge.task === 'newPasscode') journey.newPasscodeHash = challenge.capture?.newPasscodeHash;
  advance(bank, journey, factor);
  return answer;
}

/** Carries out what the journey has earned, once. Null for a journey that logs nobody in. */
export function finishJourney(bank: Bank, journey: Journey): Proof | null {
  const { purpose, customerId, deviceId, keys, newPasscodeHash, stepUp } = journey;
  if (journey.step.kind !== 'done') throw outOfTurn(journey);
  removeWhere(bank.state.identity.journeys, (other) => other === journey);

  if (purpose === 'enrolment') identify(bank, purpose, journey);
  if (deviceId && keys[Aaid.silent]) bindDevice(bank, customerId, { id: deviceId, keys });
  const credentials = credentialsOf(bank, customerId);
  const isPasscodeReset =
    purpose === 'forgotPasscode' || (newPasscodeHash !== undefined && newPasscodeHash !== credentials.passcodeHash);
  if (newPasscodeHash) {
    setPasscode(credentials, newPasscodeHash);
    endSessions(bank, customerId);
  }
  record(bank, journey, 'SUCCESS', journey.passed);
  // What opens the account to whoever did it, so the customer hears of it.
  if (purpose === 'rebinding') tellOfDeed(bank, customerOf(bank, journey), NEW_PHONE_DEED);
  if (isPasscodeReset) tellOfDeed(bank, customerOf(bank, journey), NEW_PASSCODE_DEED);

  const { level } = OUTCOME[purpose];
  return level && { customerId, level, deviceId, stepUpRequestId: stepUp?.request?.id, parentLoginId: stepUp?.loginId };
}
