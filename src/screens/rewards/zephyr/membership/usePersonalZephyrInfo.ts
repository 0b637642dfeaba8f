import { useQueryState } from '#/core/graphql/useQueryState';
import { useCategorySummaryData } from '#/domain/activities/summary/monthly/useCategorySummaryData';
import { useZephyrMembershipV2Query } from '#/domain/rewards/zephyr/membership.generated';

type Options = { skip?: boolean; fetchPolicy?: 'cache-and-network' | 'network-only' };

/** The linked membership, and the miles that it has earned in a year. */
export function usePersonalZephyrInfo({ skip = false, fetchPolicy = 'cache-and-network' }: Options = {}) {
  const { data: membership, ...query } = useQueryState(
    useZephyrMembershipV2Query({ fetchPolicy, skip }),
    (data) => data.zephyrMembershipV2,
  );
  const summary = useCategorySummaryData({
    categories: ['Zephyr'],
    includeCurrenciesAggregation: false,
    skip: skip || !membership,
  });
  const { familyName = '', membershipNumber = '' } = membership ?? {};
  const givenName = membership?.givenName ?? '';

  return {
    isLoading: membership ? summary.isMonthsActivityLoading : query.isLoading,
    hasError: query.hasError || summary.hasError,
    hasMembershipError: query.hasError,
    accountExists: membership !== undefined,
    fullName: `${familyName} ${givenName}`,
    familyName,
    givenName,
    membershipNumber,
    past12MonthsAmount: summary.monthlySummaries[0]?.past12MonthsAmount ?? 0,
    isAmountUnknown: summary.hasError && summary.monthlySummaries.length === 0,
    remainingMembershipChanges: membership?.remainingMembershipChanges,
    changeCounterResetsAt: membership?.changeCounterResetsAt,
    membershipRefetch: query.refetch,
    milesSummaryRefetch: summary.refetch,
  };
}
