/*
 * Lays out the categories as wrapping pills that act as a radio group. The choice is held by the
 * parent: a press only reports the key through onSelect, and the look changes once the new
 * selected comes back as a prop.
 */
import { StyleSheet, View } from 'react-native';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import type { CategoryItem } from './useCategoryItems';

type Props = { items: readonly CategoryItem[]; selected: string; onSelect: (key: string) => void };

export function CategoryPills({ items, selected, onSelect }: Props) {
  return (
    <View role="radiogroup" style={styles.pills}>
      {items.map(({ key, value }) => {
        // Compares keys, not the translated names. If selected matches no item, no pill is
        // checked.
        const isSelected = key === selected;
        return (
          <PressableOpacity
            key={key}
            role="radio"
            aria-checked={isSelected}
            onPress={() => onSelect(key)}
            viewStyle={[styles.pill, isSelected && styles.selected]}
          >
            <Text type={isSelected ? 'Label1MediumWhite' : 'Label1MediumBlack'}>{value}</Text>
          </PressableOpacity>
        );
      })}
    </View>
  );
}

/**
 * The selected style comes later in the array and so overrides the pill's colours. It changes
 * nothing else, so a pill keeps its size when chosen and the row does not wrap differently.
 */
const styles = StyleSheet.create({
  pills: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacings.S, marginTop: Spacings.L },
  pill: {
    paddingHorizontal: Spacings.M,
    paddingVertical: Spacings.S - 2,
    borderWidth: 1,
    borderColor: Colors.Supporting.grey300,
    borderRadius: Theme.borderRadius.xxl,
    backgroundColor: Colors.Primary.white,
  },
  selected: { borderColor: Colors.Primary.black, backgroundColor: Colors.Primary.black },
});
