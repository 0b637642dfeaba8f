import { OAuthErrorCodes } from '#/auth/identity/OAuthErrorCodes';

export const StepUpSmsOtpErrors = {
  IncorrectOtpCode: OAuthErrorCodes.IncorrectPhoneOtp,
  ExpiredOtpCode: OAuthErrorCodes.ExpiredOtp,
  TooManyIncorrectOtpCodeAnswers: OAuthErrorCodes.TooManyIncorrectOtp,
  VerificationSessionExpired: OAuthErrorCodes.VerificationSessionExpired,
  MaximumOtpRequestsReached: OAuthErrorCodes.MaximumOtpRequestsReached,
  ResendOtpRequestsRateReached: OAuthErrorCodes.ResendOtpRequestsRateReached,
} as const;

export const shouldShowAntiScamPopup = (errorCode: string | undefined) => errorCode === OAuthErrorCodes.SuspectedScam;
