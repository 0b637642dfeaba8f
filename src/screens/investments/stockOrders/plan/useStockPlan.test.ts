/*
 * Checks that the plan hook takes over an amount changed from outside until the customer enters
 * one.
 */
import { ApolloLink, Observable } from '@apollo/client';
import { act } from '@testing-library/react-native';
import { apolloClient } from '#/core/graphql/apolloClient';
import { renderHookWithApp } from '#testing/renderWithApp';
import { useStockPlan } from './useStockPlan';

test('an open form follows a plan that is changed elsewhere, but for what its customer has entered', async () => {
  // Never answers, so the queries stay open and cannot disturb the amounts.
  apolloClient.setLink(new ApolloLink(() => new Observable(() => {})));
  const plan = { id: 'plan', amount: 100, daysOfMonth: [1], tmAccountId: 'cash' };
  const { result, rerender } = await renderHookWithApp(
    ({ amount }: { amount: number }) => useStockPlan('FRNU.P', { ...plan, amount } as never),
    { initialProps: { amount: 100 } },
  );
  await rerender({ amount: 150 });
  expect(result.current.amount).toBe(150);

  // Zero is the telling case: it is an entry like any other, and a check for falsy values would
  // wrongly bring back the plan's 200.
  await act(async () => result.current.setAmount(0));
  await rerender({ amount: 200 });
  expect(result.current.amount).toBe(0);
});
