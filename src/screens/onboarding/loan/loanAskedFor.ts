/*
 * Keeps the loan that was asked for in step between the Apollo cache and the Redux store. One
 * function writes an amount and tenor into the cache as the answer to the latest-application
 * query, and the hook reads that same query and copies what it finds into the store.
 */
import type { ApolloCache } from '@apollo/client';
import { useEffect } from 'react';
import { isLoanOnboardingSelector } from '#/auth/login/initialize/loanOnboarding';
import { LoanOnboardingApplicationStatus } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import { setLoanOnboardingEstimatedCalculatorValues } from '#/core/state/appSlice';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import {
  FindLatestLoanOnboardingApplicationV3Document,
  useFindLatestLoanOnboardingApplicationV3Query,
} from '#/domain/credit/credit.generated';

/**
 * Apollo takes an answer with fields missing as incomplete, so the object has to cover what the
 * query selects.
 */
export const rememberLoanAskedFor = (cache: ApolloCache, { amount, tenor }: { amount: number; tenor: number }) =>
  void cache.writeQuery({
    query: FindLatestLoanOnboardingApplicationV3Document,
    data: {
      findLatestLoanOnboardingApplicationV3: {
        __typename: 'LoanOnboardingApplication',
        status: LoanOnboardingApplicationStatus.Pending,
        principalAmount: amount,
        tenor,
      },
    },
  });

/** The loan as the bank has it. The calculator and the pages after the decision go by it too. */
export function useLoanAskedFor() {
  const dispatch = useTypedDispatch();
  const isLoan = useTypedSelector(isLoanOnboardingSelector);
  const query = useFindLatestLoanOnboardingApplicationV3Query({ skip: !isLoan });
  const loan = useQueryState(query, ({ findLatestLoanOnboardingApplicationV3: found }) => found);
  const { principalAmount: amount, tenor } = loan.data ?? {};

  // Depends on the two numbers and not on the loan object, so a new answer with equal values
  // dispatches nothing. A missing or zero value leaves the store as it was.
  useEffect(() => {
    if (amount && tenor) dispatch(setLoanOnboardingEstimatedCalculatorValues({ amount, tenor }));
  }, [dispatch, amount, tenor]);

  return loan;
}
