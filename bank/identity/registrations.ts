import { createUploadForm, type FileInput, findUpload } from '../base/uploads.ts';
import { currentCustomer } from '../customer/customer.ts';
import { forbidden, invalidInput } from '../frame/BankError.ts';
import type { Context, Source } from '../frame/domain.ts';
import { MINUTE } from '../frame/time.ts';
import { answerChallenge, newChallenge } from './challenges.ts';
import { credentialsOf, setPasscode } from './credentials.ts';
import { requestOf } from './fido.ts';
import { recordEvent } from './history.ts';
import { Refusal, type Verdict } from './Refusal.ts';
import { findLive, keep, newRecord, removeWhere } from './records.ts';
import type { Registration } from './state.ts';

type Kind = 'biometricKey' | 'selfie' | 'newPasscode' | 'passcode';

interface CompletionInput {
  fidoRegistrationChallengeId: string;
  fidoRegistrationResponse: string;
}

const LIFETIME = 10 * MINUTE;
const PENDING_POLLS = 1;
const MAX_CAPTURE_SIZE = 64 * 1024;

const toFidoResponse = ({ response, code }: Verdict) => ({
  fidoRegistrationResponse: response,
  fidoResponseCode: code,
});

export function boundPhone(context: Context) {
  const customerId = currentCustomer(context).id;
  const credentials = credentialsOf(context.bank, customerId);
  const { device } = credentials;
  if (!device || device.id !== context.session?.deviceId) throw forbidden('phone');
  return { customerId, credentials, device };
}

export function ownRegistration(context: Context, id: string, kind: Kind): Registration {
  const registration = findLive(context.bank, context.bank.state.identity.registrations, id);
  if (registration?.customerId !== currentCustomer(context).id || registration.challenge.task !== kind)
    throw forbidden('registration');
  return registration;
}

export function createRegistration(context: Context, kind: Kind) {
  const { bank } = context;
  const { customerId } = boundPhone(context);
  const challenge = newChallenge(kind === 'passcode' ? 'Auth' : 'Reg', kind);
  const { id } = keep(bank, bank.state.identity.registrations, { ...newRecord(bank, LIFETIME), customerId, challenge });
  return { fidoRegistrationChallengeId: id, fidoRegistrationRequest: requestOf(challenge) };
}

export function createSelfieUploadForm(context: Context, registrationId: string, file: FileInput) {
  const registration = ownRegistration(context, registrationId, 'selfie');
  if (file.fileSize > MAX_CAPTURE_SIZE) throw invalidInput('The file is too large for a capture.');
  const form = createUploadForm(context, file, { keepsText: true });
  registration.upload = { id: form.uploadId, polls: 0 };
  return form;
}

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
  upload.polls += 1;
  if (upload.polls <= PENDING_POLLS) return { uploadStatus: 'PROCESSING' };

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
  const answer = answerChallenge(credentials, device.id, registration.challenge, input.fidoRegistrationResponse);
  if (!answer.isComplete) throw invalidInput('This is not the authenticator’s closing message.');

  removeWhere(bank.state.identity.registrations, (other) => other === registration);
  device.keys[answer.aaid] = answer.key;
  const eventType = kind === 'selfie' ? 'SELFIE_SETUP' : 'BIOMETRIC_SETUP';
  recordEvent(bank, {
    customerId,
    eventType,
    status: 'SUCCESS',
    methods: [kind === 'selfie' ? 'SELFIE' : 'BIOMETRICS'],
    ipAddress: null,
  });
  return toFidoResponse(answer.verdict);
}
