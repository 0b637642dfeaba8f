/*
 * Joins the details of the credit account with its list of statements, so that a screen gets one
 * summary and one combined query state.
 */
import { AccountType } from '#/core/graphql/schema.generated';
import { combineQueries } from '#/core/graphql/useQueryState';
import { useCreditRepaymentDetails } from '#/domain/credit/repayment/useCreditRepaymentDetails';
import { useGetStatementsUseCase } from '../list/useGetStatementsUseCase';
import { mapCreditStatement } from './mapCreditStatement';

/**
 * The summary stays unset until both the account and its statement are there. It does not wait for
 * the list: while that is empty, currentStatementId is undefined.
 */
export function useCreditStatementPresenter() {
  const { creditAccount, creditAccountStatement, ...details } = useCreditRepaymentDetails();
  const { statements: sections, error, ...list } = useGetStatementsUseCase({ accountType: AccountType.Credit });
  const statements = sections.flatMap(({ items }) => items);
  return {
    creditAccount,
    creditAccountStatement,
    summary:
      creditAccount &&
      creditAccountStatement &&
      mapCreditStatement({ creditAccount, creditAccountStatement, statements }),
    ...combineQueries(details, { ...list, hasError: error }),
  };
}
