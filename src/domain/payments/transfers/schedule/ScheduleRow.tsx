import { StyleSheet, View } from 'react-native';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

const ICON_SIZE = 20;
const ARROW_SIZE = 16;

type Props = { icon: KivIconName; label: string; value: string; onPress: () => void };

export function ScheduleRow({ icon, label, value, onPress }: Props) {
  return (
    <PressableOpacity viewStyle={styles.row} onPress={onPress}>
      <Icon name={icon} size={ICON_SIZE} color={Colors.Supporting.grey700} />
      <Text type="Label1LightGrey700">{label}</Text>
      <View style={styles.value}>
        <Text type="Label1MediumBlack" textAlign="right">
          {value}
        </Text>
      </View>
      <Icon name="chevronForward" size={ARROW_SIZE} color={Colors.Supporting.grey500} />
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S, padding: Spacings.M },
  value: { flex: 1 },
});
