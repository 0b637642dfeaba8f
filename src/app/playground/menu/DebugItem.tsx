/*
 * Shows a bold title with a value under it and, on request, a COPY pill at the end of the title
 * row. The pill copies `text` as it is shown, without the title. Its accessible name does carry
 * the title, so that several pills on one screen can be told apart.
 */
import { StyleSheet, View } from 'react-native';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { copyText } from '#/platform/clipboard/copyText';

type Props = { title: string; text: string; showCopyBtn?: boolean };

export function DebugItem({ title, text, showCopyBtn = false }: Props) {
  return (
    <View>
      <View style={styles.header}>
        <Text type="Label1BoldBlack">{title}</Text>
        {showCopyBtn && (
          <PressableOpacity aria-label={`Copy ${title}`} onPress={() => void copyText(text)} viewStyle={styles.pill}>
            <Text type="Label3MediumBlack">COPY</Text>
          </PressableOpacity>
        )}
      </View>
      <Text type="Label1LightBlack">{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: Spacings.S },
  pill: {
    paddingVertical: Spacings.XXS,
    paddingHorizontal: Spacings.S,
    borderRadius: Spacings.M,
    backgroundColor: Colors.Supporting.grey200,
  },
});
