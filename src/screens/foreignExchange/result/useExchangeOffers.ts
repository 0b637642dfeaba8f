import { type CurrencyCode, TimeDepositInterestType } from '#/core/graphql/schema.generated';
import { useNewFunds } from '#/domain/deposits/newFunds/useNewFunds';
import { quoteDeposit } from '#/domain/deposits/opening/depositOrder';
import { ACTIVE_PRODUCTS, isExchangeOffer } from '#/domain/deposits/products/catalogue';
import { getEarlyWithdrawalFee } from '#/domain/deposits/products/getEarlyWithdrawalFee';
import { useTimeDepositProductsV5Query } from '#/domain/deposits/products/products.generated';

export type ExchangeOffer = {
  productId: string;
  terms: ReturnType<typeof quoteDeposit>;
  earlyWithdrawalFee: number;
};

const FRESH = { fetchPolicy: 'network-only' } as const;

/** The deposits that this amount can open, on the terms that the bank will book. */
export function useExchangeOffers(currency: CurrencyCode, amount: number): ExchangeOffer[] {
  const products = useTimeDepositProductsV5Query({ variables: ACTIVE_PRODUCTS, ...FRESH }).data?.timeDepositProductsV5
    .products;
  const { newFunds } = useNewFunds({ denominations: [currency], ...FRESH });
  if (!products || !newFunds) return [];

  const choices = {
    amount,
    rewardType: TimeDepositInterestType.Cash,
    renews: false,
    newFundsAmount: newFunds[currency]?.newFundsAmount ?? 0,
  };
  return products
    .filter((product) => isExchangeOffer(product) && product.denomination === currency && amount >= product.minAmount)
    .map((product) => ({
      productId: product.id,
      terms: quoteDeposit({ ...choices, product }),
      earlyWithdrawalFee: getEarlyWithdrawalFee(product, amount),
    }))
    .sort((a, b) => b.terms.interestRate - a.terms.interestRate);
}
