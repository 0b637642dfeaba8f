/*
 * Tells customers about paying from credit, in a drawer that opens without a press. Two values
 * decide whether it is visible: the acknowledgement from the hook and a dismissal kept in this
 * component. Mounting it checks and sets the acknowledgement.
 */
import './texts';
import { useState } from 'react';
import { useEffectOnce } from '#/components/hooks/useEffectOnce';
import { Logger } from '#/core/log/Logger';
import { useTranslation } from '#/core/texts/useTranslation';
import { NoItemsView } from '#/designKit/emptyState/NoItemsView';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Text } from '#/designKit/text/Text';
import { PAYMENT_LOG_TAG } from '#/domain/payments/transfers/errors/usePaymentErrors';
import { useCheckPaymentWithKivCreditAcknowledgement } from './useCheckPaymentWithKivCreditAcknowledgement';

/** Mounted for customers who can pay from credit, and opens by itself the first time. */
export function PaymentWithKivCreditInformationDrawer() {
  const t = useTranslation();
  // Closes the drawer for as long as this component stays mounted. Dismissing stores nothing
  // itself, as the acknowledgement is dealt with on mounting.
  const [isDismissed, setIsDismissed] = useState(false);
  const { checkAndSetPaymentWithKivCreditAcknowledgementFlag, isPaymentWithKivCreditAcknowledged } =
    useCheckPaymentWithKivCreditAcknowledgement();
  // A failure is only logged: the drawer is just information, and paying shouldn't be disturbed by
  // it. Without the `catch` the rejection would go unhandled.
  useEffectOnce(() =>
    checkAndSetPaymentWithKivCreditAcknowledgementFlag().catch((error: unknown) =>
      Logger.warn(error, {}, PAYMENT_LOG_TAG),
    ),
  );
  const dismiss = () => setIsDismissed(true);

  return (
    <ScrollViewDrawer
      isVisible={!isPaymentWithKivCreditAcknowledged && !isDismissed}
      onDismiss={dismiss}
      title={t('payment.actionHub.credit.title')}
      primaryBtn={{ label: t('common.cta.gotIt'), onPress: dismiss }}
    >
      <NoItemsView imageType="payByCredit" imageSize="MODULE" description={t('payment.actionHub.credit.description')} />
      <Text type="Label2LightGrey700" textAlign="center" m="L">
        {t('payment.actionHub.credit.note')}
      </Text>
    </ScrollViewDrawer>
  );
}
