import '../texts';
import './texts';
import { Decimal } from 'decimal.js';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { floatToPercent, floatToPercentage } from '#/components/numbers/percentages';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { inHkd } from '#/screens/credit/inHkd';
import { LoanIllustrationTooltipTypes } from '#/store/cashLoan/loanTypes';
import type { LoanPricingFragment } from '../pricing/pricing.generated';
import { LoanIllustrationCell } from './LoanIllustrationCell';

export type IllustrationCell = {
  label: string;
  /** A placeholder shows while it is missing. */
  value: string | undefined;
  tooltip?: { type: LoanIllustrationTooltipTypes; onPress: () => void };
};

function Row({ label, value, tooltip, isLarge }: IllustrationCell & { isLarge?: boolean }) {
  const fade = useAnimatedStyle(() => ({ opacity: withTiming(value ? 1 : 0.6, { duration: Theme.duration.quick }) }));
  return (
    <Animated.View style={fade}>
      <LoanIllustrationCell
        title={label}
        value={value}
        bigText={isLarge}
        tooltipType={tooltip?.type}
        onInfoIconPress={tooltip?.onPress}
      />
    </Animated.View>
  );
}

type Props = {
  principal: number | undefined;
  /** Only the price of what is shown. */
  pricing: LoanPricingFragment | undefined;
  onPressMonthlyInstalment: () => void;
  extraCells?: readonly IllustrationCell[];
};

/** What a loan costs. */
export function LoanIllustrationAnimated({ principal, pricing, onPressMonthlyInstalment, extraCells = [] }: Props) {
  const t = useTranslation();
  const cost = pricing && Decimal.sub(pricing.totalRepaymentAmount, principal ?? 0).toNumber();
  const cells: IllustrationCell[] = [
    { label: t('loanOnCard.apr'), value: pricing && floatToPercentage(pricing.apr) },
    { label: t('loanOnCard.cashloc.calculator.flatRate'), value: pricing && floatToPercent(pricing.interestRate) },
    { label: t('loanOnCard.cashloc.calculator.interest'), value: cost === undefined ? undefined : inHkd(cost) },
    { label: t('loanOnCard.totalRepayment'), value: pricing && inHkd(pricing.totalRepaymentAmount) },
    ...extraCells,
  ];
  return (
    <View style={styles.box} testID="loanIllustration">
      <Row
        isLarge
        label={t('loanOnCard.montlyPayment')}
        value={pricing && inHkd(pricing.monthlyRepaymentAmount)}
        tooltip={{ type: LoanIllustrationTooltipTypes.MONTHLY_INSTALMENT, onPress: onPressMonthlyInstalment }}
      />
      {cells.map((cell) => (
        <Row key={cell.label} {...cell} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    gap: Spacings.S,
    padding: Spacings.M,
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Supporting.background,
  },
});
