import '#/domain/investments/orders/orderTexts';
import { Decimal } from 'decimal.js';
import { amountWithCurrency } from '#/components/numbers/money';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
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
  const { data } = useInvestmentPurchaseFeesQuery({
    variables: { input: { amount, allocations: [...allocations] } },
    skip: !isOnScreen || amount <= 0,
    fetchPolicy: 'network-only',
  });
  const fees = data?.investmentPurchaseFees;
  const total = fees === undefined ? undefined : Decimal.add(amount, fees).toNumber();
  const rowOf = (keyTitle: string, value: number | undefined) => ({
    keyTitle,
    value: value === undefined ? '…' : amountWithCurrency(value, CurrencyCode.USD),
  });

  return {
    /** Nothing before the bank has answered: then there is nothing to confirm either. */
    total,
    rows: [
      rowOf(t('investments.order.confirmation.fields.estimatedFees'), fees),
      rowOf(t('investments.order.confirmation.fields.totalCost'), total),
    ],
  };
}
