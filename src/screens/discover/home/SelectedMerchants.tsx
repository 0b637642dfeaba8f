/*
 * Fetches the selected merchants in one query and reveals them 8 at a time in a Discover section.
 * The hook gives the whole formatted list with its status; the component only cuts it, so showing
 * more needs no request.
 */
import './texts';
import { useMemo, useState } from 'react';
import { View } from 'react-native';
import { sharedStyles } from '#/components/campaignPage/discoverStyles';
import { useContentVariables } from '#/core/content/useContentVariables';
import { useQueryState } from '#/core/graphql/useQueryState';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { formatSelectedMerchantData } from '../merchants/formatMerchants';
import { SelectedMerchantItem } from '../merchants/list/SelectedMerchantItem';
import { useSelectedMerchantsQuery } from '../merchants/merchants.generated';
import { SelectedMerchantLoadingCard } from '../merchants/SelectedMerchantLoadingCard';
import { DiscoverSection } from './DiscoverSection';

/** As many as come into the list at a time. All of them stand on the page behind "View all". */
const PAGE_SIZE = 8;

export function useSelectedMerchants() {
  const { data, ...status } = useQueryState(
    useSelectedMerchantsQuery({ variables: useContentVariables() }),
    (answer) => answer.contentfulSelectedMerchantCollection?.items,
  );
  // Formats again only when data changes, not on each drawing of the home.
  const merchants = useMemo(() => formatSelectedMerchantData(data ?? []), [data]);
  return { merchants, ...status };
}

/**
 * The props other than merchants are the query status, gathered here and passed on as one object.
 */
export function SelectedMerchants({ merchants, ...status }: ReturnType<typeof useSelectedMerchants>) {
  const t = useTranslation();
  // With 20 merchants the list shows 8, then 16, then all 20. The count is 24 by then: slice stops
  // at the end, and the footer goes because 24 is not below 20. The headline says "See all 20"
  // throughout, as it gets the uncut length.
  const [shownCount, setShownCount] = useState(PAGE_SIZE);
  return (
    <DiscoverSection
      title={t('discover.home.merchants')}
      items={merchants.slice(0, shownCount)}
      total={merchants.length}
      status={status}
      keyExtractor={({ id, slug }) => id ?? slug}
      renderItem={({ item }) => (
        <View style={sharedStyles.commonAltContainer}>
          <SelectedMerchantItem merchant={item} size="MD" />
        </View>
      )}
      loadingItem={() => <SelectedMerchantLoadingCard />}
      onPressViewMore={shownCount < merchants.length ? () => setShownCount(shownCount + PAGE_SIZE) : undefined}
      onPressViewAll={() => NavigationService.navigateWithParams(Routes.DiscoverExclusiveOffers)}
    />
  );
}
