import { BankError } from '../frame/BankError.ts';
import type { Bank } from '../frame/bank.ts';

const findBarringTask = (bank: Bank, customerId: string) =>
  bank.state.customers[customerId]?.personalDetailsConfirmations.find(
    ({ source, confirmedAt }) => !confirmedAt && (source === 'DORMANCY' || source === 'RETAKE'),
  );

/** Not while the customer is dormant or must retake their application: neither by hand, nor by a rule or a card. */
export const mayMoveMoney = (bank: Bank, customerId: string) => !findBarringTask(bank, customerId);

export function checkMayMoveMoney(bank: Bank, customerId: string): void {
  const task = findBarringTask(bank, customerId);
  if (task) throw new BankError('FORBIDDEN', 'The customer must first confirm their details.', { reason: task.source });
}
