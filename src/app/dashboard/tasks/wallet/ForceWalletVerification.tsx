import { useState } from 'react';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { AppError } from '#/core/errors/AppError';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { useQueryState } from '#/core/graphql/useQueryState';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useTranslation } from '#/core/texts/useTranslation';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { useWalletVerificationQuery } from '#/domain/cards/phoneWallet/wallet.generated';
import { ForceUpdateTemplate } from '../ForceUpdateTemplate';
import { useAnswerWalletVerification, type WalletDevice } from './useAnswerWalletVerification';
import './texts';

/** Asks about the device that has waited longest, so that a newer request never slips under the customer's finger. */
export function ForceWalletVerification() {
  const t = useTranslation();
  const {
    data: card,
    isLoading,
    hasError,
    refetch,
  } = useQueryState(useWalletVerificationQuery({ fetchPolicy: 'no-cache' }), ({ customer }) => customer.mainCard);
  const device = card?.pendingApprovalDeviceItem[0];

  if (card && device) return <DeviceQuestion key={device.id} device={device} last4={card.last4} />;
  if (isLoading) return <FullscreenLoadingWheel withNavbar />;
  if (hasError) return <FullscreenError withNavbar leftButtonType="close" refetch={refetch} />;
  return (
    <ForceUpdateTemplate
      image="success"
      title={t('cards.walletVerification.none.title')}
      description={t('cards.walletVerification.none.description')}
      primaryBtn={{ label: t('common.cta.done'), onPress: NavigationService.goBack }}
    />
  );
}

function DeviceQuestion({ device, last4 }: { device: WalletDevice; last4: string }) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const { answer, isApproving, isRejecting } = useAnswerWalletVerification(device);
  // The question must be answered, but a customer whose answer does not get through is not held here.
  const [hasFailed, setHasFailed] = useState(false);
  useBackHandler({ isDisabled: hasFailed });

  function report(error: unknown) {
    Logger.warn(error, {}, { squad: Squad.CARDS, journey: Journey.DASHBOARD });
    setHasFailed(true);
    openErrorAlert({
      title: t('cards.walletVerification.failed.title'),
      description: t('cards.walletVerification.failed.description'),
      errorCodeToTranslate: error instanceof AppError ? error.errorCode : undefined,
    });
  }

  const notNow = {
    label: t('common.notNow'),
    isDisabled: isApproving || isRejecting,
    onPress: NavigationService.goBack,
  };

  return (
    <>
      <ForceUpdateTemplate
        image="mobileVerification"
        title={t('cards.walletVerification.title')}
        description={t('cards.walletVerification.description', {
          device: device.deviceName,
          time: dates.getLocalisedFormat('timeDayMonth', device.requestedAt),
          last4,
        })}
        primaryBtn={{
          label: t('cards.walletVerification.cta.approve'),
          isLoading: isApproving,
          isDisabled: isRejecting,
          onPress: () => answer(true).catch(report),
        }}
        secondaryBtn={{
          label: t('cards.walletVerification.cta.reject'),
          isLoading: isRejecting,
          isDisabled: isApproving,
          onPress: () => answer(false).catch(report),
        }}
        tertiaryBtn={hasFailed ? notNow : undefined}
      />
      {errorAlert}
    </>
  );
}
