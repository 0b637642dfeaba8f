/*
 * Walks the ForgotPasswordV2 tree to replace a forgotten passcode. The customer's answers open the
 * tree and bring the offered factors, a selfie or a video-call code then proves the customer, and
 * the tree's reply goes back to the caller. Proving a factor starts the tree again from the
 * customer's answers, while setting the new passcode continues from a step the caller hands in.
 * Nothing is remembered here between calls, so the caller has to carry that step.
 */
import { AuthenticatorName } from '#/auth/authenticator/constants';
import { config } from '#/core/config/config';
import type { JourneyData } from '#/core/identity/JourneyData';
import { uuid } from '#/platform/crypto/random';
import { AcrTreeName, AuthenticatorChoice, AuthMode, forgotPasswordPresentableAuthenticators } from '../constants';
import type { JsonRecord } from '../json';
import { OAuthCommon } from '../OAuthCommon';
import { getOfferedFactors } from '../offeredFactors';
import type { CustomerData, ForgotPasscodeVideoOptions, SdkResolver } from '../types';
import { getAuthenticateUrl } from '../urls';
import { answerAdosStep, MISSING_NEW_PASSCODE_RESULT } from './steps';
import {
  extractDaonResponse,
  indexOfChoice,
  insertValueForSingleCallbackData,
  requireTreeReply,
  setValuesForFields,
  type TreeReply,
} from './treeReply';
import { authenticationRequestOAuthData, oAuthAuthenticate } from './treeRequests';

const treeUrl = () => getAuthenticateUrl(undefined, AcrTreeName.ForgotPasswordV2);

const newVerificationId = () => `${uuid()}-forgot-password`;

/**
 * Answers the choice step with the index found for the factor in that same reply, sent as text:
 * index 2 goes out as "2".
 */
const choose = (step: TreeReply, factor: AuthenticatorChoice) =>
  authenticationRequestOAuthData(
    treeUrl(),
    insertValueForSingleCallbackData(step, String(indexOfChoice(step, factor))),
    { requestId: '' },
  );

export async function onFetchForgotPasscodeAvailableAuthenticators(answers: JsonRecord) {
  const first = await authenticationRequestOAuthData(treeUrl());
  // The spread comes first so that skipTree and appVersion win over fields of the same name in the
  // caller's answers.
  const answer = setValuesForFields(first, { ...answers, skipTree: 'false', appVersion: config.appVersion });
  const authChoicesCallback = await authenticationRequestOAuthData(treeUrl(), answer);
  return { authChoicesCallback, firstFactorChoicesList: getOfferedFactors(authChoicesCallback) };
}

export async function onForgotPasscodeSelfieVerification(
  setHasAlternatives: (hasAlternatives: boolean) => void,
  mode: AuthMode,
  resolver: SdkResolver,
  customerData: CustomerData,
): Promise<JourneyData> {
  const { authChoicesCallback, firstFactorChoicesList } =
    await onFetchForgotPasscodeAvailableAuthenticators(customerData);
  const modeStep = await choose(authChoicesCallback, AuthenticatorChoice.ADoSFace);
  const isAlternative = (factor: AuthenticatorChoice) =>
    factor !== AuthenticatorChoice.ADoSFace && forgotPasswordPresentableAuthenticators.includes(factor);
  // The selfie itself does not count as an alternative. If the tree offers the selfie alone, this
  // reports false; one more offered factor from the presentable list makes it true. The caller
  // hears this before the SDK is started.
  setHasAlternatives(firstFactorChoicesList.some(isAlternative));
  // Choosing the selfie leads to a second choice, between the modes. The isRegister flag given to
  // the SDK below comes from the same mode, so the tree and the SDK agree on whether a key is
  // being made.
  const step = await authenticationRequestOAuthData(
    treeUrl(),
    insertValueForSingleCallbackData(modeStep, indexOfChoice(modeStep, mode)),
  );

  const isRegister = mode === AuthMode.registration;
  const answer = await answerAdosStep({
    url: treeUrl(),
    step,
    resolver,
    params: { authenticator: AuthenticatorName.ADOS_FACE, isRegister },
    verificationId: newVerificationId(),
    missingMessage: 'resolvedSdkChallenge or authResponse cannot be null in forgot passcode selfie',
  });
  // The tree gets the answer before the SDK is told anything: if this post throws, the SDK is not
  // notified of a registration.
  const next = await authenticationRequestOAuthData(treeUrl(), answer);
  try {
    if (isRegister) await OAuthCommon.notifySDKResult(extractDaonResponse(answer));
  } catch {
    // The selfie has passed, and the reset does not need the key that was made for it.
  }
  return next;
}

export async function onForgotPasscodeCSVideoVerification(
  otpCode: string,
  options: ForgotPasscodeVideoOptions,
): Promise<JourneyData> {
  const { authChoicesCallback } = await onFetchForgotPasscodeAvailableAuthenticators(options);
  const step = await choose(authChoicesCallback, AuthenticatorChoice.CsVideo);
  return authenticationRequestOAuthData(
    treeUrl(),
    setValuesForFields(step, { otpCode, otpResourceId: options.daonDeviceId }),
  );
}

export async function onForgotPasscodeSetNewPasscode(
  passcode: string,
  passcodeStep: JourneyData,
  resolver: SdkResolver,
): Promise<JourneyData> {
  const answer = await answerAdosStep({
    url: treeUrl(),
    step: requireTreeReply(passcodeStep),
    resolver,
    params: { authenticator: AuthenticatorName.PASSCODE_SRP, passcode },
    verificationId: newVerificationId(),
    missingMessage: MISSING_NEW_PASSCODE_RESULT,
  });
  // No token exchange follows; the caller gets the tree's reply as it came.
  return oAuthAuthenticate(treeUrl(), answer);
}
