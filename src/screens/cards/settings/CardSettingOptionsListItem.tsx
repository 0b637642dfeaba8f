import { StyleSheet, View } from 'react-native';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { DEFAULT_HORIZONTAL_PADDING, MIN_TOUCH_TARGET } from '#/designKit/theme/Theme';

export const VERTICAL_PADDING = 12;

type Props = {
  iconName: KivIconName;
  listItemText: string;
  onPress: () => void;
  descriptionIcon?: KivIconName;
  description?: string;
};

export function CardSettingOptionsListItem({ iconName, listItemText, onPress, descriptionIcon, description }: Props) {
  return (
    <PressableOpacity onPress={onPress} viewStyle={styles.row}>
      <Icon name={iconName} size={16} mr="M" ml="S" />
      <View style={styles.label}>
        <Text type="Label1LightGrey700">{listItemText}</Text>
      </View>
      {description ? (
        <View style={styles.description}>
          {descriptionIcon && <Icon name={descriptionIcon} size={14} mx="XS" color={Colors.Primary.brand} />}
          <Text type="Label2LightGrey700">{description}</Text>
        </View>
      ) : null}
      <Icon name="chevronForward" size={14} mr="S" color={Colors.Supporting.grey700} />
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: MIN_TOUCH_TARGET + Spacings.XS,
    paddingVertical: VERTICAL_PADDING,
    paddingHorizontal: DEFAULT_HORIZONTAL_PADDING,
  },
  label: { flex: 1 },
  description: { flexDirection: 'row', alignItems: 'center', marginHorizontal: Spacings.S },
});
