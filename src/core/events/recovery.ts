import { EMPTY, exhaustMap, merge, type Observable, switchMap, take, timer } from 'rxjs';
import { retryUnansweredQueries } from '#/core/graphql/apolloClient';
import { failures, returns } from '#/core/graphql/links/createHttpLink';

/** Long enough for a customer who would rather press the screen's own button. */
const FIRST_PAUSE = 10_000;
const LONGEST_PAUSE = 60_000;

const askAgainAfter = (pause: number): Observable<never> =>
  merge(timer(pause), returns).pipe(
    take(1),
    switchMap(retryUnansweredQueries),
    switchMap((areAllAnswered) => (areAllAnswered ? EMPTY : askAgainAfter(Math.min(pause * 2, LONGEST_PAUSE)))),
  );

/**
 * While requests fail though the phone is online and the socket stands, nothing else would tell that the bank is back.
 * This asks until whatever is on screen has its answer. A button that was pressed with success cuts the pause short.
 */
export const recovery: Observable<never> = failures.pipe(exhaustMap(() => askAgainAfter(FIRST_PAUSE)));
