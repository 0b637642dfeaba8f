import type { Challenge } from './challenges.ts';
import type { Credentials } from './credentials.ts';
import type { AuthenticationEvent } from './history.ts';
import type { Journey } from './journeys.ts';
import type { AuthorizationCode } from './oauth.ts';
import type { OneTimeCode } from './oneTimeCodes.ts';
import type { Verdict } from './Refusal.ts';
import type { Expiring } from './records.ts';
import type { StepUpRequest } from './stepUp.ts';
import type { Login, SsoSession } from './tokens.ts';

/** An authenticator that a logged-in customer is adding to the bound phone. */
export interface Registration extends Expiring {
  readonly customerId: string;
  readonly challenge: Challenge;
  upload?: { readonly id: string; polls: number; verdict?: Verdict };
  /** Once it is completed, for a repeat after a lost answer. */
  answer?: { readonly fidoRegistrationResponse: string; readonly fidoResponseCode: number };
}

interface IdentityState {
  readonly tokenSecret: string;
  /** By customer id. */
  readonly credentials: Record<string, Credentials>;
  readonly journeys: Journey[];
  readonly ssoSessions: SsoSession[];
  readonly authorizationCodes: AuthorizationCode[];
  readonly logins: Login[];
  readonly oneTimeCodes: OneTimeCode[];
  readonly stepUpRequests: StepUpRequest[];
  readonly registrations: Registration[];
  /** Newest first. */
  readonly history: AuthenticationEvent[];
}

declare module '../frame/domain.ts' {
  interface BankState {
    identity: IdentityState;
  }
}
