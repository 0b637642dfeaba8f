import { hasNonEnglishCharacters } from '#/components/strings/characters';
import type { TextKey } from '#/core/texts/defineTexts';
import '#/components/strings/texts';
import './texts';

export const CHINA_POSTAL_CODE_LENGTH = 6;
export const HONG_KONG_POSTAL_CODE = '000000';

/** The most characters of a flat, floor, block or postal code, and of an address line. */
export const ValidationLength = { Short: 12, Long: 160 } as const;
export type ValidationLength = (typeof ValidationLength)[keyof typeof ValidationLength];

const SYMBOLS = /[<>{}[\]\\|^~`$%*=]|\p{Extended_Pictographic}/u;
const PO_BOX = /\b(g\.? ?)?p\.? ?o\.? ?box\b|[郵邮]政信箱/i;

type Options = { allowsChinese?: boolean };

export function validateOptionalAddressField(
  text: string,
  length: ValidationLength,
  { allowsChinese }: Options = {},
): TextKey | undefined {
  if (text.trim().length > length) return 'common.addressGroup.errors.tooLong';
  if (SYMBOLS.test(text)) return 'common.addressGroup.errors.symbols';
  if (!allowsChinese && hasNonEnglishCharacters(text)) return 'common.errors.nonEnglishCharacter';
  return PO_BOX.test(text) ? 'common.addressGroup.errors.poBox' : undefined;
}

/** The key of the message, or nothing for a valid text. */
export function validateMandatoryAddressField(text: string, length: ValidationLength, options?: Options) {
  return text.trim() ? validateOptionalAddressField(text, length, options) : 'common.errors.mandatoryInput';
}

export const validateChinaPostcode = (postcode: string): TextKey | undefined =>
  /^\d+$/.test(postcode) && postcode.length === CHINA_POSTAL_CODE_LENGTH
    ? undefined
    : 'common.addressGroup.errors.chinaPostcode';
