import { config } from '#/core/config/config';
import { searchCustomer } from '#/domain/payments/payees/identifier/identifierChecks';
import type { Requestee } from '#/domain/payments/payees/model/Payee';

type FoundCustomer = NonNullable<Awaited<ReturnType<typeof searchCustomer>>>;

/** A name that the customer has saved, or paid by, is no longer that of whoever has the number now. */
export const nameFoundCustomer = (
  requestee: Requestee,
  { maskedName, hasNewHolder, payeeKey }: FoundCustomer,
): Requestee => ({ ...requestee, payeeKey, name: (!hasNewHolder && requestee.name) || maskedName });

/** Money can be requested from customers of this bank only, and from whom the customer has chosen. */
export async function prepareRequestees(requestees: readonly Requestee[]) {
  const found = await Promise.all(
    requestees.map(({ phoneNumber, bankAccountTarget }) =>
      searchCustomer({
        phoneNumber,
        account: config.enableRequestMoneyWithBankAccount ? bankAccountTarget?.bankAccount : undefined,
      }),
    ),
  );
  const checked = requestees.map((requestee, index) => {
    const customer = found[index];
    const isSomebodyElse = requestee.payeeKey !== undefined && requestee.payeeKey !== customer?.payeeKey;
    return { requestee, customer: isSomebodyElse ? undefined : customer };
  });
  return {
    validRequestees: checked.flatMap(({ requestee, customer }) =>
      customer ? [nameFoundCustomer(requestee, customer)] : [],
    ),
    invalidRequestees: checked.flatMap(({ requestee, customer }) => (customer ? [] : [requestee])),
  };
}
