/*
 * Draws one selectable term as a radio button. The selected state swaps the plain card for a
 * gradient border around the same text, and the parent owns the selection, since this component
 * only reports presses.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { GradientBorderCard } from '#/designKit/gradientView/GradientBorderCard';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { PERSONAL_LOAN_CARD_BORDER_RADIUS, PersonalLoanCard } from '../PersonalLoanCard';

type Props = {
  /**
   * May contain line breaks for layout; the accessibility label replaces them with spaces so it
   * reads as one phrase.
   */
  label: string;
  isSelected: boolean;
  onPress: () => void;
  /**
   * Goes to the outer pressable, whereas containerStyle goes to the card inside and can override
   * its base style.
   */
  pressableStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
};

export function PersonalLoanApplicationLoanCalculatorTenorOption({
  label,
  isSelected,
  onPress,
  pressableStyle,
  containerStyle,
}: Props) {
  const text = (
    <Text type="Label2BoldBlack" textAlign="center">
      {label}
    </Text>
  );
  return (
    <PressableOpacity
      role="radio"
      aria-checked={isSelected}
      aria-label={label.replaceAll('\n', ' ')}
      onPress={onPress}
      rootStyle={pressableStyle}
    >
      {isSelected ? (
        <GradientBorderCard gradient="investment" borderRadius={PERSONAL_LOAN_CARD_BORDER_RADIUS}>
          <View style={[styles.card, containerStyle]}>{text}</View>
        </GradientBorderCard>
      ) : (
        <PersonalLoanCard containerStyle={[styles.card, containerStyle]}>{text}</PersonalLoanCard>
      )}
    </PressableOpacity>
  );
}

/**
 * Both states share this style, which keeps their minimum height and padding alike when the
 * selection changes.
 */
const styles = StyleSheet.create({ card: { minHeight: 56, padding: Spacings.XS, justifyContent: 'center' } });
