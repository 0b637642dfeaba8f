/*
 * Lays out product offers under a heading, two to a row, and tells a card when it stands alone so
 * that it can take its wide shape.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { ProductOffer } from '../products/useInsuranceProductCardMappingV2';
import { InsurancePlanSelectItem } from './InsurancePlanSelectItem';

export function InsurancePlanSelectModule({ title, items }: { title: string; items: readonly ProductOffer[] }) {
  // Each even index starts a pair and odd ones add nothing: three items give [0, 1] and [2].
  const rows = items.flatMap((_, index) => (index % 2 === 0 ? [items.slice(index, index + 2)] : []));
  return (
    <View style={styles.rows}>
      <Text type="H4MediumBlack" role="heading">
        {title}
      </Text>
      {rows.map((row) => (
        <View key={row[0]?.productId} style={styles.row}>
          {row.map((item) => (
            <InsurancePlanSelectItem key={item.productId} {...item} isAloneInRow={row.length === 1} />
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ rows: { gap: Spacings.ML }, row: { flexDirection: 'row', gap: Spacings.SM } });
