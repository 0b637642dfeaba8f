/*
 * Fetches a quote for each plan at once and keeps track of the chosen one. A new request object
 * starts a run, and its answer is stored together with that request, so loading is simply a
 * mismatch between the two. A failed quote becomes an entry with an error, so one failure doesn't
 * lose the rest.
 */
import { useEffect, useState } from 'react';
import { apolloClient } from '#/core/graphql/apolloClient';
import type { BancassuranceQuoteInput } from '#/core/graphql/schema.generated';
import { BancassuranceQuoteDocument, type BancassuranceQuoteQuery } from '#/domain/insurance/insurance.generated';
import { type Plan, toPlan } from '#/domain/insurance/insuranceConstants';

export type QuoteListEntry = { bancassuranceQuoteData?: BancassuranceQuoteQuery; bancassuranceQuoteError?: unknown };

export const planOfEntry = (entry: QuoteListEntry) => toPlan(entry.bancassuranceQuoteData?.bancassuranceQuote.planId);

// Through the client: a lazy query would abort each run but the last.
const fetchQuote = (input: BancassuranceQuoteInput): Promise<QuoteListEntry> =>
  apolloClient.query({ query: BancassuranceQuoteDocument, variables: { input }, fetchPolicy: 'network-only' }).then(
    ({ data }) => ({ bancassuranceQuoteData: data }),
    (error: unknown) => ({ bancassuranceQuoteError: error }),
  );

/** `plans` has to be the same list from one render to the next. */
export function useSelectInsuranceQuote({ plans }: { plans: readonly BancassuranceQuoteInput[] }) {
  const [request, setRequest] = useState({ plans });
  const [answer, setAnswer] = useState<{ request: object; quoteList: QuoteListEntry[] }>();
  const [chosen, setChosen] = useState<QuoteListEntry>({});
  // Setting state during render makes React render again at once; a fresh list each time would
  // never settle.
  if (request.plans !== plans) setRequest({ plans });

  useEffect(() => {
    // Cleared on cleanup, so a late answer can't overwrite a newer run.
    let isCurrent = true;
    void Promise.all(request.plans.map(fetchQuote)).then((quoteList) => {
      if (isCurrent) setAnswer({ request, quoteList });
    });
    return () => {
      isCurrent = false;
    };
  }, [request]);

  const quoteList = answer?.quoteList ?? [];
  const findEntry = (planId: Plan | undefined) => planId && quoteList.find((entry) => planOfEntry(entry) === planId);

  // The choice is looked up again by plan, so it picks up a refreshed quote; if that plan failed
  // this time, the earlier entry stays.
  return {
    quoteList,
    selectedQuote: findEntry(planOfEntry(chosen)) ?? chosen,
    setSelectedQuote: (planId: Plan) => setChosen(findEntry(planId) ?? chosen),
    loading: answer?.request !== request,
    quoteListHasErrors: quoteList.length > 0 && quoteList.every((entry) => entry.bancassuranceQuoteError),
    // A new object with the same plans is enough to run the effect again.
    refetch: () => setRequest({ plans }),
  };
}
