/*
 * Shows one basket template as a pressable card: icon, translated title and one-day change from
 * top to bottom. The source and name identify the basket twice, once to look up its title and once
 * as the parameters of the detail screen that a press opens.
 */
import { StyleSheet, View } from 'react-native';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { Card } from '#/designKit/card/Card';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { AssetBasketIcon } from '#/domain/investments/baskets/AssetBasketIcon';
import { useAssetBasketTemplateTranslations } from '#/domain/investments/baskets/useAssetBasketTemplateTranslations';
import type { BasketTemplate } from '../../baskets/common/useBasketTemplates';
import { DeltaLabel } from '../../common/DeltaLabel';
import { STOCK_CARD_WIDTH } from '../modules/StockCard';

/** A basket with the change of today. */
export function AssetBasketCard({ source, name, percentageChange1Day }: BasketTemplate) {
  // The hook returns a lookup function, which is called at once for this basket. The raw name is
  // still what goes to the detail screen, not the translated title.
  const { title } = useAssetBasketTemplateTranslations()({ source, name });
  return (
    <Card
      disableShadow
      borderRadius="l"
      borderColor={Colors.Supporting.grey200}
      onPress={() => NavigationService.navigateWithParams(Routes.InvestmentsAssetBasketDetailScreen, { source, name })}
    >
      <View style={styles.card}>
        <AssetBasketIcon size="SM" />
        <View style={styles.title}>
          <Text type="Label1MediumBlack" numberOfLines={2}>
            {title}
          </Text>
        </View>
        <DeltaLabel deltaPercentage={percentageChange1Day} fontType="Label2MediumGrey700" />
      </View>
    </Card>
  );
}

/**
 * The width is that of the stock cards, so both kinds of list keep the same rhythm. The title
 * takes the spare height, which holds the change at the bottom edge whether the title fills one
 * line or two.
 */
const styles = StyleSheet.create({
  card: { gap: Spacings.S, width: STOCK_CARD_WIDTH, minHeight: 136, padding: Spacings.SM },
  title: { flex: 1 },
});
