import { FeatureStack } from '#/core/navigation/FeatureStack';
import { Routes, SwitchRoutes } from '#/core/navigation/routes';
import { VideoAcceptanceScreen } from './VideoAcceptanceScreen';
import { VideoIdvCaseScreen } from './VideoIdvCaseScreen';

export function VideoCallStack() {
  return <FeatureStack name={SwitchRoutes.VideoCallStack} initialRouteName={Routes.VideoAcceptanceHome} />;
}

export const screens = { VideoAcceptanceHome: VideoAcceptanceScreen, VideoIdvCall: VideoIdvCaseScreen };
