import { LOGIN_BLOCKER_PERIOD_IN_SECONDS } from '#/auth/identity/constants';
import { IAMService } from '#/auth/identity/IAMService';
import { OAuthErrorCodes } from '#/auth/identity/OAuthErrorCodes';
import type { LoginOptions, SdkLoginResults } from '#/auth/identity/types';
import { deviceContextSelector } from '#/auth/session/deviceContextSelector';
import { waitForSafetySteps } from '#/auth/session/safetySteps';
import { performTmxProfiling } from '#/core/deviceRisk/performTmxProfiling';
import { AppError } from '#/core/errors/AppError';
import { AuthAppErrorCodes } from '#/core/errors/codes/AuthAppErrors';
import { operationCanceled } from '#/core/graphql/links/operationControl';
import type { AppThunk } from '#/core/state/types';
import { uuid } from '#/platform/crypto/random';
import { Login } from './Login';
import { timeoutPromise } from './timeoutPromise';

// A login asks the bank several things before it needs the passcode. The customer's typing is the time for them.

/** For how long a login stays open for its passcode. */
const TYPING_TIME = 60_000;

/** For how long a passcode waits for an opened login that the bank has not answered. It then starts its own. */
const PATIENCE = 3000;

export type ProvedPhone = { readonly results: SdkLoginResults; readonly options: LoginOptions };

type Opened = {
  readonly leaving: AbortController;
  /** Over once only the bank is waited for. */
  readonly proving: Promise<ProvedPhone>;
  readonly phone: Promise<ProvedPhone>;
  readonly openedAt: number;
  readonly timer: ReturnType<typeof setTimeout>;
};

let opened: Opened | undefined;

function isHeldBack(throttledAt: Date | null): boolean {
  if (!throttledAt) return false;
  const elapsed = Date.now() - throttledAt.getTime();
  // A clock that has been put back must not prolong the hold.
  return elapsed >= 0 && elapsed < LOGIN_BLOCKER_PERIOD_IN_SECONDS * 1000;
}

/** The id of the phone's customer. Fails when they may not log in now. */
export const requireCustomerId = (): AppThunk<string> => (_, getState) => {
  const { customerId, lastLoginThrottleErrorTime } = getState().auth;
  if (!customerId) throw new AppError(AuthAppErrorCodes.noCustomerIdOnLogin);
  if (isHeldBack(lastLoginThrottleErrorTime)) throw new AppError(OAuthErrorCodes.LoginThrottled);
  return customerId;
};

export const provePhone =
  (customerId: string): AppThunk<Promise<ProvedPhone>> =>
  async (dispatch, getState) => {
    const [daonSilentResponse] = await Promise.all([
      Login.resolveLocalSilentChallenge(),
      dispatch(performTmxProfiling()),
    ]);
    const options = { ...deviceContextSelector(getState()), customerId, authRequestIdPrefix: `${uuid()}-login` };
    return { results: { daonSilentResponse }, options };
  };

const proveEarly = (): AppThunk<Promise<ProvedPhone>> => async (dispatch) => {
  const customerId = dispatch(requireCustomerId());
  await dispatch(waitForSafetySteps());
  return dispatch(provePhone(customerId));
};

async function openJourney(proving: Promise<ProvedPhone>, left: AbortSignal): Promise<ProvedPhone> {
  const { results, options } = await proving;
  // On Keycloak it would end the journey that the customer has begun since.
  if (left.aborted) throw operationCanceled('The login was left before it was open');
  const openedLogin = await IAMService.openPasscodeLogin(results.daonSilentResponse, options);
  return { results: { ...results, openedLogin }, options };
}

function release(): Opened | undefined {
  const login = opened;
  opened = undefined;
  clearTimeout(login?.timer);
  return login;
}

function end({ leaving, phone }: Opened): void {
  leaving.abort();
  phone
    .then(({ results, options }) => results.openedLogin && IAMService.leavePasscodeLogin(results.openedLogin, options))
    // The identity provider ends by itself what it hears no more of.
    .catch(() => undefined);
}

/** Ends the opened login, if there is one, since no passcode will follow. */
export function leaveOpenedLogin(): void {
  const login = release();
  if (login) end(login);
}

/** Gives the opened login to the one passcode that it is good for. Nothing if it has failed, or does not come. */
export async function takeOpenedLogin(): Promise<ProvedPhone | undefined> {
  // The timer stands still while the phone sleeps.
  if (opened && Date.now() - opened.openedAt >= TYPING_TIME) leaveOpenedLogin();
  const login = release();
  if (!login) return undefined;
  // The authenticator serves one journey at a time, so this one's part in it is waited for.
  await login.proving.catch(() => undefined);
  const phone = await Promise.race([login.phone.catch(() => undefined), timeoutPromise(PATIENCE)]);
  if (!phone) end(login);
  return phone ?? undefined;
}

/** Call it with the first digit. A failure is not shown: the last digit then starts anew. */
export const openLogin = (): AppThunk => (dispatch, getState) => {
  // The authenticator serves one journey at a time.
  if (opened || getState().auth.isLoadingApi) return;
  const leaving = new AbortController();
  const proving = dispatch(proveEarly());
  const phone = openJourney(proving, leaving.signal);
  opened = { leaving, proving, phone, openedAt: Date.now(), timer: setTimeout(leaveOpenedLogin, TYPING_TIME) };
  phone.catch(() => {
    if (opened?.phone === phone) release();
  });
};
