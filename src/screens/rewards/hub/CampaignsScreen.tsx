/*
 * Lists the bank's own offers with a row of category pills above them. The chosen category lives
 * in this screen's state and goes into the offers hook, which returns the matching campaigns, so
 * choosing a pill drives the list. One URL launcher is shared by the press handler and the
 * external link popup.
 */
import './texts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GroundPage } from '#/components/groundPage/GroundPage';
import { useLaunchUrl } from '#/core/device/useLaunchUrl';
import { useTranslation } from '#/core/texts/useTranslation';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { ExternalLinkPopup } from '#/designKit/popupAlert/ExternalLinkPopup';
import { Spacings } from '#/designKit/theme/Spacings';
import { useOnCampaignPress } from '../campaigns/cards/useOnCampaignPress';
import { CategoryPills } from '../offers/categories/CategoryPills';
import { ALL_CATEGORIES_KEY } from '../offers/categories/useCategoryItems';
import { OfferList } from '../offers/kivPicks/OfferList';
import { KivPicksOfferSource } from '../offers/kivPicks/ranking';
import { useBankOffers } from './sections/useBankOffers';

/** All of the bank's own offers, by category. */
export function CampaignsScreen() {
  const t = useTranslation();
  // Starts with all categories. The value is a pill's key, since the pills both read it and set
  // it.
  const [category, setCategory] = useState<string>(ALL_CATEGORIES_KEY);
  // `refetch` doubles as the retry button's action when `error` is set; without an error the list
  // gets no failure block.
  const { campaigns, categories, loading, error, refetch } = useBankOffers(category);
  const launcher = useLaunchUrl();
  // Returns a handler for a given campaign, not the handling itself, hence the second pair of
  // parentheses in `openCampaign`. Each campaign is also wrapped with its source and slug, the
  // shape the offer list takes.
  const onCampaignPress = useOnCampaignPress('Rewards hub - Bank offers', launcher);
  return (
    <GroundPage title={t('discover.rewards.hub.bankOffers')}>
      <OfferList
        offers={campaigns.map((campaign) => ({ source: KivPicksOfferSource.KIV, slug: campaign.slug, campaign }))}
        isLoading={loading}
        categories={categories}
        openCampaign={(campaign) => onCampaignPress(campaign)()}
        header={
          <View style={styles.categories}>
            <CategoryPills items={categories} selected={category} onSelect={setCategory} />
          </View>
        }
        failure={error ? <ErrorBlock imageSize="MODULE" onRetryPress={refetch} /> : undefined}
      />
      <ExternalLinkPopup launcher={launcher} />
    </GroundPage>
  );
}

const styles = StyleSheet.create({ categories: { paddingHorizontal: Spacings.L } });
