/*
 * Draws the hub's bank offers as a short grid under a header that can lead to the full list. Data,
 * state and refetch come in as props, in the shape that useBankOffers returns, so the section
 * loads nothing itself.
 */
import '../texts';
import { View } from 'react-native';
import { DiscoverSectionError } from '#/components/campaignPage/DiscoverSectionError';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { NonScrollableList } from '#/designKit/moduleContainer/NonScrollableList';
import type { CampaignRecord } from '#/domain/rewards/campaigns/CampaignRecord';
import { LIST_COLUMN_GAP, LIST_MARGIN, LIST_ROW_GAP } from '../../campaigns/cards/grid/layout';
import { CampaignListLoadingSkeleton } from '../../campaigns/cards/grid/loading';
import { BankOfferCard } from '../../offers/BankOfferCard';
import { getSectionHeaderViewAllProps, SectionHeader } from './SectionHeader';
import type { useBankOffers } from './useBankOffers';

/**
 * Also the number of cards in the skeleton, so the loading state has as many as the grid shows at
 * most.
 */
const SHOWN_OFFERS = 2;

type Props = Pick<ReturnType<typeof useBankOffers>, 'campaigns' | 'categories' | 'loading' | 'error' | 'refetch'> & {
  /**
   * Called for each shown card while drawing, and returns the handler for the press. The outer
   * call must therefore not navigate or change state.
   */
  onCampaignPress: (campaign: CampaignRecord) => () => void;
};

/** Shows nothing when there is nothing. */
export function BankOfferSection({ campaigns, categories, loading, error, refetch, onCampaignPress }: Props) {
  const t = useTranslation();
  const title = t('discover.rewards.hub.bankOffers');
  // Looking for offers first keeps the grid on screen while a reload runs or after it fails. Only
  // without offers do the other states count: loading before the error, and the error before
  // showing nothing.
  if (campaigns.length === 0) {
    if (loading) {
      return (
        <View>
          <SectionHeader title={title} />
          <CampaignListLoadingSkeleton count={SHOWN_OFFERS} />
        </View>
      );
    }
    return error ? (
      <DiscoverSectionError message={t('discover.rewards.hub.bankOffers.error')} refetch={refetch} />
    ) : null;
  }
  // The header is given the full count, not that of the slice: with 5 offers it receives 5 and 2,
  // while the grid draws the first 2.
  const openAll = () => NavigationService.navigateWithParams(Routes.CampaignsScreen);
  return (
    <View>
      <SectionHeader
        title={title}
        viewAllProps={getSectionHeaderViewAllProps(campaigns.length, SHOWN_OFFERS, openAll)}
      />
      <NonScrollableList
        isGrid
        columns={2}
        data={campaigns.slice(0, SHOWN_OFFERS)}
        gapHorizontal={LIST_COLUMN_GAP}
        gapVertical={LIST_ROW_GAP}
        keyExtractor={({ item }) => item.id}
        renderItem={({ item }) => (
          <BankOfferCard item={item} validCategories={categories} onPress={onCampaignPress(item)} />
        )}
        style={{ marginHorizontal: LIST_MARGIN }}
      />
    </View>
  );
}
