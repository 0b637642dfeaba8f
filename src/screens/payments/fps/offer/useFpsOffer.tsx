/*
 * Holds the state of the FPS offer and hands its host two things to render: the content and the
 * props of the main button. The customer's proxies give the phone number, the checkbox sets
 * `consent`, and `register` sends both choices on. Success shows a snackbar and then calls
 * `onRegistered`, while failure opens an alert and leaves the offer in place.
 */
import '../texts';
import { useState } from 'react';
import { CenteredLoadingWheel } from '#/components/centeredLoadingWheel/CenteredLoadingWheel';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { toAppError } from '#/core/graphql/apolloErrorHandler';
import { FpsProxyType } from '#/core/graphql/schema.generated';
import { showSnackbar } from '#/core/state/appActions';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { useGetCustomerFpsProxies } from '#/domain/payments/fps/useGetCustomerFpsProxies';
import { registerFpsProxy } from '../changeFpsProxy';
import { FpsRegistrationContent } from './FpsRegistrationContent';
/** The offer to register the customer's phone number. The tick makes this bank the default one for it. */
export function useFpsOffer(onRegistered: () => void) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const { data, hasError, refetch } = useGetCustomerFpsProxies();
  const { errorAlert, openErrorAlert } = useErrorAlert();
  // Kept here and not in the checkbox, so that what is drawn and what `register` sends are one
  // value.
  const [consent, setConsent] = useState(true);
  const [isLoading, setIsLoading] = useState(false);
  const phoneNumber = data?.customer.phoneNumber;

  async function register() {
    if (isLoading) return;
    setIsLoading(true);
    // A failure can arrive in two ways: a result of false opens the general alert, and a rejection
    // opens one for its error code.
    await registerFpsProxy(FpsProxyType.Phone, consent).then(
      (isDone) => {
        if (!isDone) return openErrorAlert();
        dispatch(showSnackbar({ message: t('settings.fps.register.success') }));
        onRegistered();
      },
      (error: unknown) => openErrorAlert({ errorCodeToTranslate: toAppError(error).errorCode }),
    );
    // Failures end up here too, as both are handled above, so the button can be pressed again.
    setIsLoading(false);
  }

  // Used only without a phone number. Data that has arrived without one therefore counts as an
  // error with a retry, and the wheel is left for the time before any answer.
  const placeholder =
    hasError || data ? <ErrorBlock imageSize="MODULE" onRetryPress={refetch} /> : <CenteredLoadingWheel />;

  return {
    content: (
      <>
        {phoneNumber ? (
          <FpsRegistrationContent identifier={{ phoneNumber }} isChecked={consent} onClickCheckbox={setConsent} />
        ) : (
          placeholder
        )}
        {errorAlert}
      </>
    ),
    primaryBtn: { label: t('settings.fps.register'), isDisabled: !phoneNumber, isLoading, onPress: register },
  };
}
