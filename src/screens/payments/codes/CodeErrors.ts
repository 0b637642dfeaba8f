import './texts';
import type { ErrorDefinition, TErrorsMap } from '#/core/errors/ErrorDefinition';

export const CodeErrorCodes = {
  Unsupported: 'ERR_APP_PAYMENT_CODE_UNSUPPORTED',
  NotInPicture: 'ERR_APP_PAYMENT_CODE_NOT_IN_PICTURE',
  Damaged: 'ERR_PAY_701',
  QuoteExpired: 'ERR_PAY_702',
  RequestUnavailable: 'ERR_PAY_ADDR1',
  RequestRefused: 'ERR_PAY_ADDR2',
} as const;
type CodeErrorCodes = (typeof CodeErrorCodes)[keyof typeof CodeErrorCodes];

const define = (code: CodeErrorCodes): ErrorDefinition => ({
  titleTransKey: `payment.qrCode.errors.${code}.title`,
  descriptionTransKey: `payment.qrCode.errors.${code}.description`,
  completeAppToAppOnClose: code === CodeErrorCodes.RequestRefused,
});

export const CodeErrors: TErrorsMap = Object.fromEntries(
  Object.values(CodeErrorCodes).map((code) => [code, define(code)]),
);
