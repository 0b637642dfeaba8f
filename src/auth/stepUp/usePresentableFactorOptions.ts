import { useState } from 'react';
import { ErrorService } from '#/core/errors/ErrorService';
import { useTypedDispatch } from '#/core/state/hooks';
import { fetchPresentableFactors, type PresentableFactors } from './actions';

export function usePresentableFactorOptions() {
  const dispatch = useTypedDispatch();
  const [answer, setAnswer] = useState<PresentableFactors>();
  const [errorCode, setErrorCode] = useState<string>();

  function refreshPresentableFactorOptions() {
    setAnswer(undefined);
    setErrorCode(undefined);
    dispatch(fetchPresentableFactors()).then(setAnswer, (error) => setErrorCode(ErrorService.getErrorCode(error)));
  }

  return {
    isLoadingPresentableFactors: !answer && !errorCode,
    presentableFactorOptions: answer?.factors ?? [],
    lacksSelfie: answer?.lacksSelfie ?? false,
    secondFactorOAuthData: answer?.journeyData ?? null,
    errorCode,
    refreshPresentableFactorOptions,
  };
}
