/*
 * Puts a line of text beside a small button with a fixed label. The text and what the button does
 * come from the caller, so the same footer can serve different lists.
 */
import '../texts';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

export function RemitInstructionListFooter({ text, onPress }: { text: string; onPress: () => void }) {
  const t = useTranslation();
  return (
    <View style={styles.row}>
      <View style={styles.text}>
        <Text type="Label2LightGrey700">{text}</Text>
      </View>
      <Button
        type="secondary"
        size="SM"
        label={t('remit.actionScreen.instructionList.setup.button')}
        onPress={onPress}
      />
    </View>
  );
}

/**
 * The text takes the width left by the button and wraps there, which keeps the button at the right
 * edge.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.SM,
    paddingHorizontal: Spacings.L,
    paddingVertical: Spacings.M,
  },
  text: { flex: 1 },
});
