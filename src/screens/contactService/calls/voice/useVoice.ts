import { usePermission } from '#/core/device/usePermission';
import { useTypedSelector } from '#/core/state/hooks';
import { AllowedPermission } from '#/platform/permissions/types';
import { useCheckBluetoothPermission } from '../useCheckBluetoothPermission';
import { shouldShowCallBar } from './callRules';

/** What a screen needs to offer a voice call. It renders both modals. */
export function useVoice() {
  const isVoiceAvailable = useTypedSelector((state) => state.contactCentreConfig.isVoiceAvailable);
  const isOnCall = useTypedSelector(({ voiceCall }) => shouldShowCallBar(voiceCall.callState, voiceCall.screenState));
  const microphone = usePermission(AllowedPermission.Microphone);
  const bluetooth = useCheckBluetoothPermission();

  return { isVoiceAvailable, isOnCall, ...microphone, ...bluetooth };
}
