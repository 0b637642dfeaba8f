/*
 * Reads the statements of an account type and hands them on grouped by year, with the state of the
 * query beside them.
 */
import { AccountType } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import { useTypedSelector } from '#/core/state/hooks';
import { useStatementsQuery } from '../statements.generated';
import { mapStatementsListSections } from './mapStatementsListSections';

type Options = { accountType: AccountType; skip?: boolean };

export function useGetStatementsUseCase({ accountType, skip }: Options) {
  const creditId = useTypedSelector(({ credit }) => credit.creditId);
  // The id is sent for credit alone, and only if the store holds one; otherwise the query goes by
  // the type.
  const accountId = accountType === AccountType.Credit && creditId ? creditId : undefined;
  // The empty default lets the grouping run before the first answer.
  const {
    data = [],
    hasError,
    ...status
  } = useQueryState(
    // The titles come in the customer's language, which may have changed.
    useStatementsQuery({ variables: { input: { accountId, accountType } }, fetchPolicy: 'cache-and-network', skip }),
    ({ statements }) => statements,
  );
  return { statements: mapStatementsListSections({ statements: data }), ...status, error: hasError };
}
