/*
 * Describes how an order to open a shared account is sent, recognised and looked up again. The
 * request id ties these together: it goes out with the mutation and later identifies the opened
 * account in the list.
 */
import '#/domain/orders/texts';
import { apolloClient } from '#/core/graphql/apolloClient';
import type { OpenSharedAccountInput } from '#/core/graphql/schema.generated';
import type { Submission } from '#/core/submission/Submission';
import { done } from '#/core/submission/Submission';
import { asTyped } from '#/core/submission/tellApart';
import { readSharedAccounts, refreshSharedAccounts } from '../model/useSharedAccounts';
import type { SharedAccountFragment } from '../sharedAccounts.generated';
import { OpenSharedAccountDocument } from '../sharedAccounts.generated';

/**
 * Invitees are compared by phone number alone, sorted so that the same people picked in another
 * order give the same list. The sort touches only the new array made by map.
 */
export const openSharedAccount: Submission<Omit<OpenSharedAccountInput, 'requestId'>, SharedAccountFragment> = {
  name: 'OpenSharedAccount',
  title: 'order.sharedAccount',
  tellsApart: {
    name: asTyped,
    backgroundPattern: false,
    // Whoever is invited can use the money.
    invitees: (invitees) => invitees.map(({ phoneNumber }) => phoneNumber.countryCode + phoneNumber.number).sort(),
  },

  async send(order, requestId) {
    const { data } = await apolloClient.mutate({
      mutation: OpenSharedAccountDocument,
      variables: { input: { ...order, requestId } },
      context: { requestId },
    });
    // Without an account in the answer the result is empty rather than done.
    return data?.openSharedAccount && done(data.openSharedAccount);
  },

  async find({ requestId }) {
    const { data } = await readSharedAccounts();
    // Matching on the request id, not the name, keeps apart two accounts that are called the same.
    const opened = data?.customer.sharedAccounts?.find((account) => account.requestId === requestId);
    return opened && done(opened);
  },

  refresh: refreshSharedAccounts,
};
