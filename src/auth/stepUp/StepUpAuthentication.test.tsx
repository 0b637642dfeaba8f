import { fireEvent, screen } from '@testing-library/react-native';
import { OAuthErrorCodes } from '#/auth/identity/OAuthErrorCodes';
import { AppError } from '#/core/errors/AppError';
import { openStepUp } from '#/core/state/authSlice';
import * as serviceHours from '#/domain/service/videoCall/serviceHours';
import { bindAs } from '#testing/bindAs';
import { withLocalBank } from '#testing/localBank';
import { renderWithApp } from '#testing/renderWithApp';
import { StepUpAuthentication } from './StepUpAuthentication';

const bank = withLocalBank();

test('whoever has given up the number that gets the codes can set up a selfie instead', async () => {
  const allowedAuthFactors = ['ADoSFace', 'SmsOtp', 'CsVideo'];
  const request = { userActionReferenceId: 'first', userAction: 'update_phone_number', allowedAuthFactors };
  const store = await bindAs(bank, 'ada');
  store.dispatch(openStepUp('ChangePhoneNumber', request));
  await renderWithApp(<StepUpAuthentication request={request} />, { store });

  await fireEvent.press(await screen.findByText('Continue', {}, { timeout: 20_000 }));
  expect(await screen.findByText('SMS code', {}, { timeout: 20_000 })).toBeOnTheScreen();
  expect(screen.getByText('Set up selfie')).toBeOnTheScreen();
}, 60_000);

test('a scam warning during the video factor shows the popup too', async () => {
  const request = { userActionReferenceId: 'first', userAction: 'payment', allowedAuthFactors: [] };
  const store = await bindAs(bank, 'ada');
  store.dispatch(openStepUp('Pay', request));
  jest
    .spyOn(serviceHours, 'checkVideoActionStepupServiceHour')
    .mockRejectedValue(new AppError(OAuthErrorCodes.SuspectedScam));
  await renderWithApp(<StepUpAuthentication request={request} />, { store });

  for (const label of ['Continue', 'Video call', 'Call now'])
    await fireEvent.press(await screen.findByText(label, {}, { timeout: 20_000 }));

  expect(await screen.findByText('Stop here')).toBeOnTheScreen();
}, 60_000);
