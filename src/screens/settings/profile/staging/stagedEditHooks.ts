import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { NavigationService } from '#/core/navigation/NavigationService';
import { type RouteName, Routes } from '#/core/navigation/routes';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import {
  clearCustomerStagingState,
  setErrorCode,
  setInitialRouteStagingProfile,
  setIsSuccessModalVisible,
} from '#/domain/customer/customerSlice';

/** For the first screen of an edit only: the screens after it work on what it staged. */
export function useClearCustomerStagingState() {
  const dispatch = useTypedDispatch();

  useEffect(() => {
    const clear = () => void dispatch(clearCustomerStagingState());
    clear();
    return clear;
  }, [dispatch]);
}

export function useClearCustomerErrorMessage() {
  const dispatch = useTypedDispatch();

  useEffect(() => {
    const clear = () => void dispatch(setErrorCode(null));
    clear();
    return clear;
  }, [dispatch]);
}

/** Remembers where the edit was entered from, for as long as the calling screen is open. */
export function useSetInitialRouteStagingProfile(route: RouteName | undefined) {
  const dispatch = useTypedDispatch();
  const storedRoute = useTypedSelector((state) => state.customer.initialRouteStagingProfile);

  useEffect(() => {
    if (route && route !== storedRoute) dispatch(setInitialRouteStagingProfile(route));
  }, [route, storedRoute, dispatch]);

  useEffect(() => () => void dispatch(setInitialRouteStagingProfile(null)), [dispatch]);
}

type BackActions = { onCloseConfirmModal?: () => void; onPressDoneSuccessModal?: () => void; onGoBack?: () => void };

/** A press during a request does nothing: leaving then would hide its outcome. */
export function useSettingsBackHandler({
  onCloseConfirmModal,
  onPressDoneSuccessModal,
  onGoBack = NavigationService.goBack,
}: BackActions = {}) {
  const { isLoadingApi, isConfirmModalVisible, isSuccessModalVisible } = useTypedSelector((state) => state.customer);

  useBackHandler({
    backHandler() {
      if (isLoadingApi) return;
      if (isConfirmModalVisible) onCloseConfirmModal?.();
      else if (isSuccessModalVisible) onPressDoneSuccessModal?.();
      else onGoBack();
    },
  });
}

/** Ends the edit: on the route that it was entered from, or else on the screen beneath it. */
export function useOnPressDoneSuccessModal(): () => void {
  const dispatch = useTypedDispatch();
  const navigation = useNavigation();
  const entryRoute = useTypedSelector((state) => state.customer.initialRouteStagingProfile);

  return () => {
    dispatch(setIsSuccessModalVisible(false));
    if (entryRoute) return NavigationService.popTo(entryRoute);

    const routeNames: readonly string[] = navigation.getState()?.routeNames ?? [];
    const hasOwnStack = !routeNames.includes(Routes.Dashboard);
    (hasOwnStack ? navigation.getParent() : navigation)?.goBack();
  };
}
