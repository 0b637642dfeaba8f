/*
 * Combines two queries, the linked membership first and the points summary after it, into one set
 * of flags. Each query keeps its own error and its own refetch, so a failed summary does not hide
 * a known membership.
 */
import { useQueryState } from '#/core/graphql/useQueryState';
import { useCategorySummaryData } from '#/domain/activities/summary/monthly/useCategorySummaryData';
import { useLinkedLumenMembershipQuery } from './lumenMembership.generated';

/** The linked membership, and the points that it has earned in a year. */
export function usePersonalLumenPoint(skipSummary = false) {
  const query = useLinkedLumenMembershipQuery();
  const { data: membership, ...status } = useQueryState(query, (data) => data.linkedLumenMembership);
  // A null membership is an answer too; only undefined means that none has arrived. The summary
  // therefore also loads for customers without a membership.
  const hasAnswered = query.data !== undefined;
  const summary = useCategorySummaryData({
    categories: ['LumenPoints'],
    includeCurrenciesAggregation: false,
    fetchPolicy: 'network-only',
    skip: skipSummary || !hasAnswered,
  });
  const membershipNumber = membership?.membershipId ?? '';

  // The amount falls back to 0, so 0 alone is ambiguous. With an error and no summaries
  // isAmountUnknown is true; without an error, 0 can be shown as it is.
  return {
    isLoading: status.isLoading || (hasAnswered && !skipSummary && summary.isMonthsActivityLoading),
    hasError: summary.hasError,
    /** Whether there is a membership is then unknown. */
    hasMembershipError: status.hasError,
    accountExists: membershipNumber !== '',
    membershipNumber,
    past12MonthsAmount: summary.monthlySummaries[0]?.past12MonthsAmount ?? 0,
    isAmountUnknown: summary.hasError && summary.monthlySummaries.length === 0,
    lumenMembershipRefetch: status.refetch,
    monthlySummariesRefetch: summary.refetch,
  };
}
