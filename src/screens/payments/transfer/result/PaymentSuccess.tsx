/*
 * Shows how a payment ended, with the amount on top, the rows of the payment below and one or two
 * buttons. Status, error code and payment data come from the payments state, and isPaid, derived
 * from that status, steers the header, the rows, the buttons and what follows the card. The hooks
 * for the merchant, the laisee and the saving of a payee each return an action for a button and an
 * element that is rendered after the template.
 */
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import '#/domain/payments/texts';
import './texts';
import { Fragment } from 'react';
import { StyleSheet } from 'react-native';
import { Amount } from '#/components/amount/Amount';
import { ErrorService } from '#/core/errors/ErrorService';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTypedSelector } from '#/core/state/hooks';
import { useLocale } from '#/core/texts/useLocale';
import { type TranslationFunction, useTranslation } from '#/core/texts/useTranslation';
import type { ButtonRecord } from '#/designKit/button/types';
import { ConfirmationTemplate } from '#/designKit/confirmationTemplate/ConfirmationTemplate';
import type { HeaderProps } from '#/designKit/confirmationTemplate/Header';
import { Divider } from '#/designKit/divider/Divider';
import { KeyValueField } from '#/designKit/keyValueField/KeyValueField';
import { Spacings } from '#/designKit/theme/Spacings';
import { PaymentSuccessBottomComponent } from '#/domain/content/marketing/PaymentSuccessBottomComponent';
import type { PaymentData } from '#/domain/payments/transfers/PaymentData';
import { PaymentStatus } from '#/domain/payments/transfers/paymentsSlice';
import { getAmountToSend, getCoverKey, getLaisee } from '#/domain/payments/transfers/submission/paymentOrder';
import { CAN_RETURN_TO_CALLING_APP } from '#/platform/appToApp/completePayment';
import { ConfirmationLaiseePromotion } from '../../laisee/choose/ConfirmationLaiseePromotion';
import { useShareLaisee } from '../../laisee/details/useShareLaisee';
import { getPartyRows } from '../confirmation/paymentRows';
import { getPayeeBankLabel } from '../details/describePayee';
import type { PaymentStepProps } from '../flow/PaymentStepProps';
import { getResultButtons, type ResultButton } from './getResultButtons';
import { getResultRows } from './getResultRows';
import { useReturnToMerchant } from './useReturnToMerchant';
import { useSavePayeePrompt } from './useSavePayeePrompt';

/**
 * The date is looked at first, so a laisee for a later day reads as scheduled, not as sent. The
 * recurring description needs both a frequency and isContinued; otherwise the header has no
 * description.
 */
function describeSuccess(t: TranslationFunction, data: PaymentData): HeaderProps {
  if (data.dateToTransfer) {
    const description = t('payment.success.scheduled.description');
    return { iconName: 'date', title: t('payment.success.scheduled.title'), description };
  }
  const title = t(getLaisee(data) ? 'payment.success.laisee.title' : 'payment.success.title');
  const description = data.frequency && data.isContinued ? t('payment.success.recurring.description') : undefined;
  return { iconName: 'tick', title, description };
}

/**
 * An error code without a definition of its own gets the general failure text.
 */
function describeFailure(t: TranslationFunction, errorCode: string | null): HeaderProps {
  const known = ErrorService.getErrorDefinitionByCode(errorCode ?? '');
  const description = t(known?.descriptionTransKey ?? 'payment.failure.description');
  return { iconName: 'close', title: t('payment.failure.title'), description };
}

/** The last step: the payment was made, scheduled, or sent back. */
export function PaymentSuccess({ banks, payees, callbackUrl, isAppToApp = false }: PaymentStepProps) {
  const t = useTranslation();
  const locale = useLocale();
  const { status, errorCode, payment } = useTypedSelector((state) => state.payments);
  const { data } = payment;
  const laisee = getLaisee(data);
  // Any status other than Success is presented as a failure.
  const isPaid = status === PaymentStatus.Success;
  const { returnToMerchant, merchantPopups } = useReturnToMerchant(callbackUrl, isPaid);
  // Without a laisee the hook is still called, as hooks must be, and receives undefined.
  const { shareLaisee, sharedLaisee } = useShareLaisee(
    laisee && { imageKey: getCoverKey(laisee), message: laisee.message },
  );
  const { onPressDone, savePayeePrompt } = useSavePayeePrompt(data, payees, isPaid);

  function share() {
    const id = data.transactionId;
    // Without a transaction id there is no activity to open, and the press does nothing.
    if (id) NavigationService.navigateWithParams(Routes.ActivityDetailByOriginalId, { id, openShare: true });
  }

  // All four are built each time and getResultButtons picks by name. The Record type makes a new
  // ResultButton without an entry here a compile error.
  const buttons: Record<ResultButton, ButtonRecord> = {
    done: { label: t('common.cta.done'), testID: 'PaymentSuccessScreenDoneButton', onPress: onPressDone },
    shareTransaction: {
      label: t('payment.cta.shareTransaction'),
      testID: 'PaymentSuccessScreenShareTransactionButton',
      onPress: share,
    },
    tellYourFriend: {
      label: t('payment.cta.tellYourFriend'),
      testID: 'PaymentSuccessScreenShareLaiseeButton',
      onPress: shareLaisee,
    },
    goBackToMerchant: {
      label: t('payment.cta.goBackToMerchant'),
      testID: 'PaymentSuccessScreenGoBackButton',
      onPress: returnToMerchant,
    },
  };
  // A paid app-to-app payment with a callback address gives goBackToMerchant and done. If it
  // failed, done stands alone and secondary is undefined.
  const [primary, secondary] = getResultButtons({
    isPaid,
    isAppToApp,
    isScheduled: data.dateToTransfer !== undefined,
    isLaisee: laisee !== undefined,
    hasCallbackUrl: Boolean(callbackUrl),
    canReturnToCallingApp: CAN_RETURN_TO_CALLING_APP,
  });

  const dates = useDayjsi18n();
  const parties = getPartyRows(t, data, getPayeeBankLabel(t, locale, banks, data));
  // After a failure only the parties are listed; fee, category, schedule and message belong to a
  // payment that was made.
  const rows = isPaid ? [...parties, ...getResultRows(t, dates, data)] : parties;

  // Rows are keyed by their title, so two rows must not share one. A divider precedes each row but
  // the first.
  return (
    <>
      <ConfirmationTemplate
        headerDisplay={{
          ...(isPaid ? describeSuccess(t, data) : describeFailure(t, errorCode)),
          headline: <Amount fontSize="l" amount={getAmountToSend(data)} currencyLabel={data.currency} />,
        }}
        childrenStyle={styles.card}
        belowCard={
          isPaid && (
            <>
              {laisee && <ConfirmationLaiseePromotion {...laisee} />}
              <PaymentSuccessBottomComponent />
            </>
          )
        }
        primaryBtn={buttons[primary]}
        secondaryBtn={secondary && { ...buttons[secondary], type: 'tertiary' }}
      >
        {rows.map((row, position) => (
          <Fragment key={row.keyTitle}>
            {position > 0 && <Divider />}
            <KeyValueField py="SM" dynamicFlex={{ key: 0 }} {...row} />
          </Fragment>
        ))}
      </ConfirmationTemplate>
      {sharedLaisee}
      {merchantPopups}
      {savePayeePrompt}
    </>
  );
}

const styles = StyleSheet.create({ card: { paddingVertical: Spacings.XS } });
