import { StyleSheet } from 'react-native';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';

type Props = { label: string; isActive: boolean; onPress: () => void };

/** One filter in the bar. It is filled while the filter is set. */
export function DropdownButton({ label, isActive, onPress }: Props) {
  return (
    <PressableOpacity onPress={onPress} viewStyle={[styles.pill, isActive && styles.active]}>
      <Text type={isActive ? 'Label1MediumWhite' : 'Label1MediumBlack'}>{label}</Text>
      <Icon name="chevronDown" size={14} color={isActive ? Colors.Primary.white : Colors.Primary.black} />
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.XS,
    paddingVertical: Spacings.S,
    paddingHorizontal: Spacings.SM,
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Supporting.grey100,
  },
  active: { backgroundColor: Colors.Primary.brand },
});
