import { ApolloClient, type ApolloLink } from '@apollo/client';
import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { GQLError } from '#/core/errors/GQLError';
import { activityPages } from './activityPages';
import { answerAfterSkip } from './answerAfterSkip';
import { apolloErrorHandler } from './apolloErrorHandler';
import { AnswerCache, endOfOlderRequests, isKnown } from './knownAnswers';
import { mergeRateHistories } from './mergeRateHistories';
import { introspectionQueryResultData } from './possibleTypes.generated';
import { asPull, heedPulls } from './readBeside';
import { GqlErrorCodes } from './schema.generated';

/** Keeps every signature of `send`; only its failures change. */
const withAppErrors = <Send extends (...options: never[]) => Promise<unknown>>(send: Send): Send =>
  new Proxy(send, {
    apply: (target, self, options) => Promise.resolve(Reflect.apply(target, self, options)).catch(apolloErrorHandler),
  });

/** What fails below a change's own field, such as a balance in its answer, fails once it is made: that refuses nothing. */
function tellRefusal(error: unknown): never {
  const isMade = CombinedGraphQLErrors.is(error) && error.errors.every(({ path = [] }) => path.length > 1);
  throw isMade ? new GQLError(GqlErrorCodes.UnknownError, { debugMessage: error.message }) : error;
}

/** A client whose `query` and `mutate`, and with them the mutation hooks, fail with the app's own errors. */
export function createClient(link: ApolloLink): ApolloClient {
  const { possibleTypes } = introspectionQueryResultData;
  const client = new ApolloClient({
    link,
    cache: new AnswerCache({
      // The bank may send a kind of activity that is newer than this version; it still has the common fields.
      possibleTypes: { ...possibleTypes, Activity: [...possibleTypes.Activity, 'Activity.*'], AnyRecord: ['.*'] },
      typePolicies: {
        // Two queries that read different fields of one record without an id must not push each other out.
        AnyRecord: { merge: true },
        // What these hold depends on the question or the record around them, so an id of theirs names nothing by itself.
        CorporateActionChoice: { keyFields: false },
        FoundingMerchant: { keyFields: false },
        MgmContent: { keyFields: false },
        MgmContentSection: { keyFields: false },
        MutualFundGroup: { keyFields: false },
        // It has one id in both languages.
        Notice: { keyFields: false },
        // Whoever joins one gets it anew, and each list shows that at once.
        EligibleCampaign: { keyFields: ['campaignId'] },
        ZephyrCampaign: { keyFields: ['campaignId'] },
        InvestmentZephyrCampaign: { keyFields: ['campaignId'] },
        // The investing hub reads these at each arrival. Without a key, the cache would keep each of those readings.
        InvestmentIpoItem: { keyFields: ['ipo', ['id']] },
        StockSectorHoldings: { keyFields: ['industrySector'] },
        StockHolding: { keyFields: ['ric'] },
        MutualFundHolding: { keyFields: ['isin'] },
        Customer: { fields: { activities: activityPages } },
        HistoricalFxRates: { fields: { rates: { merge: mergeRateHistories } } },
      },
    }),
    defaultOptions: { watchQuery: { notifyOnNetworkStatusChange: false } },
    devtools: { enabled: false },
  });
  const query = client.query.bind(client);
  // Whoever asks by code decides by the answer. One that may be older than the last change is no more than a picture.
  client.query = withAppErrors((options: Parameters<typeof query>[0]) => {
    const fetchPolicy = options.fetchPolicy ?? (isKnown(options) ? 'cache-first' : 'network-only');
    const ask = () => query({ ...options, fetchPolicy });
    // The client sends no question twice at a time, and so would take an answer that is older than the last change.
    const joinsOthers =
      (fetchPolicy === 'network-only' || fetchPolicy === 'no-cache') && options.context?.queryDeduplication !== false;
    const older = joinsOthers ? endOfOlderRequests(options) : undefined;
    return older ? older.then(ask) : ask();
  }) as typeof query;
  const mutate = client.mutate.bind(client);
  client.mutate = withAppErrors((options: Parameters<typeof mutate>[0]) =>
    mutate(options).catch(tellRefusal),
  ) as typeof mutate;
  const watchQuery = client.watchQuery.bind(client);
  client.watchQuery = ((options) => heedPulls(client, answerAfterSkip(watchQuery(options)))) as typeof watchQuery;
  client.refetchObservableQueries = () =>
    asPull(() =>
      Promise.all(
        [...client.getObservableQueries('active')]
          .filter(({ options }) => options.fetchPolicy !== 'cache-only')
          .map((shown) => shown.refetch()),
      ),
    );
  return client;
}
