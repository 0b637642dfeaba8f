import '#/domain/credit/repayment/texts';
import './texts';
import { inHkd } from '#/components/numbers/inHkd';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useTranslation } from '#/core/texts/useTranslation';
import { Card } from '#/designKit/card/Card';
import { Text } from '#/designKit/text/Text';
import type { AmountCondition } from '#/domain/credit/repayment/RecurringRepaymentOptions';
import { SourceAccountField } from './form/fields';
import { RepaymentPage } from './form/RepaymentPage';
import type { RepaymentForm } from './form/useRepaymentForm';
import { getRecurringRepaymentMutationInput, toCompleteDraft } from './repaymentOrder';
import { ScheduleFields } from './rules/ScheduleFields';
import { useRecurringRepaymentsValidation } from './useRecurringRepaymentsValidation';

type Props = {
  form: RepaymentForm;
  isConfirming: boolean;
  isCovered: boolean;
  onBack: () => void;
  onScheduleRepayment: () => void;
};

export function ScheduleRepayment({ form, isConfirming, isCovered, onBack, onScheduleRepayment }: Props) {
  const t = useTranslation();
  const draft = toCompleteDraft(form);
  const { isDuplicated } = useRecurringRepaymentsValidation(
    form.activeRules,
    draft && getRecurringRepaymentMutationInput(draft),
    true,
  );
  useBackHandler({ backHandler: onBack, isDisabled: isConfirming || isCovered });

  return (
    <RepaymentPage
      title={t('lending.credit.repay.schedule')}
      leftComponent={{ icon: 'chevronBack', onPress: onBack }}
      primaryBtn={{
        label: t('lending.credit.repay.review'),
        isDisabled: isDuplicated,
        isLoading: isConfirming,
        onPress: onScheduleRepayment,
      }}
    >
      <SourceAccountField form={form} />
      <ScheduleRepaymentAmountInfo amountCondition={form.amountCondition} />
      <ScheduleFields form={form} isDuplicated={isDuplicated} />
    </RepaymentPage>
  );
}

function ScheduleRepaymentAmountInfo({ amountCondition: { type, count } }: { amountCondition: AmountCondition }) {
  const t = useTranslation();
  const value = {
    STATEMENT_BALANCE: t('lending.creditAccount.statementBalance'),
    MINIMUM_PAYMENT: t('lending.statement.minimumPayment.label'),
    OUTSTANDING_BALANCE: t('lending.credit.outstandingBalance'),
    A_SPECIFIC_AMOUNT: inHkd(count),
    CURRENT_AMOUNT_DUE: undefined,
  }[type];

  return (
    <Card disableShadow px="M" py="SM">
      <Text type="Label2LightGrey700">{t('lending.credit.repay.amount')}</Text>
      <Text type="Label1BoldBlack">{value}</Text>
    </Card>
  );
}
