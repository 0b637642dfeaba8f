import '#/core/errors/texts';
import './texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { FullScreenLoadingOverlay } from '#/designKit/loadingOverlay/FullScreenLoadingOverlay';
import { PopupAlert } from '#/designKit/popupAlert/PopupAlert';
import type { useVerificationCall } from './useVerificationCall';
import { VideoCallStartScreen } from './videoCallViews';

type Props = { call: ReturnType<typeof useVerificationCall>; cancelLabel: string; onCancel: () => void };

export function VideoFactorPage({ call, cancelLabel, onCancel }: Props) {
  const t = useTranslation();

  function closeError() {
    call.clearError();
    onCancel();
  }

  return (
    <>
      <VideoCallStartScreen
        startButtonLabel={t('contactService.helpCentre.voiceCall.cta.callNow')}
        cancelButtonLabel={cancelLabel}
        onStart={call.makeCall}
        onCancel={onCancel}
      />
      <PopupAlert
        isVisible={call.errorMessage !== ''}
        title={t('common.general.errorDialog.genericTitle')}
        description={call.errorMessage}
        primaryButton={{ label: t('common.cta.close'), onPress: closeError }}
      />
      {call.callModal}
      <FullScreenLoadingOverlay isVisible={call.isLoading} />
    </>
  );
}
