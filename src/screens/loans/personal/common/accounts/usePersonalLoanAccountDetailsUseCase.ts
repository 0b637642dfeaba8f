/*
 * Loads one loan account and flattens its nested terms beside the other account fields, so that
 * readers need not know the server's nesting. The hook gives the query and the mapper to
 * useQueryState, then renames the mapped data and passes on the remaining query state.
 */
import { useQueryState } from '#/core/graphql/useQueryState';
import { PersonalLoanType } from '../personalLoanEnums';
import { mapPersonalLoanTypeFromGQL } from '../personalLoanTypeMappers';
import { type PersonalLoanAccountDetailsQuery, usePersonalLoanAccountDetailsQuery } from './accounts.generated';

export function mapPersonalLoanAccountDetails(data: PersonalLoanAccountDetailsQuery | undefined) {
  if (!data?.personalLoanAccountDetails) return undefined;
  // Fields of terms that are not picked out on the next lines are dropped.
  const { terms, ...account } = data.personalLoanAccountDetails;
  const { status, principalAmount, tenor, activatedAt } = terms;
  // A type with no match in the mapping table counts as an instalment loan, so loanType is set in
  // every mapped account.
  const loanType = mapPersonalLoanTypeFromGQL(terms.loanType) ?? PersonalLoanType.INSTALMENT_LOAN;
  return { ...account, status, loanType, principalAmount, tenor, activatedAt };
}

export type PersonalLoanAccountDetails = NonNullable<ReturnType<typeof mapPersonalLoanAccountDetails>>;

type Options = { loanId: string | undefined; isEnabled?: boolean };

export function usePersonalLoanAccountDetailsUseCase({ loanId = '', isEnabled = true }: Options) {
  // Without a loan id the query is skipped, even when isEnabled is true.
  const query = usePersonalLoanAccountDetailsQuery({ variables: { loanId }, skip: !isEnabled || !loanId });
  const { data: personalLoanAccountDetails, ...status } = useQueryState(query, mapPersonalLoanAccountDetails);
  return { personalLoanAccountDetails, ...status };
}
