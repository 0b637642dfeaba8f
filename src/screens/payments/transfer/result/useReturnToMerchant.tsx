import './texts';
import { useEffect, useState } from 'react';
import { useLaunchUrlWithPopup } from '#/components/hooks/useLaunchUrlWithPopup';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { PopupAlert } from '#/designKit/popupAlert/PopupAlert';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { completeAppToAppPayment } from './completeAppToAppPayment';

const NOTICE_DELAY = 2500;

export function useReturnToMerchant(callbackUrl: string | undefined, isPaid: boolean) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const callback = useLaunchUrlWithPopup(`${callbackUrl}/?is_successful=1`);
  const notice = useIsVisible();
  const [hasReported, setHasReported] = useState(false);

  // For a customer who is still here because the merchant's app did not come forward.
  useEffect(() => {
    if (!hasReported) return;
    const timer = setTimeout(notice.show, NOTICE_DELAY);
    return () => clearTimeout(timer);
  }, [hasReported, notice.show]);

  function report() {
    dispatch(completeAppToAppPayment(isPaid));
    setHasReported(true);
  }

  function leave() {
    notice.hide();
    NavigationService.goBack();
  }

  return {
    returnToMerchant: callbackUrl ? callback.onPressCta : report,
    merchantPopups: (
      <>
        {callback.popupAlert}
        <PopupAlert
          isVisible={notice.isVisible}
          title={t('payment.returnToMerchant.title')}
          description={t('payment.returnToMerchant.description')}
          primaryButton={{ label: t('common.gotIt'), onPress: leave }}
          onCancel={notice.hide}
        />
      </>
    ),
  };
}
