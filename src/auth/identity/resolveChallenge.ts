import type { AuthenticatorName } from '#/auth/authenticator/constants';
import type { AdosVerdict, SdkParams } from '#/auth/authenticator/DaonService';
import { AppError } from '#/core/errors/AppError';
import type { JourneyData } from '#/core/identity/JourneyData';
import { asInteger, asText } from './json';
import { OAuthErrorCodes } from './OAuthErrorCodes';
import { requireSdkResponse } from './sdkResults';
import type { SdkResolver } from './types';

/** How the server answered the post that is made while the SDK waits. `authResponse` is null when the post failed. */
export type AdosVerification<Reply> = AdosVerdict & { readonly authResponse: Reply | null; readonly failure?: unknown };

/** A refusal may carry the server's FIDO answer, which the SDK must still get: it holds the tries that are left. */
export function failedVerification(failure: unknown): AdosVerification<never> {
  const data = (failure instanceof AppError && failure.internalData) || {};
  return {
    challengeResponseData: asText(data.fidoResponse) ?? asText(data.fidoResponseData) ?? '',
    challengeResponseCode: asInteger(data.fidoResponseCode) ?? 0,
    authResponse: null,
    failure,
  };
}

type AdosChallenge<Reply> = {
  readonly resolver: SdkResolver;
  readonly oAuthData: JourneyData;
  readonly params: SdkParams;
  /** Must not reject, or the SDK would wait for ever. */
  verify(adosServerData: string): Promise<AdosVerification<Reply>>;
  readonly missingMessage: string;
};

/** Runs the SDK for a passcode or a selfie, which the server verifies while the SDK waits. */
export async function resolveAdosChallenge<Reply>({
  resolver,
  oAuthData,
  params,
  verify,
  missingMessage,
}: AdosChallenge<Reply>) {
  const kept: { verification?: AdosVerification<Reply> } = {};
  const result = await resolver({
    oAuthData,
    params,
    async callback(adosServerData, reply) {
      kept.verification = await verify(adosServerData);
      reply(kept.verification.challengeResponseData, kept.verification.challengeResponseCode);
    },
  });

  const { verification } = kept;
  // The SDK only knows that no verdict came. The flows need the reason: no network, or a journey that has expired.
  if (verification?.failure && !verification.challengeResponseData) throw verification.failure;
  const sdkResponse = requireSdkResponse(result, missingMessage);
  if (!verification?.authResponse) throw new AppError(OAuthErrorCodes.Generic, { debugMessage: missingMessage });
  return { sdkResponse, verifiedReply: verification.authResponse, verdict: verification.challengeResponseData };
}

/** Registers an authenticator that captures nothing for the server to verify. */
export async function resolveRegistrationChallenge(
  resolver: SdkResolver,
  authenticator: AuthenticatorName,
  oAuthData: JourneyData,
  challengeMessage: string,
): Promise<string> {
  const result = await resolver({
    callback() {},
    oAuthData,
    params: { authenticator, challengeMessage, isRegister: true },
  });
  return requireSdkResponse(result, `resolvedSdkChallenge cannot be null in ${authenticator} registration`);
}
