import '../texts';
import './texts';
import { Decimal } from 'decimal.js';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { floatToPercent, floatToPercentage } from '#/components/numbers/percentages';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { inHkd } from '#/screens/credit/inHkd';
import { LoanIllustrationTooltipTypes } from '#/store/cashLoan/loanTypes';
import type { LoanPricingFragment } from '../pricing/pricing.generated';

export type IllustrationCell = {
  label: string;
  /** A placeholder shows while it is missing. */
  value: string | undefined;
  tooltip?: { type: LoanIllustrationTooltipTypes; onPress: () => void };
};

function Figure({ value, isLarge }: { value: string | undefined; isLarge?: boolean }) {
  const fade = useAnimatedStyle(() => ({ opacity: withTiming(value ? 1 : 0.4, { duration: Theme.duration.quick }) }));
  return (
    <Animated.View style={[isLarge ? styles.largeFigure : styles.figure, fade]}>
      {value ? (
        <Text type={isLarge ? 'H3BoldBlack' : 'Label1MediumBlack'} hasTabularFigures>
          {value}
        </Text>
      ) : (
        <RectangleLoadingSkeleton width={isLarge ? 120 : 72} height={14} borderRadius="m" />
      )}
    </Animated.View>
  );
}

function Row({ label, value, tooltip, isLarge }: IllustrationCell & { isLarge?: boolean }) {
  const text = <Text type="Label1LightGrey700">{label}</Text>;
  return (
    <View style={styles.row}>
      {tooltip ? (
        <PressableOpacity onPress={tooltip.onPress} viewStyle={styles.label}>
          {text}
          <Icon name="chevronForward" size={14} color={Colors.Supporting.grey700} />
        </PressableOpacity>
      ) : (
        text
      )}
      <Figure value={value} isLarge={isLarge} />
    </View>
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
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between' },
  label: { flexDirection: 'row', alignItems: 'center', gap: Spacings.XXS },
  figure: { minHeight: 22, justifyContent: 'center' },
  largeFigure: { minHeight: 30, justifyContent: 'center' },
});
