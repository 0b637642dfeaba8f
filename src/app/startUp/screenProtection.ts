import { isGlobalFeatureFlagEnabled } from '#/core/flags/isGlobalFeatureFlagEnabled';
import { setShowScreenProtector } from '#/core/state/appSlice';
import { setAutomaticBioLogin } from '#/core/state/authSlice';
import type { AppThunk } from '#/core/state/types';
import { IS_ANDROID } from '#/platform/device/operatingSystem';
import { KorvelEventEmitter } from '#/platform/sharedLibrary/KorvelEventEmitter';
import { KorvelSharedLibrary } from '#/platform/sharedLibrary/KorvelSharedLibrary';

export const initScreenMirroringDetection = (): AppThunk => (_dispatch, getState) =>
  KorvelSharedLibrary.enableScreenMirroringDetection(
    !isGlobalFeatureFlagEnabled(getState(), 'disable_screen_capturing_mirroring'),
  );

/** iOS does not let an app forbid recording, so the app covers its screen while it is recorded. */
export const ScreenProtectorService = {
  initScreenProtector: (): AppThunk => (dispatch) => {
    if (IS_ANDROID) return;
    KorvelEventEmitter.removeAllListeners('showScreenProtectionScreen');
    KorvelEventEmitter.addListener('showScreenProtectionScreen', ({ showModal = false }) => {
      dispatch(setShowScreenProtector(showModal));
      dispatch(setAutomaticBioLogin(!showModal));
    });
    KorvelEventEmitter.checkIsScreenRecording();
  },
};
