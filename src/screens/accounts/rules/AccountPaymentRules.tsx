import '#/domain/accounts/texts';
import './texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { useBillPaymentRules } from '#/domain/bills/rules/useBillPaymentRules';
import { useFundsPullRules } from '#/domain/payments/pulls/useFundsPullRules';
import { RulesModule } from '#/domain/payments/rules/RulesModule';
import { usePaymentRules } from '#/domain/payments/rules/usePaymentRules';

/** What an account pays to others or pulls in by rule. Nothing when there is no such rule. */
export function AccountPaymentRules({ accountId, areAmountsHidden }: { accountId: string; areAmountsHidden: boolean }) {
  const t = useTranslation();
  const { transfers = [], directDebits = [], ...payments } = usePaymentRules();
  const { rules: billRules = [], ...bills } = useBillPaymentRules();
  const { rules: pullRules = [], ...pulls } = useFundsPullRules();
  const rules = [
    ...pullRules.filter(({ toAccount }) => toAccount.id === accountId),
    ...[...transfers, ...billRules, ...directDebits].filter(({ fromAccount }) => fromAccount.id === accountId),
  ];
  const hasError = payments.hasError || bills.hasError || pulls.hasError;

  if (!hasError && rules.length === 0) return null;
  return (
    <RulesModule
      title={t('payment.rules.section.payments')}
      addTopPadding
      rules={rules}
      areAmountsHidden={areAmountsHidden}
      hasError={hasError}
      refetch={() => Promise.all([payments.refetch(), bills.refetch(), pulls.refetch()])}
      noItemsDescriptionTS="accounts.noRules.title"
    />
  );
}
