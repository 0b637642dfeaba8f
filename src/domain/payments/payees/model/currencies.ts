/*
 * Maps currency codes from plain text to the schema's enums, with HKD for a missing or unknown
 * code. `convertCurrencyCode` accepts "usd" for USD, while `convertPaymentCurrency` needs the
 * exact case.
 */
import { CurrencyCode, PaymentCurrency } from '#/core/graphql/schema.generated';

export const convertCurrencyCode = (code: string | null | undefined): PaymentCurrency =>
  Object.values(PaymentCurrency).find((currency) => currency === code?.toUpperCase()) ?? PaymentCurrency.Hkd;

/** Nothing uses it yet. */
export const convertPaymentCurrency = (code: string | null | undefined): CurrencyCode =>
  Object.values(CurrencyCode).find((currency) => currency === code) ?? CurrencyCode.HKD;

export const getCurrencyFromAccount = (payee: { readonly currency?: string | null }) =>
  convertCurrencyCode(payee.currency);
