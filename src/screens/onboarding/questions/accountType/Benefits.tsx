/*
 * Lists the advantages of a product, one row each with a gradient icon and a line of text.
 */
import { StyleSheet, View } from 'react-native';
import { GradientIcon } from '#/components/gradientShapes/GradientIcon';
import type { GradientColors } from '#/designKit/colors/Gradients';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';

/**
 * The key must be unique within one list, as React tells the rows apart by it. The description is
 * shown as given, so it has to be translated beforehand.
 */
export type Benefit = { key: string; iconName: KivIconName; gradient: GradientColors; description: string };

export function Benefits({ data }: { data: readonly Benefit[] }) {
  const size = useDimensions().selectOnScreenHeightSize({ LARGE: 24, MEDIUM: 22, SMALL: 20 });
  return (
    <View style={styles.list}>
      {data.map(({ key, iconName, gradient, description }) => (
        <View key={key} style={styles.row}>
          <GradientIcon iconName={iconName} gradient={gradient} width={size} height={size} />
          <View style={styles.text}>
            <Text type="Label2LightBlack">{description}</Text>
          </View>
        </View>
      ))}
    </View>
  );
}

/**
 * flex 1 gives the text the width left beside the icon, so long descriptions wrap inside the row.
 */
const styles = StyleSheet.create({
  list: { gap: Spacings.S },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.SM },
  text: { flex: 1 },
});
