/*
 * Lists the highlights of a product under a translated heading, one row for each item in the order
 * given.
 */
import '../../common/productTexts';
import { StyleSheet } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Module } from '#/designKit/moduleContainer/Module';
import { Spacings } from '#/designKit/theme/Spacings';
import { type OverviewItem, ProductOverviewItem } from './ProductOverviewItem';

/**
 * The index in the key keeps rows with equal titles apart, but it also means that a row is mounted
 * anew when its item moves. With no items, the heading stands over an empty body.
 */
export function InsuranceProductOverviewsModule({ items }: { items: readonly OverviewItem[] }) {
  const t = useTranslation();
  return (
    <Module headerTitle={t('insurance.common.productOverview')} moduleBodyStyle={styles.body}>
      {items.map((item, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two items may have one title.
        <ProductOverviewItem key={`${item.title}-${index}`} {...item} />
      ))}
    </Module>
  );
}

const styles = StyleSheet.create({ body: { gap: Spacings.ML } });
