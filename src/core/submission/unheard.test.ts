import { ApolloLink, Observable } from '@apollo/client';
import { alertCustomer } from '#/core/errors/alertCustomer';
import { GQLNetworkError } from '#/core/errors/GQLError';
import { createClient } from '#/core/graphql/createClient';
import { createChangeLink } from '#/core/graphql/links/createChangeLink';
import { cancelAtLogout } from '#/core/graphql/links/operationControl';
import { resetStateAfterLogout } from '#/core/state/actionHelpers';
import { setCustomerId, setRefreshAccessToken } from '#/core/state/authSlice';
import { BlockCardDocument } from '#/domain/cards/data/cardData.generated';
import { comeToFront, goToBackground } from '#testing/appState';
import { createTestStore } from '#testing/createTestStore';
import { passTime } from '#testing/passTime';
import { tellOfUnheard } from './tellOfUnheard';

jest.mock('#/core/errors/alertCustomer');

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const lost = () => new GQLNetworkError('LOST');
const made = { data: { blockCard: { __typename: 'BlockCardResult', blockId: 'lock' } } };

test.each([
  { lock: 'fails in the background', answer: lost, isAway: true, isTold: true },
  { lock: 'is cut off by the logout', isAway: false, isTold: true },
  { lock: 'fails before the customer’s eyes', answer: lost, isAway: false, isTold: false },
  { lock: 'fails just before the logout', answer: lost, isAway: false, readFor: 500, isTold: true },
  { lock: 'is made in the background', answer: () => made, isAway: true, isTold: false },
  { lock: 'fails for somebody else', answer: lost, isAway: true, next: 'ben', isTold: false },
])('a lock that $lock is told later: $isTold', async ({ answer, isAway, readFor = 1000, next = 'ada', isTold }) => {
  jest.mocked(alertCustomer).mockClear();
  const store = createTestStore();
  const logIn = (customerId: string) =>
    [setCustomerId(customerId), setRefreshAccessToken({ accessToken: 'token' })].forEach(store.dispatch);
  logIn('ada');
  const bank = new ApolloLink(
    () =>
      new Observable((subscriber) => {
        const result = answer?.();
        if (result instanceof Error) subscriber.error(result);
        else if (result) subscriber.next(result);
      }),
  );
  const cancelling = new ApolloLink((operation, forward) => forward(operation).pipe(cancelAtLogout(store)));
  const client = createClient(ApolloLink.from([createChangeLink(store), cancelling, bank]));

  if (isAway) await goToBackground();
  const variables = { cardId: 'card' };
  client.mutate({ mutation: BlockCardDocument, variables }).catch(() => {});
  await passTime(readFor);
  store.dispatch(resetStateAfterLogout());
  await comeToFront();
  await passTime(100);

  logIn(next);
  await store.dispatch(tellOfUnheard());
  await passTime(1000);
  await store.dispatch(tellOfUnheard());
  const notice = expect.objectContaining({
    errorCode: 'ERR_APP_UNANSWERED_AFTER_LEAVING',
    textParams: { order: 'Your latest change' },
  });
  expect(jest.mocked(alertCustomer).mock.calls).toEqual(isTold ? [[notice]] : []);
});
