import '#/domain/orders/texts';
import { apolloClient } from '#/core/graphql/apolloClient';
import type { ZephyrMembershipInput } from '#/core/graphql/schema.generated';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { done, type Submission } from '#/core/submission/Submission';
import {
  CreateZephyrMembershipDocument,
  GetZephyrMembershipIdV2Document,
  UpdateZephyrMembershipDocument,
  ValidateZephyrMembershipDocument,
} from '#/domain/rewards/zephyr/membership.generated';

export const ZephyrInputType = { ADD: 'add', EDIT: 'edit' } as const;
export type ZephyrInputType = (typeof ZephyrInputType)[keyof typeof ZephyrInputType];

export async function validateZephyrMembership(input: ZephyrMembershipInput) {
  const { data } = await apolloClient.mutate({ mutation: ValidateZephyrMembershipDocument, variables: { input } });
  const { errorCode, status } = data?.validateZephyrMembership ?? {};
  return { errorCode: errorCode ?? undefined, status: status ?? undefined };
}

/** Whoever asks afterwards finds the membership. A failed reading takes nothing back: it is linked. */
const readMembershipId = () =>
  apolloClient
    .query({ query: GetZephyrMembershipIdV2Document, fetchPolicy: 'network-only' })
    .catch((error: unknown) =>
      Logger.error(error, {}, { squad: Squad.CARDS, journey: Journey.ZEPHYR_ACCOUNT_ADD_EDIT }),
    );

export async function createZephyrMembership(input: ZephyrMembershipInput, requestId: string) {
  const { data } = await apolloClient.mutate({
    mutation: CreateZephyrMembershipDocument,
    variables: { input },
    context: { requestId },
  });
  if (data) await readMembershipId();
  return data?.createZephyrMembership.createdAt ?? undefined;
}

export async function updateZephyrMembership(input: ZephyrMembershipInput, requestId: string) {
  const { data } = await apolloClient.mutate({
    mutation: UpdateZephyrMembershipDocument,
    variables: { input },
    context: { requestId },
  });
  return data?.updateZephyrMembership.createdAt ?? undefined;
}

type SavedMembership = ZephyrMembershipInput & { inputType: ZephyrInputType };

/** Links a membership, or changes the linked one. */
export const saveZephyrMembership: Submission<SavedMembership, string> = {
  name: 'SaveZephyrMembership',
  title: 'order.membership',
  tellsApart: { inputType: true, membershipNumber: true, familyName: true, givenName: true },
  changes: () => 'zephyrMembership',
  async send({ inputType, ...input }, requestId) {
    const save = inputType === ZephyrInputType.EDIT ? updateZephyrMembership : createZephyrMembership;
    const createdAt = await save(input, requestId);
    return createdAt ? done(createdAt) : null;
  },
};
