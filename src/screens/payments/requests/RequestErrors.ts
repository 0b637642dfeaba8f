/*
 * Maps the request error codes to the keys of their title and description.
 */
import '#/domain/payments/texts';
import type { TErrorsMap } from '#/core/errors/ErrorDefinition';

export const RequestErrorCodes = {
  AlreadyPaid: 'ERR_PAY_208',
  AskedTwice: 'ERR_PAY_209',
  PaidToYou: 'ERR_PAY_210',
} as const;

/**
 * Derived from the codes, so a new one needs just its texts: `ERR_PAY_208` yields
 * `payment.request.errors.ERR_PAY_208.title` and the matching `.description`.
 */
export const RequestErrors: TErrorsMap = Object.fromEntries(
  Object.values(RequestErrorCodes).map((code) => [
    code,
    {
      titleTransKey: `payment.request.errors.${code}.title`,
      descriptionTransKey: `payment.request.errors.${code}.description`,
    } as const,
  ]),
);
