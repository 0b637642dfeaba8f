import { StyleSheet, View } from 'react-native';
import { Text } from '#/designKit/text/Text';
import type { FontType } from '#/designKit/typography/FontType';

const NUMBER_AT_END = /^(.+) (· [A-Z\d -]*\d[A-Z\d -]*)$/;

type Props = { type: FontType; children: string };

/**
 * A line such as "Harbour Bank · 418662310". Where room is short the name gives way, since the number is what tells two
 * accounts at one bank apart.
 */
export function NameAndNumber({ type, children }: Props) {
  const [, name = children, number] = NUMBER_AT_END.exec(children) ?? [];
  return (
    <View style={styles.line}>
      <View style={styles.name}>
        <Text type={type} numberOfLines={1}>
          {name}
        </Text>
      </View>
      {number && (
        <View style={styles.number}>
          <Text type={type} numberOfLines={1}>
            {`\u00A0${number}`}
          </Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row' },
  name: { flexShrink: 1 },
  number: { maxWidth: '100%' },
});
