import { StyleSheet } from 'react-native';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { FontType } from '#/designKit/typography/FontType';

type Props = {
  label: string;
  onPress?: () => void;
  font?: FontType;
  icon?: KivIconName;
  iconSize?: number;
  isExpanded?: boolean;
};

/** The line at the foot of a card that shows more. */
export function CenteredLink({
  label,
  onPress,
  font = 'Label1BoldBlack',
  icon = 'chevronForward',
  iconSize = 16,
  isExpanded,
}: Props) {
  return (
    <PressableOpacity
      inValue={0.3}
      hitSlop={Spacings.M}
      aria-expanded={isExpanded}
      onPress={onPress}
      rootStyle={styles.place}
      viewStyle={styles.line}
    >
      <Text type={font}>{label}</Text>
      <Icon name={icon} size={iconSize} />
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  place: { marginTop: Spacings.M },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: Spacings.XS },
});
