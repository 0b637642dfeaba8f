import { invalidateCacheAndRefetchQueries } from '#/core/graphql/apolloClient';
import type { CachedField } from '#/core/graphql/schema.generated';

/** What moves with the markets. What moves with money is marked in its operation. */
const INVESTMENT_FIELDS: readonly CachedField[] = [
  'investmentPortfolioLatestValue',
  'portfolioSummary',
  'cryptoHoldings',
  'investmentBalanceV2',
  'stockHoldingsBySector',
  'stockHoldingDetailsV2',
  'investmentIpos',
  'investmentIpo',
  'mutualFundHoldingList',
  'mutualFundHolding',
];

/**
 * One order brings a burst of events. The function that this returns invalidates at the first call of a
 * burst and, if more came, once more when `wait` has passed: since the last call ("debounce") or since
 * the last invalidation ("throttle"). Each invalidation follows after `delay`.
 */
export function getInvalidateInvestmentRelatedQueries(mode: 'debounce' | 'throttle', wait = 6000, delay = 0) {
  let windowTimer: ReturnType<typeof setTimeout> | undefined;
  let isAskedAgain = false;

  const invalidate = () => setTimeout(() => invalidateCacheAndRefetchQueries(INVESTMENT_FIELDS), delay);

  function openWindow() {
    clearTimeout(windowTimer);
    windowTimer = setTimeout(() => {
      windowTimer = undefined;
      if (!isAskedAgain) return;
      isAskedAgain = false;
      invalidate();
      if (mode !== 'debounce') openWindow();
    }, wait);
  }

  return (): void => {
    const isFirst = windowTimer === undefined;
    if (isFirst) invalidate();
    else isAskedAgain = true;
    if (isFirst || mode === 'debounce') openWindow();
  };
}
