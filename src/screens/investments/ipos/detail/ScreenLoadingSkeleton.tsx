import { StyleSheet, View } from 'react-native';
import { KeyValueItems } from '#/components/keyValueMenu/KeyValueItems';
import { Colors } from '#/designKit/colors/Colors';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';

export const ISSUE_PRICE_CARD_HEIGHT = 140;
export const SECTION_HEADER_WIDTH = 120;
export const SECTION_HEADER_HEIGHT = 16;
export const TIMELINE_HEIGHT = 80;

const INFO_ROWS = 4;

export function ScreenLoadingSkeleton() {
  const width = useDimensions().width - 2 * Spacings.L;
  const heading = (
    <RectangleLoadingSkeleton width={SECTION_HEADER_WIDTH} height={SECTION_HEADER_HEIGHT} borderRadius="m" />
  );

  return (
    <View style={styles.page} testID="IpoDetailLoading">
      <View style={styles.section}>
        <RectangleLoadingSkeleton width={width} height={ISSUE_PRICE_CARD_HEIGHT} borderRadius="xl" />
      </View>
      <View>
        <View style={styles.section}>{heading}</View>
        <KeyValueItems keyValues={[]} isLoading loadingItemsLength={INFO_ROWS} />
      </View>
      <View style={styles.section}>
        {heading}
        <RectangleLoadingSkeleton width={width} height={TIMELINE_HEIGHT} borderRadius="xl" />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, gap: Spacings.XL, paddingTop: Spacings.M, backgroundColor: Colors.Primary.white },
  section: { gap: Spacings.M, marginHorizontal: Spacings.L },
});
