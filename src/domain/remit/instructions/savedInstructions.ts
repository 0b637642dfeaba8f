/*
 * Reads the saved instructions for overseas and mainland transfers, and brings both kinds into one
 * shape for display. The two lists come from separate queries and keep their own state, so one can
 * fail while the other shows. `__typename` tells the kinds apart, both when an instruction is
 * described and when its detail page is opened.
 */
import { formatPayeeAddress } from '#/components/phoneNumberInput/formatPhoneNumber';
import { ScheduledRemitStatus } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { getRecipientName } from '../getRecipientName';
import {
  type MainlandInstructionFragment,
  type ScheduledRemitFragment,
  useCrossBorderInstructionsQuery,
  useSearchScheduledRemitTransferQuery,
} from './instructions.generated';

export type SavedInstruction = ScheduledRemitFragment | MainlandInstructionFragment;

/**
 * Apollo caches results by their variables, so code that reads or updates this list in the cache
 * needs equal ones.
 */
export const ALL_INSTRUCTIONS = { input: {} };

/**
 * Cached entries show at once while the server is asked. After that first request the cache comes
 * first, so a cache update doesn't set off another one.
 */
const AFRESH = { fetchPolicy: 'cache-and-network', nextFetchPolicy: 'cache-first' } as const;

/** What is sent abroad by itself. The bank keeps the two kinds apart. */
export function useInstructionLists() {
  const overseas = useQueryState(
    useSearchScheduledRemitTransferQuery({ ...AFRESH, variables: ALL_INSTRUCTIONS }),
    (data) => data.internationalScheduledRemits,
  );
  const mainland = useQueryState(useCrossBorderInstructionsQuery(AFRESH), (data) => data.crossBorderInstructions);
  return { overseas, mainland };
}

/** What lists and details show of either kind. The amount is the one that stays fixed. */
export function describeInstruction(instruction: SavedInstruction) {
  const { startDate, recurringDetails } = instruction.schedulingDetails;
  // The spread comes first so that the named fields below and in both returns win over fields of
  // the same name.
  const common = {
    ...instruction,
    schedule: { ...recurringDetails, startDate },
    isActive: instruction.status === ScheduledRemitStatus.Active,
  };
  // A mainland schedule is marked with `keepsMonthEnd`, and its amount and currency are taken over
  // directly.
  if (instruction.__typename === 'CrossBorderInstruction')
    return {
      ...common,
      schedule: { ...common.schedule, keepsMonthEnd: true },
      name: instruction.payeeName,
      address: formatPayeeAddress(instruction.payeeAddress),
      amount: instruction.amount,
      currency: instruction.currency,
    };
  const { recipient, sourceAmount, targetAmount, sourceCurrency, targetCurrency } = instruction;
  // A `sourceAmount` of null means that the recipient's amount is fixed. With a `targetAmount` of
  // 500 and GBP as target currency, this shows 500 GBP, so amount and currency have to switch
  // together.
  return {
    ...common,
    name: getRecipientName(recipient),
    address: recipient.accountSummary,
    amount: sourceAmount ?? targetAmount,
    currency: sourceAmount === null ? targetCurrency : sourceCurrency,
  };
}

/**
 * The mainland detail is a route of its own, while the overseas one is a page inside the remit
 * stack.
 */
export function openInstruction({ __typename, id: instructionId }: SavedInstruction): void {
  if (__typename === 'CrossBorderInstruction')
    NavigationService.navigateWithParams(Routes.CrossBorderInstructionDetail, { instructionId });
  else
    NavigationService.navigateWithParams(Routes.RemitStack, {
      screen: 'RemitInstructionDetail',
      params: { instructionId },
    });
}
