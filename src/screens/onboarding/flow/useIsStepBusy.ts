/*
 * Reads the one loading flag in the store that onboarding steps share.
 */
import { useTypedSelector } from '#/core/state/hooks';

export const useIsStepBusy = () => useTypedSelector(({ onboarding }) => onboarding.isLoadingApi);
