import '#/domain/service/videoCall/texts';
import '#/core/errors/texts';
import './texts';
import { useHotline } from '#/core/device/useHotline';
import { useTranslation } from '#/core/texts/useTranslation';
import { FullScreenLoadingOverlay } from '#/designKit/loadingOverlay/FullScreenLoadingOverlay';
import { PopupAlert } from '#/designKit/popupAlert/PopupAlert';
import type { useVerificationCall } from './useVerificationCall';
import { VideoCallStartScreen } from './videoCallViews';

type Props = { call: ReturnType<typeof useVerificationCall>; cancelLabel: string; onCancel: () => void };

export function VideoFactorPage({ call, cancelLabel, onCancel }: Props) {
  const t = useTranslation();
  const hotline = useHotline();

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
        title={t(
          call.isClosed
            ? 'contactService.video.call.errors.OUT_OF_SERVICE.title'
            : 'common.general.errorDialog.genericTitle',
        )}
        description={call.errorMessage}
        primaryButton={{ label: t('common.cta.close'), onPress: closeError }}
        secondaryButton={call.isClosed ? hotline?.button : undefined}
      />
      {call.callModal}
      <FullScreenLoadingOverlay isVisible={call.isLoading} />
    </>
  );
}
