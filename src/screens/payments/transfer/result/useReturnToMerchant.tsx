import './texts';
import { useEffect, useState } from 'react';
import { useLaunchUrl } from '#/core/device/useLaunchUrl';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { ExternalLinkPopup } from '#/designKit/popupAlert/ExternalLinkPopup';
import { PopupAlert } from '#/designKit/popupAlert/PopupAlert';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { completeAppToAppPayment } from './completeAppToAppPayment';

const NOTICE_DELAY = 2500;

export function useReturnToMerchant(callbackUrl: string | undefined, isPaid: boolean) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const notice = useIsVisible();
  // The way back into a merchant's app is a scheme of its own.
  const launcher = useLaunchUrl({ onAppMissing: notice.show });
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

  const place = callbackUrl?.match(/^.*?:\/\/[^/?#]*/)?.[0].replace(/^https:\/\//, '') ?? '';

  return {
    returnToMerchant: callbackUrl ? launcher.onPressCta(`${callbackUrl}/?is_successful=1`) : report,
    merchantPopups: (
      <>
        <ExternalLinkPopup launcher={launcher} description={t('payment.returnToMerchant.destination', { place })} />
        <PopupAlert
          isVisible={notice.isVisible}
          title={t('payment.returnToMerchant.title')}
          description={t('payment.returnToMerchant.description')}
          primaryButton={{ label: t('common.cta.gotIt'), onPress: leave }}
          onCancel={notice.hide}
        />
      </>
    ),
  };
}
