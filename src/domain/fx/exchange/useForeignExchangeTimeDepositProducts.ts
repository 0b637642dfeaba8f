import { Decimal } from 'decimal.js';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { useNewFunds } from '#/domain/deposits/newFunds/useNewFunds';
import { getTimeDepositEarning } from '#/domain/deposits/products/earning';
import { getTimeDepositInterestRate } from '#/domain/deposits/products/interestRate';
import type { NewFunds, TimeDepositProduct } from '#/domain/deposits/products/types';
import { useTimeDepositProducts } from '#/domain/deposits/products/useTimeDepositProducts';
import { useReferenceRateQuery } from './currencies.generated';

/** What the customer could place in US dollars after an exchange. New money stays new in another currency. */
export function getNewFundsInUsd({ HKD, USD }: NewFunds = {}, hkdPerUsd?: number): number {
  const exchanged = hkdPerUsd ? Decimal.div(HKD?.newFundsAmount ?? 0, hkdPerUsd) : new Decimal(0);
  return exchanged
    .plus(USD?.newFundsAmount ?? 0)
    .toDecimalPlaces(2, Decimal.ROUND_DOWN)
    .toNumber();
}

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

/** The deposits offered after an exchange, all in US dollars. */
export function useForeignExchangeTimeDepositProducts(amount?: number) {
  const { fxTimeDepositProducts } = useTimeDepositProducts();
  const denominations = [CurrencyCode.HKD, CurrencyCode.USD];
  const { newFunds } = useNewFunds({ denominations, fetchPolicy: 'network-only' });
  const hkdPerUsd = useReferenceRateQuery({ variables: { currency: CurrencyCode.USD } }).data?.referenceRate.rate;
  // The best rate depends on both, so none is named before they are known.
  const interestRates =
    newFunds && hkdPerUsd
      ? getExchangeOfferRates(fxTimeDepositProducts ?? [], getNewFundsInUsd(newFunds, hkdPerUsd), amount)
      : [];

  return {
    fxTimeDepositProducts,
    interestRates,
    fxTimeDepositMaxInterestRate: interestRates[0]?.totalInterestRate ?? 0,
  };
}
