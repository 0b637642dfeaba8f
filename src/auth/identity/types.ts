import type { SdkRequest } from '#/auth/authenticator/DaonService';
import type { JourneyData } from '#/core/identity/JourneyData';
import type { SdkResult } from '#/platform/authenticator/types';
import type { AuthenticatorChoice } from './constants';

export type TokenResponse = {
  readonly accessToken: string;
  readonly idToken?: string;
  readonly refreshToken?: string;
  readonly tokenType: string;
  /** Seconds for which the access token is good. */
  readonly expiresIn: number;
};

export type TokenRecord = Required<TokenResponse>;

/** `tokenId` is the ForgeRock session, which a logout ends. Keycloak has none and gives the empty text. */
export type SessionTokens = TokenRecord & { readonly tokenId: string };

/** Runs the authenticator SDK for one challenge. */
export type SdkResolver = (request: SdkRequest) => Promise<SdkResult | null>;

export type SdkLoginResults = {
  readonly daonSilentResponse: SdkResult;
  readonly daonFidoResponse?: SdkResult | null;
  /** What the silent response has opened already, if the phone has proved itself before the passcode was known. */
  readonly openedLogin?: OpenedLogin;
};

/** A passcode login whose next step asks for the passcode. `tokenId` is ForgeRock's session of the phone alone. */
export type OpenedLogin = { readonly step: JourneyData; readonly tokenId?: string };

/** What the identity provider is told about the phone and this run of the app. */
export type DeviceContext = {
  readonly tmxSessionId?: string | null;
  readonly ipAddress?: string | null;
  readonly webSessionId?: string | null;
  readonly daonDeviceId?: string | null;
  readonly appVersion?: string | null;
};

export type CustomerData = DeviceContext & { readonly customerId?: string | null };
export type EnrolmentInput = CustomerData;
export type RebindingOptions = DeviceContext & { readonly authRequestIdPrefix: string };
export type LoginOptions = CustomerData & { readonly authRequestIdPrefix: string };
export type NewPasscodeOptions = { readonly authRequestIdPrefix: string; readonly customerId?: string | null };
export type ForgotPasscodeVideoOptions = DeviceContext & { readonly idToken: string; readonly accessToken: string };

export type LoginResult = { readonly authResponseWithToken: TokenRecord; readonly tokenId: string };

export type FirstFactorResult = JourneyData & {
  readonly firstFactorChoicesList: AuthenticatorChoice[];
  readonly isCSVideoRequired: boolean;
};

export type OtpStepResult = { readonly response: JourneyData; readonly resendRateInSeconds?: number };

/** Either the journey has ended with `token`, or `oAuthData` asks for a new passcode. */
export type SilentRegistrationResult = {
  readonly token: SessionTokens | null;
  readonly oAuthData: JourneyData | null;
  readonly secondAuthenticatorChoicesOAuthData: null;
};

/** A second factor has passed, and the journey waits for the video call. */
export type KeptSecondFactor = { readonly fidoResponse: JourneyData; readonly authRequestId: string };
