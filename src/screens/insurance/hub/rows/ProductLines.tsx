import { StyleSheet, View } from 'react-native';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { Text } from '#/designKit/text/Text';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { ProductBadge } from './ProductBadge';

const ROOM_FOR_BADGE = 360;

type Props = { icon: KivIconName; title: string; lines: readonly (string | undefined)[] };

/** The left part of a row about a policy or a claim. On a narrow phone the words get the badge's room. */
export function ProductLines({ icon, title, lines }: Props) {
  const { width } = useDimensions();
  return (
    <>
      {width >= ROOM_FOR_BADGE && <ProductBadge icon={icon} />}
      <View style={styles.texts}>
        <Text type="Label1MediumBlack">{title}</Text>
        {lines.filter(Boolean).map((line) => (
          <Text key={line} type="Label2LightGrey700">
            {line}
          </Text>
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({ texts: { flex: 1 } });
