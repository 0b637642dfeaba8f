import '#/auth/videoVerification/texts';
import { useState } from 'react';
import { VideoVerificationScreen } from '#/auth/videoVerification/VideoVerificationScreen';
import { useTranslation } from '#/core/texts/useTranslation';
import { AnimatedBottomUpModal } from '#/designKit/modal/AnimatedBottomUpModal';

export type VideoRebindingParams = {
  idCardNumber: string;
  onSubmitCode: (code: string) => Promise<unknown>;
  errorMessage?: string;
  /** Ends the rebinding. */
  onLeave: () => void;
};

function VideoRebindingScreen({ idCardNumber, ...handlers }: VideoRebindingParams) {
  return <VideoVerificationScreen subject={{ idCardNumber }} {...handlers} />;
}

/** The call has no way back to the page that opened it: it ends with the code, or the customer leaves the flow. */
export function useVideoRebindingCall(params: VideoRebindingParams) {
  const t = useTranslation();
  const [isVisible, setIsVisible] = useState(false);

  const videoRebindingCallModal = (
    <AnimatedBottomUpModal isVisible={isVisible} aria-label={t('iam.videoVerification.title')}>
      <VideoRebindingScreen {...params} />
    </AnimatedBottomUpModal>
  );
  return { videoRebindingCallModal, showVideoRebindingCall: () => setIsVisible(true) };
}
