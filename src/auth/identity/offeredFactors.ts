import { isAuthenticatorChoice } from '#/core/identity/AvailableAuthenticatorChoice';
import type { JourneyData } from '#/core/identity/JourneyData';
import type { AuthenticatorChoice } from './constants';
import { getCallbackOutputChoiceValue, isOAuthData } from './forgeRock/treeReply';

/** The factors that a reply of either back end offers and the app knows, in the reply's order. */
export function getOfferedFactors(reply: JourneyData): AuthenticatorChoice[] {
  const offered = isOAuthData(reply) ? getCallbackOutputChoiceValue(reply) : reply.chooseAuthenticationFactor;
  return Array.isArray(offered) ? offered.filter(isAuthenticatorChoice) : [];
}
