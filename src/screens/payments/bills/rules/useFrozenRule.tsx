import { Frequency } from '#/screens/payments/rules/Frequency';
import { FrozenRuleNote } from '#/screens/payments/rules/manage/FrozenRuleNote';
import { useIsDomesticPaymentRuleFrozen } from '#/screens/payments/rules/manage/useIsDomesticPaymentRuleFrozen';
import { getBillPaymentDateToTransfer, getBillPaymentFrequency, type ScheduledBill } from './billRuleSchedule';

export function useFrozenRule({ rule }: { rule: ScheduledBill }) {
  const { isFrozen } = useIsDomesticPaymentRuleFrozen({ dateToTransfer: getBillPaymentDateToTransfer(rule) });
  const isRecurring = getBillPaymentFrequency(rule) !== Frequency.ONCE;
  return {
    isFrozen,
    isRecurringRuleFrozen: isFrozen && isRecurring,
    isScheduledRuleFrozen: isFrozen && !isRecurring,
    insightsBox: isFrozen && <FrozenRuleNote isRecurring={isRecurring} />,
  };
}
