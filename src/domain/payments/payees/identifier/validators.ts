/*
 * Builds the format checks for typed identifiers out of small rules, each returning a translated
 * error or undefined when the text passes. `inOrder` joins rules into another rule, so chains can
 * be nested, as the cross-border account number does. All rules of a chain run even after one has
 * failed, so each must cope with any text.
 */
import '../model/texts';
import './texts';
import {
  alphanumericCharactersOnly,
  hasAnyConsecutiveSequence,
  hasUTF8ControlCode,
  hasXmlFormat,
} from '#/components/strings/textChecks';
import type { TextKey } from '#/core/texts/defineTexts';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import { isEmailAddress } from '#/domain/customer/profile/Contact';

type Validator = (text: string, t: TranslationFunction) => string | undefined;

const atMost =
  (max: number): Validator =>
  (text, t) =>
    text.length > max ? t('common.textInput.maxCharacters', { max: String(max) }) : undefined;

const atLeast =
  (min: number): Validator =>
  (text, t) =>
    text.length < min ? t('common.textInput.minCharacters', { min: String(min) }) : undefined;

const rule =
  (holds: (text: string) => boolean, error: TextKey): Validator =>
  (text, t) =>
    holds(text) ? undefined : t(error);

/** The first rule that fails gives the error. */
const inOrder =
  (...rules: Validator[]): Validator =>
  (text, t) =>
    rules.map((validate) => validate(text, t)).find(Boolean);

const plainName = rule(
  (text) => !hasUTF8ControlCode(text) && !hasXmlFormat(text),
  'payment.payee.addNewBankAccountHolderName.invalid',
);

export const validateAccountNumberFormat = inOrder(
  rule(alphanumericCharactersOnly, 'payment.payee.addNewBankAccountNumber.invalidFormat'),
  atMost(34),
);

/**
 * Length comes before content: `<b>` followed by 140 letters has 143 characters and is reported as
 * too long, not as invalid.
 */
export const validateAccountHolderNameFormat = inOrder(atMost(140), plainName);

export const validateCrossBorderAccountNumberFormat = inOrder(validateAccountNumberFormat, atLeast(5));

/**
 * "李" fails for its length, "李娜" passes, and "Wang 123" fails because 1, 2, 3 is a sequence of
 * three.
 */
export const validateCrossBorderAccountHolderNameFormat = inOrder(
  atMost(140),
  // Most Chinese names have two or three characters.
  atLeast(2),
  plainName,
  rule((text) => !hasAnyConsecutiveSequence(text, 3), 'cards.pin.validation.consecutiveness'),
);

export const validateEmailFormat = rule(isEmailAddress, 'payment.payee.addNewEmail.invalidFormat');

/**
 * The anchors make the whole text count, so blanks or dashes between the digits fail.
 */
export const validateFpsIdFormat = rule(
  (text) => /^\d{7,9}$/.test(text),
  'payment.payee.addNewFpsAccount.invalidFormat',
);
