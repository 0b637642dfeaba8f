/*
 * Shows a count between a minus and a plus button. It stores nothing: a press reports the count on
 * show, and the number changes only when the parent passes another amount.
 */
import { Image, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { getImage } from '#/designKit/theme/getImage';
import { Spacings } from '#/designKit/theme/Spacings';
import './texts';

export type CounterProps = {
  amount: number;
  maxAmount: number;
  /** Both are given the count that is shown. */
  onPressIncrement: (amount: number) => void;
  onPressDecrement: (amount: number) => void;
};

/**
 * The image is hidden from screen readers, so label is what they read out. sign picks the image
 * and is the test id as well.
 */
function StepButton({ sign, label, onPress }: { sign: 'minus' | 'plus'; label: string; onPress: () => void }) {
  return (
    <PressableOpacity testID={sign} aria-label={label} onPress={onPress} viewStyle={styles.button}>
      <Image aria-hidden source={getImage(sign)} tintColor={Colors.Primary.brand} style={styles.sign} />
    </PressableOpacity>
  );
}

/** `group` names what is counted, for screen readers. */
export function Counter({ amount, maxAmount, group, ...on }: CounterProps & { group: string }) {
  const t = useTranslation();
  // Minus is left out at 0 and plus from maxAmount on. Only plus leaves an empty box of its size:
  // in a row where the counter stands at the right end, the number would otherwise slide over,
  // while a missing minus moves nothing. With a maxAmount of 3, a press on plus at 2 calls
  // onPressIncrement(2), not 3.
  return (
    <View style={styles.counter}>
      {amount > 0 && (
        <StepButton
          sign="minus"
          label={t('insurance.travel.numberOfTravelers.fewer', { group })}
          onPress={() => on.onPressDecrement(amount)}
        />
      )}
      <View style={styles.count}>
        <Text type="Label1BoldBlack" aria-live="polite" hasTabularFigures>
          {amount}
        </Text>
      </View>
      {amount < maxAmount ? (
        <StepButton
          sign="plus"
          label={t('insurance.travel.numberOfTravelers.more', { group })}
          onPress={() => on.onPressIncrement(amount)}
        />
      ) : (
        <View style={styles.button} />
      )}
    </View>
  );
}

/**
 * The minimum width of count keeps a narrow digit from shifting the buttons.
 */
const styles = StyleSheet.create({
  counter: { flexDirection: 'row', alignItems: 'center', gap: Spacings.L },
  count: { minWidth: Spacings.M, alignItems: 'center' },
  button: { width: Spacings.L, height: Spacings.L, alignItems: 'center', justifyContent: 'center' },
  sign: { width: Spacings.M, height: Spacings.M },
});
