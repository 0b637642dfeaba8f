import type { Quote } from '../order/useRequestFx';

export type FeeInfo = { fee?: number; originalFee?: number; hasFeeDiscount: boolean };

export type MarkupInfo = {
  markup?: number;
  baseMarkup?: number;
  hasMarkupDiscount: boolean;
  volumeBasedMarkupDiscount?: number;
  kivPlusMarkupDiscount?: number;
  promotionalMarkupDiscount?: number;
  promotionalOverriddenMarkup?: number;
};

export type MarkupRates = { rateFromMarkup?: number; baseRate?: number };

export const getFeeInfo = (quote: Quote | undefined): FeeInfo => ({
  fee: quote?.fee,
  originalFee: quote?.originalFee,
  hasFeeDiscount: quote !== undefined && quote.fee < quote.originalFee,
});

/** The bank knows the customer's plan and volume, so every discount is the quote's. */
export const getMarkupInfo = (quote: Quote | undefined): MarkupInfo => ({
  markup: quote?.markup,
  baseMarkup: quote?.baseMarkup ?? undefined,
  hasMarkupDiscount: quote?.markup !== undefined && quote.markup < (quote.baseMarkup ?? 0),
  volumeBasedMarkupDiscount: quote?.volumeBasedMarkupDiscount ?? undefined,
  kivPlusMarkupDiscount: quote?.kivPlusMarkupDiscount ?? undefined,
  promotionalMarkupDiscount: quote?.promotionalMarkupDiscount ?? undefined,
  promotionalOverriddenMarkup: quote?.promotionalOverriddenMarkup ?? undefined,
});

export const getMarkupRates = (quote: Quote | undefined): MarkupRates => ({
  rateFromMarkup: quote?.rate,
  baseRate: quote?.baseRate,
});
