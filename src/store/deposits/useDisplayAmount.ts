/*
 * Formats an amount for the screen, unless the deposits slice says that balances are hidden.
 */
import { formatCurrency } from '#/components/numbers/money';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';

/** An amount in Hong Kong dollars as the dashboard shows it. */
export function useDisplayAmount(amount: number | null | undefined, hiddenText = '***'): string {
  const t = useTranslation();
  const hasHiddenBalance = useTypedSelector((state) => state.deposits.hasHiddenBalance);

  // Tested before the amount, so that a hidden balance doesn't show whether there is one. Zero is
  // an amount and gets formatted; only null and undefined don't.
  if (hasHiddenBalance) return hiddenText;
  if (amount === null || amount === undefined) return t('common.notApplicable');
  return formatCurrency(amount, CurrencyCode.HKD);
}
