import type { Bank } from './bank.ts';

declare module './domain.ts' {
  interface BankState {
    /** First answers as JSON text, by customer, operation and request id. */
    answers: Record<string, string>;
  }
}

interface Intent {
  customerId: string;
  operation: string;
  requestId: string;
}

/**
 * Runs `work` once per intent and gives every repeat the first answer. The work is synchronous, so
 * no repeat can slip in while it runs, and its answer is stored in the same write as its changes.
 * A refusal has changed nothing and is not remembered.
 */
export function executeOnce<Answer extends object>(
  bank: Bank,
  { customerId, operation, requestId }: Intent,
  work: () => Answer,
): Answer {
  const key = `${customerId} ${operation} ${requestId}`;
  bank.state.answers[key] ??= JSON.stringify(work());
  return JSON.parse(bank.state.answers[key]);
}
