/*
 * Builds the Discover home as one vertical scroll, from the rewards card down to the lending
 * posts. The data hooks run here, at the top, and their results go down to the sections that draw
 * them. That keeps the refetch functions within reach of a single pull to refresh. Sections settle
 * on their own, so one that fails or is empty does not hold back the others.
 */
import './texts';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useBottomTabBarAwareStyle } from '#/components/bottomTabBar/useBottomTabBarAwareStyle';
import { DiscoverSectionError } from '#/components/campaignPage/DiscoverSectionError';
import { handleAdTrackingStatus } from '#/core/analytics/adTracking';
import { setViewDate } from '#/core/analytics/setViewDate';
import { usePullToRefresh } from '#/core/graphql/usePullToRefresh';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { PullToRefresh } from '#/designKit/pullToRefresh/PullToRefresh';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Spacings } from '#/designKit/theme/Spacings';
import { MGMEntrySource } from '#/domain/rewards/referral/MGMEntrySource';
import { useMgmConfig } from '#/domain/rewards/referral/useMgmConfig';
import { HighlightPanelMini, HighlightPanelMiniLoading } from '../highlights/HighlightPanelMini';
import { openHighlight } from '../highlights/openHighlight';
import { useHighlights } from '../highlights/useHighlights';
import { DiscoverFeatureItem, DiscoverFeatureLoading } from './DiscoverFeatureItem';
import { DiscoverHeadline } from './DiscoverHeadline';
import { DiscoverHomeV2Base } from './DiscoverHomeV2Base';
import { DiscoverSection } from './DiscoverSection';
import { GroupedFeaturedThumbItem, GroupedFeaturedThumbKeyExtractor } from './GroupedFeaturedThumbItem';
import { LendingPosts, useLendingPosts } from './LendingPosts';
import { RewardEntryCard } from './RewardEntryCard';
import { SelectedMerchants, useSelectedMerchants } from './SelectedMerchants';
import { useFeaturedPosts } from './useFeaturedPosts';
import { useGroupedFeaturedPost } from './useGroupedFeaturedPost';
import { useRewards } from './useRewards';

/**
 * The sections take their data as props and do not fetch it. A new one needs its hook called here,
 * before the return, and its refetch added to the list below, or pulling down would leave it as it
 * was.
 */
export function DiscoverHomeV2() {
  const t = useTranslation();
  const rewards = useRewards();
  const featured = useFeaturedPosts();
  // Comes back empty and loading while the card and FPS answers are awaited, so the section shows
  // placeholders instead of cards that might vanish again.
  const highlights = useHighlights();
  const groups = useGroupedFeaturedPost();
  const merchants = useSelectedMerchants();
  const referral = useMgmConfig();
  // Brings posts and a refetch but no status, so its section cannot show loading or failure.
  const lending = useLendingPosts();
  // The referral config brings a list of refetch functions, hence the spread; the other hooks
  // bring one each. The lending one covers its four products in a single promise.
  const refresh = usePullToRefresh([
    rewards.refetch,
    featured.refetch,
    highlights.refetch,
    groups.refetch,
    merchants.refetch,
    ...referral.refetchQueries,
    lending.refetch,
  ]);
  // Stands last in the style array below, so its values win over the content style where both set
  // the same property.
  const clearOfTabBar = useBottomTabBarAwareStyle(Spacings.M);

  // The empty dependency list runs both calls once per mount, not on each drawing. Neither promise
  // is awaited, so the screen does not wait for them.
  useEffect(() => {
    void setViewDate();
    void handleAdTrackingStatus();
  }, []);

  return (
    <DiscoverHomeV2Base>
      <PullToRefresh {...refresh}>
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={[styles.content, clearOfTabBar]}>
          <RewardEntryCard {...rewards} />
          <DiscoverSection
            title={t('discover.home.featured')}
            items={featured.posts}
            status={featured}
            keyExtractor={({ id }) => id}
            renderItem={({ item }) => <DiscoverFeatureItem item={item} />}
            loadingItem={() => <DiscoverFeatureLoading />}
          />
          <DiscoverSection
            title={t('discover.home.highlights')}
            items={highlights.highlights}
            status={highlights}
            keyExtractor={({ id }) => id}
            renderItem={({ item }) => (
              <HighlightPanelMini
                title={item.title}
                iconName={item.iconName}
                iconGradient={item.gradient}
                onPressTouchable={() => openHighlight(item)}
              />
            )}
            loadingItem={() => <HighlightPanelMiniLoading />}
            onPressViewAll={() => NavigationService.navigateWithParams(Routes.DiscoverV2HighlightsScreen)}
          />
          <Groups {...groups} />
          <SelectedMerchants {...merchants} />
          <Button
            type="tertiary"
            label={t('discover.home.foundingMerchants')}
            onPress={() => NavigationService.navigateWithParams(Routes.DiscoverV2FoundingMerchantsScreen)}
          />
          {referral.isMgmOn && <ReferralLink />}
          <LendingPosts {...lending} />
        </ScrollView>
      </PullToRefresh>
    </DiscoverHomeV2Base>
  );
}

/**
 * Drawn only while the referral config has isMgmOn set. The source param tells the detail screen
 * that the customer came from the Discover home.
 */
function ReferralLink() {
  const t = useTranslation();
  const open = () =>
    NavigationService.navigateWithParams(Routes.DiscoverMGMDetailScreen, { source: MGMEntrySource.DISCOVER_HOME });
  return <Button type="tertiary" label={t('discover.home.referral')} onPress={open} />;
}

/**
 * Stacks its cards vertically, so it cannot use the sideways DiscoverSection, but it follows the
 * same rule of leaving no trace once it has settled empty.
 */
function Groups({ groupedPosts, isLoading, hasError, refetch }: ReturnType<typeof useGroupedFeaturedPost>) {
  const t = useTranslation();
  // Error and skeleton both require an empty list. With 2 groups on hand, a running or failed
  // refetch leaves the 2 cards in place and adds neither.
  const isEmpty = groupedPosts.length === 0;
  // Without this the title would stand over nothing, and the scroll would still spend a gap on it.
  if (isEmpty && !isLoading && !hasError) return null;
  return (
    <View style={styles.groupedFeaturedPost}>
      <DiscoverHeadline title={t('discover.home.groups')} />
      {isEmpty && hasError && <DiscoverSectionError message={t('discover.home.sectionError')} refetch={refetch} />}
      <View style={styles.cards}>
        {isEmpty && isLoading && <RectangleLoadingSkeleton width="100%" height={250} borderRadius="xl" />}
        {groupedPosts.map((group) => (
          <GroupedFeaturedThumbItem key={GroupedFeaturedThumbKeyExtractor(group)} item={group} />
        ))}
      </View>
    </View>
  );
}

/**
 * The scroll content sets no side margin, which leaves the sideways lists free to use the full
 * width. What should be inset, such as the group cards, sets its own.
 */
const styles = StyleSheet.create({
  content: { gap: Spacings.L, paddingTop: Spacings.L },
  groupedFeaturedPost: { gap: Spacings.SM },
  cards: { gap: Spacings.M, marginHorizontal: Spacings.L },
});
