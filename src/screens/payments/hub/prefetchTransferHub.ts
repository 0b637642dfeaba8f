/*
 * Requests payees, frequent contacts, payment rules and remittance instructions ahead of the
 * transfer hub. Nothing is awaited or returned, so the caller carries on at once and learns
 * nothing of the results.
 */
import { apolloClient } from '#/core/graphql/apolloClient';
import { prefetch } from '#/core/graphql/prefetch';
import { getFrequentUsersInput } from '#/domain/payments/payees/model/contacts';
import { GetFrequentContactsWithFilterDocument, GetPayeesDocument } from '#/domain/payments/payees/payees.generated';
import { GetFpsPaymentRulesDocument, GetPaymentRulesDocument } from '#/domain/payments/rules/paymentRules.generated';
import {
  CrossBorderInstructionsDocument,
  SearchScheduledRemitTransferDocument,
} from '#/domain/remit/instructions/instructions.generated';
import { ALL_INSTRUCTIONS } from '#/domain/remit/instructions/savedInstructions';

export function prefetchTransferHub() {
  // This query goes straight to the client, so its failure has to be caught here; without the
  // catch, a failed request would surface as an unhandled promise rejection.
  apolloClient.query({ query: GetPayeesDocument }).catch(() => undefined);
  prefetch(
    {
      query: GetFrequentContactsWithFilterDocument,
      variables: { input: getFrequentUsersInput({ isRequestMoneyFlow: false }) },
    },
    { query: GetPaymentRulesDocument },
    { query: GetFpsPaymentRulesDocument },
    { query: SearchScheduledRemitTransferDocument, variables: ALL_INSTRUCTIONS },
    { query: CrossBorderInstructionsDocument },
  );
}
