/*
 * Shares the cash loan promotions with the components below; without a provider they read null.
 */
import { createContext } from 'react';
import type { EligiblePromotionFragment } from '../promotion/promotions.generated';

export const CashLocContext = createContext<{ cashLoanPromotionData: readonly EligiblePromotionFragment[] | null }>({
  cashLoanPromotionData: null,
});
