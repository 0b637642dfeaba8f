/*
 * Gathers planned transfers, direct debits, bill payments and funds pulls into one list, keeps
 * those of one account and shows them as a module. The hook's result is spread into the component
 * as its props.
 */
import '#/domain/accounts/texts';
import './texts';
import { joinLists } from '#/core/graphql/joinLists';
import { useTranslation } from '#/core/texts/useTranslation';
import { useBillPaymentRules } from '#/domain/bills/rules/useBillPaymentRules';
import { useFundsPullRules } from '#/domain/payments/pulls/useFundsPullRules';
import { RulesModule } from '#/domain/payments/rules/RulesModule';
import { usePlannedTransfers } from '#/domain/remit/instructions/usePlannedTransfers';

/** What an account pays to others or pulls in by rule. `rules` is absent until each kind is known or has failed. */
export function useAccountPaymentRules(accountId: string) {
  const { transfers, directDebits = [], ...planned } = usePlannedTransfers();
  const bills = useBillPaymentRules();
  const pulls = useFundsPullRules();
  // `transfers &&` leaves the data undefined while transfers are unknown, so that they are not
  // taken for an empty list.
  const { items, isSettled, ...status } = joinLists(
    { ...pulls, data: pulls.rules },
    { ...planned, data: transfers && [...transfers, ...directDebits] },
    { ...bills, data: bills.rules },
  );
  // The presence of the `toAccount` key decides which side is compared. A rule with `toAccount` B
  // is listed under B only, even if it also names a `fromAccount` A.
  const rules = items.filter((rule) => ('toAccount' in rule ? rule.toAccount : rule.fromAccount).id === accountId);
  // `planned` can be incomplete by itself, so its flag is added to the joined one.
  return { ...status, isIncomplete: status.isIncomplete || planned.isIncomplete, rules: isSettled ? rules : undefined };
}

type Props = ReturnType<typeof useAccountPaymentRules> & { areAmountsHidden: boolean };

/** Nothing when there is no such rule. */
export function AccountPaymentRules(props: Props) {
  const t = useTranslation();
  // An error still renders the module, even without rules, so that the failure is not mistaken for
  // having none.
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
