import '../texts';
import { inHkd } from '#/components/numbers/inHkd';
import { RecurringRepaymentFrequency } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { isInstantPayment } from '#/domain/credit/repayment/conditions';
import { isLateRepayment } from '#/domain/credit/repayment/isLateRepayment';
import { RecurringRepaymentOptions } from '#/domain/credit/repayment/RecurringRepaymentOptions';
import type { RepaymentRuleFragment } from '#/domain/credit/repayment/repayment.generated';
import { FrequencyDrawer } from '#/domain/payments/rules/FrequencyDrawer';
import { RepaymentInsightsBox } from '../form/RepaymentInsightsBox';
import type { RepaymentForm } from '../form/useRepaymentForm';
import { AmountHint, FrequencyHint, getFirstDate } from './hints';
import { RecurringRepaymentDrawer } from './RecurringRepaymentDrawer';

const FREQUENCIES = [RecurringRepaymentFrequency.Monthly, RecurringRepaymentFrequency.Once];

type Props = {
  form: RepaymentForm;
  isDuplicated: boolean;
  canStartNow?: boolean;
  /** The one that is being changed. */
  rule?: RepaymentRuleFragment;
};

/** How often and when, with what there is to say about the choices. */
export function ScheduleFields({ form, isDuplicated, canStartNow, rule }: Props) {
  const t = useTranslation();
  const { whenCondition, frequency, account } = form;
  const { date } = whenCondition;
  const isAfterDueDate =
    whenCondition.type !== RecurringRepaymentOptions.PAYMENT_DUE_DATE &&
    isLateRepayment(account, { frequency, date, firstDate: getFirstDate(whenCondition, rule) });
  const hasOtherRules = form.activeRules.some(({ id }) => id !== rule?.id);
  const pastDue = account.balances.pastDueBalance.amount;

  return (
    <>
      <RecurringRepaymentDrawer
        isAmount={false}
        whenCondition={whenCondition}
        paymentDueDate={account.nextPaymentDueDate}
        canStartNow={canStartNow}
        onChange={form.onUpdateWhen}
      />
      <FrequencyDrawer
        frequencies={FREQUENCIES}
        selectedFrequency={form.frequency}
        onChangeFrequency={form.onUpdateFrequency}
      />
      <FrequencyHint {...form} rule={rule} />
      {!isDuplicated && <AmountHint form={form} />}
      <RepaymentInsightsBox
        infoItems={[
          { isVisible: isDuplicated, description: t('lending.credit.rule.duplicate') },
          {
            isVisible: form.isBelowMinimum && !hasOtherRules,
            description: t('lending.credit.repay.belowMinimum', { amount: inHkd(form.figures.minimumPayment) }),
          },
          { isVisible: isAfterDueDate, description: t('lending.credit.rule.afterDueDate') },
          {
            isVisible: pastDue > 0 && !isInstantPayment(whenCondition),
            description: t('lending.credit.rule.overdueNow', { amount: inHkd(pastDue) }),
          },
        ]}
      />
    </>
  );
}
