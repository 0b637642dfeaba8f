import { CurrencyCode } from '#/core/graphql/schema.generated';
import { useNewFunds } from '#/domain/deposits/newFunds/useNewFunds';
import { getTimeDepositEarning } from '#/domain/deposits/products/earning';
import { getTimeDepositInterestRate } from '#/domain/deposits/products/interestRate';
import type { TimeDepositProduct } from '#/domain/deposits/products/types';
import { useTimeDepositProducts } from '#/domain/deposits/products/useTimeDepositProducts';

/**
 * Best rate first. Without an amount a row has the best rate that the new funds reach, and no earning. New funds that
 * don't cover the smallest deposit earn no bonus.
 */
export function getExchangeOfferRates(products: readonly TimeDepositProduct[], newFundBalance = 0, amount?: number) {
  const pricedAmount = ({ minAmount }: TimeDepositProduct) =>
    amount ?? (newFundBalance < minAmount ? minAmount : undefined);

  return products
    .map((product) => ({
      id: product.id,
      denomination: product.denomination,
      tenor: product.tenor,
      tenorUnit: product.tenorUnit,
      totalInterestRate: getTimeDepositInterestRate(product, newFundBalance, pricedAmount(product)).totalInterestRate,
      timeDepositEarning: getTimeDepositEarning({ amount, product, newFundBalance })?.earnedInterest,
    }))
    .sort((a, b) => b.totalInterestRate - a.totalInterestRate);
}

/** The deposits offered after an exchange. They are in US dollars, but the new funds that count are those in HKD. */
export function useForeignExchangeTimeDepositProducts(amount?: number) {
  const { fxTimeDepositProducts } = useTimeDepositProducts();
  const { newFunds } = useNewFunds({ denominations: [CurrencyCode.HKD], fetchPolicy: 'network-only' });
  const interestRates = getExchangeOfferRates(fxTimeDepositProducts ?? [], newFunds?.HKD?.newFundsAmount, amount);

  return {
    fxTimeDepositProducts,
    interestRates,
    fxTimeDepositMaxInterestRate: interestRates[0]?.totalInterestRate ?? 0,
  };
}
