/*
 * Builds the display items for a list of deposit products, one per product and in the same order.
 * For each product the hook asks getCashTenor for the rates on the given amount and new funds,
 * then puts those rates and the miles earned into translated sentences. The raw cashTenor stays on
 * the item beside its texts, so a consumer can still compute with the numbers.
 */
import '../texts';
import './texts';
import { formatDecimal } from '#/components/numbers/decimalText';
import { floatToPercentage } from '#/components/numbers/percentages';
import { TimeDepositInterestType } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { type CashTenor, getCashTenor, paysReward } from '#/domain/deposits/products/getEffectiveRewards';
import { calculateZephyrEarned } from '#/domain/deposits/products/miles';
import type { TimeDepositProductV5 } from '#/domain/deposits/products/types';
import { useGetTimeDepositProductLabel } from '#/domain/deposits/useTimeDepositProductLabel';

export type TenorItem = {
  id: string;
  label: string;
  rewardTypes: TimeDepositInterestType[];
  cashTenor: CashTenor;
  cashText: string;
  cashPillText: string;
  zephyrText: string;
};

/** What each term would earn on the amount, in words. */
export function useTenorItems(products: readonly TimeDepositProductV5[], amount: number, newFundsAmount: number) {
  const t = useTranslation();
  // Hooks may not run inside the map callback, so the label getter is fetched once here and called
  // per product.
  const getLabel = useGetTimeDepositProductLabel();

  return products.map((product): TenorItem => {
    const cashTenor = getCashTenor(product, amount, newFundsAmount);
    // The pill compares these two rates: 0.03 against 0.03 gives the best-rate text, while 0.03
    // against 0.04 gives the "up to" text with 0.04.
    const { effectiveRate, upToTotalRate } = cashTenor;
    return {
      id: product.id,
      label: getLabel(product) ?? '',
      rewardTypes: Object.values(TimeDepositInterestType).filter((type) => paysReward(product, type)),
      cashTenor,
      cashText: t('accounts.timeDeposit.ratePerYear', { rate: floatToPercentage(effectiveRate) }),
      cashPillText:
        effectiveRate === upToTotalRate
          ? t('accounts.timeDeposit.openingV2.tenor.bestRate')
          : t('accounts.timeDeposit.openingV2.tenor.upTo', { rate: floatToPercentage(upToTotalRate) }),
      zephyrText: t('accounts.timeDeposit.miles', {
        miles: formatDecimal(calculateZephyrEarned(amount, product) ?? 0),
      }),
    };
  });
}
