import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { type LabelProps, ProductLabels } from './ProductLabels';

type Props = { logo: ReactNode; name: string; subtitle?: string; labels?: readonly LabelProps[] };

export function ProductLogoNameAndLabels({ logo, name, subtitle, labels }: Props) {
  return (
    <View style={styles.header}>
      {logo}
      <View style={styles.texts}>
        <Text type="H3MediumBlack" role="heading">
          {name}
        </Text>
        {subtitle ? <Text type="Label1LightGrey700">{subtitle}</Text> : null}
        {labels?.length ? <ProductLabels labels={labels} /> : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'flex-start', gap: Spacings.M },
  texts: { flex: 1, gap: Spacings.XS },
});
