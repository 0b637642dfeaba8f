import type { Day } from '#/components/dates/hongKongTime';
import { apolloClient } from '#/core/graphql/apolloClient';
import { ScheduledRemitStatus } from '#/core/graphql/schema.generated';
import { isRefusal } from '#/core/submission/isRefusal';
import {
  CrossBorderInstructionsDocument,
  SearchScheduledRemitTransferDocument,
} from '#/domain/remit/instructions/instructions.generated';
import { ALL_INSTRUCTIONS, type SavedInstruction } from '#/domain/remit/instructions/savedInstructions';
import { refreshLists } from '../refreshLists';
import { Expiration } from './Expiration';

export const refetchInstructions = () =>
  refreshLists([
    apolloClient.query({
      query: SearchScheduledRemitTransferDocument,
      variables: ALL_INSTRUCTIONS,
      fetchPolicy: 'network-only',
    }),
    apolloClient.query({ query: CrossBorderInstructionsDocument, fetchPolicy: 'network-only' }),
  ]);

/** After a lost answer the instruction itself tells whether it is cancelled. */
export async function cancelForSure(
  send: () => Promise<void>,
  read: () => Promise<Pick<SavedInstruction, 'status'> | undefined>,
): Promise<void> {
  try {
    await send();
  } catch (error) {
    const instruction = isRefusal(error) ? undefined : await read().catch(() => undefined);
    if (instruction?.status !== ScheduledRemitStatus.Cancelled) throw error;
  }
}

/** One with both an end date and a count is shown as ending on its date. */
export function getExpiryType({
  endDate,
  totalCount,
}: {
  endDate?: Day | null;
  totalCount?: number | null;
}): Expiration {
  if (endDate) return Expiration.EXPIRE_ON_DATE;
  return totalCount ? Expiration.EXPIRE_ON_EXECUTIONS : Expiration.NEVER_EXPIRES;
}
