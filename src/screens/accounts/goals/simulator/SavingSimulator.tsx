import './texts';
import { StyleSheet, View } from 'react-native';
import { useHongKongToday } from '#/components/dates/useHongKongToday';
import { KRVNumericInput } from '#/components/krvNumericInput/KRVNumericInput';
import { amountWithCurrency } from '#/components/numbers/money';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Spacings } from '#/designKit/theme/Spacings';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { dayAfter } from '../target/months';
import { LARGEST_SAVING, MAX_GOAL_MONTHS } from '../target/TargetFields';
import { FrequencyInput } from './FrequencyInput';
import { SimulatorHintCard } from './SimulatorHintCard';
import { SimulatorSummaryCard } from './SimulatorSummaryCard';
import type { SavingSimulatorParams } from './simulate';

/** What has been entered so far. */
export type PlanDraft = Partial<SavingSimulatorParams> & Pick<SavingSimulatorParams, 'frequency'>;

/** Ten years of daily payments then stay below the largest target. */
const LARGEST_PAYMENT = 250_000;

type Props = {
  draft: PlanDraft;
  onChange: (draft: PlanDraft) => void;
  onPlan: (plan: SavingSimulatorParams) => void;
  /** Goes on without a saving rule. */
  onSkip?: () => void;
};

export function SavingSimulator({ draft, onChange, onPlan, onSkip }: Props) {
  const t = useTranslation();
  const tomorrow = dayAfter(useHongKongToday());
  const { amount, frequency, months } = draft;
  const isAmountWrong = amount !== undefined && (amount <= 0 || amount > LARGEST_PAYMENT);
  const areMonthsWrong = months !== undefined && (months < 1 || months > MAX_GOAL_MONTHS);
  const plan = amount && months && !isAmountWrong && !areMonthsWrong ? { amount, frequency, months } : undefined;
  const largest = amountWithCurrency(LARGEST_PAYMENT, CurrencyCode.HKD);

  return (
    <UserInputTemplate
      title={t('accounts.savingSimulator.heading')}
      keyboardShouldPersistTaps="handled"
      primaryBtn={{
        label: t('accounts.savingSimulator.usePlan'),
        isDisabled: !plan,
        onPress: () => plan && onPlan(plan),
      }}
      tertiaryBtn={onSkip && { label: t('accounts.savingSimulator.skip'), onPress: onSkip }}
    >
      <View style={styles.fields}>
        <View style={styles.row}>
          <KRVNumericInput
            title={t('accounts.savingSimulator.amount')}
            value={amount}
            unit={CurrencyCode.HKD}
            decimalPlace={2}
            maxValue={LARGEST_SAVING}
            onChangeNumber={(entered) => onChange({ ...draft, amount: entered })}
            errorMessage={isAmountWrong ? t('accounts.savingSimulator.amount.range', { largest }) : undefined}
          />
          <KRVNumericInput
            title={t('accounts.savingSimulator.months')}
            value={months}
            decimalPlace={0}
            maxValue={999}
            onChangeNumber={(entered) => onChange({ ...draft, months: entered })}
            errorMessage={
              areMonthsWrong ? t('accounts.savingSimulator.months.range', { most: MAX_GOAL_MONTHS }) : undefined
            }
          />
        </View>
        <FrequencyInput
          frequency={frequency}
          onFrequencyChange={(chosen) => onChange({ ...draft, frequency: chosen })}
        />
        {plan ? (
          <SimulatorSummaryCard plan={plan} start={tomorrow} />
        ) : (
          <SimulatorHintCard icon="goals" descriptionTS="accounts.savingSimulator.hint" />
        )}
      </View>
    </UserInputTemplate>
  );
}

const styles = StyleSheet.create({ fields: { gap: Spacings.M }, row: { gap: Spacings.XS } });
