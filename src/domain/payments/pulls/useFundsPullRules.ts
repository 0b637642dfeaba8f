import { useQueryState } from '#/core/graphql/useQueryState';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useFundsPullRulesQuery } from './pullFunds.generated';

export function useFundsPullRules() {
  const { data: rules, ...status } = useQueryState(
    useFundsPullRulesQuery({ fetchPolicy: 'cache-and-network', nextFetchPolicy: 'cache-first' }),
    ({ fundsPullRules }) =>
      fundsPullRules.map((rule) => ({
        ...rule,
        onItemPress: () => NavigationService.navigateWithParams(Routes.RemoveFundsPullScreen, { ruleId: rule.id }),
      })),
  );
  return { rules, ...status };
}
