/*
 * Tells which scheme a text belongs to and turns it into a payment code, or throws an AppError
 * with a code of its own. An FPS text passes checks on its checksum, amounts, format, currency,
 * scheme and time-out in that order, and its payee comes last, so the first failure decides the
 * error. A UnionPay text is only validated and handed on whole.
 */
import { isFuture } from '#/components/dates/comparisons';
import { AppError } from '#/core/errors/AppError';
import { PaymentCurrency } from '#/core/graphql/schema.generated';
import type { PayeeIdentifier } from '#/domain/payments/payees/model/Payee';
import { TransferErrorCodes } from '#/domain/payments/transfers/errors/TransferErrors';
import type { MerchantFee, MerchantFieldName } from '#/domain/payments/transfers/PaymentData';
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
  /** Where the payee wants the money. */
  bankCode?: string;
  currency: PaymentCurrency;
  /** None when the payer chooses it. */
  amount?: number;
  merchantFee?: MerchantFee;
  /** An instant as ISO 8601 text. */
  expiresAt?: string;
  billNumber?: string;
  merchantReference?: string;
  /** A merchant's general code leaves these to the payer. */
  asksFor: readonly MerchantFieldName[];
};

type PaymentCode = FpsCode | { kind: 'unionPay'; qrInfo: string };

/**
 * Partial, so that a currency outside these two reads as undefined and has to be handled.
 */
const CURRENCIES: Partial<Record<string, PaymentCurrency>> = {
  [CurrencyType.HKD]: PaymentCurrency.Hkd,
  [CurrencyType.CNY]: PaymentCurrency.Cny,
};
/**
 * Takes 12, 12. and 12.50 but no sign, exponent or third decimal, so Number never gives NaN or a
 * negative amount for a text that fits.
 */
const AMOUNT = /^\d{1,10}(\.\d{0,2})?$/;
/** Hong Kong time. Some merchants leave out the century. */
const TIMEOUT = /^(?:20)?(\d\d)(\d\d)(\d\d)(\d\d)(\d\d)(\d\d)$/;

/** Stands in a code for what the payer is to fill in. */
const ASK = '***';

const damaged = () => new AppError(CodeErrorCodes.Damaged);

function readTimeout(text: string | undefined): string | undefined {
  if (!text) return undefined;
  // 260305090703 becomes 2026-03-05T09:07:03+08:00, and so 01:07:03 UTC. The fixed offset makes
  // the result independent of the phone's time zone. A thirteenth month fits the pattern but
  // parses to NaN, and is refused below.
  const time = TIMEOUT.test(text) ? Date.parse(text.replace(TIMEOUT, '20$1-$2-$3T$4:$5:$6+08:00')) : Number.NaN;
  if (Number.isNaN(time)) throw damaged();
  return new Date(time).toISOString();
}

/** A code that names two payees is as useless as one that names none. */
function readProxy(fpsId?: string, phone?: string, email?: string): PayeeIdentifier {
  if ([fpsId, phone, email].filter(Boolean).length !== 1) throw damaged();
  if (!phone) return fpsId ? { fpsId } : { email: email?.toLowerCase() };
  // +852-55500101 splits into +852 and 55500101. Without the hyphen nothing matches, both parts
  // stay undefined and the code counts as damaged.
  const [, countryCode, number] = /^(\+\d{1,3})-(\d{4,14})$/.exec(phone) ?? [];
  if (!countryCode || !number) throw damaged();
  return { phoneNumber: { countryCode, number } };
}

function readAmounts(read: (id: string) => string | undefined): Pick<FpsCode, 'amount' | 'merchantFee'> {
  // An absent field counts as zero, so the pattern below judges only what the code really states.
  const [amount = '0', fee = '0', percentage = '0'] = [Fields.AMOUNT, Fields.FIXED_FEE, Fields.FEE_PERCENTAGE].map(
    (id) => read(id),
  );
  if (![amount, fee, percentage].every((text) => AMOUNT.test(text))) throw damaged();
  const merchantFee = { fixed: Number(fee), percentage: Number(percentage) };
  const hasFee = merchantFee.fixed > 0 || merchantFee.percentage > 0;
  // Zero becomes undefined, so a code for 0.00 leaves the amount to the payer just like one
  // without an amount.
  return { amount: Number(amount) || undefined, merchantFee: hasFee ? merchantFee : undefined };
}

function readFpsCode(rawCode: string): FpsCode {
  // An empty field reads as absent: 5400 is the same as no amount at all.
  const read = (id: string, subId?: string) => parseFpsQrCodeByField(rawCode, id, subId) || undefined;
  const account = (id: string) => read(Fields.MERCHANT_ACCOUNT, id);
  try {
    // This also splits the text and its templates, so the reads that follow, which split in the
    // same way, cannot fail on its structure. The caught error quotes the code and is replaced by
    // one that does not.
    validateCrcChecksum(rawCode);
  } catch {
    throw damaged();
  }

  const amounts = readAmounts(read);
  if (read(Fields.PAYLOAD_FORMAT) !== FormatType.DEFAULT) throw damaged();
  // A code that names no currency is taken as Hong Kong dollars. One that names an unknown
  // currency is unsupported, not damaged.
  const currency = CURRENCIES[read(Fields.CURRENCY) ?? CurrencyType.HKD];
  if (!currency || account(Account.SCHEME)?.toLowerCase() !== FPS_SCHEME)
    throw new AppError(CodeErrorCodes.Unsupported);
  const expiresAt = readTimeout(account(Account.TIMEOUT));
  if (expiresAt && !isFuture(expiresAt)) throw new AppError(TransferErrorCodes.CodeExpired);

  // Kept as written, because the three asterisks are needed twice: given hides them from the
  // result, and asksFor turns them into a request to the payer.
  const details = {
    billNumber: read(Fields.ADDITIONAL_DATA, AdditionalDataFields.BILL_NUMBER),
    merchantReference: read(Fields.ADDITIONAL_DATA, AdditionalDataFields.REFERENCE),
  };
  const given = (name: MerchantFieldName) => (details[name] === ASK ? undefined : details[name]);
  return {
    kind: 'fps',
    bankCode: account(Account.CLEARING_CODE),
    identifier: readProxy(account(Account.FPS_ID), account(Account.PHONE_NUMBER), account(Account.EMAIL)),
    currency,
    ...amounts,
    expiresAt,
    billNumber: given('billNumber'),
    merchantReference: given('merchantReference'),
    asksFor: (['billNumber', 'merchantReference'] as const).filter((name) => details[name] === ASK),
  };
}

/** A code that serves both schemes is paid by FPS. What it throws tells nothing of the code's content. */
export function readPaymentCode(text: string, acceptsUnionPay: boolean): PaymentCode {
  // Surrounding spaces would spoil both the test of the first characters and the lengths counted
  // from them.
  const rawCode = text.trim();
  if (!rawCode.startsWith(`${Fields.PAYLOAD_FORMAT}02`)) throw new AppError(CodeErrorCodes.Unsupported);
  const tree = parseUnionPayQr(rawCode);
  // A text that is not well formed has no tree and also goes to readFpsCode, where the checks
  // produce the error.
  if (!tree?.['15'] || rawCode.toLowerCase().includes(FPS_SCHEME)) return readFpsCode(rawCode);

  // Asked before validity, so while UnionPay is off even a malformed code of that scheme is
  // reported as unsupported.
  if (!acceptsUnionPay) throw new AppError(CodeErrorCodes.Unsupported);
  if (!isValidUnionPayQr(tree)) throw damaged();
  return { kind: 'unionPay', qrInfo: rawCode };
}
