/*
 * Names the ids of an FPS code and reads single fields out of its raw text. parseFpsQrCodeByField
 * splits the whole text again on each call and keeps nothing between calls. validateCrcChecksum
 * uses it to find the checksum, then compares that with one computed from the rest.
 */
import { CRC_CHECKSUM_LENGTH, CRC_CHECKSUM_OBJECT_ID, createCrcChecksumValue } from './createCrcChecksumValue';
import { splitIntoRawDataObjects } from './splitIntoRawDataObjects';

export const FpsQrCodeFields = {
  PAYLOAD_FORMAT: '00',
  POINT_OF_INITIATION: '01',
  MERCHANT_ACCOUNT: '26',
  MERCHANT_CATEGORY: '52',
  CURRENCY: '53',
  AMOUNT: '54',
  FIXED_FEE: '56',
  FEE_PERCENTAGE: '57',
  COUNTRY: '58',
  MERCHANT_NAME: '59',
  MERCHANT_CITY: '60',
  ADDITIONAL_DATA: '62',
  CRC_CHECKSUM: '63',
  OTHER_LANGUAGE: '64',
} as const;

export const MerchantAccountFields = {
  SCHEME: '00',
  CLEARING_CODE: '01',
  FPS_ID: '02',
  PHONE_NUMBER: '03',
  EMAIL: '04',
  TIMEOUT: '05',
} as const;

export const AdditionalDataFields = { BILL_NUMBER: '01', REFERENCE: '05' } as const;

export const FPS_SCHEME = 'hk.com.hkicl';

const TEMPLATE_IDS = [
  FpsQrCodeFields.MERCHANT_ACCOUNT,
  FpsQrCodeFields.ADDITIONAL_DATA,
  FpsQrCodeFields.OTHER_LANGUAGE,
];

/** A broken template fails the reading, whichever field is asked for. */
export function parseFpsQrCodeByField(
  rawCode: string,
  fieldId: string,
  subFieldId?: string,
  otherSubFieldId?: string,
  allowDuplicates = false,
): string | undefined {
  const objects = splitIntoRawDataObjects(rawCode, allowDuplicates);
  // A template the code lacks is split as an empty text, so a field inside it reads as undefined
  // instead of failing.
  const templates = new Map<string, ReturnType<typeof splitIntoRawDataObjects>>(
    TEMPLATE_IDS.map((id) => [id, splitIntoRawDataObjects(objects.get(id)?.value ?? '', allowDuplicates)]),
  );
  // The second inner id counts only when the first is not given. With neither, the top-level field
  // itself is read.
  const innerId = subFieldId ?? otherSubFieldId;
  return (innerId ? templates.get(fieldId)?.get(innerId) : objects.get(fieldId))?.value;
}

/** Its errors quote the code, which names the payee: keep them out of the log. */
export function validateCrcChecksum(rawCode: string): void {
  // Duplicates are not allowed here, so a repeated id throws before any sum is compared.
  const given = parseFpsQrCodeByField(rawCode, FpsQrCodeFields.CRC_CHECKSUM);
  if (!given) throw new Error(`Checksum cannot be extracted from ${rawCode}`);
  // The whole object is cut out, id and length included, because createCrcChecksumValue appends
  // those two itself.
  const computed = createCrcChecksumValue(rawCode.replace(CRC_CHECKSUM_OBJECT_ID + CRC_CHECKSUM_LENGTH + given, ''));
  if (given.toUpperCase() !== computed) {
    throw new Error(`Checksum ${given} provided in raw code does not match generated checksum ${computed}`);
  }
}
