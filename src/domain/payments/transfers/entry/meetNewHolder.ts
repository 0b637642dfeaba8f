import type { AppError } from '#/core/errors/AppError';
import type { Payee } from '../../payees/model/Payee';

/** The masked names of whoever has an address by now, and of whom the customer knew there. */
export type NewHolder = { holder: string; formerHolder: string };

export const readNewHolder = ({ additionalData }: AppError): NewHolder => ({
  holder: String(additionalData?.holder ?? ''),
  formerHolder: String(additionalData?.formerHolder ?? ''),
});

/** The payee as they are called from now on. Only a name of the customer's own outlives the former holder. */
export function meetNewHolder<Met extends Payee>(payee: Met, change?: NewHolder): Met {
  if (!change) return payee;
  return {
    ...payee,
    name: payee.name === change.formerHolder ? '' : payee.name,
    account: payee.account && { ...payee.account, accountHolderName: change.holder },
  };
}
