import { act } from '@testing-library/react-native';
import { renderHookWithApp } from '#testing/renderWithApp';
import { apolloClient } from './apolloClient';
import { useRefetchQueries } from './useRefetchQueries';

test('a second pull during a refetch starts no other, and a failure goes no further', async () => {
  const refetch = jest.spyOn(apolloClient, 'refetchObservableQueries').mockRejectedValue(new Error('offline'));
  const { result } = await renderHookWithApp(useRefetchQueries);

  await act(() => Promise.all([result.current.refetchQueries(), result.current.refetchQueries()]));

  expect(refetch).toHaveBeenCalledTimes(1);
  expect(result.current.isRefetching).toBe(false);
});
