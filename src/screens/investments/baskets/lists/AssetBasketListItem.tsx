/*
 * Draws a pressable row of the basket list: icon, name with a description, and the change over a
 * year. The template goes through the translation hook for its title and description, while the
 * change is read straight from the template. The row holds no state and hands presses to the
 * caller's onPress. Its performance column has a fixed width that the loading row shares.
 */
import '#/domain/investments/baskets/texts';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { AssetBasketIcon } from '#/domain/investments/baskets/AssetBasketIcon';
import { useAssetBasketTemplateTranslations } from '#/domain/investments/baskets/useAssetBasketTemplateTranslations';
import { DeltaLabel } from '../../common/DeltaLabel';
import type { BasketTemplate } from '../common/useBasketTemplates';

/**
 * Exported so that the loading row reserves the same column. Both rows align its content to the
 * right edge, so the figures land where the skeletons stood.
 */
export const PERFORMANCE_WIDTH = 90;

export function AssetBasketListItem({ template, onPress }: { template: BasketTemplate; onPress: () => void }) {
  const t = useTranslation();
  // The hook returns a function, which is called at once with the template.
  const { title, description } = useAssetBasketTemplateTranslations()(template);

  return (
    <PressableOpacity onPress={onPress} viewStyle={styles.row}>
      <AssetBasketIcon size="SM" />
      <View style={styles.names}>
        <Text type="BodyMediumBlack">{title}</Text>
        <Text type="Label2LightGrey700" numberOfLines={2}>
          {description}
        </Text>
      </View>
      <View style={styles.performance}>
        <DeltaLabel deltaPercentage={template.percentageChange1Year} fontType="Label1BoldBlack" />
        <Text type="Label2LightGrey700">{t('investments.assetBasket.list.changeYear')}</Text>
      </View>
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.SM,
    paddingVertical: Spacings.SM,
    paddingHorizontal: Spacings.L,
  },
  names: { flex: 1, gap: Spacings.XXS },
  performance: { width: PERFORMANCE_WIDTH, alignItems: 'flex-end' },
});
