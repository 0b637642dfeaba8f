import { AccountType } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import { useTypedSelector } from '#/core/state/hooks';
import { useStatementsQuery } from '../statements.generated';
import { mapStatementsListSections } from './mapStatementsListSections';

export function useGetStatementsUseCase({ accountType }: { accountType: AccountType }) {
  const creditId = useTypedSelector(({ credit }) => credit.creditId);
  const accountId = accountType === AccountType.Credit && creditId ? creditId : undefined;
  const {
    data = [],
    hasError,
    ...status
  } = useQueryState(
    // The titles come in the customer's language, which may have changed.
    useStatementsQuery({ variables: { input: { accountId, accountType } }, fetchPolicy: 'cache-and-network' }),
    ({ statements }) => statements,
  );
  return { statements: mapStatementsListSections({ statements: data }), ...status, error: hasError };
}
