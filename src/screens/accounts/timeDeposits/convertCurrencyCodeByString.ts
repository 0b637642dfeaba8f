/*
 * Finds the CurrencyCode for a text through mapStringToEnum; callers must expect undefined.
 */
import { mapStringToEnum } from '#/components/strings/mapStringToEnum';
import { CurrencyCode } from '#/core/graphql/schema.generated';

export function convertCurrencyCodeByString(text?: string | null): CurrencyCode | undefined {
  return mapStringToEnum(text, CurrencyCode);
}
