import { Decimal } from 'decimal.js';
import { KORVEL_BANK_CODE } from '#/domain/payments/payees/banks/bankCodes';
import type { PayeeIdentifier } from '#/domain/payments/payees/model/Payee';
import {
  CurrencyType,
  createPrimitiveDataObject,
  createTemplateDataObject,
  encodePayload,
  FormatType,
  LengthRequirementType,
  MAX_VALUE_LENGTH,
  POIMethodType,
} from './dataObjects';
import { MerchantAccountFields as Account, FpsQrCodeFields as Fields, FPS_SCHEME } from './fpsFields';

/** What the account template has left for an address, after scheme, clearing code and the address's own header. */
export const MAX_PROXY_LENGTH = 72;
export const MAX_CODE_AMOUNT = 9_999_999.99;

const ANY_LENGTH = { type: LengthRequirementType.VARIABLE, length: MAX_VALUE_LENGTH };
const field = (id: string, value: string) => createPrimitiveDataObject(id, value, ANY_LENGTH);

/** An FPS code for Hong Kong dollars to a phone number or e-mail address at this bank. It carries no name. */
export function buildReceivingCode({ phoneNumber, email }: PayeeIdentifier, amount?: number): string {
  const proxy = phoneNumber
    ? field(Account.PHONE_NUMBER, `${phoneNumber.countryCode}-${phoneNumber.number}`)
    : field(Account.EMAIL, email ?? '');
  const account = [field(Account.SCHEME, FPS_SCHEME), field(Account.CLEARING_CODE, KORVEL_BANK_CODE), proxy];

  return encodePayload([
    field(Fields.PAYLOAD_FORMAT, FormatType.DEFAULT),
    field(Fields.POINT_OF_INITIATION, amount ? POIMethodType.DYNAMIC : POIMethodType.STATIC),
    createTemplateDataObject(Fields.MERCHANT_ACCOUNT, account, ANY_LENGTH),
    field(Fields.MERCHANT_CATEGORY, '0000'),
    field(Fields.CURRENCY, CurrencyType.HKD),
    ...(amount ? [field(Fields.AMOUNT, new Decimal(amount).toFixed(2))] : []),
    field(Fields.COUNTRY, 'HK'),
    field(Fields.MERCHANT_NAME, 'NA'),
    field(Fields.MERCHANT_CITY, 'HK'),
  ]);
}
