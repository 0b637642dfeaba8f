import { DAON_SDK_SUCCESS_CODE } from '#/auth/authenticator/constants';
import { AppError } from '#/core/errors/AppError';
import type { JourneyData } from '#/core/identity/JourneyData';
import type { HttpResponse } from '#/platform/http/types';
import { ResponseParamKey } from '../constants';
import { asInteger, asText, type JsonRecord, parseRecord } from '../json';
import { mapOAuthErrorCodes, OAuthErrorCodes } from '../OAuthErrorCodes';
import { Keycloak } from './Keycloak';

export type StepReply = JourneyData & { readonly fidoResponseData: string; readonly fidoResponseCode: number };

/** The authenticator's data was refused. The SDK must hear why, so this passes where the SDK is waiting. */
const FIDO_REFUSAL = 'ERR_IDX';

const FIDO_DATA_KEYS = [
  ResponseParamKey.passcodeAuthenticationResponse,
  ResponseParamKey.passcodeAuthenticationRequest,
  ResponseParamKey.deviceRegistrationRequest,
  ResponseParamKey.registrationRequest,
  ResponseParamKey.registrationResponse,
];

const refusal = ({ errorCode, errorMessage, fidoResponseCode, fidoResponseData, otpResendRateInSeconds }: JsonRecord) =>
  new AppError(mapOAuthErrorCodes(errorCode), {
    debugMessage: asText(errorMessage),
    additionalData: { errorCode, fidoResponseData },
    internalData: { fidoResponseCode, fidoResponseData, otpResendRateInSeconds: asInteger(otpResendRateInSeconds) },
  });

export function handleReponse(body: JsonRecord): StepReply {
  Keycloak.actionUrl = asText(body.actionUri) ?? Keycloak.actionUrl;
  if (body.errorCode && body.errorCode !== FIDO_REFUSAL) throw refusal(body);
  return {
    ...body,
    fidoResponseData: FIDO_DATA_KEYS.map((key) => asText(body[key])).find(Boolean) ?? '',
    fidoResponseCode: asInteger(body[ResponseParamKey.fidoResponseCode]) ?? 0,
  };
}

/** Reads the reply to a post that is made while the SDK waits. */
export function formatAuthResponseAsJson({ status, text }: HttpResponse): StepReply {
  const body = parseRecord(text);
  if (!body || (status >= 400 && !body.errorCode)) {
    throw new AppError(OAuthErrorCodes.AuthenticationCallFailed, {
      debugMessage: `Auth call failed with request code: ${status}`,
    });
  }
  return handleReponse(body);
}

/** Reads any other reply, where every error code is a refusal. */
export function readStepReply(response: HttpResponse): StepReply {
  const reply = formatAuthResponseAsJson(response);
  if (reply.errorCode) throw refusal(reply);
  return reply;
}

/** Checks a reply that may be the journey's closing redirect. Gives the step instead, when one follows. */
export function formatResponseForErrorHandling(response: HttpResponse): StepReply | null {
  const isRedirect = response.status >= 300 && response.status < 400;
  return isRedirect ? null : readStepReply(response);
}

type FidoMessage = { header?: { exts?: { id: string; data: string }[] } };

export function getAuthStatusCodeFromResponse(messages: readonly FidoMessage[] = [{}]): number | undefined {
  const header = messages[0]?.header;
  if (!header) throw new AppError('header missing in passcodeAuthenticationResponse');
  const data = header.exts?.find(({ id }) => id.includes('authStatusCode'))?.data ?? String(DAON_SDK_SUCCESS_CODE);
  return data ? Number.parseInt(data, 10) : undefined;
}
