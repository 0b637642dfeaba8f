/*
 * Lists the stocks of an order with their percentage fields, between a button that splits as in
 * the basket and one that brings back what was left out. It is fully controlled: an edit or a
 * removal builds a new array and hands it to onChange, and the parent's next render shows the
 * result. Stocks are told apart by ric, which serves as the React key and as the key for the
 * minimum check.
 */
import '#/domain/investments/baskets/texts';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Divider } from '#/designKit/divider/Divider';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { AssetBasketAllocationInputItem } from './AssetBasketAllocationInputItem';
import type { AssetBasketAllocatedAsset } from './allocations';

type Props = {
  assets: readonly AssetBasketAllocatedAsset[];
  orderAmount: number;
  /**
   * Keyed by ric. A stock without an entry counts as not below the minimum.
   */
  assetsBelowMinimum: Record<string, boolean>;
  /**
   * Gets the whole list, not just the changed stock. The other percentages stay as they are:
   * removing the 20 from 50, 30 and 20 leaves 80 shared out, and the user has to fill the rest or
   * split again.
   */
  onChange: (assets: AssetBasketAllocatedAsset[]) => void;
  onSplitAsInBasket: () => void;
  /** Brings back what was left out. Missing while nothing is. */
  onReset?: () => void;
};

/**
 * A ric must occur once in the list, since changing or removing one stock affects all entries with
 * the same ric.
 */
export function AssetBasketAllocationInputList({ assets, orderAmount, assetsBelowMinimum, onChange, ...ways }: Props) {
  const { onSplitAsInBasket, onReset } = ways;
  const t = useTranslation();

  return (
    <View style={styles.list}>
      <View style={styles.asInBasket}>
        <Button
          type="tertiary"
          size="SM"
          label={t('investments.assetBasket.order.allocation.asInBasket')}
          onPress={onSplitAsInBasket}
        />
      </View>
      <View style={styles.header}>
        <Text type="Label2LightGrey700">{t('investments.assetBasket.order.allocation.stock')}</Text>
        <Text type="Label2LightGrey700">{t('investments.assetBasket.order.allocation.share')}</Text>
      </View>
      {assets.map((asset) => (
        <View key={asset.ric}>
          <Divider />
          <AssetBasketAllocationInputItem
            asset={asset}
            orderAmount={orderAmount}
            isBelowMinimum={assetsBelowMinimum[asset.ric] ?? false}
            onChangePercentage={(allocationPercentage) =>
              onChange(assets.map((one) => (one.ric === asset.ric ? { ...one, allocationPercentage } : one)))
            }
            onRemove={assets.length > 1 ? () => onChange(assets.filter(({ ric }) => ric !== asset.ric)) : undefined}
          />
        </View>
      ))}
      {onReset && (
        <View style={styles.reset}>
          <Button
            type="tertiary"
            size="SM"
            label={t('investments.assetBasket.order.allocation.reset')}
            onPress={onReset}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { marginHorizontal: Spacings.L, marginTop: Spacings.L },
  header: { flexDirection: 'row', justifyContent: 'space-between', paddingBottom: Spacings.S },
  asInBasket: { alignItems: 'center', marginBottom: Spacings.S },
  reset: { alignItems: 'center', marginTop: Spacings.S },
});
