import { afterOlderAnswers, readsAnyOf } from '#/core/graphql/afterOlderAnswers';
import { apolloClient } from '#/core/graphql/apolloClient';
import { evictFields } from '#/core/graphql/evictFields';
import { MONEY_FIELDS } from '#/core/graphql/moneyFields.generated';
import { Journey, Logger, Squad } from '#/core/log/Logger';

/** A query whose last round failed has nothing left in the cache to evict, and would stay stale for good. */
const retryFailedQueries = () =>
  [...apolloClient.getObservableQueries('active')]
    .filter((query) => query.getCurrentResult().error && readsAnyOf(query.query, MONEY_FIELDS))
    .map((query) => query.refetch());

async function refetch(): Promise<void> {
  const retries = retryFailedQueries();
  const refetching = apolloClient.refetchQueries({ updateCache: (cache) => evictFields(cache, MONEY_FIELDS) });
  // The whole fails with its first query; the next round must wait for the last.
  await Promise.allSettled([refetching, ...refetching.results, ...retries]);
  await refetching.catch((error: unknown) =>
    Logger.warn(error, {}, { squad: Squad.FX_AND_DEPOSITS, journey: Journey.DEPOSIT_BALANCE }),
  );
}

let lastRound = Promise.resolve();
let waitingRound: Promise<void> | undefined;

function startRound(): Promise<void> {
  waitingRound ??= lastRound.then(() => {
    waitingRound = undefined;
    return refetch();
  });
  lastRound = waitingRound;
  return waitingRound;
}

/**
 * Reads again the fields marked `@changesWithMoney`: those on screen at once and in place, the rest when they are
 * next used. An answer already on its way may be older than the movement, so one more round follows it, which calls
 * that come meanwhile share. Never rejects.
 */
export function refetchActivitiesAndBalances(): Promise<void> {
  afterOlderAnswers(MONEY_FIELDS, startRound);
  return startRound();
}

const BURST = 100;
let burst: Promise<void> | undefined;

/** For the bank's events: one movement sends several of them at once, and one reading answers them all. */
export function refetchAfterEvents(): Promise<void> {
  burst ??= new Promise((resolve) => setTimeout(resolve, BURST)).then(() => {
    burst = undefined;
    return refetchActivitiesAndBalances();
  });
  return burst;
}
