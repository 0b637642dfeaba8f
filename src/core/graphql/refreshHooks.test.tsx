import { ApolloLink, gql, type TypedDocumentNode } from '@apollo/client';
import { act, waitFor } from '@testing-library/react-native';
import { of, throwError } from 'rxjs';
import { renderHookWithApp } from '#testing/renderWithApp';
import { apolloClient } from './apolloClient';
import { useQuery } from './hooks';
import { GqlErrorCodes } from './schema.generated';
import { usePullToRefresh } from './usePullToRefresh';
import { useRefetchQueries } from './useRefetchQueries';

beforeEach(() => apolloClient.clearStore());
afterEach(() => jest.restoreAllMocks());

test('a second pull during a refetch starts no other, and a failure goes no further', async () => {
  const refetch = jest.spyOn(apolloClient, 'refetchObservableQueries').mockRejectedValue(new Error('offline'));
  const { result } = await renderHookWithApp(useRefetchQueries);

  await act(() => Promise.all([result.current.refetchQueries(), result.current.refetchQueries()]));

  expect(refetch).toHaveBeenCalledTimes(1);
  expect(result.current.isRefetching).toBe(false);
});

const Price: TypedDocumentNode<{ price: number }> = gql`{ price }`;

const openPrice = (fetchPolicy?: 'network-only') =>
  renderHookWithApp(() => {
    const price = useQuery(Price, { fetchPolicy });
    const { refetchQueries: pullAll } = useRefetchQueries();
    const { refetchQueries: pullPrice } = usePullToRefresh([price.refetch]);
    return { price, pullAll, pullPrice };
  });

test.each([
  ['pullAll', undefined],
  ['pullAll', 'network-only'],
  ['pullPrice', undefined],
] as const)(
  'a pull that fails leaves the answer on screen, and the next one renews it (%s, %s)',
  async (pull, policy) => {
    let price = 1;
    let isOffline = false;
    apolloClient.setLink(
      new ApolloLink(() => (isOffline ? throwError(() => new Error('offline')) : of({ data: { price } }))),
    );
    const { result } = await openPrice(policy);
    await waitFor(() => expect(result.current.price.data).toEqual({ price: 1 }));

    isOffline = true;
    await act(() => result.current[pull]());
    expect(result.current.price.data).toEqual({ price: 1 });
    expect(result.current.price.error).toBeUndefined();

    isOffline = false;
    price = 2;
    await act(() => result.current[pull]());
    await waitFor(() => expect(result.current.price.data).toEqual({ price: 2 }));
  },
);

test('a pull tells the page what the customer may no longer see', async () => {
  let isGone = false;
  const refusal = { message: 'Closed', extensions: { errorCode: GqlErrorCodes.Forbidden } };
  apolloClient.setLink(new ApolloLink(() => of(isGone ? { data: null, errors: [refusal] } : { data: { price: 1 } })));
  const { result } = await openPrice();
  await waitFor(() => expect(result.current.price.data).toEqual({ price: 1 }));

  isGone = true;
  await act(() => result.current.pullAll());
  expect(result.current.price.error).toBeDefined();
});
