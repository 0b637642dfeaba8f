/*
 * Finds what is wrong with a typed broker field and stores the result in the error map as a text
 * key, with undefined for no error. Typing goes through a delayed check of one field, while moving
 * on checks the whole form at once. Both use one module-level timer, so starting either cancels a
 * check that is still waiting.
 */
import '../texts';
import type { AppDispatch } from '#/core/state/types';
import type { TextKey } from '#/core/texts/defineTexts';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import { isEmailAddress } from '#/domain/customer/profile/Contact';
import {
  type BrokerDetails,
  type BrokerInputField,
  setTransferOutBrokerInputDetailsErrorMap,
  type TransferOutState,
} from '../../state/transferOutState';

const MAX_LENGTH = 256;
const CHECK_DELAY = 250;

const PHONE_NUMBER = /^[\d\-+#*]*$/;
/**
 * An empty value matches, so a missing name is no error here; `isFilledIn` looks for what is
 * required. Dots, commas and apostrophes are refused.
 */
const PLAIN_TEXT = /^[\s\-+#*A-Za-z\d\u4E00-\u9EFF]*$/;

const errorKey = <Name extends string>(name: Name) =>
  `investments.stockTransferFlow.brokerInputDetails.validation.${name}` as const;

export function findFieldError(field: BrokerInputField, value: string): TextKey | undefined {
  if (field === 'contactPersonEmail') {
    return value === '' || isEmailAddress(value) ? undefined : errorKey('invalidEmail');
  }
  if (field === 'contactPersonPhone') {
    return PHONE_NUMBER.test(value) ? undefined : errorKey('invalidPhoneNumber');
  }
  // Length goes first: 300 characters with a comma among them report `invalidLength`, while
  // exactly 256 still pass on to the character check.
  if (value.length > MAX_LENGTH) return errorKey('invalidLength');
  return PLAIN_TEXT.test(value) ? undefined : errorKey('invalidCharacters');
}

let timer: ReturnType<typeof setTimeout> | undefined;

/** Checks a value once typing pauses. One pause serves the whole form, so `validateAllFields` has the last word. */
export function validateField(field: BrokerInputField, value: string, dispatch: AppDispatch): void {
  clearTimeout(timer);
  timer = setTimeout(
    () => dispatch(setTransferOutBrokerInputDetailsErrorMap(field, findFieldError(field, value))),
    CHECK_DELAY,
  );
}

/** The contact is optional. */
export const isFilledIn = ({ brokerId, accountName, accountNumber }: BrokerDetails): boolean =>
  [brokerId, accountName, accountNumber].every((text) => text.trim());

const FIELDS: readonly BrokerInputField[] = [
  'accountName',
  'accountNumber',
  'contactPersonName',
  'contactPersonPhone',
  'contactPersonEmail',
];

/** Marks every field at once, and says whether all of them are fine. */
export function validateAllFields(details: BrokerDetails, dispatch: AppDispatch): boolean {
  // A check still waiting holds an older value and would overwrite the errors set below.
  clearTimeout(timer);
  const errors = FIELDS.map((field) => ({ field, error: findFieldError(field, details[field]) }));
  // Fields that are fine are dispatched too, with undefined.
  for (const { field, error } of errors) dispatch(setTransferOutBrokerInputDetailsErrorMap(field, error));
  return errors.every(({ error }) => !error);
}

export function getErrorMessage(
  t: TranslationFunction,
  errorMap: TransferOutState['brokerDetailsInputErrorMap'],
  field: BrokerInputField,
): string | undefined {
  const key = errorMap[field];
  return key && t(key);
}
