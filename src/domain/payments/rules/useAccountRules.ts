import { EddaStatus } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useAccountRuleListQuery } from './accountRules.generated';
import type { Rule } from './Rule';
import { useMapSavingRule } from './useMapSavingRule';

export const SUPPORTED_EDDA_STATUSES: readonly EddaStatus[] = [EddaStatus.Confirmed, EddaStatus.Suspended];

/** An account's saving rules, then its direct debits. `rules` is absent until they, and the account, are known. */
export function useAccountRules(accountId: string | undefined) {
  const { mapSavingRule } = useMapSavingRule();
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
    ...list.savingRules.map((rule) => ({
      ...mapSavingRule(rule),
      onItemPress: () =>
        NavigationService.navigateWithParams(Routes.RecurringSweep, {
          toAccountId: rule.toAccountId,
          defaultRecurringSweep: rule,
        }),
    })),
    ...list.eddas.filter(({ status }) => SUPPORTED_EDDA_STATUSES.includes(status)),
  ];
  return { rules, ...status };
}
