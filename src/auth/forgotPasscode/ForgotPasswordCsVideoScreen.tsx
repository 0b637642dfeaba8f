import '#/auth/videoVerification/texts';
import { VideoFactorPage } from '#/auth/videoVerification/VideoFactorPage';
import { useTranslation } from '#/core/texts/useTranslation';
import { useMakeForgotPasscodeCall } from './useMakeForgotPasscodeCall';

type Props = { onCancel: () => void; onNextStep: () => void };

export function ForgotPasswordCsVideoScreen({ onCancel, onNextStep }: Props) {
  const t = useTranslation();
  const call = useMakeForgotPasscodeCall(onNextStep, onCancel);

  return (
    <VideoFactorPage call={call} cancelLabel={t('contactService.videoCall.acceptance.notNow')} onCancel={onCancel} />
  );
}
