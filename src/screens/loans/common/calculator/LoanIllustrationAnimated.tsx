/*
 * Shows the cost of a loan as a box of figures, with a drawer that explains some of them. The
 * common figures come from the price, and callers may append cells of their own. Pressing a common
 * figure's icon selects what the drawer explains and opens it, while extra cells bring their own
 * press handlers. The cells are dimmed while there is no price.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { Colors } from '#/designKit/colors/Colors';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { LoanIllustrationTooltipTypes, LoanType } from '#/domain/loans/loanTypes';
import type { LoanPricingFragment } from '../pricing/pricing.generated';
import { LoanIllustrationCell } from './LoanIllustrationCell';
import { LoanIllustrationCommonContent } from './LoanIllustrationCommonContent';
import {
  type ExplainedFigure,
  isExplainedFigure,
  LoanIllustrationTooltipDrawer,
} from './LoanIllustrationTooltipDrawer';

export type IllustrationCell = {
  /**
   * Also serves as the React key, so labels must differ within one list of extra cells.
   */
  label: string;
  /** A placeholder shows while it is missing. */
  value: string | undefined;
  /**
   * The handler is called directly by the cell and does not pass through the drawer here.
   */
  tooltip?: { type: LoanIllustrationTooltipTypes; onPress: () => void };
};

type Props = {
  /** None for a personal loan. */
  loanType?: LoanType;
  principal: number | undefined;
  /** Only the price of what is shown. */
  pricing: LoanPricingFragment | undefined;
  /** In place of the drawer about a loan on the credit line. */
  onPressMonthlyInstalment?: () => void;
  extraCells?: readonly IllustrationCell[];
};

/** What a loan costs. */
export function LoanIllustrationAnimated({ onPressMonthlyInstalment, extraCells = [], ...loan }: Props) {
  // The choice is kept apart from the visibility, so the drawer still has its content while it
  // closes. The initial value is only a placeholder until a figure is pressed.
  const [explained, setExplained] = useState<ExplainedFigure>(LoanIllustrationTooltipTypes.MONTHLY_INSTALMENT);
  const drawer = useIsVisible();
  // A missing price fades the cells to 0.6, and its arrival fades them back to 1. The style reads
  // this value, so the timing runs whenever it changes.
  const opacity = loan.pricing ? 1 : 0.6;
  const fade = useAnimatedStyle(() => ({ opacity: withTiming(opacity, { duration: Theme.duration.quick }) }));

  function explain(type: LoanIllustrationTooltipTypes) {
    // Types without an explanation are ignored, which also narrows the type for the state below.
    if (!isExplainedFigure(type)) return;
    // The figure is set before the drawer is shown, so that it opens on the new explanation and
    // not the previous one.
    setExplained(type);
    drawer.show();
  }

  return (
    <View style={styles.box} testID="loanIllustration">
      <Animated.View style={[styles.cells, fade]}>
        <LoanIllustrationCommonContent
          {...loan}
          // A top-up names the fee for the loans that it closes, and the two would be mixed up.
          isEarlyRepaymentVisible={loan.loanType !== LoanType.TOP_UP}
          onInfoIconPress={explain}
          onInstalmentBreakdownPress={onPressMonthlyInstalment}
        />
        {extraCells.map(({ label, value, tooltip }) => (
          <LoanIllustrationCell
            key={label}
            title={label}
            value={value}
            loanType={loan.loanType}
            tooltipType={tooltip?.type}
            onInfoIconPress={tooltip?.onPress}
          />
        ))}
      </Animated.View>
      <LoanIllustrationTooltipDrawer type={explained} isVisible={drawer.isVisible} onDismiss={drawer.hide} />
    </View>
  );
}

/**
 * The padding and background sit on the outer box, which does not fade; only the cells inside it
 * do.
 */
const styles = StyleSheet.create({
  cells: { gap: Spacings.S },
  box: {
    padding: Spacings.M,
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Supporting.background,
  },
});
