/*
 * Offers the tip percentages as a row of radio buttons that scrolls sideways. It keeps no state:
 * the parent passes the chosen percentage as `value` and gets the new one through `onChange`, then
 * works out the tip itself with `getTip`.
 */
import './texts';
import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { SidewaysScrollView } from '#/designKit/sidewaysScroll/SidewaysScrollView';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { TIP_PERCENTAGES } from './upiAmounts';

/**
 * `value` has to equal one of `TIP_PERCENTAGES`, or no choice is marked. The parent starts with 0,
 * which is in the list and is falsy, so it reads "No tip" instead of "0%".
 */
export function TipChoices({ value, onChange }: { value: number; onChange: (percentage: number) => void }) {
  const t = useTranslation();
  return (
    <View role="radiogroup" aria-label={t('payment.upiPayment.tip.title')}>
      <Text type="Label1LightGrey700" textAlign="center" mb="S">
        {t('payment.upiPayment.tip.title')}
      </Text>
      <SidewaysScrollView style={styles.strip} contentContainerStyle={styles.list}>
        {TIP_PERCENTAGES.map((percentage) => (
          <Pressable
            key={percentage}
            role="radio"
            aria-checked={percentage === value}
            style={[styles.item, percentage === value && styles.chosen]}
            onPress={() => onChange(percentage)}
          >
            <Text type={percentage === value ? 'Label1BoldBrand' : 'Label1MediumBlack'}>
              {percentage ? `${percentage}%` : t('payment.upiPayment.tip.none')}
            </Text>
          </Pressable>
        ))}
      </SidewaysScrollView>
    </View>
  );
}

/**
 * The four items take 340 across before gaps and padding. `flexGrow` lets the row fill a wider
 * screen, so that `justifyContent` can centre it; on a narrower one it scrolls.
 */
const styles = StyleSheet.create({
  strip: { marginHorizontal: -Spacings.L },
  list: { flexGrow: 1, paddingHorizontal: Spacings.SM, justifyContent: 'center', gap: Spacings.S, height: 44 },
  item: {
    width: 85,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Colors.Supporting.grey200,
    borderRadius: Theme.borderRadius.l,
    backgroundColor: Colors.Primary.white,
  },
  chosen: { borderColor: Colors.Primary.brand, backgroundColor: Colors.Supporting.selection },
});
