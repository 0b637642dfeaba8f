import './texts';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useBottomTabBarAwareStyle } from '#/components/bottomTabBar/useBottomTabBarAwareStyle';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { PullToRefresh } from '#/designKit/pullToRefresh/PullToRefresh';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { RewardActionButtons } from './actions/RewardActionButtons';
import { useOverviewData } from './actions/useOverviewData';
import { HubLinks } from './HubLinks';
import { ProgressButton } from './progress/ProgressButton';

export function RewardsHubOverview() {
  const t = useTranslation();
  const { amounts, refetch } = useOverviewData();
  return (
    <PullToRefresh refetchQueries={refetch}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, useBottomTabBarAwareStyle(Spacings.L)]}
      >
        <View style={styles.balances}>
          <Text type="Label1LightGrey700" mx="L">
            {t('discover.rewards.hub.earned')}
          </Text>
          <RewardActionButtons amounts={amounts} />
        </View>
        <ProgressButton onPress={() => NavigationService.navigateWithParams(Routes.CampaignProgressScreen)} />
        <HubLinks />
      </ScrollView>
    </PullToRefresh>
  );
}

const styles = StyleSheet.create({
  content: { gap: Spacings.L, paddingTop: Spacings.M },
  balances: { gap: Spacings.SM },
});
