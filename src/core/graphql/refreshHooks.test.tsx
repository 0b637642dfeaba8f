import { ApolloLink, gql, type TypedDocumentNode } from '@apollo/client';
import { act, waitFor } from '@testing-library/react-native';
import { of, throwError } from 'rxjs';
import { renderHookWithApp } from '#testing/renderWithApp';
import { apolloClient } from './apolloClient';
import { useQuery } from './hooks';
import { useRefetchQueries } from './useRefetchQueries';

afterEach(() => jest.restoreAllMocks());

test('a second pull during a refetch starts no other, and a failure goes no further', async () => {
  const refetch = jest.spyOn(apolloClient, 'refetchObservableQueries').mockRejectedValue(new Error('offline'));
  const { result } = await renderHookWithApp(useRefetchQueries);

  await act(() => Promise.all([result.current.refetchQueries(), result.current.refetchQueries()]));

  expect(refetch).toHaveBeenCalledTimes(1);
  expect(result.current.isRefetching).toBe(false);
});

const Price: TypedDocumentNode<{ price: number }> = gql`{ price }`;

test.each(['cache-first', 'network-only'] as const)(
  'a pull that fails leaves the answer on screen, and the next one renews it (%s)',
  async (fetchPolicy) => {
    let price = 1;
    let isOffline = false;
    apolloClient.setLink(
      new ApolloLink(() => (isOffline ? throwError(() => new Error('offline')) : of({ data: { price } }))),
    );
    const { result } = await renderHookWithApp(() => ({
      price: useQuery(Price, { fetchPolicy }),
      ...useRefetchQueries(),
    }));
    await waitFor(() => expect(result.current.price.data).toEqual({ price: 1 }));

    isOffline = true;
    await act(() => result.current.refetchQueries());
    expect(result.current.price.data).toEqual({ price: 1 });
    expect(result.current.price.error).toBeUndefined();

    isOffline = false;
    price = 2;
    await act(() => result.current.refetchQueries());
    await waitFor(() => expect(result.current.price.data).toEqual({ price: 2 }));
  },
);
