import { useState } from 'react';
import { type CurrencyCode, TimeDepositInterestType } from '#/core/graphql/schema.generated';
import { useDepositAccounts } from '#/domain/accounts/data/useDepositAccounts';
import { useNewFunds } from '#/domain/deposits/newFunds/useNewFunds';
import { quoteDeposit } from '#/domain/deposits/opening/depositOrder';
import { ACTIVE_PRODUCTS, isExchangeOffer } from '#/domain/deposits/products/catalogue';
import { getEarlyWithdrawalFee } from '#/domain/deposits/products/getEarlyWithdrawalFee';
import { useTimeDepositProductsV5Query } from '#/domain/deposits/products/products.generated';
import type { NewFunds, TimeDepositProductV5 } from '#/domain/deposits/products/types';

export type ExchangeOffer = {
  productId: string;
  terms: ReturnType<typeof quoteDeposit>;
  earlyWithdrawalFee: number;
};

const FRESH = { fetchPolicy: 'network-only' } as const;

type Options = { currency: CurrencyCode; amount: number; skip: boolean };

/** The deposits that this amount can open, on the terms that the bank will book. */
export function useExchangeOffers({ currency, amount, skip }: Options) {
  const catalogue = useTimeDepositProductsV5Query({ variables: ACTIVE_PRODUCTS, skip, ...FRESH });
  const funds = useNewFunds({ denominations: [currency], skip, ...FRESH });
  const accounts = useDepositAccounts({ skip });
  const { newFunds } = funds;
  const products = catalogue.data?.timeDepositProductsV5.products;
  // The balances are read again after the exchange, which must not count as a new wait.
  const [isSettled, setIsSettled] = useState(false);
  if (!isSettled && !skip && !catalogue.loading && !funds.isLoading && !accounts.isLoading) setIsSettled(true);

  return {
    offers: products && newFunds ? findOffers(products, newFunds, currency, amount) : [],
    isLoading: !skip && !isSettled,
  };
}

function findOffers(
  products: readonly TimeDepositProductV5[],
  newFunds: NewFunds,
  currency: CurrencyCode,
  amount: number,
): ExchangeOffer[] {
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
