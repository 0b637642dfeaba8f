/*
 * Builds the rows that sum up a cross-border payment, from the payee to the message. Rows that may
 * not apply are listed all the same with an empty value, and a filter at the end drops them, so
 * the order in the list is the order on screen. The imports without names load the wording that
 * the rows use.
 */
import '#/domain/activities/records/texts';
import '#/components/datePicker/texts';
import '#/domain/payments/transfers/schedule/texts';
import './texts';
import { useHongKongToday } from '#/components/dates/useHongKongToday';
import type { KeyValueItemType } from '#/components/keyValueMenu/KeyValueItems';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { getAccountName } from '#/domain/accounts/data/getAccountName';
import type { NamedBank } from '#/domain/payments/payees/banks/paymentBanks';
import { getContactKeyValues } from '#/domain/payments/payees/identifier/contactKeyValues';
import { payeeToIdentifier } from '#/domain/payments/payees/model/identifiers';
import { getPayeeName } from '#/domain/payments/payees/model/payeeNames';
import {
  getRecurringEndConditionLabel,
  getRuleFrequencyDescription,
} from '#/domain/payments/transfers/schedule/scheduleTexts';
import type { CrossBorderData } from '#/domain/remit/crossBorder/crossBorderSlice';
import { useScheduleTexts } from '../../instructions/useScheduleTexts';

export function usePaymentKeyValues(data: CrossBorderData, banks: readonly NamedBank[]): KeyValueItemType[] {
  const t = useTranslation();
  const locale = useLocale();
  // Stands in for the start day when a repeated payment has none chosen, so its frequency can
  // still be put into words.
  const today = useHongKongToday();
  const { writeDay } = useScheduleTexts();
  // `frequency` decides on two rows: without it, both the frequency and the end condition come out
  // undefined and disappear.
  const { dateToTransfer, frequency, recurringEndCondition } = data;
  // The filter drops undefined and '' alike. A single payment for now without a message loses the
  // rows for when, frequency, end and message, which leaves the payee's rows and the paying
  // account. `multipleLines` is set after the filter, so it covers the identifier rows as well.
  return [
    { keyTitle: t('payment.field.to'), value: getPayeeName(data) },
    ...getContactKeyValues(t, locale, banks, payeeToIdentifier(data.payee)),
    {
      keyTitle: t('payment.field.from'),
      value: getAccountName(t, { __typename: 'MainAccount' }, data.currency),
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
