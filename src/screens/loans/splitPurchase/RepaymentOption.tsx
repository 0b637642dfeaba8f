/*
 * Draws one radio choice for a repayment plan, with a text value on the left and an HKD amount on
 * the right. Both states share the same row: when active it lies inside a gradient card, whose
 * edge shows around it as a border, and when inactive it draws a thin grey border itself.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Amount } from '#/components/amount/Amount';
import { GradientPatternCard } from '#/components/gradientShapes/GradientPatternCard';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { Colors } from '#/designKit/colors/Colors';
import { GradientsTextTypes } from '#/designKit/colors/Gradients';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';

/**
 * Width of the gradient edge around an active row. Margin and padding add up to 2 + (M - 2) = M,
 * and the inactive row reaches the same M with a border of 1 and padding of M - 1, so the content
 * doesn't shift when the choice changes.
 */
const BORDER = 2;

type Props = {
  onPress: () => void;
  isActive: boolean;
  leftLabel: string;
  leftValue: string;
  rightLabel: string;
  rightValue: number;
};

/**
 * It keeps no state, so the parent must see to it that one option in a group is active.
 */
export function RepaymentOption({ onPress, isActive, leftLabel, leftValue, rightLabel, rightValue }: Props) {
  const row = (
    <View style={[styles.row, isActive ? styles.active : styles.inactive]}>
      <View>
        <Text type="Label2LightGrey700">{leftLabel}</Text>
        <Text type="H4BoldBlack">{leftValue}</Text>
      </View>
      <View style={styles.right}>
        <Text type="Label2LightGrey700">{rightLabel}</Text>
        <Amount
          amount={rightValue}
          currencyLabel={CurrencyCode.HKD}
          fontType="H4BoldBlack"
          currencyFontType="Label1LightBlack"
        />
      </View>
    </View>
  );
  return (
    <Pressable role="radio" aria-checked={isActive} onPress={onPress}>
      {isActive ? (
        <GradientPatternCard gradient={GradientsTextTypes.Credit} direction="topLeftToBottomRight" borderRadius="xl">
          {row}
        </GradientPatternCard>
      ) : (
        row
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  active: {
    margin: BORDER,
    padding: Spacings.M - BORDER,
    borderRadius: Theme.borderRadius.xl - BORDER,
    backgroundColor: Colors.Supporting.selection,
  },
  inactive: {
    padding: Spacings.M - 1,
    borderWidth: 1,
    borderColor: Colors.Supporting.grey200,
    borderRadius: Theme.borderRadius.xl,
  },
  right: { alignItems: 'flex-end' },
});
