import { NewPasscodeScreen } from '#/auth/factorPages/NewPasscodeScreen';
import { useTypedDispatch } from '#/core/state/hooks';
import { FullScreenLoadingOverlay } from '#/designKit/loadingOverlay/FullScreenLoadingOverlay';
import { useIsStepBusy } from '../flow/useIsStepBusy';
import { submitPassword } from './submitPassword';

export function Password() {
  const dispatch = useTypedDispatch();

  return (
    <>
      <NewPasscodeScreen onSubmit={(passcode) => dispatch(submitPassword(passcode))} />
      <FullScreenLoadingOverlay isVisible={useIsStepBusy()} />
    </>
  );
}
