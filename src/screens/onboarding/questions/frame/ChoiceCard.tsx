/*
 * Shows one answer as a pressable card with a round mark, announced to assistive technology as a
 * radio button. It keeps no state: the parent passes isChosen and must unset it on the other cards
 * when onChoose fires.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { CHECKBOX_SIZE_L } from '#/components/checkbox/Checkbox';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { onKeys } from '#/platform/keyboard/onKeys';

/**
 * The children are drawn below the title, inside the pressable area.
 */
type Props = { title: string; isChosen: boolean; onChoose: () => void; isDisabled: boolean; children?: ReactNode };

/** One of a few answers that exclude each other. */
export function ChoiceCard({ title, isChosen, onChoose, isDisabled, children }: Props) {
  // The space key chooses as a press does. Its handler is a prop apart from onPress, so it is
  // removed separately while the card is disabled. Pressing a card that is already chosen calls
  // onChoose again, so the callback has to bear repeats.
  return (
    <Pressable
      role="radio"
      aria-checked={isChosen}
      disabled={isDisabled}
      onPress={onChoose}
      onKeyDown={isDisabled ? undefined : onKeys({ ' ': onChoose })}
      style={[styles.card, isChosen && styles.chosen]}
    >
      <View style={styles.header}>
        <View style={styles.title}>
          <Text type="H4BoldBlack">{title}</Text>
        </View>
        <View style={[styles.mark, isChosen && styles.ticked]}>
          {isChosen && <Icon name="tickBold" size={Spacings.M} color={Colors.Primary.white} />}
        </View>
      </View>
      {children}
    </Pressable>
  );
}

/**
 * The border is 2 wide whether chosen or not, so choosing changes colours without moving the
 * content. A radius as large as the mark's side makes the mark a circle.
 */
const styles = StyleSheet.create({
  card: {
    gap: Spacings.S,
    padding: Spacings.M,
    borderWidth: 2,
    borderColor: Colors.Supporting.grey200,
    borderRadius: Theme.borderRadius.xl,
  },
  chosen: { borderColor: Colors.Primary.brand, backgroundColor: Colors.Supporting.selection },
  header: { flexDirection: 'row', alignItems: 'center', gap: Spacings.SM },
  title: { flex: 1 },
  mark: {
    width: CHECKBOX_SIZE_L,
    height: CHECKBOX_SIZE_L,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Colors.Supporting.grey700,
    borderRadius: CHECKBOX_SIZE_L,
  },
  ticked: { borderColor: Colors.Primary.brand, backgroundColor: Colors.Primary.brand },
});
