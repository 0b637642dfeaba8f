import { gql, type TypedDocumentNode } from '@apollo/client';
import { act, waitFor } from '@testing-library/react-native';
import { deliverEvent } from '#/core/events/deliverEvent';
import { createTestStore } from '#testing/createTestStore';
import { renderHookWithApp } from '#testing/renderWithApp';
import { apolloClient } from './apolloClient';
import { useQuery } from './hooks';
import { createHttpLink } from './links/createHttpLink';
import { Event } from './schema.generated';
import { useQueryState } from './useQueryState';

type Answer = { plans: string[]; best: string | null };

const Plans: TypedDocumentNode<Answer, { of: string }> = gql`
  query Plans($of: String!) { plans(of: $of) best(of: $of) }
`;
const CancelPlan = gql`mutation CancelPlan { cancelPlan }`;

let requests: PromiseWithResolvers<Response>[];

beforeEach(async () => {
  requests = [];
  jest.spyOn(globalThis, 'fetch').mockImplementation(() => {
    const request = Promise.withResolvers<Response>();
    requests.push(request);
    return request.promise;
  });
  await apolloClient.clearStore();
  apolloClient.setLink(createHttpLink());
});
afterEach(() => jest.restoreAllMocks());

async function answer(data: object) {
  await waitFor(() => expect(requests).toHaveLength(1));
  await act(async () => requests.pop()?.resolve(Response.json({ data })));
}

const open = <Value>(
  select: (answer: Answer) => Value | null,
  fetchPolicy: 'cache-and-network' | 'network-only' = 'cache-and-network',
) =>
  renderHookWithApp(({ of }) => useQueryState(useQuery(Plans, { variables: { of }, fetchPolicy }), select), {
    initialProps: { of: 'ada' },
  });

async function cancelPlan() {
  const change = apolloClient.mutate({ mutation: CancelPlan });
  await answer({ cancelPlan: true });
  await act(() => change);
}

const allPlans = ({ plans }: Answer) => plans;

async function visitOnce() {
  const { result, unmount } = await open(allPlans);
  expect(result.current).toMatchObject({ data: undefined, isLoading: true });
  await answer({ plans: ['old'], best: null });
  await waitFor(() => expect(result.current).toMatchObject({ data: ['old'], isLoading: false }));
  await unmount();
}

test('a second visit shows what is known at once, and then the fresh answer', async () => {
  await visitOnce();

  const { result, rerender } = await open(allPlans);
  expect(result.current).toMatchObject({ data: ['old'], isLoading: false });
  await answer({ plans: ['new'], best: null });
  await waitFor(() => expect(result.current).toMatchObject({ data: ['new'], isLoading: false }));

  await rerender({ of: 'ben' });
  expect(result.current).toMatchObject({ data: undefined, isLoading: true });
});

test('what could not be refreshed stays, with the error', async () => {
  await visitOnce();

  const { result } = await open(allPlans);
  await waitFor(() => expect(requests).toHaveLength(1));
  await act(async () => requests.pop()?.reject(new TypeError('Network request failed')));

  await waitFor(() => expect(result.current).toMatchObject({ data: ['old'], isLoading: false, hasError: true }));
});

test.each<[string, Parameters<typeof open>]>([
  ['nothing was found before', [({ best }) => best]],
  ['something is decided by the answer', [allPlans, 'network-only']],
])('a second visit waits where %s', async (_, how) => {
  await visitOnce();

  const { result } = await open(...how);
  expect(result.current.isLoading).toBe(true);
  await answer({ plans: ['new'], best: 'new' });
  await waitFor(() => expect(result.current.isLoading).toBe(false));
});

test.each<[string, () => Promise<unknown>]>([
  [
    'a change, and a reading past the cache',
    async () => {
      await cancelPlan();
      const reading = apolloClient.query({ query: Plans, variables: { of: 'ada' }, fetchPolicy: 'no-cache' });
      await answer({ plans: [], best: null });
      await reading;
    },
  ],
  [
    'an event of the bank',
    () => createTestStore().dispatch(deliverEvent({ payloadType: Event.LoanOfferUpdatedEvent })),
  ],
  [
    'five minutes in which nothing was told',
    async () => void jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 300_000),
  ],
])('after %s, a page waits for a fresh answer', async (_, happen) => {
  await visitOnce();
  await happen();

  const { result } = await open(allPlans);
  expect(result.current.isLoading).toBe(true);
  await answer({ plans: [], best: null });
  await waitFor(() => expect(result.current).toMatchObject({ data: [], isLoading: false }));
});

test('a change that is made on a page does not take it away while it refreshes', async () => {
  await visitOnce();
  const { result, rerender } = await open(allPlans);
  await waitFor(() => expect(requests).toHaveLength(1));
  const refresh = requests.pop();

  await cancelPlan();
  await rerender({ of: 'ada' });

  expect(result.current).toMatchObject({ data: ['old'], isLoading: false });
  refresh?.resolve(Response.json({ data: { plans: ['old'], best: null } }));
  await answer({ plans: [], best: null });
  await waitFor(() => expect(result.current).toMatchObject({ data: [], isLoading: false }));
});
