import './texts';
import { Fragment, type ReactNode } from 'react';
import { View } from 'react-native';
import { inHkd } from '#/components/numbers/inHkd';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Gradients } from '#/designKit/colors/Gradients';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { createDynamicStyleSheet } from '#/designKit/styleSheet/createDynamicStyleSheet';
import { Text } from '#/designKit/text/Text';
import { SafeLinearGradient } from '#/designKit/theme/SafeLinearGradient';
import { Spacings } from '#/designKit/theme/Spacings';
import type { RepaymentPlanFragment } from './calculator.generated';

export const CARD_HEIGHT = 245;
const RADIUS = 15;
const INSET = 2;

function Frame({ top, cells }: { top: ReactNode; cells: readonly ReactNode[] }) {
  const styles = useStyles();
  const [first, second, third, fourth] = cells;
  return (
    <SafeLinearGradient colors={Gradients.Main.Credit} useAngle angle={135} style={styles.frame}>
      <View style={[styles.cell, styles.top]}>{top}</View>
      <View style={[styles.row, styles.middle]}>
        <View style={[styles.cell, styles.half]}>{first}</View>
        <View style={[styles.cell, styles.half]}>{second}</View>
      </View>
      <View style={[styles.row, styles.bottom]}>
        <View style={[styles.cell, styles.half, styles.bottomLeft]}>{third}</View>
        <View style={[styles.cell, styles.half, styles.bottomRight]}>{fourth}</View>
      </View>
    </SafeLinearGradient>
  );
}

export function CalculatorCard({ plan }: { plan: RepaymentPlanFragment }) {
  const t = useTranslation();
  const { type, months } = plan;
  const cell = (label: string, value: string) => (
    <Fragment key={label}>
      <Text type="Label2LightGrey700" textAlign="center">
        {label}
      </Text>
      <Text type="Label1BoldBlack" textAlign="center" hasTabularFigures>
        {value}
      </Text>
    </Fragment>
  );

  return (
    <Frame
      top={
        <Text type="H3BoldBlack" role="heading" textAlign="center">
          {t(`lending.repaymentCalculator.${type}.title`)}
        </Text>
      }
      cells={[
        cell(t('lending.repaymentCalculator.firstPayment'), inHkd(plan.firstPayment)),
        cell(t('lending.repaymentCalculator.payments'), String(months)),
        cell(t('lending.repaymentCalculator.interest'), inHkd(plan.totalInterest)),
        cell(t('lending.repaymentCalculator.total'), inHkd(plan.totalAmount)),
      ]}
    />
  );
}

export function CarouselCalculatorLoadingSkeleton() {
  const styles = useStyles();
  const bars = (
    <View style={styles.bars}>
      <RectangleLoadingSkeleton width="80%" height={16} borderRadius="circular" />
      <RectangleLoadingSkeleton width="40%" height={8} borderRadius="circular" />
    </View>
  );
  return <Frame top={bars} cells={[bars, bars, bars, bars]} />;
}

const useStyles = createDynamicStyleSheet(({ getResponsiveValue: r }) => ({
  frame: { height: CARD_HEIGHT, gap: 1, padding: INSET, marginHorizontal: r(9), borderRadius: RADIUS },
  cell: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: r(10),
    backgroundColor: Colors.Primary.white,
  },
  row: { flexDirection: 'row', gap: 1 },
  half: { flex: 1 },
  top: {
    flex: 39,
    borderTopLeftRadius: RADIUS - INSET,
    borderTopRightRadius: RADIUS - INSET,
  },
  middle: { flex: 29 },
  bottom: { flex: 32 },
  bottomLeft: { borderBottomLeftRadius: RADIUS - INSET },
  bottomRight: { borderBottomRightRadius: RADIUS - INSET },
  bars: { alignSelf: 'stretch', alignItems: 'center', gap: Spacings.XS },
}));
