import { act, renderHook } from '@testing-library/react-native';
import { setStringAsync } from 'expo-clipboard';
import { AppState, type AppStateStatus } from 'react-native';
import { Logger } from '#/core/log/Logger';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { keyValueStore } from '#/platform/storage/keyValueStore';
import { renderHookWithApp } from '#testing/renderWithApp';
import { useActiveAppStateEffect } from './useActiveAppStateEffect';
import { useAsyncStorageValue } from './useAsyncStorageValue';
import { useCopyToClipboard } from './useCopyToClipboard';
import { useDebouncedValue } from './useDebouncedValue';
import { useHorizontalTransition } from './useHorizontalTransition';
import { usePagination } from './usePagination';

jest.mock('expo-clipboard', () => ({ setStringAsync: jest.fn() }));

afterEach(() => jest.useRealTimers());

test.each([
  { text: '123-456', isAccepted: true, message: 'Copied' },
  { text: '123-456', isAccepted: false, message: 'We couldn’t copy that. Please try again.' },
  { text: '', isAccepted: true, message: '' },
])('copying "$text" (accepted: $isAccepted) says "$message"', async ({ text, isAccepted, message }) => {
  jest.useFakeTimers();
  jest.mocked(setStringAsync).mockResolvedValue(isAccepted);
  const { result, store } = await renderHookWithApp(() => useCopyToClipboard(text));

  await act(result.current);
  expect(store.getState().app.snackbarProps.message).toBe(message);
});

test('a stored value belongs to the key that is asked for now, and a failed read ends the wait', async () => {
  const reads: PromiseWithResolvers<string>[] = [];
  jest.spyOn(keyValueStore, 'get').mockImplementation(() => {
    const read = Promise.withResolvers<string>();
    reads.push(read);
    return read.promise;
  });
  const logged = jest.spyOn(Logger, 'error').mockImplementation(() => {});
  const { result, rerender } = await renderHook((key: AsyncStorageKeys) => useAsyncStorageValue(key), {
    initialProps: AsyncStorageKeys.USER_LOCALE,
  });

  await rerender(AsyncStorageKeys.TOOLTIPS_SHOWN);
  await act(async () => reads[1]?.resolve('"new"'));
  await act(async () => reads[0]?.resolve('"old"'));
  expect(result.current).toMatchObject({ isLoading: false, value: 'new' });

  await rerender(AsyncStorageKeys.USER_LOCALE);
  expect(result.current).toMatchObject({ isLoading: true, value: null });
  for (const go of [2, 3]) await act(async () => reads[go]?.reject(new Error('disk')));
  expect(result.current).toMatchObject({ isLoading: false, value: null });
  expect(logged).toHaveBeenCalledTimes(1);

  await act(async () => result.current.reload());
  await act(async () => reads[4]?.resolve('"again"'));
  expect(result.current.value).toBe('again');
});

test.each<[AppStateStatus[], number]>([
  [['active', 'inactive', 'active'], 1],
  [['background', 'inactive'], 0],
  [['background', 'inactive', 'active', 'active'], 1],
])('going through %j is %d returns to the foreground', async (states, returns) => {
  const listen = jest.spyOn(AppState, 'addEventListener').mockReturnValue({ remove() {} });
  const callback = jest.fn();
  await renderHook(() => useActiveAppStateEffect(callback));

  for (const state of states) listen.mock.lastCall?.[1](state);
  expect(callback).toHaveBeenCalledTimes(returns);
});

test('a debounced value waits for a pause', async () => {
  jest.useFakeTimers();
  const { result, rerender } = await renderHook((text: string) => useDebouncedValue(text, 300), { initialProps: '' });
  for (const text of ['a', 'ab']) {
    await rerender(text);
    await act(async () => jest.advanceTimersByTime(200));
  }
  expect(result.current).toBe('');
  await act(async () => jest.advanceTimersByTime(100));
  expect(result.current).toBe('ab');
});

test('steps stop at both ends, move once for two presses and survive a changing list', async () => {
  const { result, rerender } = await renderHook((steps: [string, ...string[]]) => useHorizontalTransition(steps), {
    initialProps: ['amount', 'review', 'done'],
  });
  await act(async () => result.current.onBack());
  await act(async () => [result.current.onNext(), result.current.onNext()]);
  expect(result.current.currentStep).toBe('review');

  await rerender(['intro', 'amount', 'review', 'done']);
  expect(result.current).toMatchObject({ currentStep: 'review', currentProgress: 3 / 4 });

  await rerender(['intro', 'amount']);
  await act(async () => result.current.onNext());
  expect(result.current.currentStep).toBe('amount');
});

test('a page beyond a list that shrank becomes its last page', async () => {
  const { result } = await renderHook(usePagination);
  await act(async () => result.current.setPageIndex(4));
  await act(async () => result.current.setTotalPage(3));
  expect(result.current.pageIndex).toBe(2);
});
