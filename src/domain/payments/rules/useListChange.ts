import type { TypedDocumentNode } from '@apollo/client';
import { useId, useState } from 'react';
import { performTmxProfiling } from '#/core/deviceRisk/performTmxProfiling';
import { AppError, FrontendErrorCodes } from '#/core/errors/AppError';
import { apolloClient } from '#/core/graphql/apolloClient';
import { forget } from '#/core/graphql/changeList';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { useTypedDispatch } from '#/core/state/hooks';
import { isRefusal } from '#/core/submission/isRefusal';

type Change<List, Result> = {
  send(): Promise<Result | undefined>;
  /** For the log, when the answer holds no data. */
  failure: string;
  /** After a lost answer: the result, if the list shows that the change was made. */
  readBack?(list: List): Result | undefined;
  /** What is gone from every page once it is made, however late the list is read again. */
  deletes?: { __typename: string; id: string };
};

/** What an earlier go may have changed: the bank then refuses the next, be it from the same page opened anew. */
const unsettled = new Set<string>();

/** Profiles the device, sends a change and reads its list again. A list that cannot be read undoes nothing. */
export function useListChange<List>(query?: TypedDocumentNode<List, Record<string, never>>) {
  const dispatch = useTypedDispatch();
  const [isLoading, setIsLoading] = useState(false);
  const page = useId();

  const readList = async () =>
    query &&
    apolloClient.query({ query, fetchPolicy: 'network-only' }).then(
      ({ data }) => data,
      (error: unknown) => void Logger.warn(error, {}, { squad: Squad.PAYMENTS, journey: Journey.PAYMENT }),
    );

  async function make<Result>({ send, failure, readBack, deletes }: Change<List, Result>): Promise<Result> {
    await dispatch(performTmxProfiling());
    const [answer] = await Promise.allSettled([send()]);
    const result = answer.status === 'fulfilled' ? answer.value : undefined;
    if (result && deletes) {
      forget(apolloClient.cache, deletes);
      void readList();
      return result;
    }
    const list = await readList();
    if (result !== undefined) return result;

    const error =
      answer.status === 'rejected'
        ? answer.reason
        : new AppError(FrontendErrorCodes.MissingRequiredData, { debugMessage: failure });
    const subject = deletes?.id ?? page;
    if (!isRefusal(error)) unsettled.add(subject);
    const found = list && unsettled.has(subject) ? readBack?.(list) : undefined;
    if (found === undefined) throw error;
    if (deletes) forget(apolloClient.cache, deletes);
    return found;
  }

  function change<Result>(description: Change<List, Result>): Promise<Result> {
    setIsLoading(true);
    return make(description).finally(() => setIsLoading(false));
  }

  return { change, isLoading };
}

/** The `readBack` of a deletion. */
export const goneFrom = (records: readonly { id: string }[], id: string) =>
  records.some((record) => record.id === id) ? undefined : true;
