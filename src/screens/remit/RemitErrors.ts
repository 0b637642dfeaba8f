import './remitErrorTexts';
import type { TErrorsMap } from '#/core/errors/ErrorDefinition';

export const RemitErrorCodes = {
  Unavailable: 'ERR_REMIT_001',
  QuoteExpired: 'ERR_REMIT_002',
  AmountOutOfRange: 'ERR_REMIT_003',
  Restricted: 'ERR_REMIT_004',
  InvalidField: 'ERR_REMIT_006',
  AlreadySaved: 'ERR_REMIT_007',
  InstructionEnded: 'ERR_REMIT_008',
  RecipientChanged: 'ERR_REMIT_009',
  EstimateExpired: 'ERR_APP_REMIT_ESTIMATE_EXPIRED',
} as const;
export type RemitErrorCodes = (typeof RemitErrorCodes)[keyof typeof RemitErrorCodes];

export const RemitErrors: TErrorsMap = Object.fromEntries(
  Object.values(RemitErrorCodes).map(
    (code) =>
      [
        code,
        { titleTransKey: `remit.errors.${code}.title`, descriptionTransKey: `remit.errors.${code}.description` },
      ] as const,
  ),
);
