import { act } from '@testing-library/react-native';
import { clearAsyncStorage } from '#/core/storage/storage';
import { keyValueStore } from '#/platform/storage/keyValueStore';
import { createTestStore } from '#testing/createTestStore';
import { renderHookWithApp } from '#testing/renderWithApp';
import { loadDepositPreferences, toggleHideFlag } from '../storedPreferences';
import { useDisplayAmount } from './useDisplayAmount';
import { useHideBalance } from './useHideBalance';

beforeEach(clearAsyncStorage);
afterEach(() => jest.restoreAllMocks());

test('the eye hides every amount, and the next login remembers it', async () => {
  const { result } = await renderHookWithApp(() => ({
    eye: useHideBalance(),
    amounts: [useDisplayAmount(0), useDisplayAmount(undefined), useDisplayAmount(1250.5, '•')],
  }));
  expect(result.current.amounts).toEqual(['0.00', 'N/A', '1,250.50']);

  await act(result.current.eye.hideBalance);
  expect(result.current.amounts).toEqual(['***', '***', '•']);

  const nextLogin = createTestStore();
  await nextLogin.dispatch(loadDepositPreferences());
  expect(nextLogin.getState().deposits).toMatchObject({ hasHiddenBalance: true, hasHiddenAccountBalance: false });
});

test('two quick presses store true and then false', async () => {
  const store = createTestStore();
  const write = jest.spyOn(keyValueStore, 'set');
  await Promise.all([
    store.dispatch(toggleHideFlag('hasHiddenBalance')),
    store.dispatch(toggleHideFlag('hasHiddenBalance')),
  ]);

  expect(write.mock.calls.map(([, value]) => value)).toEqual(['true', 'false']);
  expect(store.getState().deposits.hasHiddenBalance).toBe(false);
});

test('a full phone hides them too, also at the next login, and shows them again', async () => {
  jest.spyOn(keyValueStore, 'set').mockRejectedValue(new Error('Disk full'));
  await createTestStore().dispatch(toggleHideFlag('hasHiddenBalance'));

  const nextLogin = createTestStore();
  await nextLogin.dispatch(loadDepositPreferences());
  expect(nextLogin.getState().deposits.hasHiddenBalance).toBe(true);

  await nextLogin.dispatch(toggleHideFlag('hasHiddenBalance'));
  expect(nextLogin.getState().deposits.hasHiddenBalance).toBe(false);
});
