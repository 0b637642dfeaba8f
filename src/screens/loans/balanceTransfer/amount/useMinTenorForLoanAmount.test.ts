/*
 * Checks that the hook's shortest tenor follows each new answer of the bank and never an earlier
 * one. A scripted Apollo link gives three answers in turn, and the hook is mounted afresh for
 * each, over the same client and cache.
 */
import { ApolloLink, Observable } from '@apollo/client';
import { waitFor } from '@testing-library/react-native';
import * as flags from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { apolloClient } from '#/core/graphql/apolloClient';
import { renderHookWithApp } from '#testing/renderWithApp';
import { useMinTenorForLoanAmount } from './useMinTenorForLoanAmount';

test('after a higher credit limit, no older list closes an amount, also when the bank fails to answer', async () => {
  await apolloClient.clearStore();
  jest.spyOn(flags, 'useIsCustomerFeatureFlagEnabled').mockReturnValue(true);
  // Largest loan over 12 months in each answer. For 60,000, a limit of 50,000 leaves only the 60
  // months of maxTenor, the failure leaves no limit at all, and 70,000 opens 12 months.
  const answers = [50_000, undefined, 70_000];
  const answerNext = () =>
    new Observable<ApolloLink.Result>((observer) => {
      const maxLoanAmountCanBorrow = answers.shift();
      const loanAmounts = [{ tenor: 12, maxLoanAmountCanBorrow }];
      if (!maxLoanAmountCanBorrow) return observer.error(new Error('The bank fails.'));
      observer.next({ data: { balanceTransferMaxLoanAmountForTenors: { loanAmounts } } });
      observer.complete();
    });
  apolloClient.setLink(new ApolloLink(answerNext));

  // The store isn't cleared between passes, so the list with 50,000 could still be read from the
  // cache if the hook allowed it.
  for (const shortest of [60, undefined, 12]) {
    const { result, unmount } = await renderHookWithApp(() =>
      useMinTenorForLoanAmount({ amount: 60_000, maxTenor: 60 }),
    );
    await waitFor(() =>
      expect(result.current).toEqual({ minTenorForLoanAmount: shortest, loadingMinTenorForLoanAmount: false }),
    );
    await unmount();
  }
});
