import type { ErrorDefinition, TErrorsMap } from '#/core/errors/ErrorDefinition';
import './texts';

const CODES = ['ERR_PAY_806', 'ERR_PAY_807', 'ERR_PAY_808'] as const;

export const PullFundsErrors: TErrorsMap = Object.fromEntries(
  CODES.map((code): [string, ErrorDefinition] => [
    code,
    {
      titleTransKey: `payment.pullFunds.errors.${code}.title`,
      descriptionTransKey: `payment.pullFunds.errors.${code}.description`,
    },
  ]),
);
