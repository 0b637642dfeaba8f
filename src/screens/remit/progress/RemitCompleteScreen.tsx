import '#/domain/remit/progress/texts';
import { RemitInstructionListFooter } from '../instructions/RemitInstructionListFooter';
import { useScheduleTexts } from '../instructions/useScheduleTexts';
import './texts';
import '../texts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Amount } from '#/components/amount/Amount';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { amountWithCurrency } from '#/components/numbers/money';
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes, type ScreenProps } from '#/core/navigation/routes';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useLeaveFlow } from '#/core/navigation/useLeaveFlow';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Card } from '#/designKit/card/Card';
import { ConfirmationTemplate } from '#/designKit/confirmationTemplate/ConfirmationTemplate';
import { Divider } from '#/designKit/divider/Divider';
import { KeyValueField } from '#/designKit/keyValueField/KeyValueField';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useEnterRemitFlowValidation } from '#/domain/remit/gate/useEnterRemitFlowValidation';
import { getRecipientName } from '#/domain/remit/getRecipientName';
import { useRemittance } from '#/domain/remit/progress/useRemittance';
import type { RemitRecipient } from '#/domain/remit/remitSlice';
import { IconInitialsWithBottomRightIcon } from '../recipients/IconInitialsWithBottomRightIcon';
import { RecurringRemittanceInputType } from '../transfer/RecurringRemittanceInputType';

export function RemitCompleteScreen({ route }: ScreenProps<'RemitComplete'>) {
  const { isRecurring, frequency, startDate, endDate, numberOfExecutions, recurringRemitInputType } = route.params;
  const t = useTranslation();
  const dates = useDayjsi18n();
  const leaveFlow = useLeaveFlow();
  const texts = useScheduleTexts();
  const offersSchedule = useIsCustomerFeatureFlagEnabled('enable_recurring_remit') && !isRecurring;
  // An input that opens from here writes to the slice again.
  const [{ selectedRecipient: recipient, lastQuote, transactionId }] = useState(
    useTypedSelector((state) => state.remit),
  );
  // The bank may have made an earlier go at this remittance, at another rate. Its record also says who gets the money.
  const { data: made } = useRemittance(isRecurring ? undefined : transactionId);
  useBackHandler({ backHandler: leaveFlow });

  const figures = made ?? lastQuote;
  const isPaidFixed = isRecurring && recurringRemitInputType === RecurringRemittanceInputType.FIXED_AMOUNT;
  const description = isRecurring
    ? texts.getDescriptionByFrequency({ frequency, startDate, endDate, totalCount: numberOfExecutions })
    : t('remit.complete.description');

  function goToTransactionDetail(id: string) {
    // It can be cancelled there, and this page would then still say that it is scheduled.
    if (isRecurring) NavigationService.replace(Routes.RemitInstructionDetail, { instructionId: id });
    else NavigationService.push(Routes.ActivityDetailByOriginalId, { id });
  }

  return (
    <ConfirmationTemplate
      headerDisplay={{
        iconName: isRecurring ? 'date' : 'tick',
        title: t(isRecurring ? 'remit.complete.scheduled.title' : 'remit.complete.title'),
        description,
        headline: figures && (
          <Amount
            fontSize="l"
            amount={isPaidFixed ? figures.sourceAmount : figures.targetAmount}
            currencyLabel={isPaidFixed ? figures.sourceCurrency : figures.targetCurrency}
          />
        ),
      }}
      childrenStyle={styles.card}
      belowCard={offersSchedule && recipient && <RemitInstructionSetupButton recipient={recipient} />}
      primaryBtn={{ label: t('common.cta.done'), onPress: leaveFlow }}
      secondaryBtn={
        transactionId
          ? { label: t('remit.viewDetails'), type: 'tertiary', onPress: () => goToTransactionDetail(transactionId) }
          : undefined
      }
    >
      {recipient && (
        <View style={styles.recipient}>
          <IconInitialsWithBottomRightIcon
            name={getRecipientName(recipient)}
            secondaryIcon={isRecurring ? 'recurring' : 'Remit'}
          />
          <View style={styles.names}>
            <Text type="H4MediumBlack">{made?.recipientName ?? recipient.accountHolderName}</Text>
            <Text type="Label2LightGrey700">{made?.accountSummary ?? recipient.accountSummary}</Text>
          </View>
        </View>
      )}
      {figures && !isRecurring && (
        <>
          <Divider />
          <KeyValueField
            py="SM"
            keyTitle={t('remit.field.youSend')}
            value={amountWithCurrency(figures.sourceAmount, figures.sourceCurrency)}
          />
          <Divider />
          <KeyValueField
            py="SM"
            keyTitle={t('remit.field.arrives')}
            value={dates.getLocalisedFormat('timeDayMonth', figures.estimatedDelivery)}
          />
        </>
      )}
    </ConfirmationTemplate>
  );
}

function RemitInstructionSetupButton({ recipient }: { recipient: RemitRecipient }) {
  const t = useTranslation();
  const gate = useEnterRemitFlowValidation({
    toAccountId: recipient.id,
    buyCurrency: recipient.currency,
    sellCurrency: CurrencyCode.HKD,
  });
  return (
    <Card disableShadow mt="M">
      <RemitInstructionListFooter text={t('remit.complete.setUp')} onPress={gate.enterInstructionFlow} />
      {gate.modals}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { paddingVertical: Spacings.XS },
  recipient: { flexDirection: 'row', alignItems: 'center', gap: Spacings.M, paddingVertical: Spacings.SM },
  names: { flex: 1 },
});
