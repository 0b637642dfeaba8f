import type { ComponentType } from 'react';
import { getFeatures } from '#/core/features/registry';
import { lazyScreen } from '#/core/navigation/lazyScreen';
import type { VideoActionCode } from '#/domain/service/videoCall/VideoActionCode';

/** What the agent is asked to verify. `resourceId` is what their code will be good for. */
export type CallSubject = { idCardNumber: string } | { actionCode: VideoActionCode; resourceId: string };

export type VerificationCallProps = {
  subject: CallSubject;
  /** The customer has given up before an agent answered. */
  onLeave: () => void;
};

export type VideoCallStartScreenProps = {
  onStart: () => void;
  onCancel: () => void;
  startButtonLabel: string;
  cancelButtonLabel: string;
};

type VideoCallViews = {
  start: () => Promise<ComponentType<VideoCallStartScreenProps>>;
  /** Asks for the permissions, calls with the token that the session holds, and hangs up when it is removed. */
  call: () => Promise<ComponentType<VerificationCallProps>>;
};

declare module '#/core/features/feature' {
  interface Feature {
    videoCallViews?: VideoCallViews;
  }
}

function getViews(): VideoCallViews {
  const [views] = getFeatures().flatMap((feature) => feature.videoCallViews ?? []);
  if (!views) throw new Error('No feature makes video calls.');
  return views;
}

export const VideoCallStartScreen = lazyScreen(() => getViews().start());
export const VerificationCall = lazyScreen(() => getViews().call());
