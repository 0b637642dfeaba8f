import { apolloClient } from '#/core/graphql/apolloClient';
import { GetMainCardDocument } from '#/domain/cards/cards.generated';
import { prefetchNotices } from '#/domain/cards/notices/prefetchNotices';

/** The screen asks again if this fails. */
export function prefetchCardHub() {
  apolloClient.query({ query: GetMainCardDocument }).catch(() => undefined);
  prefetchNotices();
}
