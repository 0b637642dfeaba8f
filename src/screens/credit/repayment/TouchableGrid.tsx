import type { ViewProps } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { DividedRows } from '#/components/listingCard/DividedRows';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { IconCircle } from '#/designKit/iconButton/IconCircle';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

export const ICON_SIZE = 22;
const ICON_BOX = 40;

export function TouchableGrid(rows: Pick<ViewProps, 'role' | 'aria-label' | 'children'>) {
  return (
    <View style={styles.grid}>
      <DividedRows {...rows} />
    </View>
  );
}

type Props = {
  icon: KivIconName;
  title: string;
  /** In bold, under the title. */
  value?: string;
  description?: string;
  /** Given, true or false, it makes the row one choice of several. */
  isSelected?: boolean;
  onPress: () => void;
};

export function TouchableItem({ icon, title, value, description, isSelected, onPress }: Props) {
  const choice = isSelected === undefined ? undefined : ({ role: 'radio', 'aria-checked': isSelected } as const);
  return (
    <PressableOpacity {...choice} onPress={onPress} viewStyle={styles.row}>
      <IconCircle
        icon={icon}
        size={ICON_SIZE}
        padding={(ICON_BOX - ICON_SIZE) / 2}
        color={Colors.Primary.brand}
        backgroundColor={Colors.Supporting.selection}
      />
      <View style={styles.texts}>
        <Text type="Label1MediumBlack">{title}</Text>
        {value ? (
          <Text type="H4BoldBlack" hasTabularFigures>
            {value}
          </Text>
        ) : null}
        {description ? <Text type="Label2LightGrey700">{description}</Text> : null}
      </View>
      {choice ? (
        <View style={[styles.ring, isSelected && styles.chosen]} />
      ) : (
        <Icon name="chevronForward" size={16} color={Colors.Supporting.grey700} />
      )}
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  grid: {
    overflow: 'hidden',
    borderRadius: 14,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.Supporting.grey200,
    backgroundColor: Colors.Primary.white,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.SM,
    paddingHorizontal: Spacings.M,
    paddingVertical: Spacings.SM,
  },
  texts: { flex: 1 },
  ring: {
    width: ICON_SIZE,
    height: ICON_SIZE,
    borderRadius: ICON_SIZE / 2,
    borderWidth: 1.5,
    borderColor: Colors.Supporting.grey500,
  },
  chosen: { borderWidth: 7, borderColor: Colors.Primary.brand },
});
