import { act, waitFor } from '@testing-library/react-native';
import { apolloClient } from '#/core/graphql/apolloClient';
import { useFPSRegistered } from '#/domain/payments/fps/useFPSRegistered';
import { bindAs } from '#testing/bindAs';
import { withLocalBank } from '#testing/localBank';
import { renderHookWithApp } from '#testing/renderWithApp';
import { finishEmailEdit, finishPhoneNumberEdit } from './contactActions';

const bank = withLocalBank();

test('after a change of number or address the bank is asked again whether the customer is registered for FPS', async () => {
  const store = await bindAs(bank, 'carmen');
  const { result } = await renderHookWithApp(useFPSRegistered, { store });
  await waitFor(() => expect(result.current.isKnown).toBe(true));
  const ask = jest.spyOn(apolloClient, 'query');

  await act(() => result.current.reload());
  expect(ask).not.toHaveBeenCalled();
  for (const finish of [finishPhoneNumberEdit({ isChanged: true }), finishEmailEdit()]) {
    ask.mockClear();
    await act(async () => {
      await store.dispatch(finish);
      await result.current.reload();
    });
    expect(ask).toHaveBeenCalledTimes(1);
  }
});
