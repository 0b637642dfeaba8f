import type { ActivityOf } from '#/domain/activities/records/ActivityRecord';
import type { PaymentRecord } from '#/domain/activities/records/titles';
import type { PaymentBank } from '#/domain/payments/payees/banks/paymentBanks';
import { getBankFromBic } from '#/domain/payments/payees/banks/paymentBanks';
import type { SavedPayee } from '#/domain/payments/payees/model/contacts';
import type { PayeeIdentifier } from '#/domain/payments/payees/model/Payee';
import { getIdentifierFromActivity, getNewKivPayee, getNewRtgsPayee, newPayeeFromActivity } from './activityPayees';

export type TransferRecord = PaymentRecord | ActivityOf<'ActivityRtgsPaymentTransaction'>;

/** The other side under the one address that the money would go to. Nothing when the record has none. */
export function getUnsavedPayee(record: TransferRecord, banks: readonly PaymentBank[]): SavedPayee | undefined {
  // A shop is paid by its code, which carries the bill's number.
  if (record.category === 'MerchantPayment') return undefined;
  if (record.__typename === 'ActivityInternalPaymentTransaction') return getNewKivPayee(record);

  const bankCode = record.counterPartyBankCode ?? getBankFromBic(record.counterPartyBIC, banks)?.bankCode;
  if (record.__typename === 'ActivityRtgsPaymentTransaction')
    return bankCode ? getNewRtgsPayee(record, { bankCode }) : undefined;

  const { account, ...proxy } = getIdentifierFromActivity(record);
  if (account)
    return bankCode
      ? newPayeeFromActivity({ ...record, counterPartyBankCode: bankCode, counterPartyIdentifier: null })
      : undefined;
  return Object.keys(proxy).length > 0 ? newPayeeFromActivity(record) : undefined;
}

export function getIdentifierType({ account, email, fpsId }: PayeeIdentifier) {
  if (account) return 'BANK';
  if (email) return 'EMAIL';
  return fpsId ? 'FPSID' : 'PHONE';
}
