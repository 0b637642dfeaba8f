/*
 * Works out whether a planned bill can still be changed, judging by its next transfer date, and
 * supplies the note that explains it.
 */
import { useHongKongToday } from '#/components/dates/useHongKongToday';
import {
  getBillPaymentDateToTransfer,
  getBillPaymentFrequency,
  type ScheduledBill,
} from '#/domain/bills/rules/billRuleSchedule';
import { Frequency } from '#/domain/payments/rules/Frequency';
import { RuleNote } from '../../rules/RuleNote';
import { useIsDomesticPaymentRuleFrozen } from '../../rules/useIsDomesticPaymentRuleFrozen';

export function useFrozenRule({ rule }: { rule: ScheduledBill }) {
  const { isFrozen } = useIsDomesticPaymentRuleFrozen({
    dateToTransfer: getBillPaymentDateToTransfer(rule, useHongKongToday()),
  });
  // Splits the one frozen state in two. A frozen monthly rule sets `isRecurringRuleFrozen`, a
  // frozen one-off sets `isScheduledRuleFrozen`, and an unfrozen rule sets neither; its
  // `insightsBox` is then false, which React draws as nothing.
  const isRecurring = getBillPaymentFrequency(rule) !== Frequency.ONCE;
  return {
    isFrozen,
    isRecurringRuleFrozen: isFrozen && isRecurring,
    isScheduledRuleFrozen: isFrozen && !isRecurring,
    insightsBox: isFrozen && (
      <RuleNote reason={isRecurring ? 'recurringPayment.isFrozen' : 'scheduledPayment.isFrozen'} />
    ),
  };
}
