import { EddaStatus } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useAccountRuleListQuery, useSavingRulesQuery } from './accountRules.generated';
import type { Rule } from './Rule';
import type { SavingRuleFragment } from './rules.generated';
import { useMapSavingRule } from './useMapSavingRule';

export const SUPPORTED_EDDA_STATUSES: readonly EddaStatus[] = [EddaStatus.Confirmed, EddaStatus.Suspended];

function useSavingRuleItem() {
  const { mapSavingRule } = useMapSavingRule();
  return (rule: SavingRuleFragment) => ({
    ...mapSavingRule(rule),
    onItemPress: () =>
      NavigationService.navigateWithParams(Routes.RecurringSweep, {
        toAccountId: rule.toAccountId,
        defaultRecurringSweep: rule,
      }),
  });
}

/** The saving rules of all accounts. */
export function useAllSavingRules() {
  const toItem = useSavingRuleItem();
  const { data, ...status } = useQueryState(
    useSavingRulesQuery({ fetchPolicy: 'cache-and-network' }),
    ({ savingRules }) => savingRules,
  );
  return { rules: data?.map(toItem), ...status };
}

/** An account's saving rules, then its direct debits. `rules` is absent until they, and the account, are known. */
export function useAccountRules(accountId: string | undefined) {
  const toItem = useSavingRuleItem();
  const { data: list, ...status } = useQueryState(
    useAccountRuleListQuery({
      variables: { accountId: accountId ?? '' },
      skip: !accountId,
      // No event tells of a direct debit that the other bank has confirmed or suspended.
      fetchPolicy: 'cache-and-network',
    }),
    (data) => data.accountRuleList,
  );

  const rules: Rule[] | undefined = list && [
    ...list.savingRules.map(toItem),
    ...list.eddas.filter(({ status }) => SUPPORTED_EDDA_STATUSES.includes(status)),
  ];
  return { rules, ...status };
}
