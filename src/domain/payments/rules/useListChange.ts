import type { TypedDocumentNode } from '@apollo/client';
import { useRef, useState } from 'react';
import { performTmxProfiling } from '#/core/deviceRisk/performTmxProfiling';
import { AppError, FrontendErrorCodes } from '#/core/errors/AppError';
import { apolloClient } from '#/core/graphql/apolloClient';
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

/** Profiles the device, sends a change and reads its list again. A list that cannot be read undoes nothing. */
export function useListChange<List>(query?: TypedDocumentNode<List, Record<string, never>>) {
  const dispatch = useTypedDispatch();
  const [isLoading, setIsLoading] = useState(false);
  /** An earlier go may have been carried out, and the bank then refuses the next. */
  const isUnsettled = useRef(false);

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
      apolloClient.cache.evict({ id: apolloClient.cache.identify(deletes) });
      void readList();
      return result;
    }
    const list = await readList();
    if (result !== undefined) return result;

    const error =
      answer.status === 'rejected'
        ? answer.reason
        : new AppError(FrontendErrorCodes.MissingRequiredData, { debugMessage: failure });
    if (!isRefusal(error)) isUnsettled.current = true;
    const found = list && isUnsettled.current ? readBack?.(list) : undefined;
    if (found === undefined) throw error;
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
