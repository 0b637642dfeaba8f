import { apolloClient } from '#/core/graphql/apolloClient';
import { Logger } from '#/core/log/Logger';
import { FX_LOG_TAGS } from '#/domain/fx/fxLogTags';
import { FxPriceAlertsDocument } from './priceAlerts.generated';

/** Leaves the list as it is when it fails. */
export const readPriceAlerts = () =>
  apolloClient
    .query({ query: FxPriceAlertsDocument, fetchPolicy: 'network-only' })
    .catch((error: unknown) => Logger.warn(error, {}, FX_LOG_TAGS));
