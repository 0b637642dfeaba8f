/*
 * Loads the policies and converts them into row items, with the query's state passed on under
 * other names.
 */
import { useHongKongToday } from '#/components/dates/useHongKongToday';
import { isDefined } from '#/components/strings/isDefined';
import { useTranslation } from '#/core/texts/useTranslation';
import { usePolicies } from '../../policies/policyQueries';
import { policiesResponseToPolicyListItemProps } from '../rows/policiesResponseToPolicyListItemProps';

export function usePolicyListUseCase() {
  const t = useTranslation();
  const today = useHongKongToday();
  const { data = [], isLoading, hasError, refetch } = usePolicies();
  // Missing entries go first, as the conversion reads fields directly. All rows share one "today".
  const policies = data.filter(isDefined).map((policy) => policiesResponseToPolicyListItemProps(policy, t, today));

  return { policies, policiesResponseIsLoading: isLoading, policiesHaveError: hasError, refetchPolicies: refetch };
}
