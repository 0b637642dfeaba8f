import { requestStepUpTokenBySmsOtp } from '#/auth/session/requestStepUpTokenBySmsOtp';
import { selectIsStepUpVisible } from '#/core/state/authSelectors';
import { openStepUp } from '#/core/state/authSlice';
import { bindAs } from '#testing/bindAs';
import { setConfig, withLocalBank } from '#testing/localBank';
import { createPracticeClient } from '../../../bank/practice/client.ts';
import { completeStepUp, fetchPresentableFactors, sendStepUpSmsOtp } from './actions';

const bank = withLocalBank();

const request = (id: string) => ({ userActionReferenceId: id, userAction: 'payment', allowedAuthFactors: [] });

describe.each([
  ['ForgeRock', false],
  ['Keycloak', true],
])('%s', (_, enableKeycloak) => {
  async function askForCode() {
    const practice = createPracticeClient(bank.url);
    await practice.reset();
    setConfig({ enableKeycloak });
    const store = await bindAs(bank, 'ada');
    store.dispatch(openStepUp('Pay', request('first')));
    await store.dispatch(fetchPresentableFactors());
    expect(await store.dispatch(sendStepUpSmsOtp(false))).toBe(90);
    return { store, practice };
  }

  test('a resend that is too early says how long to wait, and a later one replaces the code', async () => {
    const { store, practice } = await askForCode();
    await expect(store.dispatch(sendStepUpSmsOtp(true))).rejects.toMatchObject({
      errorCode: 'ERR_IAM_117_006',
      internalData: { otpResendRateInSeconds: expect.any(Number) },
    });

    await practice.advanceClock({ seconds: 90 });
    await store.dispatch(sendStepUpSmsOtp(true));
    await store.dispatch(requestStepUpTokenBySmsOtp(await practice.latestCode()));
    expect(store.getState().auth.stepUpAccessToken).not.toBeNull();
  });

  test('a factor that passes after its operation has gone does not pass the next one', async () => {
    const { store, practice } = await askForCode();
    await store.dispatch(requestStepUpTokenBySmsOtp(await practice.latestCode()));
    store.dispatch(openStepUp('Pay', request('second')));

    store.dispatch(completeStepUp(request('first')));
    expect(selectIsStepUpVisible(store.getState())).toBe(true);
    expect(store.getState().auth.stepUpAccessToken).toBeNull();
  });
});
