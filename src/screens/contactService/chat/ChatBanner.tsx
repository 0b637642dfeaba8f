import { StyleSheet, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { IconButton } from '#/designKit/iconButton/IconButton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

const DISMISS_BUTTON_SIZE = 16;

type Props = { isVisible: boolean; message: string; onDismiss: () => void };

export function ChatBanner({ isVisible, message, onDismiss }: Props) {
  if (!isVisible) return null;

  return (
    <View style={styles.row}>
      <View style={styles.message}>
        <Text type="Label1BoldBlack">{message}</Text>
      </View>
      <IconButton icon="close" size={DISMISS_BUTTON_SIZE} onPress={onDismiss} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.SM,
    paddingVertical: Spacings.SM,
    paddingHorizontal: Spacings.M,
    backgroundColor: Colors.Supporting.background,
  },
  message: { flex: 1 },
});
