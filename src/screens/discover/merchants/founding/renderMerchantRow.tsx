import { StyleSheet, View } from 'react-native';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { MerchantLogo } from '#/domain/content/posts/MerchantLogo';

export type FoundingMerchant = { id: string; title: string; merchantLogo: { uri: string } };

const COLUMNS = [0, 1, 2];

/** Up to three merchants. A short row keeps its own in the left-hand cells. */
export const renderMerchantRow = ({ item }: { item: readonly FoundingMerchant[] }) => (
  <View style={styles.row}>
    {COLUMNS.map((column) => {
      const merchant = item[column];
      return (
        <View key={merchant?.id ?? column} style={styles.cell}>
          {merchant && (
            <>
              <MerchantLogo source={merchant.merchantLogo} size={64} />
              <Text type="Label2LightBlack" textAlign="center">
                {merchant.title}
              </Text>
            </>
          )}
        </View>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginVertical: Spacings.L, marginHorizontal: 40 },
  cell: { flex: 1, alignItems: 'center', gap: Spacings.S },
});
