/*
 * Checks that a customer who pays by credit is told to have a backup only if the server answers
 * that there is none. The linked account is mocked, and a stub link answers the fallback query
 * alone. Other requests stay open, so the test looks at the suggestions and not at the loading
 * state.
 */
import { ApolloLink, Observable } from '@apollo/client';
import { waitFor } from '@testing-library/react-native';
import { apolloClient } from '#/core/graphql/apolloClient';
import { renderHookWithApp } from '#testing/renderWithApp';
import * as linkedAccount from '../data/useCurrentLinkedAccount';
import { useCardNotices } from './useCardNotices';

jest.mock('#/core/navigation/useIsShown', () => ({ useIsShown: () => true }));

test.each([
  ['is none', null, 1],
  ['is one already', { __typename: 'CardFallback', id: 'fallback', isEnabled: true }, 0],
])('whoever pays by credit is told to have a backup as long as there %s', async (_, cardFallback, times) => {
  // The client is shared by both rows, so the first answer would otherwise still be in the cache
  // for the second.
  await apolloClient.clearStore();
  const mainCard = { id: 'card', activatedAt: '2027-01-01', isBlocked: false };
  jest.spyOn(linkedAccount, 'useCurrentLinkedAccount').mockReturnValue({ mainCard, isLinkedToCredit: true } as never);
  const answered = jest.fn();
  apolloClient.setLink(
    new ApolloLink(
      ({ operationName }) =>
        new Observable((observer) => {
          if (operationName !== 'CardFallback') return;
          observer.next({ data: { cardFallback } });
          observer.complete();
          answered();
        }),
    ),
  );
  const { result } = await renderHookWithApp(() => useCardNotices());
  // A count of 0 would also hold before the answer has come, so the test waits for the answer
  // first.
  await waitFor(() => expect(answered).toHaveBeenCalled());
  const isBackup = ({ title }: { title: string }) => title === 'Have a backup ready';
  await waitFor(() => expect(result.current.suggestions.filter(isBackup)).toHaveLength(times));
});
