/*
 * Renders the amount field of the life calculator with a hint bubble below it. The field shows and
 * takes thousands, while the props and the callback carry whole dollars, so the conversion is done
 * here in both directions. No amount is kept here: what is typed goes up through the callback and
 * comes back as a prop.
 */
import { StyleSheet, View } from 'react-native';
import { KRVNumericInput } from '#/components/krvNumericInput/KRVNumericInput';
import { Colors } from '#/designKit/colors/Colors';
import { InsightsBubble } from '#/designKit/insightsBox/InsightsBubble';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

/**
 * Typing 250 reports 250,000, and an amount of 250,000 is shown as 250 in front of the ",000"
 * unit.
 */
export const MULTIPLY_FACTOR = 1000;

type Props = {
  /** In US dollars. */
  amount: number | undefined;
  /**
   * Gets `undefined` when the input reports no number, which differs from a typed 0.
   */
  onChange: (amount: number | undefined) => void;
  /** What can be typed. It stands there from the start, so that an error moves nothing away from a press. */
  range: string;
  /**
   * Passes the range text as the error message too, so the same words serve as help and as error.
   */
  isOutOfRange: boolean;
  isTooSmall?: boolean;
  title: string;
  insightsBubbleTitle: string;
};

export function LifeInsuranceCalculatorInput({
  amount,
  onChange,
  range,
  isOutOfRange,
  isTooSmall,
  title,
  insightsBubbleTitle,
}: Props) {
  return (
    <View style={styles.column}>
      <View style={styles.field}>
        <KRVNumericInput
          testID="life-insurance-calculator-input"
          title={title}
          value={amount ? amount / MULTIPLY_FACTOR : undefined}
          onChangeNumber={(typed) => onChange(typed === undefined ? undefined : typed * MULTIPLY_FACTOR)}
          decimalPlace={0}
          helperText={range}
          errorMessage={isOutOfRange ? range : undefined}
          isTooSmall={isTooSmall}
          autoFocused={false}
          returnKeyType="done"
          prefix="USD"
          prefixStyle={styles.prefix}
          unit=",000"
        />
      </View>
      <View style={styles.banner}>
        <View style={styles.pointer} />
        <InsightsBubble isVisible isFullWidth hasPointer={false} marginTop={0} bubbleStyle={styles.bubble}>
          <Text type="Label2LightBlack">{insightsBubbleTitle}</Text>
        </InsightsBubble>
      </View>
    </View>
  );
}

/**
 * The bubble has square corners and no margins, so it runs across the full width. The pointer is a
 * square turned by 45 degrees in the bubble's colour: it comes before the bubble and reaches above
 * it, so that the corner standing out looks like a tip aimed at the field. It takes no touches.
 */
const styles = StyleSheet.create({
  column: { gap: Spacings.XS },
  field: { paddingHorizontal: Spacings.L },
  prefix: { marginRight: Spacings.XS },
  banner: { marginTop: Spacings.SM },
  bubble: {
    borderRadius: 0,
    marginBottom: 0,
    paddingVertical: Spacings.M,
    paddingHorizontal: Spacings.L,
    backgroundColor: Colors.Supporting.highlight,
  },
  pointer: {
    position: 'absolute',
    top: -Spacings.SM,
    left: '50%',
    width: Spacings.M,
    height: Spacings.M,
    marginLeft: -Spacings.S,
    backgroundColor: Colors.Supporting.highlight,
    transform: [{ rotate: '45deg' }],
    pointerEvents: 'none',
  },
});
