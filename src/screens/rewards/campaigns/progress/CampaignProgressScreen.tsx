/*
 * Lists the customer's campaign progress under a toggle that chooses which items are shown. The
 * chosen option filters the items from the progress hook, and the same option names the section in
 * the page-view event. Three states are drawn: an error section with a retry when everything
 * failed, placeholder cards while loading, and otherwise the list or its empty card. The
 * navigation bar stays in all of them and leads to the entry of a code.
 */
import '../registration/texts';
import { useEffect } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { DiscoverSectionError } from '#/components/campaignPage/DiscoverSectionError';
import { TapToggle } from '#/components/toggle/TapToggle';
import { Tagger } from '#/core/analytics/Tagger';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useOptionalText } from '#/core/texts/optionalText';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Spacings } from '#/designKit/theme/Spacings';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { ProgressFilterOption, ProgressStatusToFilterOption } from '#/domain/rewards/campaigns/ProgressDataType';
import { EmptyCampaignCard } from '../cards/EmptyCampaignCard';
import { ProgressItem } from './card/ProgressItem';
import { RewardsHubProgressCard, RewardsHubProgressLoadingCard } from './card/RewardsHubProgressCard';
import { useTranslateTextKey } from './card/useTranslatedTextKey';
import { MartechRewardHubEventNames, rewardHubTaggings } from './rewardHubTaggings';
import { useFilterOptions } from './useFilterOptions';
import { useRewardsHubProgress } from './useRewardsHubProgress';
import './texts';

function usePageTracking(isShown: boolean, selectedType: ProgressFilterOption) {
  // Sends nothing while loading or after a complete failure. Once the page is shown it sends one
  // event, then another for each change of the toggle; a retry that succeeds counts as a new view.
  useEffect(() => {
    if (!isShown) return;
    Tagger.track(rewardHubTaggings[MartechRewardHubEventNames.VIEW_CAMPAIGN_PROGRESS_DETAIL_PAGE], {
      section: selectedType === ProgressFilterOption.Ongoing ? 'Ongoing' : 'Completed',
    });
  }, [isShown, selectedType]);
}

/** Completed items whose title holds this word are left out. Editors set it. */
function useShownItems(selectedType: ProgressFilterOption) {
  // The rest of the result, such as the loading and error flags, is passed through untouched for
  // the screen to read.
  const { value, ...status } = useRewardsHubProgress();
  const translate = useTranslateTextKey();
  // Put in lower case here and compared with a title in lower case, so the editors' spelling does
  // not matter: "Bonus" also finds "WELCOME BONUS".
  const keyword = useOptionalText()('accounts.rewardsHub.filtered.completedItem.keyword').toLowerCase();
  const items = value.filter(({ status: progress, title }) => {
    // Each progress status maps to one filter option, and an item appears only under its own.
    if (ProgressStatusToFilterOption[progress] !== selectedType) return false;
    // The test for an empty keyword is needed because every string includes the empty one, which
    // would hide all completed items. Under the ongoing option the keyword has no effect.
    const isFiltered = selectedType === ProgressFilterOption.Completed && keyword !== '';
    // The title is translated before the search, so the keyword has to match what the customer
    // reads, not the text key.
    return !isFiltered || !translate(title).toLowerCase().includes(keyword);
  });
  return { items, ...status };
}

const openCodeEntry = () => NavigationService.navigateWithParams(Routes.JoinByCodeScreen);

export function CampaignProgressScreen() {
  const t = useTranslation();
  const { options, selectedType, setSelectedType } = useFilterOptions();
  const { items, isLoading, allErrored, refetch } = useShownItems(selectedType);
  // Runs before the early return for errors, as hooks may not be called conditionally.
  usePageTracking(!isLoading && !allErrored, selectedType);

  // Built once for both returns below, so the way back and the code entry remain when loading
  // fails.
  const bar = (
    <TopNavBar
      leftComponent={BackButtonProps}
      centerComponent={t('rewards.progress.title')}
      rightComponent={{ icon: 'add', label: t('rewards.joinByCode.title'), onPress: openCodeEntry }}
    />
  );
  // Reached only when all sources failed. The toggle is left out, since there is nothing to
  // filter.
  if (allErrored) {
    return (
      <View style={styles.page}>
        {bar}
        <DiscoverSectionError
          message={t('discover.rewards.hub.error.loadProgress')}
          refetch={refetch}
          backgroundColor={Colors.Primary.white}
        />
      </View>
    );
  }

  // The toggle stays usable while the two placeholders are shown. The list's keys join the
  // campaign id with the index, so two items of the same campaign do not clash.
  return (
    <View style={styles.page}>
      {bar}
      <TapToggle options={options} selectedKey={selectedType} onPressTap={setSelectedType} style={styles.toggle} />
      {isLoading ? (
        [0, 1].map((place) => (
          <ProgressItem key={`progress_loading_${place}`}>
            <RewardsHubProgressLoadingCard />
          </ProgressItem>
        ))
      ) : (
        <FlatList
          data={items}
          keyExtractor={({ campaignId }, index) => `${campaignId} ${index}`}
          renderItem={({ item }) => (
            <ProgressItem>
              <RewardsHubProgressCard {...item} />
            </ProgressItem>
          )}
          ListEmptyComponent={
            <EmptyCampaignCard
              title={t('discover.rewards.progress.screen.completed.empty')}
              buttonProps={{ label: t('rewards.joinByCode.title'), onPress: openCodeEntry }}
              marginVertical="ZERO"
              marginHorizontal="XL"
              paddingTop="L"
              paddingBottom="XXL"
            />
          }
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.Primary.white },
  toggle: { paddingTop: Spacings.XL, paddingBottom: Spacings.L },
});
