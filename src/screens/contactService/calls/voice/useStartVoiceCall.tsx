import { checkPermission } from '#/core/device/permissions';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTypedDispatch } from '#/core/state/hooks';
import { AllowedPermission, PermissionStatus } from '#/platform/permissions/types';
import type { ContactTopic } from '../../chat/state/topics';
import { useVoice } from './useVoice';
import { setCallTopic } from './voiceCallSlice';

const openCallScreen = () => NavigationService.navigateIfNecessary(Routes.VoiceCall);

/** Asks for the permissions and calls. During a call it leads back to that one. The screen renders `permissionModals`. */
export function useStartVoiceCall() {
  const dispatch = useTypedDispatch();
  const voice = useVoice();

  async function startCall(topic?: ContactTopic) {
    if (voice.isOnCall) return openCallScreen();
    dispatch(setCallTopic(topic ?? null));
    // A device without a microphone has nothing to allow. The call screen says so, and offers the hotline.
    if ((await checkPermission(AllowedPermission.Microphone)) === PermissionStatus.UNAVAILABLE) return openCallScreen();
    await voice.requestIfNeeded(() => voice.checkBluetoothPermissionIfNeeded(openCallScreen));
  }

  const permissionModals = (
    <>
      {voice.requestModal}
      {voice.bluetoothRequestModal}
    </>
  );

  return { isVoiceAvailable: voice.isVoiceAvailable, isOnCall: voice.isOnCall, startCall, permissionModals };
}
