import { apolloClient } from '#/core/graphql/apolloClient';
import { getFrequentUsersInput } from '#/domain/payments/payees/model/contacts';
import { GetFrequentContactsWithFilterDocument, GetPayeesDocument } from '#/domain/payments/payees/payees.generated';
import { GetFpsPaymentRulesDocument, GetPaymentRulesDocument } from '#/domain/payments/rules/paymentRules.generated';

/** The screen asks again for what has failed here. */
export function prefetchTransferHub() {
  void Promise.allSettled([
    apolloClient.query({ query: GetPayeesDocument }),
    apolloClient.query({
      query: GetFrequentContactsWithFilterDocument,
      variables: { input: getFrequentUsersInput({ isRequestMoneyFlow: false }) },
      fetchPolicy: 'network-only',
    }),
    apolloClient.query({ query: GetPaymentRulesDocument }),
    apolloClient.query({ query: GetFpsPaymentRulesDocument }),
  ]);
}
