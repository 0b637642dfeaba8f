import '#/domain/accounts/texts';
import './texts';
import { combineQueries } from '#/core/graphql/useQueryState';
import { useTranslation } from '#/core/texts/useTranslation';
import { useBillPaymentRules } from '#/domain/bills/rules/useBillPaymentRules';
import { useFundsPullRules } from '#/domain/payments/pulls/useFundsPullRules';
import { RulesModule } from '#/domain/payments/rules/RulesModule';
import { usePlannedTransfers } from '#/domain/remit/instructions/usePlannedTransfers';

/** What an account pays to others or pulls in by rule. `rules` is absent until all of them are known. */
export function useAccountPaymentRules(accountId: string) {
  const { transfers, directDebits, ...payments } = usePlannedTransfers();
  const bills = useBillPaymentRules();
  const pulls = useFundsPullRules();
  const rules = transfers &&
    directDebits &&
    bills.rules &&
    pulls.rules && [
      ...pulls.rules.filter(({ toAccount }) => toAccount.id === accountId),
      ...[...transfers, ...bills.rules, ...directDebits].filter(({ fromAccount }) => fromAccount.id === accountId),
    ];
  return { rules, ...combineQueries(payments, bills, pulls) };
}

type Props = ReturnType<typeof useAccountPaymentRules> & { areAmountsHidden: boolean };

/** Nothing when there is no such rule. */
export function AccountPaymentRules(props: Props) {
  const t = useTranslation();
  if (!props.hasError && !props.rules?.length) return null;
  return (
    <RulesModule
      {...props}
      title={t('payment.rules.section.payments')}
      addTopPadding
      noItemsDescriptionTS="accounts.noRules.title"
    />
  );
}
