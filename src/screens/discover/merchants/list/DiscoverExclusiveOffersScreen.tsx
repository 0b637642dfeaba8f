import '../texts';
import { useMemo, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useContentVariables } from '#/core/content/useContentVariables';
import { useQueryState } from '#/core/graphql/useQueryState';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { NoItemsView } from '#/designKit/emptyState/NoItemsView';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { filterMerchantsByOfferType, formatSelectedMerchantData, type SelectedMerchant } from '../formatMerchants';
import { useSelectedMerchantsQuery } from '../merchants.generated';
import type { FilterOption } from './filterOptions';
import { MerchantNameFilter, OfferTypeFilter } from './filters';
import { SelectedMerchantItem } from './SelectedMerchantItem';

export const FILTER_BAR_HEIGHT = 48;
const CARDS_ON_SCREEN = 4;

const renderItem = ({ item }: { item: SelectedMerchant }) => (
  <View style={styles.cell}>
    <SelectedMerchantItem merchant={item} size="LG" />
  </View>
);

export function DiscoverExclusiveOffersScreen() {
  const t = useTranslation();
  const [selectedMerchantNames, setMerchantNames] = useState<readonly FilterOption[]>([]);
  const [selectedOfferTypes, setOfferTypes] = useState<readonly FilterOption[]>([]);
  const { data, isLoading, hasError, refetch } = useQueryState(
    useSelectedMerchantsQuery({ variables: useContentVariables() }),
    (answer) => answer.contentfulSelectedMerchantCollection?.items,
  );
  // Part of the list is in random order, which is drawn once for each answer.
  const merchants = useMemo(() => formatSelectedMerchantData(data ?? []), [data]);

  const names = new Set(selectedMerchantNames.map(({ value }) => value));
  const shown = filterMerchantsByOfferType(merchants, selectedOfferTypes).filter(
    ({ linkedMerchant }) => names.size === 0 || names.has(linkedMerchant?.sys?.id ?? ''),
  );

  function clearFilters() {
    setMerchantNames([]);
    setOfferTypes([]);
  }

  if (isLoading) return <FullscreenLoadingWheel withNavbar />;
  if (hasError && !data) return <FullscreenError withNavbar refetch={refetch} />;
  return (
    <View style={styles.page}>
      <TopNavBar isTransparent leftComponent={BackButtonProps} centerComponent={t('discover.exclusiveOffers.title')} />
      <View style={styles.body}>
        <FlatList
          data={shown}
          keyExtractor={({ id, slug }) => id ?? slug}
          renderItem={renderItem}
          initialNumToRender={CARDS_ON_SCREEN}
          contentContainerStyle={styles.list}
          ListEmptyComponent={
            <View style={styles.empty}>
              <NoItemsView
                imageType="noResult"
                title={t('discover.exclusiveOffers.empty.title')}
                description={t('discover.exclusiveOffers.empty.description')}
              />
              <Button type="secondary" label={t('discover.exclusiveOffers.empty.clear')} onPress={clearFilters} />
            </View>
          }
        />
        <View style={styles.filters}>
          <MerchantNameFilter selectedMerchantNames={selectedMerchantNames} onChangeMerchantName={setMerchantNames} />
          <OfferTypeFilter selectedOfferTypes={selectedOfferTypes} onChangeOfferType={setOfferTypes} />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.Supporting.background },
  body: { flex: 1 },
  filters: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.S,
    height: FILTER_BAR_HEIGHT,
    paddingHorizontal: Spacings.L,
    backgroundColor: Colors.Supporting.background,
  },
  list: { paddingTop: FILTER_BAR_HEIGHT + Spacings.S, paddingBottom: Theme.bottomSpace },
  cell: { alignItems: 'center', marginBottom: 16 },
  empty: { gap: Spacings.M, padding: Spacings.L },
});
