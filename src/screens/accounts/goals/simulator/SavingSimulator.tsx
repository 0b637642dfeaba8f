/*
 * Collects a saving plan: an amount, how often it is paid and for how many months. The caller owns
 * the draft, and each edit sends back a whole new one. Only a draft with a usable amount becomes a
 * plan, which enables the main button and replaces the hints with a computed summary.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { HeadlineAmountInput } from '#/components/amount/HeadlineAmountInput';
import { useHongKongToday } from '#/components/dates/useHongKongToday';
import { amountWithCurrency } from '#/components/numbers/money';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Spacings } from '#/designKit/theme/Spacings';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { dayAfter } from '../target/months';
import { DurationSlider } from './DurationSlider';
import { FrequencyInput } from './FrequencyInput';
import { SimulatorHints } from './SimulatorHints';
import { SimulatorSummaryCard } from './SimulatorSummaryCard';
import type { SavingSimulatorParams } from './simulate';

/** What has been entered so far. */
export type PlanDraft = Omit<SavingSimulatorParams, 'amount'> & { amount?: number };

/** Ten years of daily payments then stay below the largest target. */
const LARGEST_PAYMENT = 250_000;

type Props = {
  draft: PlanDraft;
  /**
   * Called with unfinished drafts too, including an amount that is out of range.
   */
  onChange: (draft: PlanDraft) => void;
  onPlan: (plan: SavingSimulatorParams) => void;
  /** Goes on without a saving rule. */
  onSkip?: () => void;
};

export function SavingSimulator({ draft, onChange, onPlan, onSkip }: Props) {
  const t = useTranslation();
  // The summary assumes a first payment on the day after today in Hong Kong.
  const tomorrow = dayAfter(useHongKongToday());
  const { amount, frequency, months } = draft;
  // An empty field is incomplete, not wrong, so it shows no error. 0 and 250,001 are wrong,
  // 250,000 is still allowed.
  const isAmountWrong = amount !== undefined && (amount <= 0 || amount > LARGEST_PAYMENT);
  // `undefined` unless the amount is usable; the button and the summary both depend on that.
  const plan = amount && !isAmountWrong ? { amount, frequency, months } : undefined;
  const largest = amountWithCurrency(LARGEST_PAYMENT, CurrencyCode.HKD);

  // Without `onSkip` there is no skip button.
  return (
    <UserInputTemplate
      title={t('accounts.savingSimulator.heading')}
      keyboardShouldPersistTaps="handled"
      primaryBtn={{
        label: t('accounts.savingSimulator.usePlan'),
        isDisabled: !plan,
        // The check narrows the type for `onPlan`; without a plan the button is disabled anyway.
        onPress: () => plan && onPlan(plan),
      }}
      tertiaryBtn={onSkip && { label: t('accounts.savingSimulator.skip'), onPress: onSkip }}
    >
      <View style={styles.fields}>
        <View style={styles.amount}>
          <HeadlineAmountInput
            label={t('accounts.savingSimulator.amount')}
            currency={CurrencyCode.HKD}
            value={amount}
            onChange={(entered) => onChange({ ...draft, amount: entered })}
            errorMessage={isAmountWrong ? t('accounts.savingSimulator.amount.range', { largest }) : undefined}
          />
        </View>
        <FrequencyInput
          frequency={frequency}
          onFrequencyChange={(chosen) => onChange({ ...draft, frequency: chosen })}
        />
        <DurationSlider months={months} onChange={(chosen) => onChange({ ...draft, months: chosen })} />
        {plan ? <SimulatorSummaryCard plan={plan} start={tomorrow} /> : <SimulatorHints />}
      </View>
    </UserInputTemplate>
  );
}

const styles = StyleSheet.create({ fields: { gap: Spacings.M }, amount: { marginHorizontal: Spacings.L } });
