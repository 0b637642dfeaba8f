import { useEffect, useEffectEvent } from 'react';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { RouteName } from '#/core/navigation/routes';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { setIsConfirmModalVisible, setIsSuccessModalVisible } from '#/domain/customer/customerSlice';
import {
  useClearCustomerErrorMessage,
  useClearCustomerStagingState,
  useSetInitialRouteStagingProfile,
  useSettingsBackHandler,
} from './stagedEditHooks';

export type StagedEditOptions = {
  entryRoute?: RouteName;
  /** The bank has accepted the change. */
  onCommitted?: () => void;
  /** Takes the place of going back to where the edit began. */
  onDone?: () => void;
};

/** For the one screen on which an edit begins, is confirmed and ends. */
export function useStagedEdit({ entryRoute, onCommitted, onDone = NavigationService.goBack }: StagedEditOptions = {}) {
  const dispatch = useTypedDispatch();
  const { isLoadingApi, isConfirmModalVisible, isSuccessModalVisible } = useTypedSelector((state) => state.customer);

  const closeConfirmation = () => void dispatch(setIsConfirmModalVisible(false));

  function finish() {
    if (!isSuccessModalVisible) return;
    dispatch(setIsSuccessModalVisible(false));
    onDone();
  }

  useClearCustomerStagingState();
  useClearCustomerErrorMessage();
  useSetInitialRouteStagingProfile(entryRoute);
  useSettingsBackHandler({ onCloseConfirmModal: closeConfirmation, onPressDoneSuccessModal: finish });

  const reportCommit = useEffectEvent(() => onCommitted?.());
  useEffect(() => {
    if (isSuccessModalVisible) reportCommit();
  }, [isSuccessModalVisible]);

  return {
    isLoading: isLoadingApi,
    isConfirming: isConfirmModalVisible,
    isCommitted: isSuccessModalVisible,
    closeConfirmation,
    finish,
  };
}
