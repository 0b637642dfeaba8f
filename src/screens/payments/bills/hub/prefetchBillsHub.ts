import { apolloClient } from '#/core/graphql/apolloClient';
import { TopPaidMerchantsDocument } from '#/domain/bills/merchants/merchants.generated';
import { GetBillPayeesDocument } from '#/domain/bills/saved/billPayees.generated';

/** The screen asks again for what has failed here. */
export function prefetchBillsHub() {
  void Promise.allSettled([
    apolloClient.query({ query: GetBillPayeesDocument }),
    apolloClient.query({ query: TopPaidMerchantsDocument }),
  ]);
}
