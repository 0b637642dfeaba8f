import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import type { AppError } from '#/core/errors/AppError';
import { useIsAppInFront } from '#/core/navigation/useIsAppInFront';
import { useHoldWayBack } from '#/core/navigation/wayBack';
import { selectIsStepUpVisible } from '#/core/state/authSelectors';
import { useTypedDispatch } from '#/core/state/hooks';
import { observeState } from '#/core/state/observeState';
import type { RootState } from '#/core/state/types';
import { sendAgain, sendFirst } from './attempt';
import { type FollowedRequest, followRequest } from './followRequest';
import { isOver, type Outcome, type Submission } from './Submission';
import { identify } from './tellApart';
import { isFailure, tellOfFailure } from './tellOfFailure';
import { amounts, awaitWord, noteFailed, noteHeard, noteOnceRead } from './unheard';
import { claimRequest, describeIntent, settleOnceSeen, settleRequest } from './unsettledRequests';

/** One of these runs per order, once the screen is in front and its way back is free again. */
export interface OutcomeHandlers<Order, Result> {
  onDone(result: Result, order: Order): void;
  /** Nothing has moved, and the next confirmation is a new order. */
  onRefused(error: AppError, order: Order): void;
  /** For a feature with a page of its own for this. Without it the shared page shows, until one of the others runs. */
  onProcessing?(result: Result | undefined, order: Order, requestId: string): void;
}

/** `earlier…`: the same order was sent before, and the customer has not seen what became of it. */
export type SubmissionPage = 'processing' | 'unanswered' | 'earlierDone' | 'earlierProcessing';

/** What `SubmissionFrame` works with. */
export interface SubmissionState {
  isSubmitting: boolean;
  page: SubmissionPage | undefined;
  /** When the order on that page was first given. */
  sentAt?: number;
  retry(): void;
  showEarlier(): void;
  dismissEarlier(): void;
}

export interface Submit<Order> {
  /** `isAnother`: the customer has read that the bank has such an order, and wants one more. */
  submit(order: Order, isAnother?: boolean): void;
}

type Current<Order, Result> = { intents: readonly string[]; followed: FollowedRequest<Order, Result> };
type Shown<Order, Result> = Current<Order, Result> & { outcome: Outcome<Result>; isEarlier: boolean };

/** A page that closes by itself, such as the one of a security check, is gone by then. */
const IN_FRONT_AGAIN = 1000;

const outcomeOf = <Order, Result>({ followed }: Pick<Current<Order, Result>, 'followed'>): Outcome<Result> =>
  followed.verdict() ?? { kind: 'unanswered' };

function pageOf({ kind }: Outcome<unknown>, isEarlier: boolean, hasOwnPage: boolean): SubmissionPage | undefined {
  if (kind === 'done') return isEarlier ? 'earlierDone' : undefined;
  if (kind === 'processing' && isEarlier) return 'earlierProcessing';
  return kind === 'refused' || (kind === 'processing' && hasOwnPage) ? undefined : kind;
}

/**
 * The way of whatever moves money or places an order; the screen stands inside a `SubmissionFrame`. An order keeps
 * its request id until the customer has seen its outcome: through retries, leaving, a logout and a restart.
 */
export function useSubmission<Order, Result>(
  submission: Submission<Order, Result>,
  handlers: OutcomeHandlers<NoInfer<Order>, NoInfer<Result>>,
): SubmissionState & Submit<Order> {
  const dispatch = useTypedDispatch();
  const store = useStore<RootState>();
  const navigation = use(NavigationContext);
  const [isRunning, setIsRunning] = useState(false);
  const [shown, setShown] = useState<Shown<Order, Result>>();
  const current = useRef<Current<Order, Result>>(undefined);
  const wantsAnother = useRef<readonly string[]>([]);
  const isBusy = useRef(false);
  const isGone = useRef(false);
  /** Says how an order ended that the customer has not seen end. */
  const tell = useRef<() => void>(undefined);
  const isAppInFront = useIsAppInFront();

  useHoldWayBack(isRunning);

  useEffect(() => {
    isGone.current = false;
    return () => {
      isGone.current = true;
      if (!isBusy.current) current.current?.followed.leave();
      tell.current?.();
    };
  }, []);

  function showNews() {
    if (!isBusy.current) setShown((before) => before && { ...before, outcome: outcomeOf(before) });
  }

  /** For who is on another page. The notice is good for one time; whoever is logged out gets it in their next login. */
  function prepareNotice(ended: Current<Order, Result>) {
    tell.current = () => {
      tell.current = undefined;
      const { kind } = outcomeOf(ended);
      const { isLoggedOut, request } = ended.followed;
      if (isLoggedOut() || !isFailure(kind)) return;
      dispatch(tellOfFailure(kind, submission.title, submission.amountOf?.(request.order)));
      noteOnceRead(request.requestId, isLoggedOut);
    };
  }

  /** While the customer stands at a security check, nothing has been sent, and they know it. */
  async function follow(followed: FollowedRequest<Order, Result>, go: typeof sendAgain) {
    const { order, requestId: id } = followed.request;
    const { title, amountOf, hasNoRequestId } = submission;
    const { customerId } = store.getState().auth;
    amounts.set(id, amountOf?.(order));
    const watch = observeState(store, selectIsStepUpVisible).subscribe((isAsked) => {
      if (isAsked) noteHeard(id);
      else if (!followed.isLoggedOut())
        awaitWord({ id, customerId, sentAt: Date.now(), title, isKnownById: !hasNoRequestId });
    });
    const ending = await go(followed);
    watch.unsubscribe();
    const kind = ending === 'cancelled' ? ending : outcomeOf({ followed }).kind;
    if (kind === 'refused' || (kind === 'cancelled' && followed.isLoggedOut())) noteFailed(id);
    else if (kind !== 'unanswered') noteHeard(id);
    return ending;
  }

  async function run(work: () => Promise<Omit<Shown<Order, Result>, 'outcome'> | undefined>) {
    if (isBusy.current) return;
    isBusy.current = true;
    setIsRunning(true);
    const next = await work();
    isBusy.current = false;
    if (isGone.current) {
      current.current?.followed.leave();
      // Its way back was held, so another flow has opened in this one's place.
      if (next) prepareNotice(next);
      tell.current?.();
    }
    setIsRunning(false);
    setShown(next && { ...next, outcome: outcomeOf(next) });
  }

  async function start(order: Order, isMeant: boolean): Promise<Omit<Shown<Order, Result>, 'outcome'> | undefined> {
    const customerId = dispatch((_, getState) => getState().auth.customerId);
    const describe = (identity: unknown) => describeIntent(customerId, submission.name, identity);
    const forms = [order, ...(submission.alsoSentAs?.(order) ?? [])];
    const identifyAll = (daysAgo: number) =>
      forms.map((form) => describe(identify(submission.tellsApart, form, daysAgo)));
    const intents = identifyAll(0);
    const changed = submission.changes?.(order);
    // An order for "today" had another day yesterday.
    const earlierIntents = identifyAll(1);
    const last = current.current;
    const isRepeated = last?.intents.some((each) => intents.includes(each) || earlierIntents.includes(each));
    if (last && isRepeated && last.followed.verdict()?.kind === 'done') return { ...last, isEarlier: true };

    last?.followed.leave();
    const { requestId, sentAt, isEarlier } = await claimRequest({
      intents,
      earlierIntents,
      // Whichever order changes it.
      changed: changed === undefined ? undefined : describeIntent(customerId, 'changed', changed),
    });
    const isAnother = isMeant || wantsAnother.current.some((each) => intents.includes(each));
    const followed = dispatch(followRequest(submission, { order, requestId, sentAt, isAnother }, showNews));
    current.current = { intents, followed };

    const ending = await follow(followed, isEarlier ? sendAgain : sendFirst);
    // One that was rejected since has ended too: its reason may be gone, and this order is a new one.
    const hasEnded = isOver(followed.verdict()) || (ending === 'found' && followed.verdict()?.kind === 'refused');
    if (isEarlier && hasEnded) {
      settleRequest(requestId);
      noteHeard(requestId);
      return start(order, isMeant);
    }
    if (ending !== 'cancelled') return { intents, followed, isEarlier: ending === 'found' };
    if (!isEarlier) settleRequest(requestId);
    followed.leave();
    return undefined;
  }

  const page = shown && pageOf(shown.outcome, shown.isEarlier, handlers.onProcessing !== undefined);

  // A page stays until the handler takes over, or the confirmation behind it would come up for a moment.
  const [lastPage, setLastPage] = useState(page);
  const pageInView = shown && (page ?? lastPage);
  if (pageInView !== lastPage) setLastPage(pageInView);

  const present = useEffectEvent(({ followed, outcome, isEarlier }: Shown<Order, Result>) => {
    const { order, requestId } = followed.request;
    tell.current = undefined;
    noteOnceRead(requestId, followed.isLoggedOut);
    if (outcome.kind === 'refused') settleRequest(requestId);
    else if (isEarlier || outcome.kind === 'done') dispatch(settleOnceSeen(requestId));
    if (page) return;
    setShown(undefined);
    followed.leave();
    if (outcome.kind === 'done') handlers.onDone(outcome.result, order);
    if (outcome.kind === 'refused') handlers.onRefused(outcome.error, order);
    if (outcome.kind === 'processing') handlers.onProcessing?.(outcome.result, order, requestId);
  });

  const prepare = useEffectEvent(prepareNotice);

  useEffect(() => {
    if (shown && !isRunning) prepare(shown);
  }, [shown, isRunning]);

  // A push may have opened another screen meanwhile, which a handler's `replace` would hit. On the return, another
  // answer may have closed this one a moment before. In the background nobody sees the outcome, and the app may be
  // closed or logged out there.
  useEffect(() => {
    if (!shown || isRunning || !isAppInFront) return;
    if (navigation && !navigation.isFocused()) {
      const timer = setTimeout(() => tell.current?.(), IN_FRONT_AGAIN);
      const unsubscribe = navigation.addListener('focus', () => {
        clearTimeout(timer);
        if (navigation.isFocused()) present(shown);
      });
      return () => {
        clearTimeout(timer);
        unsubscribe();
      };
    }
    present(shown);
  }, [shown, isRunning, isAppInFront, navigation]);

  return {
    isSubmitting: isRunning || (shown !== undefined && !page),
    page: pageInView,
    sentAt: shown?.followed.request.sentAt,
    submit(order, isMeant = false) {
      if (!shown) void run(() => start(order, isMeant));
    },
    retry() {
      if (shown && page === 'unanswered') void run(() => follow(shown.followed, sendAgain).then(() => shown));
    },
    showEarlier: () => setShown((before) => before && { ...before, isEarlier: false }),
    dismissEarlier() {
      if (shown) settleRequest(shown.followed.request.requestId);
      wantsAnother.current = current.current?.intents ?? [];
      current.current?.followed.leave();
      current.current = undefined;
      setShown(undefined);
    },
  };
}
