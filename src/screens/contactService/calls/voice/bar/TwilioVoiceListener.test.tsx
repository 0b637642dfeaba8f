import { act } from '@testing-library/react-native';
import { TwilioVoiceService } from '#/platform/calls/TwilioVoiceService';
import { passTime } from '#testing/passTime';
import { renderWithApp } from '#testing/renderWithApp';
import { setCallState, setScreenState } from '../voiceCallSlice';
import { TwilioVoiceListener } from './TwilioVoiceListener';

test('a call that neither connects nor fails is given up, and one that waits for an agent is not', async () => {
  jest.useFakeTimers();
  const disconnect = jest.spyOn(TwilioVoiceService, 'disconnect').mockReturnValue();
  const { store } = await renderWithApp(<TwilioVoiceListener />);
  await act(() => store.dispatch(setScreenState('Preinit')));
  await passTime(29_000);
  await act(() => store.dispatch(setScreenState('Calling')));
  await passTime(29_000);
  await act(() => store.dispatch(setCallState('CONNECTED')));
  await passTime(60_000);
  expect(store.getState().voiceCall.screenState).toBe('Calling');

  await act(() => store.dispatch(setCallState(null)));
  disconnect.mockClear();
  await passTime(30_000);
  expect(disconnect).toHaveBeenCalled();
});
