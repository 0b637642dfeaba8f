/*
 * Presents the main facts of a life insurance product as cards, two to a row, under a common
 * header. The module splits the items into rows and hands each item to the card component, which
 * is exported and can also be used alone.
 */
import { StyleSheet, View } from 'react-native';
import type { ImageType } from '#/assets/images/imageTable';
import { AutoHeightImage } from '#/components/carousel/AutoHeightImage';
import { Colors } from '#/designKit/colors/Colors';
import { Module } from '#/designKit/moduleContainer/Module';
import { Text } from '#/designKit/text/Text';
import { getImage } from '#/designKit/theme/getImage';
import { Spacings } from '#/designKit/theme/Spacings';

/**
 * The first line doubles as the React key, so two items that share a row need different first
 * lines.
 */
export type OverviewItem = {
  image: ImageType;
  line1Text: string;
  line2Text: string;
  line3Text?: string;
  line4Text?: string;
};

export function LifeInsuranceProductOverviewModuleItem({
  image,
  line1Text,
  line2Text,
  line3Text,
  line4Text,
}: OverviewItem) {
  // The first two lines are drawn in any case, the last two only when they hold text, so an empty
  // string leaves no blank line in the card.
  return (
    <View style={styles.item}>
      <AutoHeightImage source={getImage(image)} width={57} />
      <Text type="Label1LightGrey700" textAlign="center" mt="S">
        {line1Text}
      </Text>
      <Text type="Label1MediumBlack" textAlign="center">
        {line2Text}
      </Text>
      {line3Text ? (
        <Text type="Label1LightGrey700" textAlign="center">
          {line3Text}
        </Text>
      ) : null}
      {line4Text ? (
        <Text type="Label3LightGrey700" textAlign="center">
          {line4Text}
        </Text>
      ) : null}
    </View>
  );
}

type Props = { headerTitle: string; items: readonly OverviewItem[] };

export function LifeInsuranceProductOverviewModule({ headerTitle, items }: Props) {
  // Rounds up so that an odd item gets a row of its own. Five items give ceil(2.5) = 3 rows,
  // numbered 0 to 2, with slices 0–2, 2–4 and 4–6; the last slice simply ends early and holds one
  // item. No items give no rows, and only the header remains.
  const rows = Array.from({ length: Math.ceil(items.length / 2) }, (_, row) => row);
  return (
    <Module headerTitle={headerTitle} moduleBodyStyle={styles.body}>
      {rows.map((row) => (
        <View key={row} style={styles.row} testID={`life-insurance-overview-row-${row}`}>
          {items.slice(2 * row, 2 * row + 2).map((item) => (
            <LifeInsuranceProductOverviewModuleItem key={item.line1Text} {...item} />
          ))}
        </View>
      ))}
    </Module>
  );
}

/**
 * Cards in a row share its width equally, so a card alone in the last row spans all of it. Rows
 * stretch their children by default, which gives two neighbours the same height even when one has
 * fewer lines.
 */
const styles = StyleSheet.create({
  body: { gap: Spacings.M, padding: Spacings.M },
  row: { flexDirection: 'row', gap: Spacings.M },
  item: {
    flex: 1,
    alignItems: 'center',
    paddingVertical: Spacings.M,
    paddingHorizontal: Spacings.S,
    borderWidth: 1,
    borderColor: Colors.Supporting.grey200,
    borderRadius: Spacings.M,
    backgroundColor: Colors.Primary.white,
  },
});
