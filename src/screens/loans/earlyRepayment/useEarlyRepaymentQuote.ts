import { highPrecisionSumValues } from '#/components/numbers/highPrecisionSumValues';
import { type QueryState, useQueryState } from '#/core/graphql/useQueryState';
import { type GetLoanEarlyRepaymentAmountQuery, useGetLoanEarlyRepaymentAmountQuery } from './earlyRepayment.generated';

type BankAmounts = GetLoanEarlyRepaymentAmountQuery['loanEarlyRepaymentAmount'];

type Saving = Pick<BankAmounts, 'interestSaved' | 'isCheaperToKeep'>;

export const toRepaymentAmounts = (amounts: Omit<BankAmounts, '__typename' | keyof Saving>) => ({
  remainingAmount: highPrecisionSumValues([amounts.outstandingPrincipal, amounts.accruedInterest]),
  feeAmount: amounts.earlyRepaymentFee,
  totalAmount: amounts.totalAmount,
});

export type EarlyRepaymentQuote = ReturnType<typeof toRepaymentAmounts> & Saving & { mainAccountId: string };

/** Past the cache: the amount grows daily. */
export const useEarlyRepaymentQuote = (locId: string, { skip = false } = {}): QueryState<EarlyRepaymentQuote> =>
  useQueryState(
    useGetLoanEarlyRepaymentAmountQuery({ variables: { locId }, fetchPolicy: 'no-cache', skip }),
    ({ loanEarlyRepaymentAmount, customer: { mainAccount } }) =>
      mainAccount && {
        ...toRepaymentAmounts(loanEarlyRepaymentAmount),
        interestSaved: loanEarlyRepaymentAmount.interestSaved,
        isCheaperToKeep: loanEarlyRepaymentAmount.isCheaperToKeep,
        mainAccountId: mainAccount.id,
      },
  );
