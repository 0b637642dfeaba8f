import { Decimal } from 'decimal.js';
import { isFuture } from '#/components/dates/comparisons';
import { AppError } from '#/core/errors/AppError';
import { PaymentCurrency } from '#/core/graphql/schema.generated';
import { TransferErrorCodes } from '#/domain/payments/transfers/errors/TransferErrors';
import type { PayeeIdentifier } from '#/domain/payments/transfers/Payee';
import { CodeErrorCodes } from '../CodeErrors';
import { CurrencyType, FormatType } from './dataObjects';
import {
  MerchantAccountFields as Account,
  AdditionalDataFields,
  FpsQrCodeFields as Fields,
  FPS_SCHEME,
  parseFpsQrCodeByField,
  validateCrcChecksum,
} from './fpsFields';
import { isValidUnionPayQr, parseUnionPayQr } from './unionPayCode';

export type FpsCode = {
  kind: 'fps';
  identifier: PayeeIdentifier;
  currency: PaymentCurrency;
  /** None when the payer chooses it. */
  amount?: number;
  /** An instant as ISO 8601 text. */
  expiresAt?: string;
  billNumber?: string;
  /** A biller's general code leaves the number to the payer. */
  asksForBillNumber: boolean;
  reference?: string;
};

export type PaymentCode = FpsCode | { kind: 'unionPay'; qrInfo: string };

const CURRENCIES: Partial<Record<string, PaymentCurrency>> = {
  [CurrencyType.HKD]: PaymentCurrency.Hkd,
  [CurrencyType.CNY]: PaymentCurrency.Cny,
};
const AMOUNT = /^\d{1,10}(\.\d{0,2})?$/;
/** Hong Kong time. Some merchants leave out the century. */
const TIMEOUT = /^(?:20)?(\d\d)(\d\d)(\d\d)(\d\d)(\d\d)(\d\d)$/;

/** Stands in a code for what the payer is to fill in. */
const ASK = '***';

const damaged = () => new AppError(CodeErrorCodes.Damaged);

function readTimeout(text: string | undefined): string | undefined {
  if (!text) return undefined;
  const time = TIMEOUT.test(text) ? Date.parse(text.replace(TIMEOUT, '20$1-$2-$3T$4:$5:$6+08:00')) : Number.NaN;
  if (Number.isNaN(time)) throw damaged();
  return new Date(time).toISOString();
}

/** A code that names two payees is as useless as one that names none. */
function readProxy(fpsId?: string, phone?: string, email?: string): PayeeIdentifier {
  if ([fpsId, phone, email].filter(Boolean).length !== 1) throw damaged();
  if (!phone) return fpsId ? { fpsId } : { email: email?.toLowerCase() };
  const [, countryCode, number] = /^(\+\d{1,3})-(\d{4,14})$/.exec(phone) ?? [];
  if (!countryCode || !number) throw damaged();
  return { phoneNumber: { countryCode, number } };
}

/** With the fee that the merchant adds to the amount in the code, a fixed one or a percentage. */
function readAmount(read: (id: string) => string | undefined): number | undefined {
  const [amount = '0', fee = '0', percentage = '0'] = [Fields.AMOUNT, Fields.FIXED_FEE, Fields.FEE_PERCENTAGE].map(
    (id) => read(id),
  );
  if (![amount, fee, percentage].every((text) => AMOUNT.test(text))) throw damaged();
  if (!Number(amount)) return undefined;
  return Decimal.mul(amount, Decimal.div(percentage, 100).plus(1)).plus(fee).toDecimalPlaces(2).toNumber();
}

function readFpsCode(rawCode: string): FpsCode {
  const read = (id: string, subId?: string) => parseFpsQrCodeByField(rawCode, id, subId) || undefined;
  const account = (id: string) => read(Fields.MERCHANT_ACCOUNT, id);
  try {
    validateCrcChecksum(rawCode);
  } catch {
    throw damaged();
  }

  const amount = readAmount(read);
  if (read(Fields.PAYLOAD_FORMAT) !== FormatType.DEFAULT) throw damaged();
  const currency = CURRENCIES[read(Fields.CURRENCY) ?? CurrencyType.HKD];
  if (!currency || account(Account.SCHEME)?.toLowerCase() !== FPS_SCHEME)
    throw new AppError(CodeErrorCodes.Unsupported);
  const expiresAt = readTimeout(account(Account.TIMEOUT));
  if (expiresAt && !isFuture(expiresAt)) throw new AppError(TransferErrorCodes.CodeExpired);

  const billNumber = read(Fields.ADDITIONAL_DATA, AdditionalDataFields.BILL_NUMBER);
  const reference = read(Fields.ADDITIONAL_DATA, AdditionalDataFields.REFERENCE);
  return {
    kind: 'fps',
    identifier: readProxy(account(Account.FPS_ID), account(Account.PHONE_NUMBER), account(Account.EMAIL)),
    currency,
    amount,
    expiresAt,
    billNumber: billNumber === ASK ? undefined : billNumber,
    asksForBillNumber: billNumber === ASK,
    reference: reference === ASK ? undefined : reference,
  };
}

/** A code that serves both schemes is paid by FPS. What it throws tells nothing of the code's content. */
export function readPaymentCode(text: string, acceptsUnionPay: boolean): PaymentCode {
  const rawCode = text.trim();
  if (!rawCode.startsWith(`${Fields.PAYLOAD_FORMAT}02`)) throw new AppError(CodeErrorCodes.Unsupported);
  const tree = parseUnionPayQr(rawCode);
  if (!tree?.['15'] || rawCode.toLowerCase().includes(FPS_SCHEME)) return readFpsCode(rawCode);

  if (!acceptsUnionPay) throw new AppError(CodeErrorCodes.Unsupported);
  if (!isValidUnionPayQr(tree)) throw damaged();
  return { kind: 'unionPay', qrInfo: rawCode };
}
