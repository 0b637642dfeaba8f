/*
 * Fetches a simulated instalment breakdown for the given loan terms and always returns a list.
 */
import { useQueryState } from '#/core/graphql/useQueryState';
import { usePersonalLoanApplicationSimulatedInstalmentBreakdownQuery } from './calculator.generated';

type Terms = Partial<Record<'apr' | 'principal' | 'interestRate' | 'tenor', number>>;

export function usePersonalLoanApplicationInstalmentBreakdownUseCase(terms: Terms) {
  const { apr = 0, principal = 0, interestRate = 0, tenor = 0 } = terms;
  const input = { apr, principal, interestRate, tenor };
  // One missing or zero figure is enough to skip the request.
  const skip = !Object.values(input).every((figure) => figure > 0);
  const query = usePersonalLoanApplicationSimulatedInstalmentBreakdownQuery({ variables: { input }, skip });
  const { data, ...status } = useQueryState(query, (answer) =>
    answer.personalLoanApplicationSimulatedInstalmentBreakdown.flatMap((instalment) => instalment ?? []),
  );
  // A skipped query gives an empty list even if older data remains; null instalments were already
  // dropped above.
  return { data: (!skip && data) || [], ...status };
}
