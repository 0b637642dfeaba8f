/*
 * Draws the insurer's shield and name side by side, white on a dark ground and otherwise with a
 * blue shield and a black name.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

/**
 * The name is fixed text, so it stays the same in each language.
 */
export function InsurerLogo({ isOnDark = false }: { isOnDark?: boolean }) {
  return (
    <View style={styles.logo}>
      <Icon name="Insurance-shield" size={24} color={isOnDark ? Colors.Primary.white : Colors.Primary.blue} />
      <Text type={isOnDark ? 'H3BoldWhite' : 'H3BoldBlack'}>Ostrel</Text>
    </View>
  );
}

const styles = StyleSheet.create({ logo: { flexDirection: 'row', alignItems: 'center', gap: Spacings.XS } });
