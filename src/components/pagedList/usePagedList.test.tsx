/*
 * Tests `usePagedList` on a real Apollo client whose link answers only when told to. `openList`
 * collects the requests in the order they are sent, and `answer` settles one by its index. That
 * lets a test have pages, refreshes and new searches finish in a chosen order, then check what the
 * list shows.
 */
import { type ApolloClient, ApolloLink, gql, type TypedDocumentNode, type WatchQueryFetchPolicy } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import { act, waitFor } from '@testing-library/react-native';
import { Observable, type Subscriber } from 'rxjs';
import { createClient } from '#/core/graphql/createClient';
import { renderHookWithApp } from '#testing/renderWithApp';
import { usePagedList } from './usePagedList';

const ROWS: TypedDocumentNode<{ rows: string[] }, { text: string; offset?: number }> = gql`
  query Rows($text: String!, $offset: Int) { rows(text: $text, offset: $offset) }
`;

const useRows = (client: ApolloClient, text: string, fetchPolicy?: WatchQueryFetchPolicy) =>
  usePagedList(useQuery(ROWS, { client, variables: { text }, fetchPolicy }), {
    getItems: ({ rows }) => rows,
    // Three rows make a complete list here: with two shown the next page starts at offset 2, with
    // three there is none.
    getNextPage: ({ rows }) => (rows.length < 3 ? { offset: rows.length } : undefined),
    append: (shown, page) => ({ rows: [...shown.rows, ...page.rows] }),
  });

async function openList(fetchPolicy?: WatchQueryFetchPolicy) {
  const requests: Subscriber<ApolloLink.Result>[] = [];
  const client = createClient(new ApolloLink(() => new Observable((request) => void requests.push(request))));

  async function answer(index: number, rows: string[] | Error) {
    // The request may not have gone out yet, so wait until it has.
    await waitFor(() => expect(requests[index]).toBeDefined());
    await act(async () => {
      if (rows instanceof Error) requests[index]?.error(rows);
      else requests[index]?.next({ data: { rows } });
      requests[index]?.complete();
      // The pause lets the work that follows an answer settle inside `act`, before the test looks
      // at the result.
      await new Promise((resolve) => setTimeout(resolve, 10));
    });
  }

  return {
    requests,
    answer,
    ...(await renderHookWithApp((text: string) => useRows(client, text, fetchPolicy), { initialProps: 'a' })),
  };
}

test('each page is asked for once, and after a failure only when the customer asks', async () => {
  const { result, requests, answer } = await openList();
  await answer(0, new Error('offline'));
  expect(result.current.hasError).toBe(true);

  await act(() => void result.current.refetch());
  expect(result.current).toMatchObject({ isLoading: true, hasError: false });
  await answer(1, ['a1', 'a2']);

  // Two calls in a row must send one request. The total of 4 below confirms it: the failed start,
  // the refetch, the failed page and the retry.
  await act(() => [result.current.loadMore(), result.current.loadMore()]);
  await answer(2, new Error('offline'));
  // A failed page leaves `hasError` false, because the rows already loaded remain usable.
  expect(result.current).toMatchObject({ hasError: false, hasNextPageFailed: true, onEndReached: undefined });

  await act(() => result.current.loadMore());
  await answer(3, ['a3']);
  expect(result.current).toMatchObject({ items: ['a1', 'a2', 'a3'], hasNextPage: false, isFetchingMore: false });
  expect(requests).toHaveLength(4);
});

test('a late page of an earlier search does not join the new one', async () => {
  const { result, rerender, answer } = await openList();
  await answer(0, ['a1']);
  await act(() => result.current.loadMore());
  // Request 1 is the second page for a and request 2 the first page for b. They are answered in
  // reverse, so a2 arrives when b1 is already shown.
  await rerender('b');
  await answer(2, ['b1']);
  await answer(1, ['a2']);

  expect(result.current).toMatchObject({ items: ['b1'], isFetchingMore: false });
});

test('a page that comes during a refresh joins the list, which stays on the screen', async () => {
  const { result, answer } = await openList();
  await answer(0, ['a1']);
  // The page is request 1 and the refresh request 2, which stays unanswered. The list must not
  // count as loading meanwhile.
  await act(() => [result.current.loadMore(), void result.current.refetch()]);
  await answer(1, ['a2']);

  expect(result.current).toMatchObject({ items: ['a1', 'a2'], isLoading: false });
});

test('after a refresh, a page that overtakes one asked for before is shown', async () => {
  const { result, answer } = await openList();
  await answer(0, ['a2']);
  // Request 1 is a page that follows the old list, request 2 the refresh. The refreshed list then
  // asks for its own next page as request 3.
  await act(() => [result.current.loadMore(), void result.current.refetch()]);
  await answer(2, ['a1', 'a2']);
  await act(() => result.current.loadMore());
  await answer(3, ['a3']);
  // This page belongs to the list before the refresh, so its row must not appear.
  await answer(1, ['late']);

  expect(result.current).toMatchObject({ items: ['a1', 'a2', 'a3'], hasNextPage: false });
});

test('a list that is kept out of the cache grows too', async () => {
  // With `no-cache` Apollo does not write results to its cache, so the list has to grow without
  // it.
  const { result, answer } = await openList('no-cache');
  await answer(0, ['a1']);
  await act(() => result.current.loadMore());
  await answer(1, ['a2']);

  expect(result.current.items).toEqual(['a1', 'a2']);
});
