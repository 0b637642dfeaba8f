import type { AuthenticatorName } from '#/auth/authenticator/constants';
import { config } from '#/core/config/config';
import { AppError } from '#/core/errors/AppError';
import type { JourneyData } from '#/core/identity/JourneyData';
import type { StepUpAdditionalData } from '#/core/state/authSlice';
import type { SdkResult } from '#/platform/authenticator/types';
import type { AuthenticatorChoice, AuthMode, LoginMethod } from './constants';
import { FRService } from './forgeRock/FRService';
import { KeycloakService } from './keycloak/KeycloakService';
import { OAuthErrorCodes } from './OAuthErrorCodes';
import { getOfferedFactors } from './offeredFactors';
import type {
  CustomerData,
  DeviceContext,
  EnrolmentInput,
  FirstFactorResult,
  ForgotPasscodeVideoOptions,
  LoginOptions,
  NewPasscodeOptions,
  OpenedLogin,
  RebindingOptions,
  SdkLoginResults,
  SdkResolver,
} from './types';

type StepUpStartOptions = DeviceContext & {
  readonly stepUpAdditionalData: StepUpAdditionalData;
  readonly daonSilentResponse?: SdkResult;
};

/** Every step of a journey with the identity provider, served by the back end that the build is set to. */
export const IAMService = {
  openPasscodeLogin: (silentResult: SdkResult, options: LoginOptions): Promise<OpenedLogin> =>
    (config.enableKeycloak ? KeycloakService : FRService).openPasscodeLogin(silentResult, options),

  /** Ends what an opened login keeps at the identity provider when no passcode follows. On Keycloak that is nothing. */
  async leavePasscodeLogin({ tokenId }: OpenedLogin, options: LoginOptions): Promise<void> {
    if (!config.enableKeycloak) await FRService.revokeSilentAuthenticationToken(tokenId, options);
  },

  onLogin: (
    method: LoginMethod,
    results: SdkLoginResults,
    resolver: SdkResolver,
    passcode: string | undefined,
    options: LoginOptions,
  ) => (config.enableKeycloak ? KeycloakService : FRService).onLogin(method, results, resolver, passcode, options),

  onRefreshToken: (refreshToken: string) =>
    (config.enableKeycloak ? KeycloakService : FRService).onRefreshToken(refreshToken),

  onPreregistration: (tmxSessionId: string, customerId?: string) =>
    config.enableKeycloak
      ? KeycloakService.onPreregistration(tmxSessionId, customerId)
      : FRService.onPreregistration(tmxSessionId),

  onOnboardingSilentAuthentication: (input: EnrolmentInput, authenticator: AuthenticatorName, resolver: SdkResolver) =>
    config.enableKeycloak
      ? KeycloakService.onSilentEnrollment(input, resolver)
      : FRService.onOnboardingSilentAuthentication(input, authenticator, resolver),

  onRebindingFetchFirstFactor: (idNumber: string, options: RebindingOptions): Promise<FirstFactorResult> =>
    config.enableKeycloak
      ? KeycloakService.onRebindingInit(idNumber, options)
      : FRService.onRebindingFetchFirstFactor(idNumber, options),

  onRebindingValidateHKIDAndPasscode: (
    idNumber: string,
    passcode: string,
    resolver: SdkResolver,
    options: RebindingOptions,
  ) =>
    config.enableKeycloak
      ? KeycloakService.onRebindingPasscodeVerification(passcode, resolver)
      : FRService.onRebindingValidateHKIDAndPasscode(idNumber, passcode, resolver, options),

  onRebindingSelfieFirstFactor: (idNumber: string, resolver: SdkResolver, options: RebindingOptions) =>
    config.enableKeycloak
      ? KeycloakService.onRebindingSelfieFirstFactor(resolver)
      : FRService.onRebindingSelfieFirstFactor(idNumber, resolver, options),

  onRebindingSmsOtpRequest: (choiceStep: JourneyData, requestId: string) =>
    config.enableKeycloak
      ? KeycloakService.onRebindingSmsOtpRequest()
      : FRService.onRebindingSmsOtpRequest(choiceStep, requestId),

  onRebindingSmsOtpResend: (otpStep: JourneyData, prefix: string) =>
    config.enableKeycloak
      ? KeycloakService.onRebindingSmsOtpResend()
      : FRService.onRebindingSmsOtpResend(otpStep, prefix),

  onRebindingSmsOtpVerification: (
    otpStep: JourneyData,
    otp: string,
    prefix: string,
    resolver: SdkResolver,
    deviceId?: string | null,
  ) =>
    config.enableKeycloak
      ? KeycloakService.onRebindingSmsOtpVerification(otp, deviceId, resolver)
      : FRService.onRebindingSmsOtpVerification(otpStep, otp, prefix, resolver),

  onRebindingSmsOtpVerificationWithoutSilentAuth: (
    otpStep: JourneyData,
    otp: string,
    prefix: string,
    deviceId?: string | null,
  ) =>
    config.enableKeycloak
      ? KeycloakService.onRebindingSmsOtpVerificationWithoutSilentAuth(otp, deviceId)
      : FRService.onRebindingSmsOtpVerificationWithoutSilentAuth(otpStep, otp, prefix),

  onRebindingSelfieVerification: (choiceStep: JourneyData, prefix: string, resolver: SdkResolver) =>
    config.enableKeycloak
      ? KeycloakService.onRebindingSelfieVerification(resolver)
      : FRService.onRebindingSelfieVerification(choiceStep, prefix, resolver),

  onRebindingSelfieVerificationWithoutSilentAuth: (choiceStep: JourneyData, prefix: string, resolver: SdkResolver) =>
    config.enableKeycloak
      ? KeycloakService.onRebindingSelfieVerificationWithoutSilentAuth(resolver)
      : FRService.onRebindingSelfieVerificationWithoutSilentAuth(choiceStep, prefix, resolver),

  onRebindingCSVideoVerification: (idNumber: string, otp: string, resolver: SdkResolver, options: RebindingOptions) =>
    config.enableKeycloak
      ? KeycloakService.onRebindingCSVideoVerification(otp, resolver, options)
      : FRService.onRebindingCSVideoVerification(idNumber, otp, resolver, options),

  onRebindingCSVideoVerificationForElderlyDormantAccount: (
    keptStep: JourneyData,
    otp: string,
    resolver: SdkResolver,
    options: RebindingOptions,
  ) =>
    config.enableKeycloak
      ? KeycloakService.onRebindingCSVideoVerificationForElderlyDormantAccount(otp, resolver, options)
      : FRService.onRebindingCSVideoVerificationForElderlyDormantAccount(keptStep, otp, resolver, options),

  onRebindingSetNewPasscode: (
    passcode: string,
    step: JourneyData,
    resolver: SdkResolver,
    options: NewPasscodeOptions,
  ) =>
    config.enableKeycloak
      ? KeycloakService.onRebindingSetNewPasscode(passcode, step, resolver)
      : FRService.onRebindingSetNewPasscode(passcode, step, resolver, options),

  async onForgotPasscodeFetchAvailableFactor(
    customerData: CustomerData,
    silentResult: SdkResult,
  ): Promise<JourneyData> {
    if (config.enableKeycloak) return KeycloakService.onForgotPasscodeInit(customerData, silentResult);
    const answers = { ...customerData, singleShotFidoResponse: silentResult.response };
    return (await FRService.onFetchForgotPasscodeAvailableAuthenticators(answers)).authChoicesCallback;
  },

  async onForgotPasscodeSelfieVerification(
    setHasAlternatives: (hasAlternatives: boolean) => void,
    mode: AuthMode,
    resolver: SdkResolver,
    customerData: CustomerData,
  ): Promise<JourneyData> {
    if (config.enableKeycloak) {
      throw new AppError(OAuthErrorCodes.NoAvailableAuthenticators, {
        debugMessage: 'Keycloak resets no passcode by selfie',
      });
    }
    return FRService.onForgotPasscodeSelfieVerification(setHasAlternatives, mode, resolver, customerData);
  },

  onForgotPasscodeCSVideoVerification: (otp: string, options: ForgotPasscodeVideoOptions) =>
    (config.enableKeycloak ? KeycloakService : FRService).onForgotPasscodeCSVideoVerification(otp, options),

  async onForgotPasscodeSetNewPasscode(passcode: string, step: JourneyData, resolver: SdkResolver): Promise<void> {
    await (config.enableKeycloak ? KeycloakService : FRService).onForgotPasscodeSetNewPasscode(
      passcode,
      step,
      resolver,
    );
  },

  async onStepUpFetchAvailableFactor(
    customerId: string,
    idToken: string,
    { stepUpAdditionalData, daonSilentResponse, ...context }: StepUpStartOptions,
  ): Promise<{ chooseAuthenticationFactor: AuthenticatorChoice[] }> {
    if (!config.enableKeycloak) return FRService.onStepUpFetchAvailableFactor(customerId, idToken);
    const { userAction, userActionReferenceId } = stepUpAdditionalData;
    const fields = { ...context, username: customerId, idToken, originalJourney: userAction, userActionReferenceId };
    return {
      chooseAuthenticationFactor: getOfferedFactors(await KeycloakService.onStepUpInit(fields, daonSilentResponse)),
    };
  },

  onStepUpSmsOtpRequest: (customerId: string, idToken: string, stepUpData: StepUpAdditionalData) =>
    config.enableKeycloak
      ? KeycloakService.onStepUpSmsOtpRequest()
      : FRService.onStepUpSmsOtpRequest(customerId, idToken, stepUpData),

  onStepUpSmsOtpResend: (otpStep: JourneyData) =>
    config.enableKeycloak ? KeycloakService.onStepUpSmsOtpResend() : FRService.onStepUpSmsOtpResend(otpStep),

  onStepUpSmsOtpVerification: (otp: string, otpStep: JourneyData, deviceId: string) =>
    config.enableKeycloak
      ? KeycloakService.onStepUpSmsOtpVerification(otp, deviceId)
      : FRService.onStepUpSmsOtpVerification(otp, otpStep),

  onStepUpCSVideoVerification: (otp: string, stepUpData: StepUpAdditionalData, customerId: string, idToken: string) =>
    config.enableKeycloak
      ? KeycloakService.onStepUpCSVideoVerification(otp, stepUpData.userActionReferenceId)
      : FRService.onStepUpCSVideoVerification(otp, stepUpData, customerId, idToken),

  onStepUpSelfieVerification: (
    resolver: SdkResolver,
    stepUpData: StepUpAdditionalData,
    customerId: string,
    idToken: string,
  ) =>
    config.enableKeycloak
      ? KeycloakService.onStepUpSelfieVerification(resolver)
      : FRService.onStepUpSelfieVerification(resolver, stepUpData, customerId, idToken),
};
