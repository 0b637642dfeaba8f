import { PaymentRuleType } from '#/core/graphql/schema.generated';
import { combineQueries } from '#/core/graphql/useQueryState';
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

/** As `usePaymentRules`, with what is sent abroad: whoever looks for a transfer to stop may not know where it goes. */
export function usePlannedTransfers() {
  const { transfers, directDebits, ...payments } = usePaymentRules();
  const { overseas, mainland } = useInstructionLists();
  const abroad = overseas.data && mainland.data && [...overseas.data, ...mainland.data];
  return {
    ...combineQueries(payments, overseas, mainland),
    transfers:
      transfers &&
      abroad &&
      [...transfers, ...abroad.filter(({ nextInstanceDate }) => nextInstanceDate).map(toRule)].sort((a, b) =>
        nextDayOf(a).localeCompare(nextDayOf(b)),
      ),
    directDebits,
  };
}
