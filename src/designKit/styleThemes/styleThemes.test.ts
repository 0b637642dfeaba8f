/*
 * Follows the running style theme through the store: KivPlus is switched on, then the customer's
 * state is reset.
 */
import { act } from '@testing-library/react-native';
import { resetCustomerAppState, setEnableKivPlusDarkMode } from '#/core/state/appSlice';
import { renderHookWithApp } from '#testing/renderWithApp';
import { useStyleTheme } from './useStyleTheme';

test('the KivPlus look does not pass to the next customer', async () => {
  const { result, store } = await renderHookWithApp(useStyleTheme);
  expect(result.current.name).toBe('default');

  await act(() => store.dispatch(setEnableKivPlusDarkMode(true)));
  expect(result.current.typography.H3Light).toBe('H3LightWhite');

  // The theme lives in a module-level registry that outlasts the customer's state, so the reset
  // has to reach it as well.
  await act(() => store.dispatch(resetCustomerAppState()));
  expect(result.current.typography.H3Light).toBe('H3LightBlack');
});
