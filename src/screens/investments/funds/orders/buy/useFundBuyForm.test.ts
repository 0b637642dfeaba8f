/*
 * Holds back the answer about existing plans and checks that the form cannot be reviewed until it
 * arrives. A hand-made Apollo link captures the reply in a function, which the test calls when it
 * is ready.
 */
import { ApolloLink, Observable } from '@apollo/client';
import { act, waitFor } from '@testing-library/react-native';
import { apolloClient } from '#/core/graphql/apolloClient';
import { renderHookWithApp } from '#testing/renderWithApp';
import { useFundBuyForm } from './useFundBuyForm';

jest.mock('#/core/navigation/useIsShown', () => ({ useIsShown: () => true }));

test('nobody reviews a monthly plan before the bank has said whether there is one already', async () => {
  let answer = () => {};
  apolloClient.setLink(
    new ApolloLink(
      ({ operationName }) =>
        new Observable((observer) => {
          // Other queries stay pending for good, so reviewing a plan must not depend on them.
          if (operationName !== 'InvestmentRuleList') return;
          answer = () => {
            observer.next({ data: { investmentRuleList: [] } });
            observer.complete();
          };
        }),
    ),
  );
  // The 1000 entered below lies within these limits, so the amount cannot be what blocks the
  // review.
  const productDetails = { isin: 'HK0000000001', currency: 'HKD', minimumAmount: 100, maximumAmount: 50_000 };
  const options = { productDetails, isRecurring: true, texts: {}, onRefused() {} };
  const { result } = await renderHookWithApp(() => useFundBuyForm(options as never));
  await act(async () => result.current.setAmount(1000));
  expect(result.current.canReview).toBe(false);

  await act(async () => answer());
  await waitFor(() => expect(result.current.canReview).toBe(true));
});
