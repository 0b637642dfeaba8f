/*
 * Fills the identity part of a bank's state: a random token secret, empty lists, one passcode for
 * the whole cast, and a login history for two of its customers. The state is assigned first,
 * because the credentials and events are then written into it. Past events are recorded through
 * the usual recordEvent, with the clock set back for each.
 */
import { CAST, CAST_PASSCODE } from '../customer/cast.ts';
import type { Bank } from '../frame/bank.ts';
import { HOUR, later, MINUTE } from '../frame/time.ts';
import { credentialsOf, hashPasscode } from './credentials.ts';
import { type AuthenticationEvent, recordEvent } from './history.ts';
import { randomId } from './records.ts';

type PastEvent = Pick<AuthenticationEvent, 'eventType' | 'status' | 'methods'>;

const login = (method: 'PASSCODE' | 'BIOMETRICS'): PastEvent => ({
  eventType: 'LOGIN',
  status: 'SUCCESS',
  methods: [method],
});

/** Each entry is one visit to the app. */
const FIRST_VISIT: PastEvent[] = [
  { eventType: 'DEVICE_BINDING', status: 'SUCCESS', methods: ['PASSCODE', 'SMS'] },
  { eventType: 'BIOMETRIC_SETUP', status: 'SUCCESS', methods: ['BIOMETRICS'] },
];
const USUAL_VISITS: PastEvent[][] = [
  [login('BIOMETRICS')],
  [login('BIOMETRICS'), { eventType: 'STEP_UP', status: 'SUCCESS', methods: ['SMS'] }],
  [login('BIOMETRICS')],
  [{ ...login('PASSCODE'), status: 'FAILED' }, login('PASSCODE')],
  [login('BIOMETRICS')],
];

function seedHistory(bank: Bank, customerId: string, rounds: number): void {
  // Six rounds make 1 + 6 × 5 = 31 visits, and two rounds make 11.
  const visits = [FIRST_VISIT, ...Array.from({ length: rounds }, () => USUAL_VISITS).flat()];
  for (const [visit, events] of visits.entries()) {
    // Visits run from oldest to newest, 22 hours and 53 minutes apart, so their time of day
    // drifts. Of 31 visits, the first starts 713 hours ago and the last 26 and a half hours ago.
    const start = later(bank.clock.now(), (visit - visits.length) * 23 * HOUR - visit * 7 * MINUTE);
    for (const [index, event] of events.entries()) {
      // Events of one visit are a minute apart, so a failed passcode comes before the login that
      // follows it.
      bank.clock.at(later(start, index * MINUTE), () =>
        recordEvent(bank, { ...event, customerId, ipAddress: '203.0.113.24' }),
      );
    }
  }
}

/** Nobody has a phone yet, so whoever opens the app first binds theirs. */
export function seed(bank: Bank): void {
  // Replaces the whole object, so seeding again drops earlier logins, phones and registrations.
  bank.state.identity = {
    tokenSecret: randomId(),
    credentials: {},
    journeys: [],
    ssoSessions: [],
    authorizationCodes: [],
    logins: [],
    oneTimeCodes: [],
    stepUpRequests: [],
    registrations: [],
    history: [],
  };
  for (const { id } of Object.values(CAST)) credentialsOf(bank, id).passcodeHash = hashPasscode(CAST_PASSCODE);
  seedHistory(bank, CAST.ada.id, 6);
  seedHistory(bank, CAST.carmen.id, 2);
}
