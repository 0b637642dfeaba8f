import { EventTaggingAttributeName } from '#/core/analytics/EventTaggingAttributeName';
import { Tagger } from '#/core/analytics/Tagger';
import type { PaymentData } from '#/domain/payments/transfers/PaymentData';
import { BillPaymentEventNames, billPaymentTaggings } from '../../bills/billPaymentTaggings';
import { LocalTransferEventAttributes, LocalTransferEventNames, localTransferTaggings } from '../localTransferTaggings';

const BILL_ENTRIES: Partial<Record<PaymentData['selectedEvent'], string>> = {
  APP_TO_APP_BILL_PAYMENT: 'FROM_APP_TO_APP (FPS Payment screen)',
  QR_BILL_PAYMENT: 'FROM_QR_CODE (FPS Payment screen)',
  WEB_TO_APP_BILL_PAYMENT: 'FROM_WEB_TO_APP (FPS Payment screen)',
};
const MANUAL_BILL_ENTRY = 'FROM_FPS_MANUAL_INPUT (FPS Payment screen)';

function getTransferEntryPoint({ isSavedPayee, payee }: PaymentData): string {
  if (isSavedPayee) return LocalTransferEventAttributes.SAVED_PAYEE;
  if (payee.account?.bankCode) return LocalTransferEventAttributes.NEW_BANK_TRANSFER;
  return payee.fpsId
    ? LocalTransferEventAttributes.NEW_FPS_ID
    : LocalTransferEventAttributes.NEW_MOBILE_NUMBER_OR_EMAIL;
}

export function trackInputTransferDetails(data: PaymentData, entryPoint?: string, payeeType = 'Unknown'): void {
  const kind = getTransferEntryPoint(data);
  Tagger.track(localTransferTaggings[LocalTransferEventNames.LOCT_INPUT_TRANSFER_DETAILS], {
    [EventTaggingAttributeName.PayeeType]: payeeType,
    [EventTaggingAttributeName.EntryPoint]: entryPoint ? `${kind} - ${entryPoint}` : kind,
  });

  const billEntry = BILL_ENTRIES[data.selectedEvent];
  if (billEntry) trackBill(data, billEntry);
}

/** When the customer goes on, since nothing is typed yet as the step opens. */
export function trackTypedBillNumber(data: PaymentData): void {
  if (data.billNumber?.trim() && !BILL_ENTRIES[data.selectedEvent]) trackBill(data, MANUAL_BILL_ENTRY);
}

function trackBill(data: PaymentData, billEntry: string): void {
  Tagger.track(billPaymentTaggings[BillPaymentEventNames.BILL_INPUT_DETAILS], {
    [EventTaggingAttributeName.EntryPoint]: billEntry,
    [EventTaggingAttributeName.MerchantName]: data.fpsMerchantName || 'Not provided',
    [EventTaggingAttributeName.BillPaymentRail]: 'FPS',
  });
}
