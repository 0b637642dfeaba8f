/*
 * Lays out the rewards hub's main page: balances, the way to campaign progress, campaigns, bank
 * offers and further links. The data hooks for balances, campaigns and offers run here, and their
 * results go down to the sections, which lets one pull refresh all three. The links section gets
 * no props and reads its own data. Both offer sections share a press handler and a URL launcher,
 * and the single popup at the end serves them both.
 */
import './texts';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useBottomTabBarAwareStyle } from '#/components/bottomTabBar/useBottomTabBarAwareStyle';
import { useLaunchUrl } from '#/core/device/useLaunchUrl';
import { usePullToRefresh } from '#/core/graphql/usePullToRefresh';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { ExternalLinkPopup } from '#/designKit/popupAlert/ExternalLinkPopup';
import { PullToRefresh } from '#/designKit/pullToRefresh/PullToRefresh';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useOnCampaignPress } from '../campaigns/cards/useOnCampaignPress';
import { RewardActionButtons } from './actions/RewardActionButtons';
import { useOverviewData } from './actions/useOverviewData';
import { useCampaigns } from './data/useCampaigns';
import { HubLinks } from './HubLinks';
import { ProgressButton } from './ProgressButton';
import { BankOfferSection } from './sections/BankOfferSection';
import { CampaignSection } from './sections/CampaignSection';
import { useBankOffers } from './sections/useBankOffers';

export function RewardsHubOverview() {
  const t = useTranslation();
  const { amounts, refetch } = useOverviewData();
  // True while at least one balance is loading. The `RewardBalances` test ID is set only once this
  // is false, so a test that waits for it finds finished amounts.
  const isLoading = Object.values(amounts).some((amount) => amount.isLoading);
  const campaigns = useCampaigns();
  // Called without a category here, whereas the full offers screen passes the chosen one.
  const bankOffers = useBankOffers();
  // A section whose data is fetched in this component needs its `refetch` in this list to take
  // part in the pull.
  const refresh = usePullToRefresh([refetch, campaigns.refetch, bankOffers.refetch]);
  const launcher = useLaunchUrl();
  // The launcher has to be the one given to the popup below, since that is how a press in a
  // section reaches the popup.
  const onCampaignPress = useOnCampaignPress('Rewards hub', launcher);
  // Placed after `styles.content` in the style array, so its values win where both set the same
  // property.
  const clearOfTabBar = useBottomTabBarAwareStyle(Spacings.L);

  return (
    <>
      <PullToRefresh {...refresh}>
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={[styles.content, clearOfTabBar]}>
          <View style={styles.balances} testID={isLoading ? undefined : 'RewardBalances'}>
            <Text type="Label1LightGrey700" mx="L">
              {t('discover.rewards.hub.earned')}
            </Text>
            <RewardActionButtons amounts={amounts} />
          </View>
          <ProgressButton onPress={() => NavigationService.navigateWithParams(Routes.CampaignProgressScreen)} />
          <CampaignSection {...campaigns} onCampaignPress={onCampaignPress} />
          <BankOfferSection {...bankOffers} onCampaignPress={onCampaignPress} />
          <HubLinks />
        </ScrollView>
      </PullToRefresh>
      <ExternalLinkPopup launcher={launcher} />
    </>
  );
}

const styles = StyleSheet.create({
  content: { gap: Spacings.L, paddingTop: Spacings.M },
  balances: { gap: Spacings.SM },
});
