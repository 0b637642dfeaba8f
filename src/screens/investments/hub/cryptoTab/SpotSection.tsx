import './texts';
import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { SectionHeader } from '#/designKit/sectionHeader/SectionHeader';
import { LoadingActivityItemSkeleton } from '#/designKit/skeleton/LoadingActivityItemSkeleton';
import { Spacings } from '#/designKit/theme/Spacings';
import { getNonStockPriceSupportedDecimalPlaces } from '#/domain/investments/instruments/priceDecimalPlaces';
import { useDigitalAssets } from '#/domain/investments/virtualAssets/useDigitalAssets';
import { useAssetNameTranslation } from '../../virtualAssets/data/useAssetNameTranslation';
import { DEFAULT_DENOMINATION } from '../../virtualAssets/order/constants';
import { InvestmentsHubContext } from '../InvestmentsHubContext';
import { AssetRow } from './AssetRow';

export function SpotSection() {
  const t = useTranslation();
  const { crypto } = use(InvestmentsHubContext);
  const { data: assets, hasError, refetch } = useDigitalAssets();
  const getAssetName = useAssetNameTranslation();

  return (
    <View style={styles.section}>
      <SectionHeader
        title={t('investments.explore.va.spot.title')}
        rightLabel={t('investments.explore.va.spot.header')}
      />
      {!assets && !hasError && <LoadingActivityItemSkeleton />}
      {!assets && hasError && (
        <ErrorBlock imageSize="MODULE" titleWhenOnline={t('investments.explore.va.error')} onRetryPress={refetch} />
      )}
      {assets?.map(({ ric, baseAsset, price, percentageChange }) => (
        <AssetRow
          key={ric}
          ticker={baseAsset}
          name={getAssetName(baseAsset)}
          price={price}
          decimalPlaces={getNonStockPriceSupportedDecimalPlaces(price)}
          currency={DEFAULT_DENOMINATION}
          percentageChange={percentageChange}
          onPress={() =>
            NavigationService.navigateWithParams(Routes.InvestmentsVADetailsScreen, {
              ric,
              defaultIsRecurring: crypto.defaultIsRecurring,
            })
          }
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: Spacings.XS } });
