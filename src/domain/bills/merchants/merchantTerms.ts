/*
 * Answers small questions about a merchant and its bill types: the wording to show, whether a type
 * still has to be chosen, the allowed amounts and the rail. The functions work only on what is
 * passed in and keep no state. Missing amount bounds become 1 and 999,999.
 */
import './texts';
import { SupportedLanguages } from '#/core/texts/languages';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import type { BillMerchantFragment, BillTypeFragment, EpscoTextFragment } from '../billRecords.generated';

export type BillMerchant = BillMerchantFragment;
export type EPSCOMerchantBill = BillTypeFragment;

/** Brokers and lenders, whom holders of a mainland identity card cannot pay. */
export const MERCHANT_CATEGORY_2 = '2';

export const isCategory2 = ({ categoryCode }: BillMerchant) => categoryCode === MERCHANT_CATEGORY_2;

/**
 * Outside English the Chinese text comes first and the English one fills in for it. In English
 * there is no fallback to Chinese, and the result is then an empty string.
 */
export const getEpscoTranslation = (locale: SupportedLanguages, text: EpscoTextFragment | null | undefined): string =>
  (locale !== SupportedLanguages.En && text?.zh) || text?.en || '';

/**
 * A code of 01 described as Water gives "01 · Water"; if either is missing, the other stands
 * without the dot.
 */
export const getBillTypeDescription = (
  locale: SupportedLanguages,
  bill: Pick<EPSCOMerchantBill, 'typeCode' | 'typeDescription'>,
) => [bill.typeCode, getEpscoTranslation(locale, bill.typeDescription)].filter(Boolean).join(' · ');

/**
 * The fallback also covers an empty translation, which ?? would let through.
 */
export const getBillDescriptionLabel = (
  locale: SupportedLanguages,
  bill: EPSCOMerchantBill | undefined,
  t: TranslationFunction,
) => getEpscoTranslation(locale, bill?.accountDescription) || t('payment.transferFields.billNumber');

/** A merchant may list no types at all. */
export const lacksBillType = (merchant: BillMerchant, bill: EPSCOMerchantBill | undefined) =>
  !bill && merchant.bills.length > 0;

/**
 * Undefined for a merchant with no types as well as for one with several.
 */
export const getOnlyBillType = ({ bills }: BillMerchant) => (bills.length === 1 ? bills[0] : undefined);

/** A bound that is missing or 0 is none. */
export const getBillBounds = ({ minAmount, maxAmount }: Pick<EPSCOMerchantBill, 'minAmount' | 'maxAmount'>) => ({
  minAmount: minAmount || 1,
  maxAmount: maxAmount || 999_999,
});

/**
 * The type name of the bill record serves as the rail, and having no bill type means FPS.
 */
export const getBillRail = (bill: EPSCOMerchantBill | undefined): string => bill?.__typename ?? 'FPS';
