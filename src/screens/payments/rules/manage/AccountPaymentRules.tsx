/*
 * Gathers transfers, bill payments and direct debits from two queries into one card for a single
 * account.
 */
import './texts';
import '#/screens/accounts/rules/texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { useBillPaymentRules } from '#/screens/payments/bills/rules/useBillPaymentRules';
import { RulesModule } from './RulesModule';
import { usePaymentRules } from './usePaymentRules';

/** What an account pays to others by rule. Nothing when it pays nothing. */
export function AccountPaymentRules({ accountId, areAmountsHidden }: { accountId: string; areAmountsHidden: boolean }) {
  const t = useTranslation();
  // The empty defaults stand in while loading, so the card is absent until a rule of this account
  // or an error turns up.
  const { transfers = [], directDebits = [], ...payments } = usePaymentRules();
  const { rules: billRules = [], ...bills } = useBillPaymentRules();
  // Both queries cover other accounts as well, hence the filter. The order of the three lists is
  // the order in the card.
  const rules = [...transfers, ...billRules, ...directDebits].filter(({ fromAccount }) => fromAccount.id === accountId);
  // One failed query marks the whole card as failed, even when the other brought rules; the retry
  // repeats both.
  const hasError = payments.hasError || bills.hasError;

  if (!hasError && rules.length === 0) return null;
  return (
    <RulesModule
      title={t('payment.rules.section.payments')}
      addTopPadding
      rules={rules}
      areAmountsHidden={areAmountsHidden}
      hasError={hasError}
      refetch={() => Promise.all([payments.refetch(), bills.refetch()])}
      noItemsDescriptionTS="accounts.noRules.title"
    />
  );
}
