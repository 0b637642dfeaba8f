/*
 * Draws a centred line of terms with a link in the middle and optional words on either side. The
 * words come from the caller, and so does what a press does.
 */
import { StyleSheet, View } from 'react-native';
import { isNonEmptyString } from '#/components/strings/isNonEmptyString';
import { Text } from '#/designKit/text/Text';
import { TextLink } from '#/designKit/textLink/TextLink';
import { Spacings } from '#/designKit/theme/Spacings';

type Props = { prefix?: string; label?: string; suffix?: string; onPress: () => void };

export function TnCSection({ prefix, label, suffix, onPress }: Props) {
  // Without a label there is nothing to press, so a prefix or suffix alone is not drawn either.
  if (!isNonEmptyString(label)) return null;
  return (
    <View style={styles.row}>
      {isNonEmptyString(prefix) && <Text type="Label2MediumWhite">{prefix}</Text>}
      <TextLink type="Label2MediumWhite" withUnderline text={label} onPress={onPress} />
      {isNonEmptyString(suffix) && <Text type="Label2MediumWhite">{suffix}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: Spacings.XS },
});
