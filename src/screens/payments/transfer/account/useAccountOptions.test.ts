/*
 * Checks that the source account already in the store survives the loss of its money, and that a
 * later transfer date makes an empty account selectable again.
 */
import { act } from '@testing-library/react-native';
import { testGoal } from '#/domain/accounts/testAccounts';
import { openFlow, PaymentsFlowTypes, setData } from '#/domain/payments/transfers/paymentsSlice';
import { renderHookWithApp } from '#testing/renderWithApp';
import { useAccountOptions } from './useAccountOptions';

/**
 * Only the main account's balance varies. The other account keeps 9000, so there is something the
 * hook could wrongly switch to.
 */
const accountsWith = (balance: number) => ({
  mainAccount: { ...testGoal('main', balance), __typename: 'MainAccount' } as const,
  subAccounts: [testGoal('Trip', 9000)],
  creditAccount: null,
});

test('an account whose money has gone stays the chosen one until the customer chooses another', async () => {
  const { result, rerender, store } = await renderHookWithApp(useAccountOptions, { initialProps: accountsWith(500) });
  await act(async () => store.dispatch(openFlow(PaymentsFlowTypes.PAYMENT)));
  expect(result.current.selected?.id).toBe('main');

  // With 0 left the main account is disabled, yet the hook still finds it among the options by its
  // id and so proposes no other.
  await rerender(accountsWith(0));
  expect(result.current.selected?.id).toBe('main');
  expect(store.getState().payments.payment.data.fromAccount?.id).toBe('main');
  expect(result.current.options[0]?.isDisabled).toBe(true);

  // Money for a later day may still come in.
  await act(async () => store.dispatch(setData('dateToTransfer', '2099-01-20')));
  expect(result.current.options[0]?.isDisabled).toBe(false);
});
