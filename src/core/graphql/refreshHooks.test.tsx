import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { renderHookWithApp, renderWithApp } from '#testing/renderWithApp';
import { apolloClient } from './apolloClient';
import { type PullToRefreshQuery, usePullToRefresh } from './usePullToRefresh';
import { useRefetchQueries } from './useRefetchQueries';

test('a second pull during a refetch starts no other, and a failure goes no further', async () => {
  const refetch = jest.spyOn(apolloClient, 'refetchObservableQueries').mockRejectedValue(new Error('offline'));
  const { result } = await renderHookWithApp(useRefetchQueries);

  await act(() => Promise.all([result.current.refetchQueries(), result.current.refetchQueries()]));

  expect(refetch).toHaveBeenCalledTimes(1);
  expect(result.current.isRefetching).toBe(false);
});

function List({ refetchers }: { refetchers: PullToRefreshQuery[] }) {
  const { isPullToRefreshing, pullToRefresh, errorAlert } = usePullToRefresh(refetchers);
  return (
    <>
      <Text onPress={pullToRefresh}>{isPullToRefreshing ? 'Refreshing' : 'Pull'}</Text>
      {errorAlert}
    </>
  );
}

test('the first failure of a pull ends it with an alert, while a slow refetch still runs', async () => {
  await renderWithApp(
    <List refetchers={[undefined, () => Promise.reject(new Error('offline')), () => new Promise(() => {})]} />,
  );

  await fireEvent.press(screen.getByText('Pull'));

  expect(await screen.findByText('Something went wrong')).toBeTruthy();
  expect(screen.queryByText('Refreshing', { includeHiddenElements: true })).toBeNull();
});
