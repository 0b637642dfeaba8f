import { BankError } from '../frame/BankError.ts';
import type { Bank } from '../frame/bank.ts';

const findBarringTask = (bank: Bank, customerId: string) =>
  bank.state.customers[customerId]?.personalDetailsConfirmations.find(
    ({ source, confirmedAt }) => !confirmedAt && (source === 'DORMANCY' || source === 'RETAKE'),
  );

/** The customer is dormant, or must retake their application. */
export const hasToConfirm = (bank: Bank, customerId: string) => findBarringTask(bank, customerId) !== undefined;

export const isClosed = (bank: Bank, customerId: string) =>
  bank.state.customers[customerId]?.extendedStatus === 'CLOSED';

/**
 * Not once the customer has left, nor while they are dormant or must retake their application: neither by hand, nor by
 * a rule or a card.
 */
export const mayMoveMoney = (bank: Bank, customerId: string) =>
  !hasToConfirm(bank, customerId) && !isClosed(bank, customerId);

/** What a customer owes the bank is collected from those too who may not move money until they have confirmed something. */
export const mayCollectFrom = (bank: Bank, customerId: string) => !isClosed(bank, customerId);

export function checkMayMoveMoney(bank: Bank, customerId: string): void {
  if (isClosed(bank, customerId)) throw new BankError('FORBIDDEN', 'The account is closed.');
  const task = findBarringTask(bank, customerId);
  if (task)
    throw new BankError('DETAILS_UNCONFIRMED', 'The customer must first confirm their details.', {
      reason: task.source,
    });
}
