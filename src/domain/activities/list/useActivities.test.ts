/*
 * Runs useActivities against a fake Apollo link that keeps each request open until the test
 * answers it, so answers can come late or out of order. Records are single letters, which lets a
 * whole list be compared as one string. Requests are numbered in the order they were sent, and the
 * test answers them by that number.
 */
import { ApolloLink, Observable, type OperationVariables } from '@apollo/client';
import { act, waitFor } from '@testing-library/react-native';
import type { Subscriber } from 'rxjs';
import { apolloClient } from '#/core/graphql/apolloClient';
import { refetchActivitiesAndBalances } from '#/core/graphql/refetchActivitiesAndBalances';
import { renderHookWithApp } from '#testing/renderWithApp';
import { useActivities } from './useActivities';

const refundOf = (id: string) => ({
  __typename: 'ActivityInvestmentIpoRefund',
  id,
  timestamp: null,
  category: 'Investments',
  movement: 'CREDIT',
  amount: 1,
  currencyCode: 'HKD',
  status: 'COMPLETED',
  account: { __typename: 'MainAccount', id: 'main' },
  ipoId: 'ipo',
  ric: '0005.HK',
});

async function openList() {
  const requests: { variables: OperationVariables; answer: Subscriber<ApolloLink.Result> }[] = [];
  // The link is replaced on the shared client before the hook renders, so that the hook's first
  // request is caught as well.
  apolloClient.setLink(
    new ApolloLink(
      ({ variables }) => new Observable((subscriber) => void requests.push({ variables, answer: subscriber })),
    ),
  );

  /** Each letter is a record, and the list goes on until z. */
  async function answer(index: number, ids: string) {
    // A request may go out a little after the call that causes it, so its entry is awaited before
    // it is answered.
    await waitFor(() => expect(requests[index]).toBeDefined());
    // The cursor is the page's last letter: "def" ends at "f", so the next page is asked for after
    // "f".
    const pageInfo = { __typename: 'PageInfo', endCursor: ids.at(-1), hasNextPage: !ids.endsWith('z') };
    const activities = { __typename: 'ActivityPage', items: [...ids].map(refundOf), pageInfo };
    await act(async () => {
      requests[index]?.answer.next({ data: { customer: { __typename: 'Customer', id: 'ada', activities } } });
      requests[index]?.answer.complete();
      await new Promise((resolve) => setTimeout(resolve, 20));
    });
  }

  const { result } = await renderHookWithApp(() => useActivities({ filter: undefined, maxCount: 'all' }));
  return {
    answer,
    askedAfter: () => requests.map(({ variables }) => variables.after),
    loadMore: () => act(() => result.current.loadMore()),
    shown: () => result.current.items.map(({ id }) => id).join(''),
    result,
  };
}

test('after a payment the list is read again from its top, and no late page leaves a gap or an old row', async () => {
  const { answer, askedAfter, loadMore, shown, result } = await openList();
  await answer(0, 'cd');
  await loadMore();
  // A record that has moved down the list since comes a second time.
  await answer(1, 'def');
  // "d" came in both pages and is shown once, in its first place.
  expect(shown()).toBe('cdef');

  await loadMore();
  // Request 2, for the page after "f", is still open when this sends request 3 for the top. The
  // late "gh" must not join the list, and the old rows stay until "ab" replaces them.
  await act(() => void refetchActivitiesAndBalances());
  await answer(2, 'gh');
  expect(shown()).toBe('cdef');
  await answer(3, 'ab');
  expect(shown()).toBe('ab');

  await loadMore();
  await act(() => void result.current.refetch());
  // Request 5, the refetch, is answered before request 4, the page after "b". The "cd" that
  // follows belongs to the former list and must not be added to "xa".
  await answer(5, 'xa');
  await answer(4, 'cd');
  expect(shown()).toBe('xa');

  await loadMore();
  await answer(6, 'bcz');
  expect(shown()).toBe('xabcz');
  expect(result.current).toMatchObject({ hasNextPage: false, isFetchingMore: false });
  // In order of sending: the three undefined entries are reads from the top, and the others
  // continue from the last row shown at that time.
  expect(askedAfter()).toEqual([undefined, 'd', 'f', undefined, 'b', undefined, 'a']);
});
