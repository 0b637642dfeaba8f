/*
 * Builds the quote request for a plan and reduces the bank's answer to the four fields the
 * accident screens use.
 */
import { type Plan, PRODUCT_ID } from '#/domain/insurance/insuranceConstants';
import type { BancassuranceQuote } from './useInsuranceQuote';

export type AccidentQuote = {
  quote?: number;
  promotionQuote?: number;
  hasPromotion?: boolean;
  totalRebateAmount?: number;
};

export const getQuoteInput = (planId: Plan) => ({ productId: PRODUCT_ID, planId, usePromotion: true });

/**
 * `??` turns null or a missing answer into undefined but keeps 0 and false as real values.
 */
export const toAccidentQuote = (answer: BancassuranceQuote | undefined): AccidentQuote => ({
  quote: answer?.quote ?? undefined,
  promotionQuote: answer?.promotionQuote ?? undefined,
  hasPromotion: answer?.hasPromotion ?? undefined,
  totalRebateAmount: answer?.totalRebateAmount ?? undefined,
});
