import { Modal, StyleSheet, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { colorOfOpacity } from '#/designKit/colors/colorOfOpacity';

export function WhiteOverlay({ visible }: { visible: boolean }) {
  return (
    <Modal transparent visible={visible}>
      <View style={styles.layer} />
    </Modal>
  );
}

const styles = StyleSheet.create({ layer: { flex: 1, backgroundColor: colorOfOpacity(Colors.Primary.white, 0.6) } });
