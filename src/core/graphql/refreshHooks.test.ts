import { act, screen } from '@testing-library/react-native';
import { createElement } from 'react';
import { renderHookWithApp, renderWithApp } from '#testing/renderWithApp';
import { apolloClient } from './apolloClient';
import { usePullToRefresh } from './usePullToRefresh';
import { useRefetchQueries } from './useRefetchQueries';

test('a second pull during a refetch starts no other, and a failure goes no further', async () => {
  const refetch = jest.spyOn(apolloClient, 'refetchObservableQueries').mockRejectedValue(new Error('offline'));
  const { result } = await renderHookWithApp(useRefetchQueries);

  await act(() => Promise.all([result.current.refetchQueries(), result.current.refetchQueries()]));

  expect(refetch).toHaveBeenCalledTimes(1);
  expect(result.current.isRefetching).toBe(false);
});

test('the first failure of a pull ends it with an alert, while a slow refetch still runs', async () => {
  let pull: ReturnType<typeof usePullToRefresh> | undefined;
  function Screen() {
    pull = usePullToRefresh([undefined, () => Promise.reject(new Error('offline')), () => new Promise(() => {})]);
    return pull.errorAlert;
  }
  await renderWithApp(createElement(Screen));

  await act(() => pull?.pullToRefresh());

  expect(pull?.isPullToRefreshing).toBe(false);
  expect(screen.getByText('Something went wrong')).toBeTruthy();
});
