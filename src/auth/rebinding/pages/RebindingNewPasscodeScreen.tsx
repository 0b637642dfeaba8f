import { NewPasscodeScreen } from '#/auth/factorPages/NewPasscodeScreen';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { FullScreenLoadingOverlay } from '#/designKit/loadingOverlay/FullScreenLoadingOverlay';
import { setNewPasscode } from '../actions/binding';

export function RebindingNewPasscodeScreen() {
  const dispatch = useTypedDispatch();
  const isLoading = useTypedSelector((state) => state.auth.isLoadingApi);

  return (
    <>
      <NewPasscodeScreen onSubmit={(passcode) => dispatch(setNewPasscode(passcode))} />
      <FullScreenLoadingOverlay isVisible={isLoading} />
    </>
  );
}
