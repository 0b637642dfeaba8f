/*
 * Adds a biometric key, a selfie or a first passcode to the phone that a customer has bound, and
 * opens the registrations with which a passcode is changed. A registration stores a challenge
 * under a fresh id, and later calls find it by id, customer and kind. The phone's messages are
 * answered against that challenge, which keeps what they have proved until a closing message puts
 * the key on the device. A passcode that was proved in one registration can also allow a biometric
 * one, and is used up by it.
 */
import { createUploadForm, type FileInput, findUpload } from '../base/uploads.ts';
import type { Wording } from '../content/DomainContent.ts';
import { currentCustomer } from '../customer/customer.ts';
import { forbidden, invalidInput } from '../frame/BankError.ts';
import type { Context, Source } from '../frame/domain.ts';
import { later, MINUTE } from '../frame/time.ts';
import { answerChallenge, newChallenge } from './challenges.ts';
import { credentialsOf, setPasscode } from './credentials.ts';
import { requestOf } from './fido.ts';
import { recordEvent } from './history.ts';
import { Refusal, type Verdict } from './Refusal.ts';
import { findLive, isLive, keep, newRecord, removeWhere } from './records.ts';
import type { Registration } from './state.ts';
import { tellOfDeed } from './stepUp.ts';

/**
 * The kind is stored as the challenge's task, and ownRegistration compares it, so an id that was
 * opened for one purpose is refused for another.
 */
type Kind = 'biometricKey' | 'selfie' | 'newPasscode' | 'passcode';

interface CompletionInput {
  fidoRegistrationChallengeId: string;
  fidoRegistrationResponse: string;
}

/**
 * Also the time for which needsPasscode treats a phone as newly bound.
 */
const LIFETIME = 10 * MINUTE;

const BIOMETRICS_DEED: Wording = { en: 'Log in with a face or fingerprint', zh: '以面容或指紋登入' };
/**
 * With 1, the first poll that finds the file is told PROCESSING, and the second gets the verdict.
 */
const PENDING_POLLS = 1;
const MAX_CAPTURE_SIZE = 64 * 1024;

const toFidoResponse = ({ response, code }: Verdict) => ({
  fidoRegistrationResponse: response,
  fidoResponseCode: code,
});

/**
 * Admits only a session that belongs to the phone bound now. A session from a phone that has since
 * been replaced fails, and so does a customer without a phone.
 */
export function boundPhone(context: Context) {
  const customerId = currentCustomer(context).id;
  const credentials = credentialsOf(context.bank, customerId);
  const { device } = credentials;
  if (!device || device.id !== context.session?.deviceId) throw forbidden('phone');
  return { customerId, credentials, device };
}

export function ownRegistration(context: Context, id: string, kind: Kind): Registration {
  const registration = findLive(context.bank, context.bank.state.identity.registrations, id);
  // An unknown or expired id leaves registration undefined, which differs from any customer's id.
  // Such ids, another customer's and those of another kind thus all meet the same refusal.
  if (registration?.customerId !== currentCustomer(context).id || registration.challenge.task !== kind)
    throw forbidden('registration');
  return registration;
}

export function createRegistration(context: Context, kind: Kind) {
  const { bank } = context;
  const { customerId } = boundPhone(context);
  // A passcode change asks the phone for an authentication, and the other kinds ask for a new
  // registration.
  const challenge = newChallenge(kind === 'passcode' ? 'Auth' : 'Reg', kind);
  const { id } = keep(bank, bank.state.identity.registrations, { ...newRecord(bank, LIFETIME), customerId, challenge });
  return { fidoRegistrationChallengeId: id, fidoRegistrationRequest: requestOf(challenge) };
}

/**
 * Whoever's face or finger the phone knows can log in afterwards, so an open phone isn't enough. A phone that has just
 * been bound, or an applicant's, has proved its customer already, and the customer has been told of it.
 */
function needsPasscode(context: Context): boolean {
  const { device } = boundPhone(context);
  // A phone bound at 12:00 is new until just before 12:10. One without boundAt is never new.
  const isNew = device.boundAt !== undefined && device.boundAt > later(context.bank.clock.now(), -LIFETIME);
  return currentCustomer(context).extendedStatus === 'ACTIVE' && !isNew;
}

/** The latest passcode that this customer has entered rightly, while it counts, but not to change it. */
const findProvedPasscode = ({ bank }: Context, customerId: string) =>
  bank.state.identity.registrations.find(
    (held) =>
      held.customerId === customerId &&
      held.challenge.task === 'passcode' &&
      held.challenge.capture &&
      !held.challenge.capture.newPasscodeHash &&
      isLive(bank, held),
  );

export function createBiometricRegistration(context: Context) {
  // Checked here so that the phone is refused early, and again on completion, because both the
  // proof and the phone's newness can run out in between.
  if (needsPasscode(context) && !findProvedPasscode(context, currentCustomer(context).id)) throw forbidden('passcode');
  return createRegistration(context, 'biometricKey');
}

export function completeBiometricRegistration(context: Context, input: CompletionInput) {
  const { bank } = context;
  const { customerId } = boundPhone(context);
  const { answer } = ownRegistration(context, input.fidoRegistrationChallengeId, 'biometricKey');
  // Must come before the passcode check: the first completion has removed the proof, so a repeat
  // would be refused although its key is in place.
  if (answer) return answer;

  const proved = findProvedPasscode(context, customerId);
  // A phone bound nine minutes before the registration was opened needed no passcode then, but
  // does if it completes two minutes later.
  if (!proved && needsPasscode(context)) throw forbidden('passcode');
  const response = completeRegistration(context, input, 'biometricKey');
  if (proved) {
    // Done only after completeRegistration has returned, since that throws on any message but the
    // closing one, and the proof must outlast such a try. One proof allows one biometric key.
    removeWhere(bank.state.identity.registrations, (held) => held === proved);
    tellOfDeed(bank, currentCustomer(context), BIOMETRICS_DEED);
  }
  return response;
}

export function createSelfieUploadForm(context: Context, registrationId: string, file: FileInput) {
  const registration = ownRegistration(context, registrationId, 'selfie');
  // A file of exactly 65,536 bytes still passes.
  if (file.fileSize > MAX_CAPTURE_SIZE) throw invalidInput('The file is too large for a capture.');
  const form = createUploadForm(context, file, { keepsText: true });
  // A new form replaces the earlier upload with its polls and verdict, and selfieUploadStatus then
  // refuses the earlier file's id.
  registration.upload = { id: form.uploadId, polls: 0 };
  return form;
}

/**
 * Turns a refusal that carries a verdict into that verdict, so that a rejected selfie reaches the
 * phone as an upload status and not as an error. Other errors pass through.
 */
function judgeCapture(context: Context, { challenge }: Registration, capture: string): Verdict {
  const { credentials, device } = boundPhone(context);
  try {
    return answerChallenge(credentials, device.id, challenge, capture).verdict;
  } catch (error) {
    if (error instanceof Refusal && error.details.verdict) return error.details.verdict;
    throw error;
  }
}

export function selfieUploadStatus(
  context: Context,
  registrationId: string,
  fileId: string,
): Source<'SelfieUploadStatus'> {
  const registration = ownRegistration(context, registrationId, 'selfie');
  const { upload } = registration;
  if (upload?.id !== fileId) throw forbidden('file');

  const capture = findUpload(context.bank, fileId)?.text;
  if (capture === undefined) return { uploadStatus: 'PENDING' };
  // Counted only once the file has arrived, so polls that were told PENDING don't shorten the
  // processing.
  upload.polls += 1;
  if (upload.polls <= PENDING_POLLS) return { uploadStatus: 'PROCESSING' };

  // The capture is judged once. Later polls read the stored verdict, so asking again doesn't put
  // the same selfie to the challenge a second time.
  upload.verdict ??= judgeCapture(context, registration, capture);
  return {
    uploadStatus: registration.challenge.capture ? 'PROCESSED' : 'FAILED',
    fidoResponse: toFidoResponse(upload.verdict),
  };
}

/** The phone alone may choose an applicant's first passcode, but never replace one. */
function phoneWithoutPasscode(context: Context) {
  const phone = boundPhone(context);
  const { passcodeHash, firstPasscodeLoginId } = phone.credentials;
  // Within the login that chose the first passcode, an applicant may choose again. A later login
  // finds a hash and another login's id, and is refused.
  const isOpen = passcodeHash === null || firstPasscodeLoginId === context.session?.loginId;
  if (currentCustomer(context).extendedStatus !== 'CREATED' || !isOpen) throw forbidden('passcode');
  return phone;
}

export function createPasscodeRegistration(context: Context) {
  phoneWithoutPasscode(context);
  return createRegistration(context, 'newPasscode');
}

/** Takes the sealed passcode first, and then the closing message, with which the passcode counts. */
export function answerPasscodeRegistration(context: Context, input: CompletionInput) {
  const { credentials, device } = phoneWithoutPasscode(context);
  const registration = ownRegistration(context, input.fidoRegistrationChallengeId, 'newPasscode');
  const { challenge } = registration;
  const answer = answerChallenge(credentials, device.id, challenge, input.fidoRegistrationResponse);
  if (answer.isComplete && challenge.capture?.newPasscodeHash) {
    // No answer is stored here, unlike for the other kinds: a repeat of the closing message no
    // longer finds its registration and is refused.
    removeWhere(context.bank.state.identity.registrations, (other) => other === registration);
    device.keys[answer.aaid] = answer.key;
    setPasscode(credentials, challenge.capture.newPasscodeHash);
    credentials.firstPasscodeLoginId = context.session?.loginId;
  }
  return toFidoResponse(answer.verdict);
}

export function completeRegistration(context: Context, input: CompletionInput, kind: Kind) {
  const { bank } = context;
  const { customerId, credentials, device } = boundPhone(context);
  const registration = ownRegistration(context, input.fidoRegistrationChallengeId, kind);
  if (registration.answer) return registration.answer;

  const answer = answerChallenge(credentials, device.id, registration.challenge, input.fidoRegistrationResponse);
  // Thrown before anything is stored, so the registration stays open for the right message.
  if (!answer.isComplete) throw invalidInput('This is not the authenticator’s closing message.');

  registration.answer = toFidoResponse(answer.verdict);
  // Keys are held by aaid, so registering the same authenticator again replaces its earlier key on
  // this phone.
  device.keys[answer.aaid] = answer.key;
  const eventType = kind === 'selfie' ? 'SELFIE_SETUP' : 'BIOMETRIC_SETUP';
  recordEvent(bank, {
    customerId,
    eventType,
    status: 'SUCCESS',
    methods: [kind === 'selfie' ? 'SELFIE' : 'BIOMETRICS'],
    ipAddress: null,
  });
  return registration.answer;
}
