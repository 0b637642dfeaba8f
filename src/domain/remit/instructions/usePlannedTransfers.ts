import { joinLists } from '#/core/graphql/joinLists';
import { PaymentRuleType } from '#/core/graphql/schema.generated';
import { nextDayOf, usePaymentRules } from '#/domain/payments/rules/usePaymentRules';
import { describeInstruction, openInstruction, type SavedInstruction, useInstructionLists } from './savedInstructions';

function toRule(instruction: SavedInstruction) {
  const { id, name, address, amount, currency, fromAccount, schedule, nextInstanceDate } =
    describeInstruction(instruction);
  return {
    __typename: 'PaymentRuleResponse' as const,
    id,
    ruleType: PaymentRuleType.NormalPayment,
    frequency: schedule.frequency === 'ADHOC' ? undefined : schedule.frequency,
    amount,
    currency,
    fromAccount,
    startDate: schedule.startDate,
    nextTransactionDate: nextInstanceDate,
    toCustomerName: name,
    address,
    onItemPress: () => openInstruction(instruction),
  };
}

/**
 * As `usePaymentRules`, with what is sent abroad: whoever looks for a transfer to stop may not know where it goes. What
 * can't be read hides nothing else, and the list is then `isIncomplete`.
 */
export function usePlannedTransfers() {
  const { transfers, directDebits, ...payments } = usePaymentRules();
  const { overseas, mainland } = useInstructionLists();
  const { items, isSettled, ...status } = joinLists({ ...payments, data: transfers }, overseas, mainland);
  const planned = items.filter((item) => 'ruleType' in item || item.nextInstanceDate);
  return {
    ...status,
    transfers: isSettled
      ? planned
          .map((item) => ('ruleType' in item ? item : toRule(item)))
          .sort((a, b) => nextDayOf(a).localeCompare(nextDayOf(b)))
      : undefined,
    directDebits,
  };
}
