import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { dynamicContainer } from '#/components/gradientShapes/CircleView';
import { Colors } from '#/designKit/colors/Colors';
import { GradientBorderCard } from '#/designKit/gradientView/GradientBorderCard';
import { GRADIENT_TYPES } from '#/designKit/gradientView/gradientNames';
import { Icon } from '#/designKit/icon/Icon';
import { Spacings } from '#/designKit/theme/Spacings';
import { PlanSelectState } from '#/domain/insurance/insuranceEnums';
import type { MarkColours } from './planColours';

type Props = {
  /** A colour, or the name of a gradient. */
  border?: string;
  status: PlanSelectState;
  isSelected: boolean;
  onSelect: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/**
 * A plan as one radio button. All that stands on it is its name: a screen reader hears nothing else of what it covers. The
 * border lies above the content, so that choosing it moves nothing.
 */
export function PlanFrame({ border = Colors.Primary.brand, status, isSelected, onSelect, style, children }: Props) {
  const gradient = GRADIENT_TYPES.find((name) => name === border);
  const isAvailable = status === PlanSelectState.AVAILABLE;

  return (
    <Pressable
      role="radio"
      aria-checked={isAvailable ? isSelected : status === PlanSelectState.CURRENT}
      disabled={!isAvailable}
      onPress={() => onSelect()}
      style={[styles.card, style]}
    >
      {children}
      {gradient ? (
        <GradientBorderCard gradient={gradient} borderRadius={Spacings.L} containerStyle={styles.border} />
      ) : (
        <View style={[styles.border, styles.line, { borderColor: border }]} />
      )}
    </Pressable>
  );
}

export function SelectionMark({ colours: { color, ...disc } }: { colours: MarkColours }) {
  return (
    <View style={[dynamicContainer(28), styles.mark, disc]}>
      <Icon name="tickBold" size={16} color={color} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: Spacings.L, overflow: 'hidden', backgroundColor: Colors.Primary.white },
  border: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, pointerEvents: 'none' },
  line: { borderWidth: 1, borderRadius: Spacings.L },
  mark: { alignItems: 'center', justifyContent: 'center', borderWidth: 1 },
});
