/*
 * Changes the passcode of a logged-in customer on the bound phone, in three mutations. The first
 * opens a registration of kind 'passcode', the second answers its challenge with the phone's
 * messages, and the third sets the new passcode's hash. The registration's id runs through all
 * three, and its challenge holds what has been captured between the calls. The hash is set only in
 * the third call, so a change that is given up earlier leaves the old passcode in force.
 */
import { currentCustomer } from '../../customer/customer.ts';
import { invalidInput } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import type { Context, Domain } from '../../frame/domain.ts';
import type { PasscodeChangeInput } from '../../frame/schema.generated.ts';
import { answerChallenge } from '../challenges.ts';
import { forceLogout, MAX_TRIES, setPasscode } from '../credentials.ts';
import { FidoCode } from '../fido.ts';
import { recordEvent } from '../history.ts';
import { Refusal } from '../Refusal.ts';
import { boundPhone, createRegistration, ownRegistration } from '../registrations.ts';
import { NEW_PASSCODE_DEED, tellOfDeed } from '../stepUp.ts';
import { endOtherSessions } from '../tokens.ts';

declare module '../state.ts' {
  interface Registration {
    isCompleted?: boolean;
  }
}

function verify(context: Context, { challengeId, message }: PasscodeChangeInput) {
  const { customerId, credentials, device } = boundPhone(context);
  const { challenge } = ownRegistration(context, challengeId, 'passcode');
  // Taken before the message is answered, so that the catch can tell a lock that this message
  // brought about from one that was there already.
  const wasLocked = credentials.wrongPasscodes >= MAX_TRIES;
  try {
    return answerChallenge(credentials, device.id, challenge, message).verdict;
  } catch (error) {
    if (!(error instanceof Refusal && error.details.verdict)) throw error;
    const { verdict } = error.details;
    // Other verdicts go back as data too, but they are no wrong passcode, so they leave no FAILED
    // event.
    if (verdict.code !== FidoCode.wrongPasscode && verdict.code !== FidoCode.passcodeLocked) return verdict;

    if (!wasLocked) recordChange(context.bank, customerId, 'FAILED');
    // A passcode that was locked before is not even looked at, so it may be the right one. The phone stays linked: there
    // a selfie resets the passcode, while a new link can take a video call.
    if (verdict.code === FidoCode.passcodeLocked && !wasLocked) forceLogout(context.bank, customerId);
    return { ...verdict, triesLeft: MAX_TRIES - credentials.wrongPasscodes };
  }
}

function complete(context: Context, { challengeId, message }: PasscodeChangeInput): boolean {
  const { customerId, credentials, device } = boundPhone(context);
  const change = ownRegistration(context, challengeId, 'passcode');
  // A repeat after a lost answer ends here, without a second event or a second message to the
  // customer.
  if (change.isCompleted) return true;

  // The hash is read before the message is answered, so an earlier call to verify must have
  // captured the new passcode. While the capture has no such hash, the check below fails without
  // passing the message on.
  const passcodeHash = change.challenge.capture?.newPasscodeHash;
  if (!passcodeHash || !answerChallenge(credentials, device.id, change.challenge, message).isComplete) {
    throw invalidInput('No new passcode has passed for this message.');
  }
  setPasscode(credentials, passcodeHash);
  endOtherSessions(context.bank, customerId, context.session);
  change.isCompleted = true;
  recordChange(context.bank, customerId, 'SUCCESS');
  tellOfDeed(context.bank, currentCustomer(context), NEW_PASSCODE_DEED);
  return true;
}

const recordChange = (bank: Bank, customerId: string, status: 'SUCCESS' | 'FAILED') =>
  recordEvent(bank, { customerId, eventType: 'PASSCODE_RESET', status, methods: ['PASSCODE'], ipAddress: null });

export const passcodeChange: Domain = {
  name: 'passcodeChange',
  schema: new URL('./schema.graphql', import.meta.url),
  resolvers: {
    Mutation: {
      createPasscodeChange(_, __, context) {
        const created = createRegistration(context, 'passcode');
        return { challengeId: created.fidoRegistrationChallengeId, request: created.fidoRegistrationRequest };
      },
      verifyPasscodeChange: (_, { input }, context) => verify(context, input),
      completePasscodeChange: (_, { input }, context) => complete(context, input),
    },
  },
};
