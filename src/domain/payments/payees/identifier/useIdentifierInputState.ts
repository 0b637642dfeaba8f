/*
 * Keeps what a customer types as the address of a payment, be it a phone number, an email address,
 * an FPS id or a bank account, and decides when it may be used. The raw input stays in state; each
 * render derives a trimmed copy, checks its format and builds a well-formed identifier from it.
 * One that may belong to this bank goes through `useKivCustomer`, whose answer can still hold the
 * value back. Callers go on once `value` is present, and report the field in use through
 * `setEditedField` and a rejection through `refuse`.
 */
import './texts';
import { useState } from 'react';
import { HONG_KONG_DIAL_CODE } from '#/components/phoneNumberInput/formatPhoneNumber';
import { usePhoneNumberCheck } from '#/components/phoneNumberInput/usePhoneNumberCheck';
import { type TranslationFunction, useTranslation } from '#/core/texts/useTranslation';
import { isKorvelBankCode, KORVEL_BRANCH_CODE } from '../banks/bankCodes';
import { getNormalizedIdentifier, KORVEL_ACCOUNT_NUMBER_LENGTH, payeeToIdentifier } from '../model/identifiers';
import type { BankAccount, PayeeIdentifier } from '../model/Payee';
import { getIdentifierInput, trimObjectValues } from './identifierChecks';
import { useKivCustomer } from './useKivCustomer';
import {
  validateAccountHolderNameFormat,
  validateAccountNumberFormat,
  validateCrossBorderAccountHolderNameFormat,
  validateCrossBorderAccountNumberFormat,
  validateEmailFormat,
  validateFpsIdFormat,
} from './validators';

export const FLOW_TYPE = {
  PAYMENT: 'PAYMENT',
  PAYEE: 'PAYEE',
  PULL_FUNDS: 'PULL_FUNDS',
  CROSS_BORDER: 'CROSS_BORDER',
} as const;
export type FLOW_TYPE = (typeof FLOW_TYPE)[keyof typeof FLOW_TYPE];

export type IdentifierInputState = ReturnType<typeof useIdentifierInputState>;

function checkAccount(
  { bankCode, accountNumber, accountHolderName }: BankAccount,
  flowType: FLOW_TYPE,
  t: TranslationFunction,
) {
  const isCrossBorder = flowType === FLOW_TYPE.CROSS_BORDER;
  const validateNumber = isCrossBorder ? validateCrossBorderAccountNumberFormat : validateAccountNumberFormat;
  const validateHolder = isCrossBorder ? validateCrossBorderAccountHolderNameFormat : validateAccountHolderNameFormat;
  const isKiv = isKorvelBankCode(bankCode);
  // Besides showing the field, this decides whether a missing name leaves the account incomplete:
  // at this bank, or when pulling funds, bank code and number are enough.
  const asksForHolder = !isKiv && flowType !== FLOW_TYPE.PULL_FUNDS;
  // The expected length includes the branch code, so a bare nine-character number has to get that
  // code before it reaches this check.
  const hasWrongLength = isKiv && accountNumber.length !== KORVEL_BRANCH_CODE.length + KORVEL_ACCOUNT_NUMBER_LENGTH;

  return {
    asksForHolder,
    isFilledIn: Boolean(bankCode && accountNumber && (accountHolderName || !asksForHolder)),
    error:
      validateNumber(accountNumber, t) ??
      (hasWrongLength ? t('payment.payee.addNewBankAccountNumber.kivLength') : undefined),
    holderError: asksForHolder && accountHolderName ? validateHolder(accountHolderName, t) : undefined,
  };
}

/** `value` is the identifier as it goes to the bank, and absent while it is incomplete or wrong. */
export function useIdentifierInputState(initial: PayeeIdentifier, flowType: FLOW_TYPE) {
  const t = useTranslation();
  const [identifier, setTyped] = useState(initial);
  // While a field is named here its format error is withheld, yet the error still keeps `value`
  // absent.
  const [editedField, setEditedField] = useState<'address' | 'holder'>();
  const [refusal, setRefusal] = useState<string>();

  const typed = getIdentifierInput(trimObjectValues(identifier));
  const { phoneNumber, email, fpsId, account } = typed;
  // Being a hook, this has to run on each render, so an identifier of another kind gets a default
  // country code and an empty number.
  const phone = usePhoneNumberCheck(
    phoneNumber?.countryCode ?? HONG_KONG_DIAL_CODE,
    phoneNumber?.number ?? '',
    'mobile',
  );
  const accountCheck = account && checkAccount(account, flowType, t);

  // Empty input gives no error here; `isFilledIn` is what keeps it from becoming a value.
  function getFormatError() {
    if (phoneNumber?.number) return phone.isValid ? undefined : t('payment.payee.addNewPhone.invalidFormat');
    if (email) return validateEmailFormat(email, t);
    if (fpsId) return validateFpsIdFormat(fpsId, t);
    return account?.accountNumber ? accountCheck?.error : undefined;
  }

  function getValue(): PayeeIdentifier {
    if (phoneNumber) return { phoneNumber: { countryCode: phoneNumber.countryCode, number: phone.nationalNumber } };
    // A holder's name that was typed for another bank does not belong to an account here.
    if (account && isKorvelBankCode(account.bankCode))
      return { account: { bankCode: account.bankCode, accountNumber: account.accountNumber } };
    // `payeeToIdentifier` has to come first: it drops empty fields, and `getNormalizedIdentifier`
    // would take even an empty email for the address.
    return getNormalizedIdentifier(payeeToIdentifier(typed));
  }

  const formatError = getFormatError();
  const isFilledIn = Boolean(phoneNumber?.number || email || fpsId || accountCheck?.isFilledIn);
  const wellFormed = isFilledIn && !formatError && !accountCheck?.holderError ? getValue() : undefined;

  const isKivAccount = isKorvelBankCode(account?.bankCode);
  // A phone number may lead to a customer of this bank too, except across the border. Emails and
  // FPS ids are not looked up.
  const mayBankHere = isKivAccount || (Boolean(phoneNumber) && flowType !== FLOW_TYPE.CROSS_BORDER);
  const { kivCustomerName, isSearching, isUnknown } = useKivCustomer(mayBankHere ? wellFormed : undefined);
  const unknownError = isKivAccount && isUnknown ? t('payment.payee.addNewBankAccountNumber.notFound') : undefined;
  // Only an account at this bank waits for the search and must be found. A phone number stays
  // usable meanwhile, and a failed search blocks neither.
  const isHeldBack = Boolean(refusal || unknownError) || (isKivAccount && isSearching);

  return {
    identifier,
    // A refusal concerned the former identifier, so it goes with the first change.
    setIdentifier(next: PayeeIdentifier) {
      setTyped(next);
      setRefusal(undefined);
    },
    value: isHeldBack ? undefined : wellFormed,
    kivCustomerName,
    isSearching,
    asksForHolder: accountCheck?.asksForHolder ?? false,
    /** What is still being typed is not called wrong. */
    errorMessage: refusal ?? unknownError ?? (editedField === 'address' ? undefined : formatError),
    holderErrorMessage: editedField === 'holder' ? undefined : accountCheck?.holderError,
    setEditedField,
    /** Says why this identifier cannot be used, until it is changed. */
    refuse: setRefusal,
  };
}
