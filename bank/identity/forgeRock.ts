import type { Bank } from '../frame/bank.ts';
import type { HttpRoute } from '../frame/domain.ts';
import { preregister } from './claimants.ts';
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
  vouchForRestart,
} from './journeys.ts';
import { asFields, asText, type Fields, parseFields } from './json.ts';
import {
  cookieOf,
  oauthError,
  readAuthorizationRequest,
  redirectWith,
  redirectWithCode,
  tokenRoutes,
} from './oauth.ts';
import { badRequest, Refusal, RefusalCode, type Verdict } from './Refusal.ts';
import { removeWhere } from './records.ts';
import { findSsoSession, type Level, openSsoSession, type Proof } from './tokens.ts';

export const FORGEROCK_CLIENT_ID = 'fkvfygqplsamk';
const SSO_TOKEN = 'iPlanetDirectoryPro';
const SELFIE_MODES = ['registration', 'authentication'];
const CONTEXT_FIELDS = ['webSessionId', 'tmxSessionId', 'ipAddress'];

type Entry = Purpose | 'preregistration';

/** By tree. Where a tree serves several journeys, the journey header picks one. */
const ENTRIES = new Map<string, Entry>([
  ['acr0 SilentAuthenticationV4', 'silentLogin'],
  ['acr0 SilentEnrollmentV4', 'enrolment'],
  ['acr1 FIDOAuthenticationV4', 'biometricLogin'],
  ['acr1 SSOADoSAuthenticationV3', 'passcodeLogin'],
  ['acr1 DeviceRebindingV7', 'rebinding'],
  ['acr2', 'stepUp'],
  ['preregistration', 'preregistration'],
  ['ForgotPasswordV2', 'forgotPasscode'],
]);

/** What a tree asks before it knows the customer. The logins know from their headers. */
const OPENING_QUESTIONS: Partial<Record<Entry, string[]>> = {
  preregistration: ['customerId', 'tmxSessionId'],
  enrolment: ['customerId', 'daonDeviceId', 'appVersion', ...CONTEXT_FIELDS],
  rebinding: ['idCardNumber', ...CONTEXT_FIELDS],
  forgotPasscode: ['customerId', 'daonDeviceId', 'singleShotFidoResponse', 'skipTree', 'appVersion', ...CONTEXT_FIELDS],
  stepUp: ['customerId', 'idToken', 'stepUpAdditionalData'],
};

const TREE_OF_LEVEL: Record<Level, string> = { preAcr0: 'preregistration', acr0: 'acr0', acr1: 'acr1', acr2: 'acr2' };

const question = (field: string) => ({
  type: 'NameCallback',
  output: [{ name: 'prompt', value: field }],
  input: [{ name: field, value: '' }],
});

const choice = (field: string, choices: readonly string[]) => ({
  type: 'ChoiceCallback',
  output: [
    { name: 'prompt', value: field },
    { name: 'choices', value: choices },
  ],
  input: [{ name: field, value: '' }],
});

const note = (data: object) => ({
  type: 'TextOutputCallback',
  output: [{ name: 'message', value: JSON.stringify(data) }],
});

const stepReply = ({ id }: Journey, stage: string, callbacks: object[]) => ({ authId: id, stage, callbacks });

const sessionReply = (bank: Bank, proof: Proof | null) => ({
  tokenId: proof ? openSsoSession(bank, proof).id : undefined,
  successUrl: '/',
});

const verdictNote = ({ op, response, code }: Verdict) =>
  note(
    op === 'Reg'
      ? { fidoRegistrationResponse: response, fidoRegistrationResponseCode: String(code) }
      : { fidoAuthenticationResponse: response, fidoResponseCode: String(code) },
  );

function present(bank: Bank, journey: Journey): object {
  const { step } = journey;
  const ask = (...callbacks: object[]) => stepReply(journey, step.kind, callbacks);
  switch (step.kind) {
    case 'device':
      return ask(question('singleShotFidoResponse'));
    case 'biometric':
      return ask(...['singleShotFidoResponse', ...CONTEXT_FIELDS].map(question));
    case 'choice':
      return ask(
        choice('factor', journey.offered),
        note({ requiredAdditionalCsVideo: needsExtraVideoCall(bank, journey) }),
      );
    case 'code':
      if (step.factor === 'SmsOtp') {
        return ask(
          question('otpCode'),
          question('action'),
          note({ otpResendRateInSeconds: String(secondsUntilResend(bank, journey)) }),
        );
      }
      return ask(
        ...(journey.purpose === 'stepUp' ? ['csVideoStepUpData'] : ['otpCode', 'otpResourceId']).map(question),
      );
    case 'challenge': {
      const key = step.challenge.op === 'Reg' ? 'fidoRegistrationRequest' : 'fidoAuthenticationRequest';
      return ask(question('fidoResponse'), note({ [key]: requestOf(step.challenge) }));
    }
    case 'done':
      return sessionReply(bank, finishJourney(bank, journey));
  }
}

function answersOf(callbacks: unknown): Fields {
  const inputs = (Array.isArray(callbacks) ? callbacks : []).map((callback) =>
    asFields(asFields(asFields(callback).input)[0]),
  );
  return Object.fromEntries(inputs.map(({ name, value }) => [name, value]));
}

function openTree(bank: Bank, request: Request, tree: string): object {
  const header = (name: string) => request.headers.get(name);
  const entry = ENTRIES.get(`${tree} ${header('korvel-auth-journey')}`) ?? ENTRIES.get(tree);
  if (!entry) throw badRequest('There is no such tree.');

  const deviceId = header('daon_device_id');
  if (entry === 'silentLogin')
    return present(bank, startJourney(bank, entry, { customerId: header('customerId'), deviceId }));
  if (entry === 'biometricLogin' || entry === 'passcodeLogin') {
    const proof = findSsoSession(bank, cookieOf(request, SSO_TOKEN))?.proof;
    if (proof?.level !== 'acr0') throw new Refusal(RefusalCode.journeyGone, 'The phone has not proved itself.');
    const journey = startJourney(bank, entry, { ...proof, ipAddress: header('ip_address') });
    vouchForDevice(bank, journey);
    return present(bank, journey);
  }
  // Nothing is kept for a stranger: what the opening request said comes back with the answers.
  return { stage: 'opening', entry, deviceId, callbacks: OPENING_QUESTIONS[entry]?.map(question) };
}

function answerOpening(bank: Bank, body: Fields, answers: Fields): object {
  const entry = [...ENTRIES.values()].find((known) => known === body.entry && OPENING_QUESTIONS[known]);
  if (!entry) throw badRequest('There is no such tree.');
  if (entry === 'preregistration') return sessionReply(bank, preregister(answers.tmxSessionId));

  const deviceId = asText(answers.daonDeviceId ?? body.deviceId);
  if (entry === 'forgotPasscode' && !deviceId) throw badRequest('The device id is missing.');

  const journey = startJourney(bank, entry, {
    customerId: asText(answers.customerId),
    deviceId,
    ipAddress: asText(answers.ipAddress),
    idNumber: asText(answers.idCardNumber),
    idToken: asText(answers.idToken),
    stepUpRequestId: asText(asFields(answers.stepUpAdditionalData).userActionReferenceId),
  });
  if (answers.singleShotFidoResponse) proveDevice(bank, journey, asText(answers.singleShotFidoResponse));
  // A step-up rests on its login.
  else if (entry === 'stepUp') vouchForDevice(bank, journey);
  else if (entry === 'forgotPasscode') vouchForRestart(bank, journey);
  return present(bank, journey);
}

function answerChallengeStep(bank: Bank, journey: Journey, slot: string): object {
  const message = journey.purpose === 'passcodeLogin' ? asText(parseFields(slot).fidoAuthenticationResponse) : slot;
  const { isComplete, verdict } = answerFido(bank, journey, message);
  if (!isComplete) return stepReply(journey, 'challenge', [question('fidoResponse'), verdictNote(verdict)]);
  if (verdict.op === 'Auth' || journey.purpose === 'forgotPasscode') return present(bank, journey);
  return stepReply(journey, 'confirmation', [question('confirmation'), verdictNote(verdict)]);
}

function answerStep(bank: Bank, journey: Journey, stage: unknown, answers: Fields): object {
  const chosen = (labels: readonly string[], index: unknown) => labels[Number.parseInt(String(index), 10)];
  switch (stage) {
    case 'device':
      proveDevice(bank, journey, asText(answers.singleShotFidoResponse));
      break;
    case 'biometric':
      proveBiometric(bank, journey, asText(answers.singleShotFidoResponse));
      break;
    case 'choice': {
      const factor = chosen(journey.offered, answers.factor);
      if (factor === 'ADoSFace' && journey.purpose === 'forgotPasscode')
        return stepReply(journey, 'mode', [choice('mode', SELFIE_MODES)]);
      chooseFactor(bank, journey, factor);
      break;
    }
    case 'mode': {
      const mode = chosen(SELFIE_MODES, answers.mode);
      if (!mode || journey.purpose !== 'forgotPasscode') throw badRequest('There is no such mode.');
      chooseFactor(bank, journey, 'ADoSFace', mode === 'registration' ? 'Reg' : 'Auth');
      break;
    }
    case 'code': {
      const { otpCode, otpResourceId } = asFields(answers.csVideoStepUpData ?? answers);
      if (answers.action === 'resend') chooseFactor(bank, journey, 'SmsOtp');
      else answerCode(bank, journey, asText(otpCode), asText(otpResourceId));
      break;
    }
    case 'challenge':
      return answerChallengeStep(bank, journey, asText(answers.fidoResponse));
    default:
      if (answers.confirmation !== 'Confirm') throw badRequest('The step was not answered.');
  }
  return present(bank, journey);
}

function refuse({ errorCode, message, details: { verdict, otpResendRateInSeconds } }: Refusal): Response {
  if (errorCode === RefusalCode.journeyGone) {
    return Response.json(
      { code: 408, reason: 'Request Time-out', message, detail: { errorCode: '110' } },
      { status: 408 },
    );
  }
  const additionalProperties = {
    [verdict?.op === 'Reg' ? 'fidoRegistrationResponse' : 'fidoAuthResponse']: verdict?.response,
    fidoResponseCode: verdict?.code.toString(),
    fidoResponseMsg: verdict && message,
    otpResendRateInSeconds: otpResendRateInSeconds?.toString(),
  };
  const failureUrl = JSON.stringify({ code: errorCode, additionalProperties });
  return Response.json({ code: 401, reason: 'Unauthorized', message, detail: { failureUrl } }, { status: 401 });
}

async function authenticate(request: Request, bank: Bank): Promise<Response> {
  const query = new URL(request.url).searchParams;
  const text = await request.text();
  try {
    if (query.get('client_id') !== FORGEROCK_CLIENT_ID) throw badRequest('The client is unknown.');
    if (!text) return Response.json(openTree(bank, request, query.get('authIndexValue') ?? ''));

    const body = parseFields(text);
    const answers = answersOf(body.callbacks);
    if (body.stage === 'opening') return Response.json(answerOpening(bank, body, answers));
    return Response.json(answerStep(bank, resumeJourney(bank, body.authId), body.stage, answers));
  } catch (error) {
    if (error instanceof Refusal) return refuse(error);
    throw error;
  }
}

function authorize(request: Request, bank: Bank): Response {
  const authorization = readAuthorizationRequest(request, FORGEROCK_CLIENT_ID);
  if (!authorization) return oauthError('invalid_request');
  const proof = findSsoSession(bank, cookieOf(request, SSO_TOKEN))?.proof;
  if (!proof || TREE_OF_LEVEL[proof.level] !== new URL(request.url).searchParams.get('service')) {
    return redirectWith(authorization, { error: 'login_required', error_description: 'No session of this tree.' });
  }
  return redirectWithCode(bank, authorization, proof);
}

function sessions(request: Request, bank: Bank): Response {
  const session = findSsoSession(bank, request.headers.get(SSO_TOKEN));
  const action = new URL(request.url).searchParams.get('_action');
  if (action === 'validate') return Response.json({ valid: Boolean(session) });
  if (action !== 'logout' || !session) return Response.json({ code: 401, reason: 'Unauthorized' }, { status: 401 });
  removeWhere(bank.state.identity.ssoSessions, (other) => other === session);
  return Response.json({ result: 'Successfully logged out' });
}

export const forgeRockRoutes: HttpRoute[] = [
  { method: 'POST', path: '/am/json/authenticate', handle: authenticate },
  { method: 'POST', path: '/am/json/sessions', handle: sessions },
  { method: 'GET', path: '/am/oauth2/authorize', handle: authorize },
  ...tokenRoutes(FORGEROCK_CLIENT_ID, { token: '/am/oauth2/access_token', revoke: '/am/oauth2/token/revoke' }),
];
