import type { ComponentType } from 'react';
import { chooseModule } from '#/platform/standIns/chooseModule';
import { StandInVideoView } from './standIn/StandInVideoView';
import type { VideoViewProps } from './types';

interface VideoCallsModule {
  /** Shows the customer's own picture, and the agent's once one has answered. It hangs up when it is removed. */
  VideoView: ComponentType<VideoViewProps>;
}

declare module '#/platform/standIns/chooseModule' {
  interface VendorModules {
    videoCalls: VideoCallsModule;
  }
}

export const videoCalls = chooseModule('videoCalls', () => ({ VideoView: StandInVideoView }));
