import { StyleSheet, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { Theme } from '#/designKit/theme/Theme';

const SIDE = 44;

export function IconTile({ icon }: { icon: KivIconName }) {
  return (
    <View aria-hidden style={styles.tile}>
      <Icon name={icon} size={22} color={Colors.Primary.brand} />
    </View>
  );
}

const styles = StyleSheet.create({
  tile: {
    width: SIDE,
    height: SIDE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Theme.borderRadius.ml,
    backgroundColor: Colors.Supporting.selection,
  },
});
