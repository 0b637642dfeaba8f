/*
 * Runs the query hooks against the shared apolloClient, with its link or fetch replaced, to pin
 * down when a screen asks again and what it shows meanwhile. Answers are often rising numbers, so
 * the number on screen tells which request brought it. forgetAnswers makes a cached answer count
 * as old while its data stays readable; opening, focus, a renewal in place or a retry then sets
 * off the next request. The client and its cache outlive a test, so each test takes variables of
 * its own or clears the store first.
 */
import { ApolloLink, gql, type TypedDocumentNode } from '@apollo/client';
import { NavigationContext } from '@react-navigation/native';
import { act, screen, waitFor } from '@testing-library/react-native';
import { createElement } from 'react';
import { Text, View } from 'react-native';
import { map, of, throwError, timer } from 'rxjs';
import { FrontendErrorCodes } from '#/core/errors/AppError';
import { GQLNetworkError } from '#/core/errors/GQLError';
import { renderHookWithApp, renderWithApp } from '#testing/renderWithApp';
import { apolloClient, invalidateCacheAndRefetchQueries, retryUnansweredQueries } from './apolloClient';
import { renewPageInFront, useQuery } from './hooks';
import { forgetAnswers } from './knownAnswers';
import { createHttpLink } from './links/createHttpLink';

const Limit: TypedDocumentNode<{ limit: number }, { of: string }> = gql`
  query Limit($of: String!) { limit(of: $of) }
`;
const variables = { of: 'card' };
const LOAN = { of: 'loan' };

// Puts the real fetch back after the tests that mock it.
afterEach(() => jest.restoreAllMocks());

/** Each limit is higher than the last. */
function raiseLimits() {
  // push returns the new length, so this list is both the record of what was asked and the source
  // of the answers: the first request gets 1, the second 2.
  const asked: unknown[] = [];
  apolloClient.setLink(
    new ApolloLink((operation) => timer(0).pipe(map(() => ({ data: { limit: asked.push(operation.variables.of) } })))),
  );
  return asked;
}

test('a screen shows a cached answer at once, without waiting, and then what has changed since', async () => {
  const asked = raiseLimits();
  await apolloClient.query({ query: Limit, variables });
  const seen: unknown[] = [];
  const open = () =>
    renderHookWithApp(() => {
      // Two parts of the screen read the same.
      useQuery(Limit, { variables });
      const { data, loading } = useQuery(Limit, { variables });
      seen.push([data?.limit, loading]);
    });

  const { unmount } = await open();
  await unmount();
  // The answer fetched by code still counts as known, so opening the screen sent nothing.
  expect(asked).toHaveLength(1);

  forgetAnswers();
  await open();
  await waitFor(() => expect(seen.at(-1)).toEqual([2, false]));
  // An entry with loading true at any render would mean that the renewal behind the picture had
  // shown through.
  expect(seen.every((one) => Array.isArray(one) && one[1] === false)).toBe(true);
  // One request came from the code and one from the second opening: the two hooks on the screen
  // shared it, or there would be three.
  expect(asked).toHaveLength(2);
});

test('a first picture stays while the bank cannot be reached, and is then renewed by itself', async () => {
  raiseLimits();
  await apolloClient.query({ query: Limit, variables: LOAN });
  forgetAnswers();
  let failures = 0;
  apolloClient.setLink(
    new ApolloLink(() => {
      failures++;
      return throwError(() => new GQLNetworkError(FrontendErrorCodes.RequestNetworkError));
    }),
  );

  const { result } = await renderHookWithApp(() => useQuery(Limit, { variables: LOAN }));
  await waitFor(() => expect(failures).toBe(1));
  // Lets the failed renewal settle, so that the hook has put itself among the unanswered ones
  // before the retry below.
  await act(async () => {});

  expect(result.current).toMatchObject({ data: { limit: 1 }, loading: false });
  expect(result.current.error).toBeUndefined();

  // The link still fails here, so the retry cannot report success and the hook must stay
  // registered for the next one.
  expect(await retryUnansweredQueries()).toBe(false);
  apolloClient.setLink(new ApolloLink(() => of({ data: { limit: 9 } })));
  await act(async () => expect(await retryUnansweredQueries()).toBe(true));
  await waitFor(() => expect(result.current.data).toEqual({ limit: 9 }));
});

test('so is one that waited for an answer to somebody else, when that is lost', async () => {
  raiseLimits();
  const card = { query: Limit, variables: { of: 'lost' } };
  await apolloClient.query(card);
  const { requests } = holdAnswers('limit');
  forgetAnswers();
  // This request is under way when the hook mounts, so the hook waits for its end instead of
  // sending another. The rejection is expected and swallowed here.
  const ahead = apolloClient.query({ ...card, fetchPolicy: 'network-only' }).catch(() => undefined);
  await waitFor(() => expect(requests).toHaveLength(1));
  const { result } = await renderHookWithApp(() => useQuery(Limit, { variables: card.variables }));
  // Once the wait is over the answer is still not known, and that alone registers the hook for a
  // retry; it never sent a request that could fail.
  await act(async () => requests[0]?.reject(new TypeError('Failed to fetch')));
  await ahead;
  expect(result.current.data).toEqual({ limit: 1 });

  apolloClient.setLink(new ApolloLink(() => of({ data: { limit: 9 } })));
  await act(async () => expect(await retryUnansweredQueries()).toBe(true));
  await waitFor(() => expect(result.current.data).toEqual({ limit: 9 }));
});

test.each(['no-cache', 'network-only', 'cache-and-network', 'cache-first'] as const)(
  'a question that is left out for a while gets its answer anew, also when it is the same: %s',
  async (fetchPolicy) => {
    let asked = 0;
    // The first answer is 0, since 0 && 5 gives 0, and each later one is 5. After the refetch
    // below, the answers that follow a skip are thus equal to the one before.
    apolloClient.setLink(new ApolloLink(() => timer(0).pipe(map(() => ({ data: { limit: asked++ && 5 } })))));
    const seen: boolean[] = [];
    const { result, rerender } = await renderHookWithApp(
      ({ skip }: { skip: boolean }) => {
        const answer = useQuery(Limit, { variables: { of: fetchPolicy }, fetchPolicy, skip });
        seen.push(answer.loading);
        return answer;
      },
      { initialProps: { skip: false } },
    );
    await waitFor(() => expect(result.current.loading).toBe(false));
    await act(() => result.current.refetch());
    // Leaves the question out twice, so that coming back is tried a second time with an unchanged
    // answer.
    for (const skip of [true, false, true, false]) await rerender({ skip });
    await waitFor(() => expect(result.current).toMatchObject({ data: { limit: 5 }, loading: false }));

    // A later refresh goes on behind what is shown.
    seen.length = 0;
    await act(() => result.current.refetch());
    expect(seen).not.toContain(true);
  },
);

function GoalLimit() {
  // An error wins over data here, so a failed refresh shows as failed even while an older limit is
  // at hand.
  const { data, error } = useQuery(Limit, { variables: { of: 'goal' } });
  return createElement(Text, null, error ? 'failed' : data?.limit);
}

test('what the bank failed to answer is asked again once the customer is back', async () => {
  let isBroken = true;
  let requests = 0;
  apolloClient.setLink(
    new ApolloLink(() => {
      requests++;
      return isBroken ? throwError(() => new Error('Broken')) : of({ data: { limit: 7 } });
    }),
  );
  let comeBack = () => {};
  const navigation = {
    addListener(_event: 'focus', listener: () => void) {
      // Keeps the focus listener, so that the test can bring the customer back by calling it.
      comeBack = listener;
      return () => {};
    },
  };
  await renderWithApp(createElement(NavigationContext, { value: navigation as never }, createElement(GoalLimit)));
  await waitFor(() => expect(screen.getByText('failed')).toBeOnTheScreen());
  expect(requests).toBe(1);

  await act(async () => comeBack());
  expect(requests).toBe(2);
  isBroken = false;
  // Another question has brought the answer meanwhile.
  await apolloClient.query({ query: Limit, variables: { of: 'goal' } });
  // The hook still holds its error although the cache now has 7, so it must observe the query anew
  // to show it.
  await act(async () => comeBack());
  expect(await screen.findByText('7')).toBeOnTheScreen();

  // So is a refresh that failed, though the answer before it is still young.
  isBroken = true;
  // The 7 still counts as known, but a result with an error is renewed on focus without regard to
  // that.
  await act(() => apolloClient.refetchQueries({ include: [Limit] }).catch(() => undefined));
  expect(screen.getByText('failed')).toBeOnTheScreen();
  isBroken = false;
  await act(async () => comeBack());
  expect(await screen.findByText('7')).toBeOnTheScreen();
});

type Shown = { of: string; isInFront: boolean; fetchPolicy: 'cache-and-network' | 'network-only' | undefined };

function LimitOf({ of, fetchPolicy }: Shown) {
  const { data } = useQuery(Limit, { variables: { of }, fetchPolicy });
  return createElement(Text, null, data && `${of} ${data.limit}`);
}

function Page(props: Shown) {
  // The focus listener is never called, so after opening only renewPageInFront can make these
  // pages ask, and isFocused decides which of them does.
  const navigation = { addListener: () => () => {}, isFocused: () => props.isInFront };
  return createElement(NavigationContext, { value: navigation as never }, createElement(LimitOf, props));
}

for (const fetchPolicy of [undefined, 'cache-and-network', 'network-only'] as const) {
  test(`a push asks again for what the page in front shows, and for nothing beneath it: ${fetchPolicy}`, async () => {
    // Each policy runs with the same two questions, so answers left from the run before would
    // spoil the count.
    await apolloClient.clearStore();
    const asked = raiseLimits();
    const below = createElement(Page, { of: 'below', isInFront: false, fetchPolicy });
    await renderWithApp(
      createElement(View, null, below, createElement(Page, { of: 'top', isInFront: true, fetchPolicy })),
    );
    // The page below is rendered first and gets 1, so the one on top gets 2.
    expect(await screen.findByText('top 2')).toBeOnTheScreen();

    await act(async () => renewPageInFront());
    // Nothing was forgotten, so both answers are still known and even the page in front sends
    // nothing.
    expect(asked).toHaveLength(2);
    forgetAnswers();
    await act(async () => renewPageInFront());
    expect(await screen.findByText('top 3')).toBeOnTheScreen();
    expect(screen.getByText('below 1')).toBeOnTheScreen();
  });
}

test('a page that reads as it opens reads again on the way back from a change whose answer was lost, and only then', async () => {
  await apolloClient.clearStore();
  let limit = 1;
  let requests = 0;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (_, init) => {
    if (String(init?.body).includes('mutation')) {
      // The limit goes up before the throw: the change is made and only its answer is lost. The
      // first change raises it to 2 and succeeds, the second raises it to 3 and fails.
      if (++limit === 3) throw new TypeError('Failed to fetch');
      return Response.json({ data: { raise: true } });
    }
    requests++;
    return Response.json({ data: { limit } });
  });
  apolloClient.setLink(createHttpLink());
  let comeBack = () => {};
  const navigation = {
    addListener(_event: 'focus', listener: () => void) {
      comeBack = listener;
      return () => {};
    },
  };
  // With this policy the hook does not renew at each focus, only when the count of unanswered
  // changes has moved since it last looked.
  const page = createElement(LimitOf, { of: 'top', isInFront: true, fetchPolicy: 'network-only' });
  await renderWithApp(createElement(NavigationContext, { value: navigation as never }, page));
  expect(await screen.findByText('top 1')).toBeOnTheScreen();

  const change = () => act(() => apolloClient.mutate({ mutation: gql`mutation Raise { raise }` }).catch(() => {}));
  await change();
  await act(async () => comeBack());
  // The first change was answered, so coming back sends nothing beyond the opening request.
  expect(requests).toBe(1);
  await change();
  await act(async () => comeBack());
  expect(await screen.findByText('top 3')).toBeOnTheScreen();
  await act(async () => comeBack());
  // The hook took over the new count when it asked, so another return without a further lost
  // change asks nothing.
  expect(requests).toBe(2);
});

/** The first request is answered with 1, the next with 2. */
function holdAnswers(field: string) {
  const requests: PromiseWithResolvers<Response>[] = [];
  jest.spyOn(globalThis, 'fetch').mockImplementation(() => {
    const request = Promise.withResolvers<Response>();
    requests.push(request);
    return request.promise;
  });
  apolloClient.setLink(createHttpLink());
  async function answer(count: number) {
    // Waits until exactly this many requests have left, then answers the newest with that number.
    // A call therefore also proves that the request was sent.
    await waitFor(() => expect(requests).toHaveLength(count));
    await act(async () => requests.at(-1)?.resolve(Response.json({ data: { [field]: count } })));
  }
  return { requests, answer };
}

test('what an event has changed is read again after an answer that left before it', async () => {
  const { requests, answer } = holdAnswers('investmentIpos');
  const Ipos: TypedDocumentNode<{ investmentIpos: number }> = gql`query Ipos { investmentIpos }`;
  const { result } = await renderHookWithApp(() => useQuery(Ipos));
  await waitFor(() => expect(requests).toHaveLength(1));
  // The first request is still open here, so its answer will predate the event and must not be the
  // last word.
  forgetAnswers();
  invalidateCacheAndRefetchQueries(['investmentIpos']);
  await answer(1);
  await answer(2);
  await waitFor(() => expect(result.current.data).toEqual({ investmentIpos: 2 }));
});

test('an answer that was on its way when the bank told of a change is asked for again', async () => {
  const { requests, answer } = holdAnswers('limit');
  const asked = apolloClient.query({ query: Limit, variables: { of: 'transfer' } });
  await waitFor(() => expect(requests).toHaveLength(1));
  forgetAnswers();
  await answer(1);
  await asked;

  const { result } = await renderHookWithApp(() => useQuery(Limit, { variables: { of: 'transfer' } }));
  // The late answer was stored and serves as the first picture, but it left before forgetAnswers
  // and so does not count as known.
  expect(result.current.data).toEqual({ limit: 1 });
  await answer(2);
  await waitFor(() => expect(result.current.data).toEqual({ limit: 2 }));
});

test('who asks by code after an event does not get the answer that left before it', async () => {
  const { requests, answer } = holdAnswers('limit');
  const ask = (context = {}) =>
    apolloClient.query({ query: Limit, variables: { of: 'withdrawal' }, fetchPolicy: 'network-only', context });
  const before = ask();
  await waitFor(() => expect(requests).toHaveLength(1));
  forgetAnswers();
  // Waits for the older request to end before it sends its own. Were it to join that one,
  // answer(2) would wait for a request that never leaves.
  const after = ask();
  await answer(1);
  await answer(2);
  expect([(await before).data, (await after).data]).toEqual([{ limit: 1 }, { limit: 2 }]);

  // Who joins no other question waits for none.
  const slow = ask();
  await waitFor(() => expect(requests).toHaveLength(3));
  forgetAnswers();
  // Without deduplication there is nothing to join, so this leaves at once as the fourth request
  // while the third is still held.
  const atOnce = ask({ queryDeduplication: false });
  await answer(4);
  expect((await atOnce).data).toEqual({ limit: 4 });
  // Releases the held request, so that nothing is left pending when the test ends.
  requests[2]?.resolve(Response.json({ data: { limit: 3 } }));
  await slow;
});
