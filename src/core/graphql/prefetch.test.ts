import { ApolloLink, gql, type TypedDocumentNode } from '@apollo/client';
import { act, waitFor } from '@testing-library/react-native';
import { of } from 'rxjs';
import { NavigationService } from '#/core/navigation/NavigationService';
import { renderHookWithApp } from '#testing/renderWithApp';
import { apolloClient } from './apolloClient';
import { useQuery } from './hooks';
import { forgetAnswers } from './knownAnswers';
import { askAndOpen, prefetch } from './prefetch';

const Price: TypedDocumentNode<{ price: number }, { of: string }> = gql`
  query Price($of: String!) { price(of: $of) }
`;
const question = { query: Price, variables: { of: 'gold' } };

afterEach(() => jest.restoreAllMocks());

test('a screen takes what was fetched while its code loaded, and asks again on the next visit', async () => {
  let price = 0;
  apolloClient.setLink(new ApolloLink(() => of({ data: { price: ++price } })));
  const open = () =>
    renderHookWithApp(() => useQuery(Price, { variables: question.variables, fetchPolicy: 'cache-and-network' }));

  prefetch(question);
  await waitFor(() => expect(apolloClient.readQuery(question)).toEqual({ price: 1 }));
  const { result, unmount } = await open();
  expect(result.current).toMatchObject({ data: { price: 1 }, loading: false });
  await act(() => result.current.refetch());
  expect(result.current.data).toEqual({ price: 2 });
  await unmount();

  const now = Date.now;
  jest.spyOn(Date, 'now').mockImplementation(() => now() + 10_000);
  const later = await open();
  await waitFor(() => expect(later.result.current).toMatchObject({ data: { price: 3 }, loading: false }));
});

test('a screen that decides by the answer does not take one from before a change', async () => {
  let price = 0;
  apolloClient.setLink(new ApolloLink(() => of({ data: { price: ++price } })));
  prefetch(question);
  await waitFor(() => expect(apolloClient.readQuery(question)).toEqual({ price: 1 }));
  forgetAnswers();

  const { result } = await renderHookWithApp(() =>
    useQuery(Price, { variables: question.variables, fetchPolicy: 'network-only' }),
  );

  await waitFor(() => expect(result.current.data).toEqual({ price: 2 }));
});

test('a screen that took it asks the bank about anything else', async () => {
  const asked: unknown[] = [];
  apolloClient.setLink(
    new ApolloLink(({ variables }) => {
      asked.push(variables.of);
      return of({ data: { price: asked.length } });
    }),
  );
  await apolloClient.query({ query: Price, variables: { of: 'silver' } });
  prefetch(question);
  await waitFor(() => expect(apolloClient.readQuery(question)).toEqual({ price: 2 }));

  const { rerender } = await renderHookWithApp(
    (variables: { of: string }) => useQuery(Price, { variables, fetchPolicy: 'cache-and-network' }),
    { initialProps: { of: 'gold' } },
  );
  await rerender({ of: 'silver' });

  await waitFor(() => expect(asked).toEqual(['silver', 'gold', 'silver']));
});

test('a double press opens a screen once, also when that screen leads on', async () => {
  let route = 'MoreMenuScreen';
  jest.spyOn(NavigationService, 'getCurrentRouteName').mockImplementation(() => route);
  const open = jest.fn(() => {
    route = 'CreditAccountCreationHome';
  });

  askAndOpen(() => {}, open);
  askAndOpen(() => {}, open);

  await new Promise((resolve) => setTimeout(resolve));
  expect(open).toHaveBeenCalledTimes(1);
});
