import type { AccountType } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import { useStatementsQuery } from '../statements.generated';
import { mapStatementsListSections } from './mapStatementsListSections';

export function useGetStatementsUseCase({ accountType }: { accountType: AccountType }) {
  const {
    data = [],
    hasError,
    ...status
  } = useQueryState(
    // The titles come in the customer's language, which may have changed.
    useStatementsQuery({ variables: { input: { accountType } }, fetchPolicy: 'cache-and-network' }),
    ({ statements }) => statements,
  );
  return { statements: mapStatementsListSections({ statements: data }), ...status, error: hasError };
}
