/*
 * Picks out of a reply the authenticator choices that the passcode reset can present, whichever of
 * the two shapes the reply has.
 */
import { forgotPasswordPresentableAuthenticators } from '#/auth/identity/constants';
import { isOAuthData } from '#/auth/identity/forgeRock/treeReply';
import { OAuthErrorCodes } from '#/auth/identity/OAuthErrorCodes';
import { AppError } from '#/core/errors/AppError';
import type { AvailableAuthenticatorChoice } from '#/core/identity/AvailableAuthenticatorChoice';
import type { JourneyData } from '#/core/identity/JourneyData';

/** Reads the reply of either back end, and keeps its order. */
export function getPresentableAuthenticatorChoices(reply: JourneyData): AvailableAuthenticatorChoice[] {
  // A missing callback or output gives undefined instead of a TypeError, and the array check below
  // then turns it into an AppError.
  const choices: unknown = isOAuthData(reply)
    ? reply.callbacks[0]?.output?.[1]?.value
    : reply.chooseAuthenticationFactor;
  if (!Array.isArray(choices)) {
    throw new AppError(OAuthErrorCodes.Generic, {
      debugMessage: 'ForgotPassword Choices are expected to be array!',
      additionalData: { choices },
    });
  }
  // An empty array is valid and gives an empty result.
  return choices.filter((choice) => forgotPasswordPresentableAuthenticators.includes(choice));
}
