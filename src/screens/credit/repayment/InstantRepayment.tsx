import './texts';
import { Decimal } from 'decimal.js';
import { inHkd } from '#/components/numbers/inHkd';
import { RecurringRepaymentFrequency } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import type { navigateToFundsPull } from '#/domain/credit/navigation/repaymentNavigation';
import { whenNow } from '#/domain/credit/repayment/conditions';
import { getPayOptions } from '#/domain/credit/repayment/repaymentFigures';
import { SourceAccountField, SpecificAmountField } from './form/fields';
import { RepaymentInsightsBox } from './form/RepaymentInsightsBox';
import { RepaymentPage } from './form/RepaymentPage';
import type { RepaymentForm } from './form/useRepaymentForm';
import { PayOptionItem } from './PayOptionItem';
import { AmountHint } from './rules/hints';
import { TouchableGrid } from './TouchableGrid';

type Props = {
  form: RepaymentForm;
  isConfirming: boolean;
  onPullFunds: typeof navigateToFundsPull;
  onInstantRepayment: () => void;
  onMoveToSchedule?: () => void;
};

export function InstantRepayment({ form, isConfirming, onPullFunds, onInstantRepayment, onMoveToSchedule }: Props) {
  const t = useTranslation();
  const { amountCondition, figures, fromAccount } = form;
  const { count } = amountCondition;
  const shortfall = Decimal.sub(count, form.fromBalance).toNumber();
  const pastDue = form.account.balances.pastDueBalance.amount;
  const surplus = Decimal.sub(count, figures.outstandingBalance).toNumber();

  return (
    <RepaymentPage
      title={t('lending.credit.repay.title')}
      leftComponent={BackButtonProps}
      primaryBtn={{
        label: t('lending.credit.repay.now'),
        isDisabled: count === 0 || shortfall > 0,
        isLoading: isConfirming,
        onPress: onInstantRepayment,
      }}
      tertiaryBtn={
        onMoveToSchedule && {
          label: t('lending.credit.repay.schedule'),
          isDisabled: count === 0,
          onPress: onMoveToSchedule,
        }
      }
    >
      <SourceAccountField form={form} />
      <TouchableGrid role="radiogroup" aria-label={t('lending.credit.repay.amount')}>
        {getPayOptions(form.account).map((option) => (
          <PayOptionItem
            key={option}
            option={option}
            figures={figures}
            isSelected={option === amountCondition.type}
            onPress={() => option !== amountCondition.type && form.onUpdateOption(option)}
          />
        ))}
      </TouchableGrid>
      <SpecificAmountField form={form} />
      <RepaymentInsightsBox
        infoItems={[
          {
            isVisible: shortfall > 0,
            title: t('lending.credit.repay.short.title', { amount: inHkd(shortfall) }),
            description: t('lending.credit.repay.short.description'),
            button: {
              label: t('lending.credit.repay.addMoney'),
              onPress: () => fromAccount && onPullFunds(shortfall, fromAccount),
            },
          },
          {
            isVisible: pastDue > 0 && !(count > 0 && count < pastDue),
            description: t('lending.credit.repay.partOverdue', { amount: inHkd(pastDue) }),
          },
          {
            isVisible: count > 0 && count < pastDue,
            description: t('lending.credit.repay.belowOverdue', { amount: inHkd(pastDue) }),
          },
          {
            isVisible: form.isBelowMinimum,
            description: t('lending.credit.repay.belowMinimum', { amount: inHkd(figures.minimumPayment) }),
          },
          {
            isVisible: surplus > 0 && shortfall <= 0,
            description: t('lending.credit.repay.surplus', { amount: inHkd(surplus) }),
          },
        ]}
      />
      <AmountHint form={form} whenCondition={whenNow(t)} frequency={RecurringRepaymentFrequency.Once} />
      {form.activeRules.length > 0 && (
        <Text type="Label2LightGrey700" px="XS">
          {t('lending.credit.repay.hasRules')}
        </Text>
      )}
    </RepaymentPage>
  );
}
