import './texts';
import { useMemo } from 'react';
import { View } from 'react-native';
import { useContentVariables } from '#/core/content/useContentVariables';
import { useQueryState } from '#/core/graphql/useQueryState';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { sharedStyles } from '../blocks/discoverStyles';
import { formatSelectedMerchantData } from '../merchants/formatMerchants';
import { SelectedMerchantItem } from '../merchants/list/SelectedMerchantItem';
import { useSelectedMerchantsQuery } from '../merchants/merchants.generated';
import { SelectedMerchantLoadingCard } from '../merchants/SelectedMerchantLoadingCard';
import { DiscoverSection } from './DiscoverSection';

/** As many as one swipes through. The others stand on the page behind "View all". */
const SHOWN = 8;

export function useSelectedMerchants() {
  const { data, ...status } = useQueryState(
    useSelectedMerchantsQuery({ variables: useContentVariables() }),
    (answer) => answer.contentfulSelectedMerchantCollection?.items,
  );
  const merchants = useMemo(() => formatSelectedMerchantData(data ?? []), [data]);
  return { merchants, ...status };
}

export function SelectedMerchants({ merchants, ...status }: ReturnType<typeof useSelectedMerchants>) {
  const t = useTranslation();
  return (
    <DiscoverSection
      title={t('discover.home.merchants')}
      items={merchants.slice(0, SHOWN)}
      total={merchants.length}
      status={status}
      keyExtractor={({ id, slug }) => id ?? slug}
      renderItem={({ item }) => (
        <View style={sharedStyles.commonAltContainer}>
          <SelectedMerchantItem merchant={item} size="MD" />
        </View>
      )}
      loadingItem={() => <SelectedMerchantLoadingCard />}
      onPressViewAll={() => NavigationService.navigateWithParams(Routes.DiscoverExclusiveOffers)}
    />
  );
}
