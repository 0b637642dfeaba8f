import type { CurrencyCode } from '#/core/graphql/schema.generated';
import type { TimeDepositProductV5 } from '#/domain/deposits/products/types';

/** The rows of the rate table. A tier that a product lacks pays the rate for existing funds. */
export function getRateProducts(products: readonly TimeDepositProductV5[] | undefined, currency: CurrencyCode) {
  return products?.flatMap(({ denomination, tenor, tenorUnit, cashReward }) => {
    if (denomination !== currency || !cashReward) return [];
    const existingFundRate = cashReward.existingFundsRate ?? 0;
    return {
      tenor,
      tenorUnit,
      existingFundRate,
      newFundRate: cashReward.newFunds?.effectiveRate ?? existingFundRate,
      fourHundredKFundRate: cashReward.highTicket?.effectiveRate ?? existingFundRate,
    };
  });
}

/** The amount from which the currency's large-ticket rates apply. */
export function getHighTicketThreshold(products: readonly TimeDepositProductV5[], currency: CurrencyCode) {
  const product = products.find(({ denomination, cashReward }) => denomination === currency && cashReward?.highTicket);
  return product?.cashReward?.highTicket?.lowerBalanceBoundary;
}
