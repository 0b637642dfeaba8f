export type SdkError = { readonly code: number; readonly message: string };

/** `response` is the FIDO message for the server. */
export type SdkResult = { readonly response: string; readonly error?: SdkError };

type SupportedAuthenticator = { readonly aaid: string; readonly isRegistered: boolean };

/** The words on the SDK's own screens. */
export type SdkTexts = Readonly<
  Record<'biometricPrompt' | 'captureTitle' | 'captureHint' | 'cancel' | 'otherMethod', string>
>;

export interface AuthenticatorBridge {
  init(params: Readonly<Record<string, string>>): Promise<boolean>;
  /** Fetches what signing needs, so that the first signature does not wait for it. */
  preload(): Promise<void>;
  getDeviceStatus(): Promise<{ deviceId: string }>;
  discover(): Promise<{ aaid: string }[]>;
  getSupportedAuthenticator(aaid: string): Promise<SupportedAuthenticator | null>;
  deregisterAuthenticator(aaid: string): Promise<void>;
  deregisterAllAuthenticators(): Promise<void>;

  /**
   * For the passcode and the selfie, these two emit ADoS data and wait for the server's verdict on it. A registration
   * that succeeds replaces the authenticator's earlier key; any other leaves it.
   */
  registerAuthenticator(challenge: string, aaid: string, passcode: string): Promise<SdkResult | null>;
  authenticate(challenge: string, aaid: string, passcode: string, newPasscode: string): Promise<SdkResult | null>;
  onAdosDataVerificationCallback(responseData: string, responseCode: number): void;
  /** Authenticates without a challenge from the server. */
  singleShotAuthenticate(aaids: readonly string[]): Promise<SdkResult | null>;
  /** Completes a registration, or undoes it when the server refused. */
  notifySDKResult(registrationResponse: string, responseCode: number): Promise<void>;

  loadTranslations(texts: SdkTexts): void;
  setIsSecondFactor(isSecondFactor: boolean): void;
  setHasAlternativeAuthenticators(hasAlternatives: boolean): void;
  loadFaceConfiguration(): Promise<void>;
  closeIosSelfieRegistrationUI(): void;
  enforceCameraClosure(): Promise<void>;

  startJsTicker(eventName: string): void;
  stopJsTicker(): void;
  /** Returns the function that removes the listener. */
  addListener(eventName: string, listener: (data: string) => void): () => void;
}
