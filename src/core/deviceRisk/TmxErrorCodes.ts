export const TmxErrorCodes = {
  Generic: 'ERR_APP_TMX_GENERIC',
  SdkNotInitialized: 'ERR_APP_TMX_SDK_NOT_INITIALIZED',
  InitializationFailed: 'ERR_APP_TMX_INITIALIZATION_FAILED',
} as const;
export type TmxErrorCodes = (typeof TmxErrorCodes)[keyof typeof TmxErrorCodes];
