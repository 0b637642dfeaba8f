/*
 * Lays out the life insurance calculator: the need in US dollars, the plan cards and the results
 * of the chosen plan. The typed amount is the only state held here; the quotes and the selected
 * plan come from the parent, and a pressed card is reported back through `onSelect`. The amount is
 * passed on as a need only while it is within the allowed range, and without a need the results
 * show no share.
 */
import './texts';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { amountWithCurrency } from '#/components/numbers/money';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Markdown } from '#/designKit/markdown/Markdown';
import type { MarkdownRules } from '#/designKit/markdown/types';
import { Module } from '#/designKit/moduleContainer/Module';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { LifeInsuranceCalculatorInput } from './LifeInsuranceCalculatorInput';
import { LifeInsuranceCalculatorResultsSection } from './LifeInsuranceCalculatorResultsSection';
import { LifeInsuranceCalculatorSelectItems } from './LifeInsuranceCalculatorSelectItems';
import { HKD_PER_USD, isValidNeed, type LifeOffer, NEED_IN_USD } from './lifeCalculation';

const DOT_SIZE = 4;

/**
 * Lists, paragraphs and bold text hand their children straight on, so the list item alone sets the
 * look: a dot and one text beside it. The ** marks in the disclaimer therefore add no bold.
 */
const disclaimerRules: MarkdownRules = {
  bulletList: ({ children }) => children,
  paragraph: ({ children }) => children,
  strong: ({ children }) => children,
  listItem: ({ children }) => (
    <View style={styles.item}>
      <View style={styles.dot} />
      <View style={styles.itemText}>
        <Text type="Label2LightGrey700">{children}</Text>
      </View>
    </View>
  ),
};

type Props = {
  /** Nothing while they load. */
  quotes: readonly LifeOffer[] | undefined;
  /**
   * If it matches none of the loaded quotes, no results are shown.
   */
  selectedPlanId: string | undefined;
  onSelect: (planId: string) => void;
  /** What else the price depends on. */
  children?: ReactNode;
};

/** The cards stand in pairs, and only the last row is next to the results. */
function getArrowSide(position: number, count: number) {
  // The last row holds one card if the count is odd and two if it is even. With 3 cards the row
  // starts at 3 - 1 = 2, so positions 0 and 1 get no arrow and position 2 gets the left one. With
  // 4 it starts at 4 - 2 = 2, so positions 2 and 3 get left and right.
  if (position < count - (count % 2 || 2)) return undefined;
  return position % 2 === 0 ? 'left' : 'right';
}

export function LifeInsuranceCalculatorModule({ children, ...plans }: Props) {
  const t = useTranslation();
  const [amount, setAmount] = useState<number>();
  // No amount, 0, 5,000 and 3,000,000 all give `undefined`; 250,000 passes.
  const needInUsd = amount && isValidNeed(amount) ? amount : undefined;
  // The fallback to 0 applies only while the quotes load, and keeps the results in place with
  // their skeletons. A plan that isn't found gives -1, which `??` lets through, and the results
  // are left out.
  const position = plans.quotes?.findIndex(({ planId }) => planId === plans.selectedPlanId) ?? 0;
  const bounds = {
    min: amountWithCurrency(NEED_IN_USD.min, 'USD', 0),
    max: amountWithCurrency(NEED_IN_USD.max, 'USD', 0),
  };

  // The two flags differ on purpose of their tests: 5,000 is out of range and too small, 3,000,000
  // is only out of range, and 0 is only too small because `Boolean(0)` is false.
  return (
    <Module headerTitle={t('insurance.life.calculator.title')} moduleBodyStyle={styles.body}>
      <LifeInsuranceCalculatorInput
        amount={amount}
        onChange={setAmount}
        range={t('insurance.life.calculator.amount.range', bounds)}
        isOutOfRange={Boolean(amount) && !needInUsd}
        isTooSmall={amount !== undefined && amount < NEED_IN_USD.min}
        title={t('insurance.life.calculator.amount.title')}
        insightsBubbleTitle={t('insurance.life.calculator.amount.hint')}
      />
      <View style={styles.options}>
        {children ? <View style={styles.questions}>{children}</View> : null}
        <LifeInsuranceCalculatorSelectItems {...plans} />
        {position >= 0 && (
          <LifeInsuranceCalculatorResultsSection
            offer={plans.quotes?.[position]}
            needInUsd={needInUsd}
            arrowSide={getArrowSide(position, plans.quotes?.length ?? 0)}
          />
        )}
        <View style={styles.disclaimer}>
          <Markdown rules={disclaimerRules} mergeStyle={false}>
            {t('insurance.life.calculator.disclaimer', { rate: HKD_PER_USD })}
          </Markdown>
        </View>
      </View>
    </Module>
  );
}

/**
 * The body gives up its side padding so that the hint banner can reach the edges. The amount field
 * and the options bring their own.
 */
const styles = StyleSheet.create({
  body: { paddingHorizontal: 0 },
  options: { paddingHorizontal: Spacings.L, paddingTop: Spacings.L },
  questions: { marginBottom: Spacings.M },
  disclaimer: { marginTop: Spacings.L },
  item: { flexDirection: 'row', gap: Spacings.S },
  itemText: { flex: 1 },
  dot: { width: DOT_SIZE, height: DOT_SIZE, marginTop: 7, borderRadius: 3, backgroundColor: Colors.Supporting.grey700 },
});
