import { BankError, invalidInput } from './BankError.ts';
import type { Bank } from './bank.ts';
import type { RequestOutcome } from './schema.generated.ts';

declare module './domain.ts' {
  interface BankState {
    /** First answers as JSON text, by customer, operation and request id. */
    answers: Record<string, string>;
  }
}

interface Intent {
  customerId: string;
  operation: string;
  /** From the input, or else `context.requestId`. */
  requestId: string | null;
}

type Refusal = Pick<BankError, 'errorCode' | 'message' | 'additionalData'>;
type FirstAnswer<Answer> = { answer: Answer } | { refusal: Refusal };

/** These ask who the customer is, and leave the order open for the same request to come again. */
const NOT_ANSWERS = ['UNAUTHENTICATED', 'STEP_UP_REQUIRED', 'ERR_PAY_AUTH_003'];

function attempt<Answer>(work: () => Answer): FirstAnswer<Answer> {
  try {
    return { answer: work() };
  } catch (error) {
    if (!(error instanceof BankError) || NOT_ANSWERS.includes(error.errorCode)) throw error;
    const { errorCode, message, additionalData } = error;
    return { refusal: { errorCode, message, additionalData } };
  }
}

/** The app sends 36 characters. Every id is kept for ever. */
const MAX_ID_LENGTH = 100;

/**
 * Runs `work` once per intent and gives every repeat the first answer, a refusal included. The work is
 * synchronous, so no repeat can slip in while it runs, and its answer is stored, as JSON, in the same write as
 * its changes, before anybody hears it. A refusal names `refusedRequestId`: only that tells the app that no earlier
 * attempt went through.
 */
export function executeOnce<Answer extends object>(
  bank: Bank,
  { customerId, operation, requestId }: Intent,
  work: () => Answer & { then?: never },
): Answer {
  if (!requestId) throw invalidInput('The request has no id.');
  if (requestId.length > MAX_ID_LENGTH) throw invalidInput('The id of the request is too long.');
  const key = `${customerId} ${operation} ${requestId}`;
  if (!bank.state.answers[key]) bank.reserve();
  bank.state.answers[key] ??= JSON.stringify(attempt(work));
  // For a repeat too: the disk may have been full the first time.
  bank.saveNow();

  const first: FirstAnswer<Answer> = JSON.parse(bank.state.answers[key]);
  if ('answer' in first) return first.answer;
  const { errorCode, message, additionalData } = first.refusal;
  throw new BankError(errorCode, message, { ...additionalData, refusedRequestId: requestId });
}

/** How a request has ended, whatever it asked for. Null when nothing has come of it. */
export function outcomeOfRequest({ state }: Bank, customerId: string, requestId: string): RequestOutcome | null {
  const isOfRequest = (key: string) => key.startsWith(`${customerId} `) && key.endsWith(` ${requestId}`);
  const key = Object.keys(state.answers).findLast(isOfRequest);
  if (!key) return null;
  return 'answer' in JSON.parse(state.answers[key] ?? '') ? 'ACCEPTED' : 'REFUSED';
}

/** For a request that comes again when nothing is left of its order. It names the request, so the app sends a new one. */
export const nothingLeftOf = (requestId: string | null) =>
  new BankError('FORBIDDEN', 'Nothing is left of the order.', { refusedRequestId: requestId });
