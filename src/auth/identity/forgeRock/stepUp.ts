/*
 * Raises a logged-in customer's session to a stronger one through the Acr2Authentication tree and
 * returns the new tokens. The tree is opened, filled with the customer, id token and action, and
 * then answered with a factor. Video and selfie run from opening to tokens in one call. SMS takes
 * separate calls, joined by the OTP step that the caller holds in between.
 */
import { AuthenticatorName } from '#/auth/authenticator/constants';
import { AppError } from '#/core/errors/AppError';
import type { JourneyData } from '#/core/identity/JourneyData';
import type { StepUpAdditionalData } from '#/core/state/authSlice';
import { AuthenticatorChoice, OtpAction, ServiceName } from '../constants';
import { getCustomHeader, type HeaderRecord } from '../headers';
import { asText } from '../json';
import { OAuthErrorCodes } from '../OAuthErrorCodes';
import { getOfferedFactors } from '../offeredFactors';
import type { OtpStepResult, SdkResolver, TokenRecord } from '../types';
import { getAuthenticateUrl } from '../urls';
import { answerAdosStep, resendOtp, toOtpStepResult } from './steps';
import { exchangeAccessToken } from './tokenRequests';
import {
  indexOfChoice,
  insertValueForSingleCallbackData,
  requireTreeReply,
  setValuesForFields,
  type TreeReply,
} from './treeReply';
import { authenticationRequestOAuthData, authenticationRequestVerifiedOAuth, oAuthAuthenticate } from './treeRequests';

type StepUp = {
  readonly customerId: string;
  readonly idToken: string;
  readonly stepUpAdditionalData: StepUpAdditionalData;
};

const treeUrl = () => getAuthenticateUrl(ServiceName.Acr2Authentication);

const headersFor = ({ userAction }: StepUpAdditionalData) =>
  getCustomHeader(ServiceName.Acr2Authentication, { originalJourney: userAction });

/**
 * The property names of StepUp matter: the whole object is handed over as field values, so
 * renaming one changes what is offered to the tree's form.
 */
async function start(stepUp: StepUp, headers?: HeaderRecord): Promise<TreeReply> {
  const first = await authenticationRequestOAuthData(treeUrl(), undefined, headers);
  return authenticationRequestOAuthData(treeUrl(), setValuesForFields(first, stepUp), headers);
}

/** Every factor starts the tree anew. */
async function startWith(factor: AuthenticatorChoice, stepUp: StepUp): Promise<TreeReply> {
  // The same headers go with all three requests, and finish builds them again from the same data,
  // so the original journey is named from start to end.
  const headers = headersFor(stepUp.stepUpAdditionalData);
  const step = await start(stepUp, headers);
  return authenticationRequestOAuthData(
    treeUrl(),
    insertValueForSingleCallbackData(step, indexOfChoice(step, factor)),
    headers,
  );
}

async function finish(answer: TreeReply, stepUpAdditionalData: StepUpAdditionalData): Promise<TokenRecord> {
  const { tokenId } = await authenticationRequestVerifiedOAuth(treeUrl(), answer, headersFor(stepUpAdditionalData));
  return exchangeAccessToken(tokenId, ServiceName.Acr2Authentication);
}

export async function onStepUpFetchAvailableFactor(customerId: string, idToken: string) {
  // Listing the factors is not tied to an action, so blank data fills the form and no journey
  // header is sent. The tree is left at its choice step, and a later factor begins anew.
  const stepUpAdditionalData = { userActionReferenceId: '', userAction: '', allowedAuthFactors: [] };
  return { chooseAuthenticationFactor: getOfferedFactors(await start({ customerId, idToken, stepUpAdditionalData })) };
}

export async function onStepUpSmsOtpRequest(
  customerId: string,
  idToken: string,
  stepUpAdditionalData: StepUpAdditionalData,
): Promise<OtpStepResult> {
  return toOtpStepResult(await startWith(AuthenticatorChoice.SmsOtp, { customerId, idToken, stepUpAdditionalData }));
}

export const onStepUpSmsOtpResend = (otpStep: JourneyData) => resendOtp(treeUrl(), otpStep);

export async function onStepUpSmsOtpVerification(otpCode: string, otpStep: JourneyData): Promise<TokenRecord> {
  // The action separates this from a resend, which answers the same kind of step with an empty
  // code.
  const answer = setValuesForFields(requireTreeReply(otpStep), { otpCode, action: OtpAction.answer });
  const tokenId = asText((await oAuthAuthenticate(treeUrl(), answer)).tokenId);
  // A reply without a session is taken as a wrong code, so the caller gets an error it can tell
  // apart from a failed call. This is why the unverified request is used here, and not finish.
  if (!tokenId) {
    throw new AppError(OAuthErrorCodes.IncorrectPhoneOtp, {
      debugMessage: 'No tokenId during OTP Step up because of incorrect OTP',
    });
  }
  return exchangeAccessToken(tokenId, ServiceName.Acr2Authentication);
}

export async function onStepUpCSVideoVerification(
  otpCode: string,
  stepUpAdditionalData: StepUpAdditionalData,
  customerId: string,
  idToken: string,
): Promise<TokenRecord> {
  const step = await startWith(AuthenticatorChoice.CsVideo, { customerId, idToken, stepUpAdditionalData });
  // The code and its resource go in as one object under a single field. The resource is the
  // action's reference id, whereas rebinding sends the device id with its video code.
  const csVideoStepUpData = { otpCode, otpResourceId: stepUpAdditionalData.userActionReferenceId };
  return finish(setValuesForFields(step, { csVideoStepUpData }), stepUpAdditionalData);
}

export async function onStepUpSelfieVerification(
  resolver: SdkResolver,
  stepUpAdditionalData: StepUpAdditionalData,
  customerId: string,
  idToken: string,
): Promise<TokenRecord> {
  const step = await startWith(AuthenticatorChoice.ADoSFace, { customerId, idToken, stepUpAdditionalData });
  // This selfie is not a registration: isRegister is left out, and the answer goes straight to
  // finish with no confirmation to post. The default message for a missing SDK result applies.
  const answer = await answerAdosStep({
    url: treeUrl(),
    step,
    resolver,
    params: { authenticator: AuthenticatorName.ADOS_FACE },
  });
  return finish(answer, stepUpAdditionalData);
}
