import {
  type Credentials,
  hashPasscode,
  isAcceptablePasscode,
  isPasscodeOf,
  type Key,
  MAX_TRIES,
  type Tries,
} from './credentials.ts';
import {
  Aaid,
  type Assertion,
  BIOMETRIC_AAIDS,
  type FidoChallenge,
  FidoCode,
  newFidoChallenge,
  openPasscode,
  readAssertion,
  verdictOn,
} from './fido.ts';
import { Refusal, RefusalCode, type Verdict } from './Refusal.ts';

const AAIDS_OF_TASK = {
  deviceKey: [Aaid.silent],
  biometricKey: BIOMETRIC_AAIDS,
  passcode: [Aaid.passcode],
  newPasscode: [Aaid.passcode],
  selfie: [Aaid.selfie],
} satisfies Record<string, readonly string[]>;

type Task = keyof typeof AAIDS_OF_TASK;

export interface Challenge extends FidoChallenge {
  readonly task: Task;
  /** The passcode or selfie that has passed. The closing message must come from the same key. */
  capture?: { readonly publicKey: string; readonly newPasscodeHash?: string };
}

type Answer =
  | { readonly isComplete: false; readonly verdict: Verdict }
  | { readonly isComplete: true; readonly verdict: Verdict; readonly aaid: string; readonly key: Key };

const PASSCODE_RETRIES = 'com.daon.passcode.retriesRemaining';
const SELFIE_RETRIES = 'com.daon.user.retriesRemaining';

export const newChallenge = (op: Challenge['op'], task: Task): Challenge => ({ ...newFidoChallenge(op), task });

const refuse = (message: string, verdict: Verdict) => new Refusal(RefusalCode.authenticatorData, message, { verdict });

function checkPasscode(
  credentials: Credentials,
  tries: Tries,
  challenge: Challenge,
  { sealedPasscode }: Assertion,
): void {
  if (tries.wrongPasscodes < MAX_TRIES) {
    const isRight = isPasscodeOf(credentials, openPasscode(sealedPasscode, challenge));
    tries.wrongPasscodes = isRight ? 0 : tries.wrongPasscodes + 1;
    if (isRight) return;
  }
  const retries = MAX_TRIES - tries.wrongPasscodes;
  const verdict = verdictOn(challenge, retries > 0 ? FidoCode.wrongPasscode : FidoCode.passcodeLocked, {
    [PASSCODE_RETRIES]: retries,
  });
  if (retries > 0) throw refuse('The passcode is wrong.', verdict);
  throw new Refusal(RefusalCode.authenticatorBlocked, 'The passcode is locked.', { verdict });
}

function checkSelfie(credentials: Credentials, tries: Tries, challenge: Challenge, { selfieDigest }: Assertion): void {
  const shown = credentials.nextSelfie;
  credentials.nextSelfie = 'customer';
  if (tries.wrongSelfies < MAX_TRIES) {
    if (!selfieDigest || shown === 'darkness') {
      const retries = { [SELFIE_RETRIES]: MAX_TRIES - tries.wrongSelfies };
      throw refuse('No face can be made out.', verdictOn(challenge, FidoCode.tooDark, retries));
    }
    tries.wrongSelfies = shown === 'customer' ? 0 : tries.wrongSelfies + 1;
    if (shown === 'customer') return;
  }
  const retries = MAX_TRIES - tries.wrongSelfies;
  const code = retries > 0 ? FidoCode.faceMismatch : FidoCode.faceLocked;
  throw refuse('The face is not the customer’s.', verdictOn(challenge, code, { [SELFIE_RETRIES]: retries }));
}

/** One that stays as it was keeps its hash. */
function hashNewPasscode(credentials: Credentials, sealed: string, challenge: Challenge): string {
  const passcode = openPasscode(sealed, challenge);
  if (isAcceptablePasscode(passcode))
    return (isPasscodeOf(credentials, passcode) && credentials.passcodeHash) || hashPasscode(passcode);
  throw refuse('The passcode is too easy to guess.', verdictOn(challenge, FidoCode.passcodeTooSimple));
}

/** Gives the hash of the passcode that the capture asks to set, if any. */
function checkCapture(
  credentials: Credentials,
  tries: Tries,
  challenge: Challenge,
  assertion: Assertion,
): string | undefined {
  if (challenge.task === 'newPasscode') return hashNewPasscode(credentials, assertion.sealedPasscode, challenge);
  (challenge.task === 'passcode' ? checkPasscode : checkSelfie)(credentials, tries, challenge, assertion);
  const isChange = challenge.task === 'passcode' && assertion.sealedNewPasscode;
  return isChange ? hashNewPasscode(credentials, assertion.sealedNewPasscode, challenge) : undefined;
}

/** A passcode or a selfie takes two messages, the capture and then the closing one. The others take only the last. */
export function answerChallenge(
  credentials: Credentials,
  deviceId: string | null,
  challenge: Challenge,
  message: string,
  tries: Tries = credentials,
): Answer {
  const assertion = readAssertion(message);
  const { aaid, counter, stage } = assertion;
  const aaids: readonly string[] = AAIDS_OF_TASK[challenge.task];
  const unacceptable = (reason: string) => refuse(reason, verdictOn(challenge, FidoCode.unacceptable));
  if (assertion.nonce !== challenge.nonce || assertion.deviceId !== deviceId || !aaids.includes(aaid)) {
    throw unacceptable('The message does not answer this challenge.');
  }

  const boundKey = credentials.device?.id === deviceId ? credentials.device?.keys[aaid]?.publicKey : undefined;
  const publicKey = challenge.op === 'Reg' ? assertion.publicKey : boundKey;
  if (!publicKey || !assertion.isSignedBy(publicKey)) throw unacceptable('The signature is not the authenticator’s.');

  const verdict = verdictOn(challenge, FidoCode.accepted);
  const needsCapture = aaid === Aaid.passcode || aaid === Aaid.selfie;
  if (needsCapture && stage === 'capture') {
    delete challenge.capture;
    challenge.capture = { publicKey, newPasscodeHash: checkCapture(credentials, tries, challenge, assertion) };
    return { isComplete: false, verdict };
  }
  if (stage !== 'final' || (needsCapture && challenge.capture?.publicKey !== publicKey)) {
    throw unacceptable('No passcode or selfie has passed for this message.');
  }
  return { isComplete: true, verdict, aaid, key: { publicKey, counter } };
}

/** There is no challenge to bind this signature to, so its count must be higher than any before it. */
export function checkSingleShot({ device }: Credentials, aaids: readonly string[], message: string): void {
  const assertion = readAssertion(message);
  if (!device || (assertion.deviceId && assertion.deviceId !== device.id)) {
    throw new Refusal(RefusalCode.authenticatorBlocked, 'This phone is not bound to the customer.');
  }
  const key = aaids.includes(assertion.aaid) ? device.keys[assertion.aaid] : undefined;
  if (!key || assertion.stage !== 'singleShot' || !assertion.isSignedBy(key.publicKey)) {
    throw new Refusal(RefusalCode.authenticatorData, 'The signature is not the authenticator’s.');
  }
  if (assertion.counter <= key.counter)
    throw new Refusal(RefusalCode.authenticatorData, 'The signature was used before.');
  key.counter = assertion.counter;
}
