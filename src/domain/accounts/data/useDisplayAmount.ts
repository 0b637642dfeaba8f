import { HIDDEN_AMOUNT } from '#/components/amount/HIDDEN_AMOUNT';
import { formatCurrency } from '#/components/numbers/money';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';

/** An amount in Hong Kong dollars as the dashboard shows it. */
export function useDisplayAmount(amount: number | null | undefined, hiddenText: string = HIDDEN_AMOUNT): string {
  const t = useTranslation();
  const hasHiddenBalance = useTypedSelector((state) => state.deposits.hasHiddenBalance);

  if (hasHiddenBalance) return hiddenText;
  if (amount === null || amount === undefined) return t('common.notApplicable');
  return formatCurrency(amount, CurrencyCode.HKD);
}
