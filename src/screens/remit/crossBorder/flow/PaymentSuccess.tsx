import '#/domain/payments/texts';
import './texts';
import '../../texts';
import { useState } from 'react';
import { Amount } from '#/components/amount/Amount';
import { KeyValueItems } from '#/components/keyValueMenu/KeyValueItems';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { ConfirmationTemplate } from '#/designKit/confirmationTemplate/ConfirmationTemplate';
import { PaymentSuccessBottomComponent } from '#/domain/content/marketing/PaymentSuccessBottomComponent';
import { parseRate } from '#/domain/payments/fps/useDisplayRegistrationShowRate';
import { selectCrossBorder } from '#/domain/remit/crossBorder/crossBorderSlice';
import type { CrossBorderStepProps } from './CrossBorderStepProps';
import { usePaymentKeyValues } from './usePaymentKeyValues';

export function useReceiveMobileUpdateShowRate() {
  const t = useTranslation();
  const showRate = parseRate(t('settings.marketingConsent.callout.showRate'));
  const [draw] = useState(Math.random);
  return { showRate, shouldShow: draw < showRate };
}

export function PaymentSuccess({ banks }: CrossBorderStepProps) {
  const t = useTranslation();
  const { data } = useTypedSelector(selectCrossBorder);
  const { shouldShow } = useReceiveMobileUpdateShowRate();
  const rows = usePaymentKeyValues(data, banks);
  const { transactionId: id } = data;
  const openDetail = id
    ? () => NavigationService.navigateWithParams(Routes.ActivityDetailByOriginalId, { id })
    : undefined;

  return (
    <ConfirmationTemplate
      headerDisplay={{
        iconName: id ? 'tick' : 'date',
        title: t(id ? 'payment.success.title' : 'payment.success.scheduled.title'),
        headline: <Amount fontSize="l" amount={data.amount} currencyLabel={data.currency} />,
      }}
      belowCard={shouldShow && <PaymentSuccessBottomComponent />}
      primaryBtn={{ label: t('common.cta.done'), onPress: () => NavigationService.goBack() }}
      secondaryBtn={openDetail && { label: t('remit.viewDetails'), type: 'tertiary', onPress: openDetail }}
    >
      <KeyValueItems keyValues={rows} hasMargin={false} />
    </ConfirmationTemplate>
  );
}
