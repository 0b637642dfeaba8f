/*
 * Describes linking and creating a membership as two submissions for useSubmission. Each sends its
 * mutation and turns the answer into a verdict through asVerdict. They share find and refresh,
 * since both end in the same state: a linked membership.
 */
import '#/domain/orders/texts';
import { apolloClient } from '#/core/graphql/apolloClient';
import { done, type Submission } from '#/core/submission/Submission';
import {
  CreateLumenMembershipDocument,
  LinkedLumenMembershipDocument,
  LinkLumenMembershipDocument,
} from './lumenMembership.generated';

type Linked = { membershipId?: string | null };

/**
 * Counts as done only with a non-empty number. A missing membership, a null number or an empty one
 * all give null, so no success is reported without a number to show.
 */
const asVerdict = (membership: Linked | null | undefined) =>
  membership?.membershipId ? done({ membershipId: membership.membershipId }) : null;

/** After a lost answer, a membership that is linked by now tells that it went through. */
async function find() {
  // 'network-only' skips the cached answer, which could date from before the mutation.
  const { data } = await apolloClient.query({ query: LinkedLumenMembershipDocument, fetchPolicy: 'network-only' });
  return asVerdict(data?.linkedLumenMembership);
}

/**
 * Fetches again and, unlike 'no-cache', writes the result to the Apollo cache, where other queries
 * can pick it up.
 */
const refresh = () => apolloClient.query({ query: LinkedLumenMembershipDocument, fetchPolicy: 'network-only' });

export const linkLumenMembership: Submission<Record<string, never>, { membershipId: string }> = {
  name: 'LinkLumenMembership',
  title: 'order.membership',
  tellsApart: {},
  async send(_, requestId) {
    const { data } = await apolloClient.mutate({ mutation: LinkLumenMembershipDocument, context: { requestId } });
    return asVerdict(data?.linkLumenMembership);
  },
  find,
  refresh,
};

export const createLumenMembership: Submission<Record<string, never>, { membershipId: string }> = {
  name: 'CreateLumenMembership',
  title: 'order.membership',
  tellsApart: {},
  async send(_, requestId) {
    const { data } = await apolloClient.mutate({ mutation: CreateLumenMembershipDocument, context: { requestId } });
    return asVerdict(data?.createLumenMembership);
  },
  find,
  refresh,
};
