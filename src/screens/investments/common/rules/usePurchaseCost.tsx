import '#/domain/investments/orders/orderTexts';
import { Decimal } from 'decimal.js';
import type { ReactNode } from 'react';
import { amountWithCurrency } from '#/components/numbers/money';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import { useTranslation } from '#/core/texts/useTranslation';
import { TextLink } from '#/designKit/textLink/TextLink';
import { useInvestmentPurchaseFeesQuery } from './investmentRules.generated';

type Purchase = {
  /** What goes into the securities. Fees come on top. */
  amount: number;
  allocations: readonly { ric: string; percentage: number }[];
  /** While the customer reviews it. */
  isOnScreen: boolean;
};

/** What one purchase by a plan or of a basket takes out of the account, for its review. */
export function usePurchaseCost({ amount, allocations, isOnScreen }: Purchase) {
  const t = useTranslation();
  const {
    data: fees,
    hasError,
    refetch,
  } = useQueryState(
    useInvestmentPurchaseFeesQuery({
      variables: { input: { amount, allocations: [...allocations] } },
      skip: !isOnScreen || amount <= 0,
      fetchPolicy: 'network-only',
    }),
    (data) => data.investmentPurchaseFees,
  );
  const unknown = hasError ? <TextLink type="Label1MediumBlue" text={t('common.tryAgain')} onPress={refetch} /> : '…';
  const total = fees === undefined ? undefined : Decimal.add(amount, fees).toNumber();
  const rowOf = (keyTitle: string, value: number | undefined, missing: ReactNode = '…') => ({
    keyTitle,
    value: value === undefined ? missing : amountWithCurrency(value, CurrencyCode.USD),
  });

  return {
    /** Nothing before the bank has answered: then there is nothing to confirm either. */
    total,
    rows: [
      rowOf(t('investments.order.confirmation.fields.estimatedFees'), fees, unknown),
      rowOf(t('investments.order.confirmation.fields.totalCost'), total),
    ],
  };
}
