/*
 * Shows the estimated cost of a loan, or a skeleton while there is none. `LoanEstimate` picks
 * between `Figures` and `Placeholder` inside one card, and speaks the monthly repayment through
 * `SpokenValue`. It fetches nothing: an undefined `estimate` is the signal for loading, so the
 * parent decides when old figures must disappear.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { amountWithCurrency } from '#/components/numbers/money';
import { floatToPercent, floatToPercentage } from '#/components/numbers/percentages';
import { SpokenValue } from '#/components/spokenValue/SpokenValue';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { LoadingCell } from './LoadingCell';
import type { GetCashLoanOnboardingEstimateQuery } from './loan.generated';

type Props = { estimate: GetCashLoanOnboardingEstimateQuery['cashLoanOnboardingEstimate'] | undefined };

export function LoanEstimate({ estimate }: Props) {
  const t = useTranslation();
  // Undefined without an estimate, which leaves `SpokenValue` below with nothing to say. That
  // element stays outside the choice between figures and skeleton, so it remains mounted and sees
  // its text change from nothing to, for instance, "Monthly repayment 889.33 HKD".
  const monthly = estimate && amountWithCurrency(estimate.monthlyRepaymentAmount, 'HKD');
  return (
    <View style={[styles.card, !estimate && styles.centred]}>
      {estimate ? <Figures estimate={estimate} /> : <Placeholder />}
      <SpokenValue>{monthly && `${t('onboarding.loanEstimation.monthly')} ${monthly}`}</SpokenValue>
    </View>
  );
}

/**
 * The two bars, 32 and 16 high, are followed by a loading text, so the wait is also put into
 * words.
 */
function Placeholder() {
  const t = useTranslation();
  return (
    <>
      <LoadingCell width={180} height={32} />
      <LoadingCell width={220} height={16} />
      <Text type="Label2LightGrey700">{t('onboarding.loanEstimation.loading')}</Text>
    </>
  );
}

/**
 * The parameter type excludes `undefined`, so the rows can be formatted without checks. Labels
 * serve as React keys and must differ from each other.
 */
function Figures({ estimate }: { estimate: NonNullable<Props['estimate']> }) {
  const t = useTranslation();
  const rows = [
    { label: t('onboarding.loanEstimation.flatRate'), value: floatToPercent(estimate.interestRate) },
    { label: t('onboarding.loanEstimation.apr'), value: floatToPercentage(estimate.apr) },
    { label: t('onboarding.loanEstimation.total'), value: amountWithCurrency(estimate.totalRepaymentAmount, 'HKD') },
  ];

  return (
    <>
      <Text type="Label2LightGrey700" textAlign="center">
        {t('onboarding.loanEstimation.monthly')}
      </Text>
      <Text type="H2BoldBrand" textAlign="center" hasTabularFigures mb="XS">
        {amountWithCurrency(estimate.monthlyRepaymentAmount, 'HKD')}
      </Text>
      {rows.map(({ label, value }) => (
        <View key={label} style={styles.row}>
          <Text type="Label2LightGrey700">{label}</Text>
          <Text type="Label2MediumBlack" hasTabularFigures>
            {value}
          </Text>
        </View>
      ))}
    </>
  );
}

/**
 * `minHeight` keeps the card from collapsing between skeleton and figures. `centred` applies to
 * the skeleton only: with centred items the rows would shrink to their content, and
 * `space-between` would have no room to push label and value apart.
 */
const styles = StyleSheet.create({
  card: {
    minHeight: 160,
    justifyContent: 'center',
    gap: Spacings.XS,
    padding: Spacings.M,
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Supporting.background,
  },
  centred: { alignItems: 'center' },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: Spacings.S },
});
