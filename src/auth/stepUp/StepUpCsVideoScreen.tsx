import { VideoFactorPage } from '#/auth/videoVerification/VideoFactorPage';
import { useTranslation } from '#/core/texts/useTranslation';
import type { FactorPageProps } from './FactorPageProps';
import { useMakeStepUpCall } from './useMakeStepUpCall';

export function StepUpCsVideoScreen(props: FactorPageProps) {
  const t = useTranslation();
  const call = useMakeStepUpCall(props);

  return <VideoFactorPage call={call} cancelLabel={t('common.cta.cancel')} onCancel={props.onCancel} />;
}
