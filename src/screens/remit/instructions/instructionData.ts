import type { Day } from '#/components/dates/hongKongTime';
import { apolloClient } from '#/core/graphql/apolloClient';
import { ScheduledRemitStatus } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { isRefusal } from '#/core/submission/isRefusal';
import { getRecipientName } from '../recipients/getRecipientName';
import { refreshLists } from '../refreshLists';
import { Expiration } from './Expiration';
import {
  CrossBorderInstructionsDocument,
  type MainlandInstructionFragment,
  type ScheduledRemitFragment,
  SearchScheduledRemitTransferDocument,
} from './instructions.generated';

export type SavedInstruction = ScheduledRemitFragment | MainlandInstructionFragment;

export const ALL_INSTRUCTIONS = { input: {} };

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

/** What lists and details show of either kind. The amount is the one that stays fixed. */
export function describeInstruction(instruction: SavedInstruction) {
  const { startDate, recurringDetails } = instruction.schedulingDetails;
  const common = {
    ...instruction,
    schedule: { ...recurringDetails, startDate },
    isActive: instruction.status === ScheduledRemitStatus.Active,
  };
  if (instruction.__typename === 'CrossBorderInstruction')
    return {
      ...common,
      schedule: { ...common.schedule, keepsMonthEnd: true },
      name: instruction.payeeName,
      address: instruction.payeeAddress,
      amount: instruction.amount,
      currency: instruction.currency,
    };
  const { recipient, sourceAmount, targetAmount, sourceCurrency, targetCurrency } = instruction;
  return {
    ...common,
    name: getRecipientName(recipient),
    address: recipient.accountSummary,
    amount: sourceAmount ?? targetAmount,
    currency: sourceAmount === null ? targetCurrency : sourceCurrency,
  };
}

export function openInstruction({ __typename, id: instructionId }: SavedInstruction): void {
  if (__typename === 'CrossBorderInstruction')
    NavigationService.navigateWithParams(Routes.CrossBorderInstructionDetail, { instructionId });
  else
    NavigationService.navigateWithParams(Routes.RemitStack, {
      screen: 'RemitInstructionDetail',
      params: { instructionId },
    });
}
