/*
 * Starts the passcode reset and holds the choices it resolves to, with flags for loading. Nothing
 * is fetched on mount: the caller has to call fetchPresentableFactors.
 */
import { useState } from 'react';
import type { AvailableAuthenticatorChoice } from '#/core/identity/AvailableAuthenticatorChoice';
import { resetForgotPasscodeData } from '#/core/state/authSlice';
import { useTypedDispatch } from '#/core/state/hooks';
import { startForgotPassword } from './actions';

export function useFetchPresentableFactors() {
  const dispatch = useTypedDispatch();
  // True from the first render, so the time before the first call already counts as loading.
  const [isFetchingAvailableFactors, setIsFetchingAvailableFactors] = useState(true);
  const [isFirstFetching, setIsFirstFetching] = useState(true);
  const [presentableAuthenticatorChoices, setChoices] = useState<AvailableAuthenticatorChoice[]>([]);

  function fetchPresentableFactors(): Promise<void> {
    setIsFetchingAvailableFactors(true);
    dispatch(resetForgotPasscodeData());
    // A rejection still clears both flags and then reaches the caller; earlier choices stay in
    // place.
    return dispatch(startForgotPassword())
      .then(setChoices)
      .finally(() => {
        setIsFirstFetching(false);
        setIsFetchingAvailableFactors(false);
      });
  }

  return { fetchPresentableFactors, isFetchingAvailableFactors, isFirstFetching, presentableAuthenticatorChoices };
}
