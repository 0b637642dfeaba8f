import { StyleSheet, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useFont } from '#/designKit/typography/useFont';

const BULLET_SIZE = 6;

export function Steps({ items }: { items: readonly string[] }) {
  const { lineHeight } = useFont('Label1LightBlack');
  return (
    <View role="list">
      {items.map((item, index) => {
        const isLast = index === items.length - 1;
        return (
          <View key={item} role="listitem" style={styles.row}>
            <View style={styles.rail}>
              <View style={[styles.bulletBox, { height: lineHeight }]}>
                <View style={styles.bullet} />
              </View>
              {!isLast && <View style={styles.line} />}
            </View>
            <View style={[styles.text, !isLast && styles.spaced]}>
              <Text type="Label1LightBlack">{item}</Text>
            </View>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Spacings.SM },
  rail: { alignItems: 'center' },
  bulletBox: { justifyContent: 'center' },
  bullet: { width: BULLET_SIZE, height: BULLET_SIZE, borderRadius: BULLET_SIZE, backgroundColor: Colors.Primary.brand },
  line: { flex: 1, width: 1, backgroundColor: Colors.Supporting.grey300 },
  text: { flex: 1 },
  spaced: { paddingBottom: Spacings.SM },
});
