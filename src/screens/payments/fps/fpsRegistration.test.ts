/*
 * Checks how long the remembered FPS registration is believed, and that a change sent from this
 * phone ends it. The tests run the real hook and the real change functions against a local bank,
 * where faults can be ordered for a named operation.
 */
import { act, waitFor } from '@testing-library/react-native';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { getItem, setItem } from '#/core/storage/storage';
import { parseRate } from '#/domain/payments/fps/useDisplayRegistrationShowRate';
import { useFPSRegistered } from '#/domain/payments/fps/useFPSRegistered';
import { bindAs } from '#testing/bindAs';
import { withLocalBank } from '#testing/localBank';
import { renderHookWithApp } from '#testing/renderWithApp';
import { createPracticeClient } from '../../../../bank/practice/client.ts';
import { deregisterFpsProxy, registerFpsProxy } from './changeFpsProxy';

const bank = withLocalBank();
const practice = () => createPracticeClient(bank.url);
/**
 * Whole seconds since the epoch: 23 hours ago is now less 82,800.
 */
const hoursAgo = (hours: number) => Math.floor(Date.now() / 1000) - hours * 3600;

test('the answer is kept for a day, but not beyond a change, even one whose answer was lost', async () => {
  const store = await bindAs(bank, 'ada');
  const { result } = await renderHookWithApp(useFPSRegistered, { store });
  async function reload() {
    await act(result.current.reload);
    return result.current.fpsRegistered;
  }
  await waitFor(() => expect(result.current.fpsRegistered).toBe(false));

  // The bank has just said false, so a true can only come from storage. At 23 hours it is still
  // used; at 24 the bank is asked again.
  await setItem(AsyncStorageKeys.FPS_PROXY_REGISTERED, true);
  await setItem(AsyncStorageKeys.LAST_FETCH_FPS_PROXY_TIMESTAMP, hoursAgo(23));
  expect(await reload()).toBe(true);
  await setItem(AsyncStorageKeys.LAST_FETCH_FPS_PROXY_TIMESTAMP, hoursAgo(24));
  expect(await reload()).toBe(false);

  // The answer is lost but the change is made, so reading the proxies again turns the failure into
  // true.
  await practice().addFault({ kind: 'lost', operation: 'RegisterFpsProxy' });
  expect(await registerFpsProxy('PHONE', true)).toBe(true);
  expect(await reload()).toBe(true);

  // Here the change fails, and so does the next question. False with no timestamp shows that the
  // earlier true was forgotten.
  await practice().addFault({ kind: 'drop', operation: 'DeregisterFpsProxy' });
  await expect(deregisterFpsProxy('PHONE')).rejects.toBeDefined();
  await practice().addFault({ kind: 'drop', operation: 'GetIsOwnFpsRegistered' });
  expect(await reload()).toBe(false);
  expect(await getItem(AsyncStorageKeys.LAST_FETCH_FPS_PROXY_TIMESTAMP)).toBeNull();
});

test('a show rate lies between 0 and 1', () => {
  expect(['0.25', '1.5', '-2', 'abc', ' '].map(parseRate)).toEqual([0.25, 1, 0, 0, 0]);
});
