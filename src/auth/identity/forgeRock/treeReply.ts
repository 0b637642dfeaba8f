/*
 * Reads the steps of a ForgeRock tree and fills in their answers. A step is a list of callbacks,
 * each with outputs that say something and inputs that wait for an answer. Readers go by fixed
 * positions: the choices are in the first callback, the FIDO record is JSON text in the second,
 * and the resend rate is JSON text in the third. Writers return copies, so a reply that a flow has
 * kept stays as it arrived.
 */
import { DaonErrorCodes } from '#/auth/authenticator/DaonErrorCodes';
import { AppError } from '#/core/errors/AppError';
import { AuthAppErrorCodes } from '#/core/errors/codes/AuthAppErrors';
import type { JourneyData } from '#/core/identity/JourneyData';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { ResponseParamKey } from '../constants';
import { asInteger, asRecord, asText, type JsonRecord, parseRecord } from '../json';
import type { RegistrationResult } from '../OAuthCommon';
import { OAuthErrorCodes } from '../OAuthErrorCodes';

type Item = { readonly value: unknown };
/**
 * `output` carries what the tree says and `input` the slots for answers. Either may be missing, so
 * readers go through optional chaining.
 */
type Callback = { readonly output?: readonly Item[]; readonly input?: readonly Item[] };

/** A step that asks for input. It goes back whole, with its answers filled in. */
export type TreeReply = JourneyData & { readonly callbacks: readonly Callback[] };

export const FIDOResponseCode = 'fidoRegistrationResponseCode';
export const FIDORegistrationResponse = 'fidoRegistrationResponse';

const LOG_TAG = { squad: Squad.APS, journey: Journey.SHARED };

/**
 * Looks no further than the list itself. An empty list passes, and the callbacks inside it are not
 * checked.
 */
export const isOAuthData = (reply: JourneyData): reply is TreeReply => Array.isArray(reply.callbacks);

/** For a reply that a flow has kept and hands back. */
export function requireTreeReply(reply: JourneyData): TreeReply {
  if (!isOAuthData(reply)) throw new AppError(OAuthErrorCodes.NoOAuthData, { debugMessage: 'Not a step of a tree' });
  return reply;
}

/**
 * `outputOf(reply, 1)` is `callbacks[1].output[0].value`. A gap at any level gives undefined, so
 * the callers test the type of what they get.
 */
const outputOf = (reply: TreeReply, callback: number, item = 0) => reply.callbacks[callback]?.output?.[item]?.value;

const notText = (errorCode: string, what: string, value: unknown) =>
  new AppError(errorCode, { debugMessage: `${what} should be string, instead it is: ${typeof value}` });

const missingData = (debugMessage: string) => new AppError(OAuthErrorCodes.MissingData, { debugMessage });

/**
 * The answer goes into the first input, and later inputs keep their values. A callback without
 * inputs comes out with an empty list and the answer is not placed.
 */
const answered = ({ input = [], ...callback }: Callback, value: unknown): Callback => ({
  ...callback,
  input: input.map((item, index) => (index === 0 ? { ...item, value } : item)),
});

/** A copy in which each callback that asks for a field of `values` has its answer. */
export function setValuesForFields(reply: TreeReply, values: JsonRecord): TreeReply {
  const callbacks = reply.callbacks.map((callback) => {
    // The first output names the field that is asked for. With `values` of `{ otp: '123456' }`, a
    // callback whose first output is `otp` gets `123456` in its first input, and a callback that
    // asks for another field goes back as it came.
    const field = callback.output?.[0]?.value;
    if (typeof field !== 'string') throw notText(AuthAppErrorCodes.generic, 'key in setValuesForFields', field);
    // `hasOwn` keeps inherited names such as `toString` from matching. A field that is present but
    // undefined still counts as an answer.
    return Object.hasOwn(values, field) ? answered(callback, values[field]) : callback;
  });
  return { ...reply, callbacks };
}

/** A copy with `value` in the answer slot: the first input of the first callback. */
export function insertValueForSingleCallbackData(reply: TreeReply, value: string | number): TreeReply {
  const [first, ...others] = reply.callbacks;
  // Without a slot the value would be lost and the step would go back unanswered, so this throws
  // instead.
  if (!first?.input?.[0]) {
    throw new AppError(OAuthErrorCodes.Generic, {
      debugMessage: 'No callback found for OAuthData',
      internalData: reply,
    });
  }
  return { ...reply, callbacks: [answered(first, value), ...others] };
}

/**
 * Gets the record out of the second callback. Malformed JSON throws a `SyntaxError`, but valid
 * JSON that is not an object becomes an empty record, so the caller then reports the field it
 * misses.
 */
function readFidoRecord(reply: TreeReply, errorCode: string, what: string): JsonRecord {
  const text = outputOf(reply, 1);
  if (typeof text !== 'string') throw notText(errorCode, what, text);
  return asRecord(JSON.parse(text));
}

const readChallengeData = (reply: TreeReply, reader: string) =>
  readFidoRecord(reply, AuthAppErrorCodes.generic, `challengeData in ${reader}`);

/** The passcode login takes the SDK's message inside the step's FIDO record; every other tree takes it raw. */
export function insertAuthResponseToChallengeData(reply: TreeReply, fidoAuthenticationResponse: string): TreeReply {
  const record = readFidoRecord(reply, OAuthErrorCodes.Generic, 'challengeData in getChallengeRequestData');
  // The record is read from the second callback, but the answer is written to the first. The other
  // fields of the record go back unchanged, and an earlier `fidoAuthenticationResponse` is
  // replaced.
  return insertValueForSingleCallbackData(reply, JSON.stringify({ ...record, fidoAuthenticationResponse }));
}

export function getChallengeRequestData(reply: TreeReply): string {
  const record = readChallengeData(reply, 'getChallengeRequestData');
  // A registration request is preferred. As `asText` drops the empty text, an empty registration
  // request lets the authentication request through.
  const request = asText(record.fidoRegistrationRequest) ?? asText(record.fidoAuthenticationRequest);
  if (!request)
    throw missingData("Challenge response doesn't contain fidoRegistrationRequest or fidoAuthenticationRequest");
  return request;
}

export function getChallengeResponseData(reply: TreeReply): string {
  const record = readChallengeData(reply, 'getChallengeResponseData');
  // Taken in order of preference, with the registration request as the last resort: a record that
  // holds nothing but `fidoRegistrationRequest` gives that text and does not throw.
  const response =
    asText(record.fidoRegistrationResponse) ??
    asText(record.fidoAuthenticationResponse) ??
    asText(record.fidoRegistrationRequest);
  if (!response)
    throw missingData("Challenge response doesn't contain fidoRegistrationResponse or fidoAuthenticationResponse");
  return response;
}

export function getChallengeResponseCode(reply: TreeReply): number {
  const record = readChallengeData(reply, 'getChallengeResponseCode');
  // The text "1200" gives 1200. Zero counts as absent, so it falls through to `fidoResponseCode`,
  // and if that is zero or missing too, the call throws.
  const code = asInteger(record.fidoRegistrationResponseCode) ?? asInteger(record.fidoResponseCode);
  if (!code) throw missingData("Challenge response doesn't contain fidoResponseCode");
  return code;
}

export function extractDaonResponse(reply: TreeReply): RegistrationResult {
  const record = readFidoRecord(reply, DaonErrorCodes.Generic, 'dataValue in extractDaonResponse');
  const response = asText(record[FIDORegistrationResponse]);
  const code = asInteger(record[FIDOResponseCode]);
  // Both are needed: a response without a code, or with code 0, goes on to the failure below.
  if (response && code) return { [FIDORegistrationResponse]: response, [FIDOResponseCode]: code };

  const error = new AppError(OAuthErrorCodes.Generic, { debugMessage: 'Cannot extract Daon FIDO response' });
  // Only the shape of the reply: its contents would let a reader of the log carry the journey on.
  const details = {
    debugMessage: 'Auth tree is returning different response, causing fido response extraction failure',
    errorCode: error.errorCode,
    callbackCount: reply.callbacks.length,
    fields: Object.keys(record),
  };
  Logger.error(error, details, LOG_TAG);
  throw error;
}

/**
 * Fails softly, unlike the FIDO readers. `{"otpResendRateInSeconds":"60"}` gives 60, malformed
 * JSON or a missing field gives undefined without a log entry, and a value that is not text is
 * logged first.
 */
export function extractOtpResendRateInSeconds(reply: TreeReply): number | undefined {
  const text = outputOf(reply, 2);
  if (typeof text === 'string') return asInteger(parseRecord(text)?.otpResendRateInSeconds);
  Logger.error(`dataValue in extractOtpResendRate should be string, instead it is: ${typeof text}`, {}, LOG_TAG);
  return undefined;
}

/** The labels of a choice step, unknown ones included, since the answer is a position among them. */
export function getCallbackOutputChoiceValue(reply: TreeReply): readonly unknown[] {
  // The labels are the second output of the first callback. If there is no list there, the result
  // is empty and `indexOfChoice` gives -1 for every label.
  const choices = outputOf(reply, 0, 1);
  return Array.isArray(choices) ? choices : [];
}

/** -1 for a label that is not offered, which the tree refuses. */
export const indexOfChoice = (reply: TreeReply, label: string): number =>
  getCallbackOutputChoiceValue(reply).indexOf(label);

/**
 * A callback without output is turned into the text "undefined", which is not JSON, so
 * `parseRecord` gives undefined and the callback does not count. The flag must be the boolean
 * true.
 */
export const checkIsCSVideoRequiredForElderlyDormantAccount = (callbacks: TreeReply['callbacks']): boolean =>
  callbacks.some(
    ({ output }) => parseRecord(String(output?.[0]?.value))?.[ResponseParamKey.requiredAdditionalCsVideo] === true,
  );
