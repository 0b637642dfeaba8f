import '../texts';
import { useState } from 'react';
import { ExplanationPage } from '#/auth/factorPages/ExplanationPage';
import { OAuthErrorCodes } from '#/auth/identity/OAuthErrorCodes';
import { RebindingStep } from '#/auth/rebinding/RebindingStep';
import { ErrorService } from '#/core/errors/ErrorService';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { cancelRebinding } from '../actions/leave';
import {
  chooseDeviceRebindingWithVideo,
  csVideoRebindingForElderlyDormantAccount,
  isWrongCode,
  prepareRebindingVideoCall,
} from '../actions/videoCall';
import { useVideoRebindingCall } from './VideoRebindingScreen';

export function VideoRebindingRequestScreen() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const idCardNumber = useTypedSelector((state) => state.rebinding.idNumber) ?? '';
  const isExtraCheck = useTypedSelector(
    (state) => state.rebinding.currentStep === RebindingStep.STEP_3_ELDERLY_CS_VIDEO,
  );

  const [hasWrongCode, setHasWrongCode] = useState(false);

  async function submitCode(code: string) {
    setHasWrongCode(false);
    try {
      await dispatch(
        isExtraCheck ? csVideoRebindingForElderlyDormantAccount(code) : chooseDeviceRebindingWithVideo(code),
      );
    } catch (error) {
      if (!isWrongCode(error)) throw error;
      setHasWrongCode(true);
    }
  }

  const { videoRebindingCallModal, showVideoRebindingCall } = useVideoRebindingCall({
    idCardNumber,
    errorMessage: hasWrongCode ? t(ErrorService.getInlineErrorTransKey(OAuthErrorCodes.IncorrectPhoneOtp)) : undefined,
    onSubmitCode: submitCode,
    onLeave: () => void dispatch(cancelRebinding()),
  });

  async function call() {
    await dispatch(prepareRebindingVideoCall());
    showVideoRebindingCall();
  }

  return (
    <>
      <ExplanationPage
        picture="videoCall"
        title={t('iam.deviceRebinding.video.title')}
        description={t(
          isExtraCheck ? 'iam.deviceRebinding.video.extraCheck.description' : 'iam.deviceRebinding.video.description',
        )}
        tips={[
          { icon: 'idCard', text: t('iam.deviceRebinding.video.tip.idCard') },
          { icon: 'camera', text: t('iam.deviceRebinding.video.tip.place') },
          { icon: 'lockOn', text: t('iam.deviceRebinding.video.tip.code') },
        ]}
        primaryBtn={{ label: t('iam.deviceRebinding.video.cta'), onPress: call }}
      />
      {videoRebindingCallModal}
    </>
  );
}
