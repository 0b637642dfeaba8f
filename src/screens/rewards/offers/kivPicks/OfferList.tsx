/*
 * Lists KivPicks offers in two columns, mixing the bank's own campaigns with scheme offers. The
 * offers arrive already ordered and are drawn as they come, each with the card that suits its
 * source. Pressing a campaign calls back to the parent, while a scheme offer opens its detail
 * screen directly. Loading, failure and emptiness are shown inside the list, so the header stays
 * in place throughout.
 */
import '../texts';
import type { ReactElement } from 'react';
import { FlatList, type ScrollViewProps, StyleSheet, View } from 'react-native';
import { useBottomTabBarAwareStyle } from '#/components/bottomTabBar/useBottomTabBarAwareStyle';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Spacings } from '#/designKit/theme/Spacings';
import type { CampaignRecord } from '#/domain/rewards/campaigns/CampaignRecord';
import { CampaignListLoadingSkeleton } from '../../campaigns/cards/grid/loading';
import { BankOfferCard } from '../BankOfferCard';
import type { CategoryItem } from '../categories/useCategoryItems';
import { MastercardRewardOfferCard } from '../scheme/MastercardRewardOfferCard';
import { OfferListEmpty } from './OfferListEmpty';
import { getOfferKey, type KivPicksOffer, KivPicksOfferSource } from './ranking';

type Props = {
  offers: readonly KivPicksOffer[];
  isLoading: boolean;
  categories: readonly CategoryItem[];
  openCampaign: (campaign: CampaignRecord) => void;
  header: ReactElement;
  /** Says that some or all of the offers could not be read. */
  failure?: ReactElement;
  /** Handed in by `PullToRefresh`. */
  refreshControl?: ScrollViewProps['refreshControl'];
};

/**
 * Passes only the id, as the detail screen reads the offer for itself.
 */
const openSchemeOffer = (offerId: string) =>
  NavigationService.navigateWithParams(Routes.MastercardOfferDetailScreen, { offerId });

export function OfferList({ offers, isLoading, categories, openCampaign, header, failure, refreshControl }: Props) {
  const t = useTranslation();
  // Used only when there are no offers. Loading comes first, then a failure, and only without
  // either is the list called empty.
  const empty = isLoading ? (
    <CampaignListLoadingSkeleton marginHorizontal="ZERO" />
  ) : (
    (failure ?? <OfferListEmpty title={t('discover.rewards.hub.kivPicksOffers.list.empty')} />)
  );

  // The failure shows in one place at a time: instead of the offers when there are none, below
  // them when some were read. Even indexes go left and odd ones right, so 0 and 1 share the first
  // row.
  return (
    <FlatList
      testID="KivPicksOffers"
      data={offers}
      numColumns={2}
      keyExtractor={getOfferKey}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.content, useBottomTabBarAwareStyle(Spacings.L)]}
      ListHeaderComponentStyle={styles.header}
      ListHeaderComponent={header}
      ListEmptyComponent={empty}
      ListFooterComponent={offers.length > 0 ? failure : undefined}
      refreshControl={refreshControl}
      renderItem={({ item: offer, index }) => (
        <View style={[styles.item, index % 2 === 0 ? styles.left : styles.right]}>
          {offer.source === KivPicksOfferSource.KIV ? (
            <BankOfferCard
              item={offer.campaign}
              validCategories={categories}
              onPress={() => openCampaign(offer.campaign)}
            />
          ) : (
            <MastercardRewardOfferCard item={offer.item} onPress={() => openSchemeOffer(offer.id)} />
          )}
        </View>
      )}
    />
  );
}

/**
 * The header's negative margin cancels the list's side padding, letting it reach the screen edges.
 * Each column gives up half of the gap: with an SM of 12, the cards stand 6 + 6 apart.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: Spacings.L },
  header: { overflow: 'hidden', marginBottom: Spacings.M, marginHorizontal: -Spacings.L },
  // An odd last offer keeps the width of a column.
  item: { flex: 1, maxWidth: '50%', marginBottom: Spacings.M },
  left: { paddingRight: Spacings.SM / 2 },
  right: { paddingLeft: Spacings.SM / 2 },
});
