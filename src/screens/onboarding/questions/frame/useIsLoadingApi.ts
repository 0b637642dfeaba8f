/*
 * Reads the onboarding loading flag and re-renders when it changes.
 */
import { useTypedSelector } from '#/core/state/hooks';

export const useIsLoadingApi = () => useTypedSelector((state) => state.onboarding.isLoadingApi);
