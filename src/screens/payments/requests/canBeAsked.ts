import { config } from '#/core/config/config';
import type { SavedPayee } from '#/domain/payments/payees/model/contacts';

/** A request reaches customers of this bank, by their mobile number or account. */
export const canBeAsked = ({ customerId, phoneNumber, account }: SavedPayee) =>
  Boolean(customerId && (phoneNumber || (account && config.enableRequestMoneyWithBankAccount)));
