/*
 * Builds the text of a payment code from objects, each written as an id, a two-digit length and a
 * value. A template encodes its children first and wraps the result like a primitive, so one
 * length check serves both. encodePayload joins the top-level objects in the order given and adds
 * the checksum itself, so the caller must not pass one.
 */
import { CRC_CHECKSUM_LENGTH, CRC_CHECKSUM_OBJECT_ID, createCrcChecksumValue } from './createCrcChecksumValue';

export const LengthRequirementType = { FIXED: 'fixed', VARIABLE: 'variable' } as const;
export const FormatType = { DEFAULT: '01' } as const;
export const POIMethodType = { STATIC: '11', DYNAMIC: '12' } as const;
export const CurrencyType = { HKD: '344', CNY: '156' } as const;

/**
 * The length is written in two digits, so no value can be longer.
 */
export const MAX_VALUE_LENGTH = 99;

type LengthRequirement = {
  type: (typeof LengthRequirementType)[keyof typeof LengthRequirementType];
  length: number;
};

interface DataObject<Value = unknown> {
  objectId: string;
  value: Value;
  lengthRequirement: LengthRequirement;
  encode(): string;
  encodeLength(): string;
}

const twoDigits = (figure: number) => String(figure).padStart(2, '0');

/**
 * A fixed length must match exactly. A requirement above 99 is cut down to 99, so it never lets a
 * longer value through.
 */
function checkLength(actual: number, { type, length }: LengthRequirement) {
  if (type === LengthRequirementType.FIXED && actual !== length) {
    throw new Error(`Value length (${actual}) does not match the required fixed length (${length})`);
  }
  const longest = Math.min(length, MAX_VALUE_LENGTH);
  if (actual > longest)
    throw new Error(`Value length (${actual}) does not match the required variable size (${longest})`);
}

export function createPrimitiveDataObject(
  objectId: string,
  value: string,
  lengthRequirement: LengthRequirement,
): DataObject<string> {
  // Lengths count characters as JavaScript strings do, which is also how splitIntoRawDataObjects
  // cuts them. The checksum alone works on bytes.
  checkLength(value.length, lengthRequirement);
  const encodeLength = () => twoDigits(value.length);
  return { objectId, value, lengthRequirement, encodeLength, encode: () => objectId + encodeLength() + value };
}

const encodeAll = (objects: readonly DataObject[]) => objects.map((object) => object.encode()).join('');

/** The requirement bounds the length of the encoded children. */
export function createTemplateDataObject(
  objectId: string,
  value: readonly DataObject[],
  lengthRequirement: LengthRequirement,
): DataObject<readonly DataObject[]> & { totalLength: number } {
  const encoded = createPrimitiveDataObject(objectId, encodeAll(value), lengthRequirement);
  // The spread keeps the primitive's encode, which holds the joined text, so putting the children
  // back as value leaves the output as it was.
  return { ...encoded, value, totalLength: encoded.value.length };
}

export function encodePayload(objects: readonly DataObject[]): string {
  const payload = encodeAll(objects);
  return payload + CRC_CHECKSUM_OBJECT_ID + CRC_CHECKSUM_LENGTH + createCrcChecksumValue(payload);
}

/** In the phone's own time. Nothing uses it yet. */
export function createMerchantTimeoutTimeFormatStringFromDate(date: Date): string {
  const parts = [date.getMonth() + 1, date.getDate(), date.getHours(), date.getMinutes(), date.getSeconds()];
  return date.getFullYear() + parts.map(twoDigits).join('');
}
