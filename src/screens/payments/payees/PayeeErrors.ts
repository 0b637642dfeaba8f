/*
 * Gives each payee error code the text keys for its title and description. The map is built from
 * PayeeErrorCodes, so a code added there is included by itself, but needs both texts.
 */
import '#/core/errors/codes/texts';
import '#/domain/payments/errors/paymentsErrorTexts';
import './texts';
import type { ErrorDefinition, TErrorsMap } from '#/core/errors/ErrorDefinition';

const PayeeErrorCodes = {
  InvalidIdentifier: 'ERR_PAY_601',
  AlreadySaved: 'ERR_PAY_602',
  InvalidName: 'ERR_PAY_603',
  RegistrationLocked: 'ERR_PAY_604',
  CurrencyNotSupported: 'ERR_PAY_605',
} as const;
type Code = (typeof PayeeErrorCodes)[keyof typeof PayeeErrorCodes];

/**
 * For example, ERR_PAY_602 gives 'payment.payee.errors.ERR_PAY_602.title'.
 */
const alert = (code: Code): ErrorDefinition => ({
  titleTransKey: `payment.payee.errors.${code}.title`,
  descriptionTransKey: `payment.payee.errors.${code}.description`,
});

export const PayeeErrors: TErrorsMap = Object.fromEntries(
  Object.values(PayeeErrorCodes).map((code) => [code, alert(code)]),
);
