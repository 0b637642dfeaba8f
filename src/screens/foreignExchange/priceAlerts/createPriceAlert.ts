/*
 * Describes how a new price alert is sent, as a `Submission`. `send` runs the mutation under the
 * given request id and puts the created alert into the cached list, so the pages need not wait for
 * another read. `refresh` reads the whole list from the network, and a failure there leaves the
 * cached one in place.
 */
import '#/domain/orders/texts';
import { apolloClient } from '#/core/graphql/apolloClient';
import type { CreatePriceAlertInput } from '#/core/graphql/schema.generated';
import type { Submission } from '#/core/submission/Submission';
import { done } from '#/core/submission/Submission';
import { CreatePriceAlertDocument, FxPriceAlertsDocument, type PriceAlertFragment } from './priceAlerts.generated';
import { readPriceAlerts } from './readPriceAlerts';

export const createPriceAlert: Submission<CreatePriceAlertInput, PriceAlertFragment> = {
  name: 'CreatePriceAlert',
  title: 'order.priceAlert',
  tellsApart: {
    buyCurrency: true,
    sellCurrency: true,
    priceAlertType: true,
    expirationType: true,
    targetRate: true,
    referenceRate: true,
    targetPercentageChange: true,
    direction: true,
  },

  async send(input, requestId) {
    const { data } = await apolloClient.mutate({
      mutation: CreatePriceAlertDocument,
      variables: { input, requestId },
      context: { requestId },
      // Every page shows it at once, however late the list is read again.
      update(cache, { data: answer }) {
        if (!answer) return;
        const { createPriceAlert: created } = answer;
        // A list that was never read is left alone, or the new alert would pass for the whole
        // list. Filtering by id keeps the alert from appearing twice if it is already known.
        cache.updateQuery(
          { query: FxPriceAlertsDocument, overwrite: true },
          (known) =>
            known && { fxPriceAlerts: [created, ...known.fxPriceAlerts.filter(({ id }) => id !== created.id)] },
        );
      },
    });
    return data?.createPriceAlert && done(data.createPriceAlert);
  },

  refresh: readPriceAlerts,
};
