import { CustomerPersonalDetailsConfirmationSource as Source } from '#/core/graphql/schema.generated';

/** The bank's request that the customer confirm their details. It is open until `confirmedAt` is set. */
export type PersonalDetailsConfirmation = {
  id: string;
  source?: Source | null;
  confirmedAt?: string | null;
};

/** The latest open confirmation of each source. */
export function checkPersonalDetailsConfirmation(
  confirmations: readonly PersonalDetailsConfirmation[] | null | undefined,
) {
  const latestOpen = (source: Source) =>
    confirmations?.findLast((entry) => entry.source === source && !entry.confirmedAt) ?? null;

  return {
    dormancy: latestOpen(Source.Dormancy),
    retake: latestOpen(Source.Retake),
    addressCleansing: latestOpen(Source.AddressCleansing),
  };
}
