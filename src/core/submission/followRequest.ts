import type { ServerEvent } from '#/core/events/ServerEvent';
import { subscribeNotification, unsubscribeNotification } from '#/core/state/appSlice';
import type { AppThunk } from '#/core/state/types';
import { logSubmissionError } from './logSubmissionError';
import { isDecided, type SentRequest, type Submission, type Verdict } from './Submission';

const POLL_INTERVAL = 3000;
const FOLLOW_ON = 5 * 60_000;

/** All that is known of one request. A decision is final, and no failure takes back what the bank has said. */
export interface FollowedRequest<Order, Result> {
  readonly submission: Submission<Order, Result>;
  readonly request: SentRequest<Order, Result>;
  verdict(): Verdict<Result> | undefined;
  /** The login in which the customer gave the order has ended. */
  isLoggedOut(): boolean;
  learn(verdict: Verdict<Result> | null | undefined): void;
  /** False when the bank could not be asked. */
  lookUp(): Promise<boolean>;
  /** From now on events are read, and the bank is asked now and then, since events can be missed. */
  keepAsking(): void;
  untilDecided(ms: number): Promise<void>;
  /** Nobody waits for it any more. The asking goes on for a while, so that the other screens learn the outcome. */
  leave(): void;
}

/** Dispatch it before sending: an event can arrive ahead of the answer. It ends with a decision or a logout. */
export const followRequest =
  <Order, Result>(
    submission: Submission<Order, Result>,
    request: SentRequest<Order, Result>,
    onChange: () => void,
  ): AppThunk<FollowedRequest<Order, Result>> =>
  (dispatch, getState) => {
    const { find, readEvent, events = [], refresh } = submission;
    const { logoutCount } = getState().auth;
    const heard: ServerEvent[] = [];
    let verdict: Verdict<Result> | undefined;
    let accepted: Result | undefined;
    let poll: ReturnType<typeof setTimeout> | undefined;
    let endsAt = Number.POSITIVE_INFINITY;
    let wake = () => {};

    const isLoggedOut = () => getState().auth.logoutCount !== logoutCount;
    const isOver = () => isDecided(verdict) || isLoggedOut() || Date.now() >= endsAt;

    function stop() {
      clearTimeout(poll);
      for (const event of events) dispatch(unsubscribeNotification(event, hear));
      wake();
    }

    function learn(news: Verdict<Result> | null | undefined) {
      if (!news || isDecided(verdict) || isLoggedOut()) return;
      const hasChanged = news.kind !== verdict?.kind;
      const isFirstId = news.kind === 'processing' && accepted === undefined && news.result !== undefined;
      if (news.kind === 'processing') accepted = news.result ?? accepted;
      verdict = news.kind === 'processing' ? { ...news, result: accepted } : news;

      if (isDecided(verdict)) stop();
      else if (isFirstId && poll && readEvent) heard.forEach(read);
      if (!hasChanged) return;
      Promise.resolve().then(refresh).catch(logSubmissionError);
      onChange();
    }

    async function lookUp() {
      if (!find || isLoggedOut()) return false;
      try {
        learn(await find({ ...request, accepted }));
        return true;
      } catch (error) {
        logSubmissionError(error);
        return false;
      }
    }

    function read(event: ServerEvent) {
      if (!readEvent) return void lookUp();
      Promise.resolve()
        .then(() => readEvent(event, { ...request, accepted }))
        .then(learn, logSubmissionError);
    }

    function hear(event: ServerEvent) {
      heard.push(event);
      if (poll) read(event);
    }

    function askLater() {
      poll = setTimeout(async () => {
        if (!isOver()) await lookUp();
        if (isOver()) stop();
        else askLater();
      }, POLL_INTERVAL);
    }

    for (const event of events) dispatch(subscribeNotification(event, hear));

    return {
      submission,
      request,
      verdict: () => verdict,
      isLoggedOut,
      learn,
      lookUp,
      keepAsking() {
        if (poll || isOver()) return;
        askLater();
        heard.forEach(read);
      },
      untilDecided: (ms) =>
        new Promise((resolve) => {
          if (isOver()) return resolve();
          const timer = setTimeout(resolve, ms);
          wake = () => {
            clearTimeout(timer);
            resolve();
          };
        }),
      leave() {
        // Nobody will ever say what became of it, so the screens read what is true now.
        if (!find && !isOver()) Promise.resolve().then(refresh).catch(logSubmissionError);
        endsAt = Math.min(endsAt, Date.now() + (refresh && poll ? FOLLOW_ON : 0));
        if (isOver()) stop();
      },
    };
  };
