import { isAuthenticatorChoice } from '#/core/identity/AvailableAuthenticatorChoice';
import type { JourneyData } from '#/core/identity/JourneyData';
import { type AuthenticatorChoice, ResponseParamKey } from './constants';
import {
  checkIsCSVideoRequiredForElderlyDormantAccount,
  getCallbackOutputChoiceValue,
  isOAuthData,
} from './forgeRock/treeReply';

/** The factors that a reply of either back end offers and the app knows, in the reply's order. */
export function getOfferedFactors(reply: JourneyData): AuthenticatorChoice[] {
  const offered = isOAuthData(reply) ? getCallbackOutputChoiceValue(reply) : reply.chooseAuthenticationFactor;
  return Array.isArray(offered) ? offered.filter(isAuthenticatorChoice) : [];
}

/** Whether an agent must also see the customer. The bank may say so only once a first factor has passed. */
export const isVideoCallRequired = (reply: JourneyData): boolean =>
  isOAuthData(reply)
    ? checkIsCSVideoRequiredForElderlyDormantAccount(reply.callbacks)
    : reply[ResponseParamKey.requiredAdditionalCsVideo] === true;
