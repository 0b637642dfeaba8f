/*
 * Speaks Keycloak's protocol to the app and leaves every rule to journeys.ts. `start` turns query
 * and headers into a journey and hangs the authorization request and a fresh cookie on it. `act`
 * finds that journey again by the `execution` in the address, passes the answer on, and as a rule
 * both end in `present`, which words the step now due. Once nothing is left to ask, `present`
 * finishes the journey and redirects with a code for the token routes. A refusal on the way
 * becomes a 400 reply in `journeyRoute`.
 */
import type { Bank } from '../frame/bank.ts';
import type { HttpRoute } from '../frame/domain.ts';
import { logInAsDeveloper, preregister } from './claimants.ts';
import { requestOf } from './fido.ts';
import {
  answerCode,
  answerFido,
  chooseFactor,
  finishJourney,
  type Journey,
  needsExtraVideoCall,
  type Purpose,
  proveBiometric,
  proveDevice,
  resumeJourney,
  secondsUntilResend,
  startJourney,
  vouchForDevice,
} from './journeys.ts';
import { asText } from './json.ts';
import {
  type AuthorizationRequest,
  cookieOf,
  readAuthorizationRequest,
  redirectWithCode,
  tokenRoutes,
} from './oauth.ts';
import { badRequest, Refusal, RefusalCode, type Verdict } from './Refusal.ts';
import { randomId } from './records.ts';
import { findSsoSession, openSsoSession, type Proof } from './tokens.ts';

const KEYCLOAK_CLIENT_ID = 'kiv-mobile';
const BASE_PATH = '/keycloak';
const ACTION_PATH = '/login-actions/authenticate';
const JOURNEY_COOKIE = 'AUTH_SESSION_ID';
const LOGIN_COOKIE = 'KEYCLOAK_IDENTITY';

/**
 * The key is `acr_values` and `korvel-auth-journey` with one space between. A forgotten passcode
 * is absent, since its own route fixes the purpose.
 */
const PURPOSES = new Map<string, Purpose>([
  ['acr0 SilentEnrollment', 'enrolment'],
  ['acr0 SilentAuthentication', 'silentLogin'],
  ['acr1 FIDOAuthentication', 'biometricLogin'],
  ['acr1 PasscodeAuthentication', 'passcodeLogin'],
  ['acr1 RebindingNewDevice', 'rebinding'],
  ['acr2 StepUp', 'stepUp'],
]);

/**
 * Needs a response whose headers can still change, as `new Response` and `Response.json` give; one
 * from `Response.redirect` would throw here.
 */
function withCookie(response: Response, name: string, value: string): Response {
  response.headers.append('set-cookie', `${name}=${value}; Path=${BASE_PATH}; HttpOnly`);
  return response;
}

/**
 * The journey's id travels as `execution`, by which `act` finds the journey when the app answers.
 */
const stepReply = ({ id }: Journey, requesting: string, fields: object = {}) =>
  Response.json({ actionUri: `${ACTION_PATH}?execution=${id}`, requesting, ...fields });

const verdictFields = ({ op, response, code }: Verdict) => ({
  [op === 'Reg' ? 'registrationResponse' : 'passcodeAuthenticationResponse']: response,
  fidoResponseCode: code,
});

/**
 * Only an acr1 proof opens a session. Its cookie later spares the same customer the device step of
 * a step-up.
 */
function grant(bank: Bank, request: AuthorizationRequest, proof: Proof): Response {
  const response = redirectWithCode(bank, request, proof);
  return proof.level === 'acr1' ? withCookie(response, LOGIN_COOKIE, openSsoSession(bank, proof).id) : response;
}

/**
 * More than a view: at `done` it finishes the journey and removes it, so a journey can be
 * presented in that state only once.
 */
function present(bank: Bank, journey: Journey, request: AuthorizationRequest): Response {
  const { step } = journey;
  switch (step.kind) {
    case 'device':
    case 'biometric':
      return stepReply(journey, `${step.kind}-authentication-response`);
    case 'choice':
      return stepReply(journey, 'chooseAuthenticationFactor', {
        chooseAuthenticationFactor: journey.offered,
        requiredAdditionalCsVideo: needsExtraVideoCall(bank, journey),
      });
    case 'code':
      // A code sent 30 seconds ago gives 60 here, from a resend rate of 90. A video call's code
      // has no such wait.
      return stepReply(
        journey,
        'otpCode',
        step.factor === 'SmsOtp' ? { otpResendRateInSeconds: secondsUntilResend(bank, journey) } : {},
      );
    case 'challenge': {
      const registration = journey.purpose === 'enrolment' ? 'deviceRegistration' : 'registration';
      const subject = step.challenge.op === 'Reg' ? registration : 'passcodeAuthentication';
      return stepReply(journey, `${subject}Response`, { [`${subject}Request`]: requestOf(step.challenge) });
    }
    case 'done': {
      // Null after a forgotten passcode, which logs nobody in, so the app gets a plain status
      // instead of a code.
      const proof = finishJourney(bank, journey);
      return proof ? grant(bank, request, proof) : Response.json({ status: 'completed' });
    }
  }
}

function start(request: Request, bank: Bank, fixedPurpose?: Purpose): Response {
  const header = (name: string) => request.headers.get(name);
  const authorization = readAuthorizationRequest(request, KEYCLOAK_CLIENT_ID);
  if (!authorization) throw badRequest('The client, its address or its code challenge is wrong.');

  const query = new URL(request.url).searchParams;
  // A missing part joins as empty text and is trimmed away, so `acr_values=preAcr0` alone gives
  // `preAcr0`.
  const name = [query.get('acr_values'), query.get('korvel-auth-journey')].join(' ').trim();
  const deviceId = header('daon_device_id');
  if (name === 'preAcr0') return grant(bank, authorization, preregister(header('session_id')));
  if (name === 'acr1 DevLogin')
    return grant(bank, authorization, logInAsDeveloper(bank, header('username') ?? '', deviceId));
  // The fixed purpose wins, whatever name the query gives.
  const purpose = fixedPurpose ?? PURPOSES.get(name);
  if (!purpose) throw badRequest('There is no such journey.');

  const journey = startJourney(bank, purpose, {
    deviceId,
    customerId: header('username'),
    ipAddress: header('ip_address'),
    idNumber: header('hkid'),
    idToken: header('idToken'),
    stepUpRequestId: header('userActionReferenceId'),
  });
  const loggedIn = findSsoSession(bank, cookieOf(request, LOGIN_COOKIE))?.proof;
  // The session must belong to the customer of this journey. Vouching has to precede `present`, or
  // the app would still be asked for the phone's signature.
  if (purpose === 'stepUp' && loggedIn?.customerId === journey.customerId) vouchForDevice(bank, journey);

  // `act` needs both: the request to redirect at the end, the cookie to compare with the one the
  // app sends.
  journey.keycloak = { request: authorization, cookie: randomId() };
  return withCookie(present(bank, journey, authorization), JOURNEY_COOKIE, journey.keycloak.cookie);
}

async function act(request: Request, bank: Bank): Promise<Response> {
  // A body that is no form counts as an empty one, so the answer may also come in headers. A field
  // that is present but empty does not fall back to its header.
  const form = await request.formData().catch(() => new FormData());
  const field = (name: string) => asText(form.get(name) ?? request.headers.get(name));

  const journey = resumeJourney(bank, new URL(request.url).searchParams.get('execution'));
  const { keycloak } = journey;
  // Knowing the `execution` is not enough; the cookie set at the start must come along. A journey
  // that was not started here has no `keycloak` and ends the same way.
  if (!keycloak || cookieOf(request, JOURNEY_COOKIE) !== keycloak.cookie) {
    throw new Refusal(RefusalCode.journeyGone, 'The journey’s cookie is missing.');
  }

  // The first field with content decides which answer this is. Whether the journey is waiting for
  // it is checked in journeys.ts, which throws when it is not.
  const fidoMessage =
    field('registrationResponse') || field('passcodeAuthenticationResponse') || field('deviceRegistrationResponse');
  if (fidoMessage) {
    const { isComplete, verdict } = answerFido(bank, journey, fidoMessage);
    // The step has not advanced yet, so the app's next message answers the same challenge.
    if (!isComplete) return stepReply(journey, 'fidoResponse', verdictFields(verdict));
    // The enrolment is done but not finished: the phone is bound only when the app sends
    // `confirmation=confirm`, which falls through to `present`.
    if (journey.purpose === 'enrolment')
      return stepReply(journey, 'confirmation', { fidoRegistrationResponse: verdict.response });
  } else if (field('device-authentication-response')) {
    proveDevice(bank, journey, field('device-authentication-response'));
  } else if (field('biometric-authentication-response')) {
    proveBiometric(bank, journey, field('biometric-authentication-response'));
  } else if (field('chooseAuthenticationFactor')) {
    chooseFactor(bank, journey, field('chooseAuthenticationFactor'));
  } else if (field('otpCode')) {
    answerCode(bank, journey, field('otpCode'), field('otpResourceId'));
  } else if (field('confirmation') !== 'confirm') {
    throw badRequest('The step was not answered.');
  }
  return present(bank, journey, keycloak.request);
}

function refuse({ errorCode, message, details: { verdict, otpResendRateInSeconds } }: Refusal): Response {
  // JSON drops undefined fields, so the resend rate appears only in refusals that carry one.
  const fields = verdict
    ? { errorCode: RefusalCode.authenticatorData, ...verdictFields(verdict) }
    : { errorCode, otpResendRateInSeconds };
  return Response.json({ ...fields, errorMessage: message }, { status: 400 });
}

const journeyRoute = (path: string, handle: HttpRoute['handle']): HttpRoute => ({
  path: BASE_PATH + path,
  async handle(request, bank) {
    try {
      // Without `await`, a refusal from the asynchronous `act` would slip past this `catch`.
      return await handle(request, bank);
    } catch (error) {
      if (error instanceof Refusal) return refuse(error);
      throw error;
    }
  },
});

export const keycloakRoutes: HttpRoute[] = [
  journeyRoute('/auth', (request, bank) => start(request, bank)),
  journeyRoute('/forgot-passcode', (request, bank) => start(request, bank, 'forgotPasscode')),
  journeyRoute(ACTION_PATH, act),
  ...tokenRoutes(KEYCLOAK_CLIENT_ID, { token: `${BASE_PATH}/token`, revoke: `${BASE_PATH}/revoke` }),
];
