import { FullScreenLoadingOverlay } from '#/designKit/loadingOverlay/FullScreenLoadingOverlay';
import { NewPasscodeScreen } from '#/auth/factorPages/NewPasscodeScreen';
import { submitPassword } from './submitPassword';
import { useIsStepBusy } from '../flow/useIsStepBusy';
import { useTypedDispatch } from '#/core/state/hooks';

export function Password() {
  const dispatch = useTypedDispatch();

  return (
    <>
      <NewPasscodeScreen onSubmit={(passcode) => dispatch(submitPassword(passcode))} />
      <FullScreenLoadingOverlay isVisible={useIsStepBusy()} />
    </>
  );
}
