/*
 * Chooses what stands above the product list: a plain line when there is nothing to offer,
 * otherwise a heading, with a notice and a retry button if reading failed.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import type { QueryStatus } from '#/core/graphql/useQueryState';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

type Props = Pick<QueryStatus, 'hasError' | 'refetch'> & { hasProducts: boolean };

/** Products that could not be read must not look like products that are refused. */
export function ProductsHeading({ hasProducts, hasError, refetch }: Props) {
  const t = useTranslation();
  // Needs both conditions. An empty list after an error goes on to the heading with the retry
  // button.
  if (!hasProducts && !hasError) return <Text type="BodyLightGrey700">{t('lending.hub.products.none')}</Text>;
  // The notice can also appear above products, when one source failed and another still gave some.
  return (
    <View>
      <Text type="H3MediumBlack" role="heading" aria-level={2}>
        {t('lending.hub.products.title')}
      </Text>
      {hasError && (
        <View style={styles.failure}>
          <View style={styles.text}>
            <Text type="Label1LightGrey700">{t('lending.hub.products.failed')}</Text>
          </View>
          <Button size="SM" type="secondary" label={t('common.tryAgain')} onPress={refetch} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  failure: { flexDirection: 'row', alignItems: 'center', gap: Spacings.SM, marginTop: Spacings.S },
  text: { flex: 1 },
});
