/*
 * Sorts HTTP replies from the trees into bodies to go on with and errors to raise. The text is
 * parsed first, then the status decides, and a refusal is unpacked so that its code, FIDO answer
 * and resend rate reach the caller inside an AppError.
 */
import { AppError } from '#/core/errors/AppError';
import type { HttpResponse } from '#/platform/http/types';
import { asInteger, asRecord, asText, type JsonRecord, parseRecord } from '../json';
import { FrErrorCodes, mapOAuthErrorCodes } from '../OAuthErrorCodes';

const SESSION_TIMED_OUT = '110';

const isSessionTimeout = ({ detail }: JsonRecord) => asRecord(detail).errorCode === SESSION_TIMED_OUT;

const callFailed = (status: number) =>
  new AppError(FrErrorCodes.AuthenticationCallFailed, {
    debugMessage: `Auth call failed with request code: ${status}`,
  });

/** The body of a step that went through. A refusal raises its code, with the server's FIDO answer if it has one. */
export function handleFRResponse(body: JsonRecord, status: number): JsonRecord {
  // Only 200 passes. A 201 without a detail would raise "Auth call failed with request code: 201".
  if (status === 200) return body;
  if (isSessionTimeout(body)) throw new AppError(FrErrorCodes.AuthenticationSessionExpired);
  if (!body.detail) throw callFailed(status);

  // The failureUrl field is read as JSON text. If it is absent or unreadable, the empty record
  // leaves the code undefined for the mapping.
  const failure = parseRecord(asText(asRecord(body.detail).failureUrl) ?? '') ?? {};
  const properties = asRecord(failure.additionalProperties);
  // The FIDO fields come either nested under authenticationRequest or flat among the properties;
  // the flat form is renamed to match the nested one.
  const fido = properties.authenticationRequest
    ? asRecord(properties.authenticationRequest)
    : { ...properties, fidoAuthenticationResponse: properties.fidoAuthResponse || properties.fidoRegistrationResponse };

  throw new AppError(mapOAuthErrorCodes(failure.code), {
    debugMessage: asText(body.reason),
    additionalData: { errorCode: failure.code, fidoResponseMsg: fido.fidoResponseMsg },
    internalData: {
      fidoResponse: fido.fidoAuthenticationResponse,
      fidoResponseCode: asInteger(fido.fidoResponseCode),
      otpResendRateInSeconds: asInteger(properties.otpResendRateInSeconds),
    },
  });
}

export function formatAuthResponseHandler({ status, text }: HttpResponse): JsonRecord {
  const body = parseRecord(text);
  // A body that cannot be parsed fails even with status 200.
  if (!body) throw callFailed(status);
  return handleFRResponse(body, status);
}
