import { config } from '#/core/config/config';
import { searchCustomer } from '#/domain/payments/payees/identifier/identifierChecks';
import type { Requestee } from '#/domain/payments/payees/model/Payee';

/** Money can be requested from customers of this bank only. */
export async function prepareRequestees(requestees: readonly Requestee[]) {
  const found = await Promise.all(
    requestees.map(({ phoneNumber, bankAccountTarget }) =>
      searchCustomer({
        phoneNumber,
        account: config.enableRequestMoneyWithBankAccount ? bankAccountTarget?.bankAccount : undefined,
      }),
    ),
  );
  return {
    validRequestees: requestees.flatMap((requestee, index) => {
      const customer = found[index];
      return customer ? [{ ...requestee, payeeKey: customer.payeeKey }] : [];
    }),
    invalidRequestees: requestees.filter((_, index) => !found[index]),
  };
}
