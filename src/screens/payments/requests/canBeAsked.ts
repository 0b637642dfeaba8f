import { config } from '#/core/config/config';
import type { SavedPayee } from '#/domain/payments/payees/model/contacts';

/** A request reaches other customers of this bank, by their mobile number or account. */
export const canBeAsked = ({ customerId, phoneNumber, account }: SavedPayee, ownId: string | null) =>
  Boolean(customerId && (phoneNumber || (account && config.enableRequestMoneyWithBankAccount))) && customerId !== ownId;
