import type { RootState } from '#/core/state/types';
import { VideoCallScreenStatus } from '#/store/videoCall/videoCallSlice';

/** The customer is talking to the bank, or waiting in line for it. */
export const isOnCallSelector = ({ callBar, videoCall }: RootState): boolean =>
  callBar.isActive ||
  videoCall.screenStatus === VideoCallScreenStatus.Calling ||
  videoCall.screenStatus === VideoCallScreenStatus.Incall;
