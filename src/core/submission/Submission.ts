import type { AppError } from '#/core/errors/AppError';
import { GQLError } from '#/core/errors/GQLError';
import type { ServerEvent } from '#/core/events/ServerEvent';
import { type Event, GqlErrorCodes } from '#/core/graphql/schema.generated';
import type { TextKey } from '#/core/texts/defineTexts';
import type { TellsApart } from './tellApart';

/**
 * What the bank says of a request. `processing`: it has the order and has not decided, or gives a status that is newer
 * than this version. `isOver`: it had the order, and nothing is left of it, as when a goal has been closed since.
 */
export type Verdict<Result> =
  | { kind: 'done'; result: Result }
  | { kind: 'processing'; result?: Result }
  | { kind: 'refused'; error: AppError; isOver?: true };

/** `unanswered`: the bank may not even have the order. */
export type Outcome<Result> = Verdict<Result> | { kind: 'unanswered' };

export const done = <Result>(result: Result): Verdict<Result> => ({ kind: 'done', result });

export const processing = <Result = never>(result?: Result): Verdict<Result> => ({ kind: 'processing', result });

export const refused = (errorCode?: string | null): Verdict<never> => ({
  kind: 'refused',
  error: new GQLError(errorCode ?? GqlErrorCodes.UnknownError),
});

/** The next confirmation is a new order then. The code is for a retry, which the customer expects to go through. */
export const over = (errorCode?: string): Verdict<never> => ({
  kind: 'refused',
  error: new GQLError(errorCode ?? GqlErrorCodes.UnknownError),
  isOver: true,
});

export const isDecided = (outcome: Outcome<unknown> | undefined) =>
  outcome?.kind === 'done' || outcome?.kind === 'refused';

export const isOver = (verdict: Verdict<unknown> | undefined) => verdict?.kind === 'refused' && verdict.isOver === true;

export interface SentRequest<Order, Result> {
  readonly order: Order;
  readonly requestId: string;
  /** When it was first sent, in milliseconds by the phone's clock. */
  readonly sentAt: number;
  /** The customer was shown an earlier order like it, and wants another. */
  readonly isAnother?: boolean;
  /** What came with the latest `processing`, such as the id to match events with. */
  readonly accepted?: Result;
}

/** How one kind of order reaches the bank. None of these functions catches errors. */
export interface Submission<Order, Result> {
  /** Tells equal orders of different kinds apart: the mutation's name. When that changes, this one stays. */
  name: string;
  /** The order in the customer's words, such as "Your transfer", for those who are on another page when it fails. */
  title: TextKey;
  /** Its amount with the currency, if it has one. */
  amountOf?(order: Order): string;
  /**
   * What makes two orders the same for the customer: not a quote, nor a fee, nor the account that the first go has
   * emptied. What does not tell them apart is shown from the bank's answer, since the order may have been an earlier one.
   */
  tellsApart: TellsApart<Order>;
  /** As what else another go at the same order may have been sent: the bank may not have told the payee. */
  alsoSentAs?(order: Order): readonly Order[];
  /** What the order changes, if it does. Whoever changes it again has moved on from a change whose answer was lost. */
  changes?(order: Order): unknown;
  /** What comes before each sending, such as risk profiling. Its failure is a refusal: nothing has been sent. */
  prepare?(order: Order, attempt: { isRetry: boolean }): Promise<Order>;
  /**
   * Sends the mutation under the request id. An answer without data gives nothing. `isAnother`: the customer has said
   * that it is meant once more, so the bank needn't ask.
   */
  send(order: Order, requestId: string, isAnother?: boolean): Promise<Verdict<Result> | null | undefined>;
  /** Asks the bank, past the cache; nothing when it has no such order. Without it, only sending again tells. */
  find?(request: SentRequest<Order, Result>): Promise<Verdict<Result> | null | undefined>;
  /** For an operation that would act twice on one id: it is sent again only after `find` has found nothing. */
  hasNoRequestId?: boolean;
  /**
   * What can be done only once, such as the closing of a goal: when another phone was first, the bank refuses it, and
   * `find` says that it is done.
   */
  isDoneOnce?: boolean;
  /** How often `find` is asked after a lost answer, and how many milliseconds apart. Once when left out. */
  lookUps?: { tries: number; interval: number };
  /** Each of these is a reason to `find`, unless there is `readEvent`. */
  events?: readonly Event[];
  /** Nothing for an event about something else. One that came before the answer is read after it. */
  readEvent?(
    event: ServerEvent,
    request: SentRequest<Order, Result>,
  ): Verdict<Result> | undefined | Promise<Verdict<Result> | undefined>;
  /** How many milliseconds the customer is kept waiting for an order that is `processing`. */
  patience?: number;
  /** Brings the screens up to date whenever the bank has spoken, also after the customer has left. */
  refresh?(): unknown;
}
