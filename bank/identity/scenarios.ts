/*
 * Offers named changes that put a customer's login into a certain state, such as locked, unbound
 * or without a passcode. The helpers all build entries of the group 'Session' and differ in what
 * apply does: run a given function, lock one kind of try, or overwrite some credentials. Each
 * change acts on the state of the bank that is passed in.
 */
import { CAST_PASSCODE } from '../customer/cast.ts';
import type { Scenario } from '../frame/domain.ts';
import {
  type Credentials,
  credentialsOf,
  forceLogout,
  hashPasscode,
  lockEverywhere,
  setPasscode,
  type Tries,
  unbindDevice,
} from './credentials.ts';
import { issueVideoCode } from './oneTimeCodes.ts';
import { RefusalCode } from './Refusal.ts';

const session = (name: string, description: string, apply: Scenario['apply']): Scenario => ({
  name,
  group: 'Session',
  description,
  apply,
});

/**
 * The kind names the counter of wrong tries, so passcodes and selfies are locked separately.
 */
const lock = (name: string, description: string, kind: keyof Tries) =>
  session(name, description, (bank, { id }) => lockEverywhere(bank, id, kind));

/**
 * Writes into the record that credentialsOf hands out, so fields that aren't named keep their
 * values.
 */
const change = (name: string, description: string, fields: Partial<Credentials>) =>
  session(name, description, (bank, { id }) => Object.assign(credentialsOf(bank, id), fields));

export const scenarios: Scenario[] = [
  session('video-code', 'The agent of a video call gives a one-time code.', (bank, customer) =>
    issueVideoCode(bank, customer),
  ),
  session('force-logout', 'The bank ends the session.', (bank, { id }) => forceLogout(bank, id)),
  session('unbind', 'The bank unbinds the phone.', (bank, { id }) =>
    unbindDevice(bank, id, RefusalCode.authenticatorBlocked),
  ),
  lock('passcode-locked', 'The passcode was wrong five times, on the phone and elsewhere.', 'wrongPasscodes'),
  session('passcode-restored', `The passcode is ${CAST_PASSCODE} again, and nothing is locked.`, (bank, { id }) =>
    setPasscode(credentialsOf(bank, id), hashPasscode(CAST_PASSCODE)),
  ),
  change('video-only', 'The passcode is withdrawn: only a video call binds a phone.', { passcodeHash: null }),
  session('new-applicant', 'The customer is an applicant again, without passcode or phone.', (bank, customer) => {
    // The status has to go back together with the passcode: phoneWithoutPasscode lets only a
    // customer with status CREATED choose a first one, once a phone is bound again.
    Object.assign(customer, { extendedStatus: 'CREATED', onboardedAt: null });
    Object.assign(credentialsOf(bank, customer.id), { passcodeHash: null, device: null });
  }),
  change('selfie-stranger', 'The next selfie shows somebody else.', { nextSelfie: 'stranger' }),
  change('selfie-dark', 'The next selfie is too dark.', { nextSelfie: 'darkness' }),
  lock('selfie-locked', 'Five selfies showed somebody else, on the phone and elsewhere.', 'wrongSelfies'),
];
