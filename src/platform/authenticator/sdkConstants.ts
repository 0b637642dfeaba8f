export const Aaid = {
  silent: 'D409#2601',
  passcode: 'D409#9302',
  adosFace: 'D409#9201',
  deviceFace: 'D409#2204',
  deviceFingerprint: 'D409#2101',
} as const;

export const SdkEvent = { adosData: 'DaonAdosData', log: 'DaonLog' } as const;

export const SDK_SUCCESS_CODE = 1200;

/** The SDK's own failures, then the server's verdicts, which it passes on under the server's code. */
export const SdkErrorCode = {
  notInitialised: 1,
  userCancelled: 3,
  noSuitableAuthenticator: 5,
  protocolError: 6,
  keyNotFound: 9,
  biometricNotAllowed: 20,
  biometricNotRecognised: 21,
  lostFaceContinuity: 30,
  insufficientFaceData: 31,
  insufficientFrameData: 32,
  frameMismatch: 33,
  imageTooDark: 34,

  nonuniformLighting: 798,
  faceImageTooSoft: 800,
  tooDark: 801,
  imageQualityCheckFailed: 1008,
  wrongPasscode: 2001,
  passcodeLocked: 2002,
  passcodeTooSimple: 2003,
  faceMismatch: 2011,
  faceLocked: 2012,
} as const;
