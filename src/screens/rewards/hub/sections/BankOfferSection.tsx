import '../texts';
import { View } from 'react-native';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { NonScrollableList } from '#/designKit/moduleContainer/NonScrollableList';
import { LIST_COLUMN_GAP, LIST_MARGIN, LIST_ROW_GAP } from '../../campaigns/cards/grid/layout';
import type { CampaignRecord } from '../../campaigns/records/CampaignRecord';
import { BankOfferCard } from '../../offers/bankOffers/BankOfferCard';
import { getSectionHeaderViewAllProps, SectionHeader } from './SectionHeader';
import type { useBankOffers } from './useBankOffers';

const SHOWN_OFFERS = 2;

type Props = Pick<ReturnType<typeof useBankOffers>, 'campaigns' | 'categories'> & {
  onCampaignPress: (campaign: CampaignRecord) => () => void;
};

export function BankOfferSection({ campaigns, categories, onCampaignPress }: Props) {
  const t = useTranslation();
  if (campaigns.length === 0) return null;
  const openAll = () => NavigationService.navigateWithParams(Routes.CampaignsScreen);
  return (
    <View>
      <SectionHeader
        title={t('discover.rewards.hub.bankOffers')}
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
