import '../texts';
import './texts';
import { Decimal } from 'decimal.js';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { floatToPercent, floatToPercentage } from '#/components/numbers/percentages';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { inHkd } from '#/screens/credit/inHkd';
import { LoanIllustrationTooltipTypes } from '#/store/cashLoan/loanTypes';
import type { LoanPricingFragment } from '../pricing/pricing.generated';
import { LoanIllustrationCell } from './LoanIllustrationCell';
import { type ExplainedFigure, LoanIllustrationTooltipDrawer } from './LoanIllustrationTooltipDrawer';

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
  /** In place of the drawer about a loan on the credit line. */
  onPressMonthlyInstalment?: () => void;
  extraCells?: readonly IllustrationCell[];
};

/** What a loan costs. */
export function LoanIllustrationAnimated({ principal, pricing, onPressMonthlyInstalment, extraCells = [] }: Props) {
  const t = useTranslation();
  const [explained, setExplained] = useState<ExplainedFigure>(LoanIllustrationTooltipTypes.MONTHLY_INSTALMENT);
  const drawer = useIsVisible();
  const tooltipOf = (type: ExplainedFigure) => ({
    type,
    onPress() {
      setExplained(type);
      drawer.show();
    },
  });
  const monthly = tooltipOf(LoanIllustrationTooltipTypes.MONTHLY_INSTALMENT);
  const cost = pricing && Decimal.sub(pricing.totalRepaymentAmount, principal ?? 0).toNumber();
  const cells: IllustrationCell[] = [
    {
      label: t('loanOnCard.apr'),
      value: pricing && floatToPercentage(pricing.apr),
      tooltip: tooltipOf(LoanIllustrationTooltipTypes.APR),
    },
    {
      label: t('loanOnCard.cashloc.calculator.flatRate'),
      value: pricing && floatToPercent(pricing.interestRate),
      tooltip: tooltipOf(LoanIllustrationTooltipTypes.FLAT_RATE),
    },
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
        tooltip={{ ...monthly, onPress: onPressMonthlyInstalment ?? monthly.onPress }}
      />
      {cells.map((cell) => (
        <Row key={cell.label} {...cell} />
      ))}
      <LoanIllustrationTooltipDrawer type={explained} isVisible={drawer.isVisible} onDismiss={drawer.hide} />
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
