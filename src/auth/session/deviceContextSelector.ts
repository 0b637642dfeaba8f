import { config } from '#/core/config/config';
import { getWebSessionId } from '#/core/state/authSelectors';
import type { RootState } from '#/core/state/types';

/** What every journey tells the identity provider about this phone. Read it after the device-risk profiling. */
export const deviceContextSelector = (state: RootState) => ({
  tmxSessionId: state.auth.tmxSessionId ?? '',
  ipAddress: state.app.ipAddress,
  webSessionId: getWebSessionId(state),
  daonDeviceId: state.auth.idxDeviceId ?? '',
  appVersion: config.appVersion,
});
