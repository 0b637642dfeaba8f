/*
 * Lists what a successful payment adds to the parties: amounts, category, merchant, schedule and
 * message, in that order. The parts come from the confirmation step's helpers, so both steps word
 * them alike.
 */
import type { DateLocaliser } from '#/components/calendar/createDateLocaliser';
import '../confirmation/texts';
import '#/domain/payments/rules/texts';
import { amountWithCurrency } from '#/components/numbers/money';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import { getCategoryLabel } from '#/domain/activities/records/activityCategories';
import { type ConfirmationRow, presentRows } from '#/domain/payments/transfers/confirmation/confirmationRows';
import type { PaymentData } from '#/domain/payments/transfers/PaymentData';
import { getAmountToSend, getLaisee } from '#/domain/payments/transfers/submission/paymentOrder';
import { getFeeTitle, getMerchantRows, getMessageRows, getScheduleRows } from '../confirmation/paymentRows';

/** The fee that was taken. That of a later day is not known yet. */
const getPaidFee = ({ dateToTransfer, feeAmount = 0 }: PaymentData): number => (dateToTransfer ? 0 : feeAmount);

export function getResultRows(t: TranslationFunction, dates: DateLocaliser, data: PaymentData): ConfirmationRow[] {
  const fee = getPaidFee(data);
  const category = getCategoryLabel(t, data.isMerchantParticipant ? 'MerchantPayment' : 'PeerTransfer');
  // An entry that does not apply is 0 or false. With a feeAmount of 5 and no date, the sent amount
  // and the fee both get a row; with a later date the fee counts as 0 and both are left out. A
  // laisee has no category row.
  return presentRows([
    fee && {
      keyTitle: t('payment.transferFields.sentAmount'),
      value: amountWithCurrency(getAmountToSend(data), data.currency),
    },
    fee && { keyTitle: getFeeTitle(t, data, fee), value: amountWithCurrency(fee, data.currency) },
    !getLaisee(data) && { keyTitle: t('payment.payment.transferFields.category'), value: category },
    ...getMerchantRows(t, data),
    ...getScheduleRows(t, dates, data),
    ...getMessageRows(t, data),
  ]);
}
