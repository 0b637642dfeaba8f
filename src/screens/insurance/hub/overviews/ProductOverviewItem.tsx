/*
 * Draws one highlight of a product: a gradient icon with a title and a description beside it.
 */
import { StyleSheet, View } from 'react-native';
import { GradientIcon } from '#/components/gradientShapes/GradientIcon';
import { Gradients } from '#/designKit/colors/Gradients';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

/**
 * Serves as the item's data and as the component's props, so the module can spread an item
 * straight into a row. A new required field has to be given wherever items are made.
 */
export type OverviewItem = { iconName: KivIconName; title: string; description: string };

const ICON_SIZE = 25;

export function ProductOverviewItem({ iconName, title, description }: OverviewItem) {
  return (
    <View testID="product-highlight-row" style={styles.row}>
      <GradientIcon iconName={iconName} width={ICON_SIZE} height={ICON_SIZE} gradient={Gradients.Insurance.Stroke} />
      <View style={styles.texts}>
        <Text type="Label1MediumBlack">{title}</Text>
        <Text type="Label1LightGrey700">{description}</Text>
      </View>
    </View>
  );
}

/**
 * The texts take the width left by the icon, so long descriptions wrap beside it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Spacings.M },
  texts: { flex: 1, gap: Spacings.XXS },
});
