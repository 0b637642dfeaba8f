import '#/screens/activity/records/texts';
import '#/screens/foreignExchange/pickers/texts';
import '#/components/datePicker/texts';
import '#/screens/payments/transfer/schedule/texts';
import './texts';
import { useHongKongToday } from '#/components/dates/useHongKongToday';
import type { KeyValueItemType } from '#/components/keyValueMenu/KeyValueItems';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import type { NamedBank } from '#/screens/payments/payees/banks/paymentBanks';
import { getContactKeyValues } from '#/screens/payments/payees/identifier/contactKeyValues';
import { payeeToIdentifier } from '#/screens/payments/payees/model/identifiers';
import { getPayeeName } from '#/screens/payments/payees/model/payeeNames';
import {
  getRecurringEndConditionLabel,
  getRuleFrequencyDescription,
} from '#/screens/payments/transfer/schedule/scheduleTexts';
import { useScheduleTexts } from '#/screens/remit/instructions/useScheduleTexts';
import type { CrossBorderData } from '#/store/crossBorder/crossBorderSlice';

export function usePaymentKeyValues(data: CrossBorderData, banks: readonly NamedBank[]): KeyValueItemType[] {
  const t = useTranslation();
  const locale = useLocale();
  const today = useHongKongToday();
  const { writeDay } = useScheduleTexts();
  const { dateToTransfer, frequency, recurringEndCondition } = data;
  return [
    { keyTitle: t('payment.field.to'), value: getPayeeName(data) },
    ...getContactKeyValues(t, locale, banks, payeeToIdentifier(data.payee)),
    {
      keyTitle: t('payment.field.from'),
      value: t('remit.instruction.confirmation.from.value', { sourceCurrency: data.currency }),
    },
    { keyTitle: t('payment.field.when'), value: dateToTransfer && writeDay(dateToTransfer) },
    {
      keyTitle: t('payment.field.frequency'),
      value: frequency && getRuleFrequencyDescription(t, dateToTransfer ?? today, frequency),
    },
    {
      keyTitle: t('payment.field.recurringEnd'),
      value: frequency && getRecurringEndConditionLabel(t, recurringEndCondition),
    },
    { keyTitle: t('payment.crossBorder.message'), value: data.description },
  ]
    .filter(({ value }) => value)
    .map((row) => ({ ...row, multipleLines: true }));
}
