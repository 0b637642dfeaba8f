/*
 * Shows the referral page. The screen component loads the profile, the campaign, the content and
 * the reward choice, and decides between the page, an error, a skeleton and an empty state. Page
 * takes over once the data is there and lays out the sections, handing the same friends and
 * challenges to several of them. The code from the profile and the customer's plan feed the
 * content query, and the plan also decides the look of several parts.
 */
import '#/domain/content/texts';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { DiscoverDetailTopBar } from '#/components/campaignPage/DiscoverDetailTopBar';
import { OverflowScroll } from '#/components/campaignPage/OverflowScroll';
import { DeprecatedTermsAndConditionsBlock } from '#/components/campaignPage/TermsAndConditionsBlock';
import { MoreMenuModal } from '#/components/moreMenu/MoreMenuModal';
import { useMoreMenuModal } from '#/components/moreMenu/useMoreMenuModal';
import { RewardSelectionRewardType } from '#/core/graphql/schema.generated';
import { combineQueries, useQueryState } from '#/core/graphql/useQueryState';
import { NavigationService } from '#/core/navigation/NavigationService';
import { NavigationAnimation } from '#/core/navigation/navigationAnimation';
import { Routes, type ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { NoItemsView } from '#/designKit/emptyState/NoItemsView';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { TextLink } from '#/designKit/textLink/TextLink';
import { Spacings } from '#/designKit/theme/Spacings';
import { useKivPlusInfo } from '#/domain/rewards/kivPlus/useKivPlusInfo';
import { useMgmProfile } from '#/domain/rewards/referral/useMgmProfile';
import { usePeriodTime } from '#/domain/rewards/referral/usePeriodTime';
import { RewardsAnimatedHeader } from '../../RewardsAnimatedHeader';
import { AdditionalChallengeDescriptions } from '../challenges/AdditionalChallengeDescriptions';
import { ChallengeCards } from '../challenges/ChallengeCards';
import '../challenges/texts';
import { MGMInformationHintProvider } from '../challenges/MGMInformationHintProvider';
import { trackViewMGMPage } from '../mgmTagging';
import { useMgmMoreMenu } from '../useMgmMoreMenu';
import { useRewardSelection } from '../useRewardSelection';
import { Friends } from './Friends';
import { MGMContentSections } from './MGMContentSections';
import { MGMReferCard } from './MGMReferCard';
import { MGMScreenLoadingSkeleton } from './MGMScreenLoadingSkeleton';
import { MGMSection } from './MGMSection';
import { MGMTotalRewardsEarnedV2 } from './MGMTotalRewardsEarnedV2';
import { type MgmCampaignQuery, type MgmContentQuery, useMgmCampaignQuery } from './mgmPage.generated';
import './texts';
import { useMgmScreenContent } from './useMgmScreenContent';
import { useOnPressInviteNow } from './useOnPressInviteNow';

export function DiscoverMGMDetailScreen({ route }: ScreenProps<'DiscoverMGMDetailScreen'>) {
  const t = useTranslation();
  // Tells what led here; a referral link, for one, sends DEEP_LINK.
  const { source } = route.params;
  const { hasKivPlus, isLoading: isLoadingPlan } = useKivPlusInfo();
  const { data: profile, ...profileStatus } = useMgmProfile();
  // With cache-and-network a cached campaign can show at once while a fresh one is fetched, so
  // isOff may still change during a visit.
  const campaign = useQueryState(
    useMgmCampaignQuery({ fetchPolicy: 'cache-and-network' }),
    ({ mgmCurrentCampaign }) => mgmCurrentCampaign,
  );
  // The loading state of the plan goes along because hasKivPlus, a plain boolean, can't tell "no
  // plan" from "not known yet".
  const { content, ...contentStatus } = useMgmScreenContent({
    code: profile.mgmCode,
    hasKivPlus,
    isLoading: isLoadingPlan,
  });
  // An error here is left out of the combined state below on purpose of the layout: the page still
  // opens, and RewardChoice leaves its text blank.
  const selection = useRewardSelection();
  const { moreMenuIsVisible, openMoreMenu, closeMoreMenu } = useMoreMenuModal();
  // The error block and the scroll view share this refetch, which covers the profile, the campaign
  // and the content but not the reward choice.
  const { hasError, refetch } = combineQueries(profileStatus, campaign, contentStatus);
  // No data means no campaign only after loading has ended without an error. Otherwise a slow or
  // failed request would look like a campaign that is over.
  const hasNoCampaign = !campaign.data && !campaign.isLoading && !campaign.hasError;
  // A campaign that is switched off and one that doesn't exist lead to the same empty state. While
  // the campaign loads or has failed without data, this stays false, so the skeleton or the error
  // can show.
  const isOff = campaign.data ? !campaign.data.isMgmOn : hasNoCampaign;
  // The code must be known before the page offers to copy or share it. The reward choice has only
  // to finish loading, whether or not it succeeded.
  const isReady =
    profile.mgmCode !== undefined && campaign.data !== undefined && content !== undefined && !selection.isLoading;

  // Depends on the source alone, so the renders that follow while queries settle don't count as
  // further views.
  useEffect(() => trackViewMGMPage(source), [source]);

  function getBody() {
    // Complete data comes before an error, so a failed refresh doesn't replace a page that can
    // still be shown. The empty state comes before both, because getBody isn't called when isOff
    // is true.
    if (isReady) {
      return <Page {...{ profile, content, selection, hasKivPlus }} campaign={campaign.data} />;
    }
    return hasError ? <ErrorBlock onRetryPress={refetch} /> : <MGMScreenLoadingSkeleton />;
  }
  return (
    <View style={styles.screen}>
      <DiscoverDetailTopBar
        // White stands only on the picture of KivPlus, which comes with the page.
        darkIcon={!hasKivPlus || !content?.headerPicture}
        onPressBack={NavigationService.goBack}
        openMoreMenu={openMoreMenu}
      />
      <OverflowScroll
        isLoading={!isReady && !isOff && !hasError}
        onRefetch={refetch}
        animatedHeader={(header) => (
          <RewardsAnimatedHeader
            {...header}
            staticSrc={content?.headerPicture?.url}
            lottieSrc={content?.headerAnimation?.url ?? undefined}
          />
        )}
        contentContainerStyle={styles.content}
      >
        {isOff ? (
          <NoItemsView
            imageType="promotions"
            title={t('discover.mgm.off.title')}
            description={t('discover.mgm.off.description')}
          />
        ) : (
          getBody()
        )}
      </OverflowScroll>
      <MoreMenuModal isVisible={moreMenuIsVisible} onClose={closeMoreMenu} menuItems={useMgmMoreMenu()} />
    </View>
  );
}

/**
 * The types are taken from the hooks and generated queries, so a changed query shows up here as a
 * type error.
 */
type PageProps = {
  profile: ReturnType<typeof useMgmProfile>['data'];
  /**
   * Still allows undefined, which is why Page reads it with optional access and falls back to an
   * empty list of challenges.
   */
  campaign: NonNullable<MgmCampaignQuery['mgmCurrentCampaign']> | undefined;
  content: NonNullable<MgmContentQuery['mgmContent']>;
  selection: ReturnType<typeof useRewardSelection>;
  hasKivPlus: boolean;
};

/**
 * Without friends the default empty list hides the total, and Friends shows its own text for that
 * case.
 */
function Page({ profile: { mgmCode, friends = [] }, campaign, content, selection, hasKivPlus }: PageProps) {
  const t = useTranslation();
  const invite = useOnPressInviteNow(mgmCode, hasKivPlus);
  const period = usePeriodTime(campaign?.startsAt, campaign?.endsAt);
  const challenges = campaign?.challenges ?? [];
  // Any choice but Zephyr reads as cash, and so does a missing one. RewardChoice therefore needs
  // isUnknown as well, to avoid naming cash after an error.
  const isInMiles = selection.referrerLatestRewardSelection === RewardSelectionRewardType.Zephyr;
  // The main challenge is the first without a bonus type. If there is none, the card gets an
  // undefined reward and has to cope with that.
  const mainChallenge = challenges.find(({ criteria }) => !criteria.additionalBonusType);

  // The provider must enclose all that may hold a hint button. The total needs a friend and the
  // cards need a challenge, so neither title stands above an empty section; the friends section
  // stays, since its list has a text for being empty.
  return (
    <MGMInformationHintProvider>
      <Text type="H2BoldBlack" role="heading">
        {t('discover.mgm.title')}
      </Text>
      <View style={styles.period}>
        <Icon name="date" size={16} />
        <Text type="Label2LightGrey700">{period}</Text>
      </View>
      <MGMReferCard
        hasKivPlus={hasKivPlus}
        code={mgmCode}
        reward={mainChallenge?.referrerReward}
        isInMiles={isInMiles}
      />
      <Button type="primary" label={t('discover.mgm.inviteNow')} onPress={() => void invite()} mt="M" mb="L" />
      {friends.length > 0 && (
        <MGMSection title={t('discover.mgm.total.title')}>
          <MGMTotalRewardsEarnedV2 hasKivPlus={hasKivPlus} friends={friends} />
        </MGMSection>
      )}
      <MGMSection title={t('discover.mgm.friends.title')}>
        <Friends friends={friends} challenges={challenges} />
      </MGMSection>
      <MGMSection title={t('discover.mgm.reward.title')}>
        <RewardChoice isInMiles={isInMiles} isUnknown={selection.hasError} />
      </MGMSection>
      <MGMContentSections sections={content.sections} theme={content.theme} />
      {challenges.length > 0 && (
        <MGMSection title={t('discover.mgm.challenges.title')}>
          <ChallengeCards challenges={challenges} isInMiles={isInMiles} />
        </MGMSection>
      )}
      <AdditionalChallengeDescriptions title={t('discover.mgm.bonus.title')} challenges={challenges} />
      <Button
        type="secondary"
        label={t('discover.mgm.campaigns')}
        onPress={() => NavigationService.navigateWithParams(Routes.MGMCampaignsScreen)}
        mb="L"
      />
      <DeprecatedTermsAndConditionsBlock
        prefix={t('discover.termsStatement.prefix.rewards')}
        ctaText={t('discover.termsStatement.cta')}
        postfix={t('discover.termsStatement.postfix')}
        onPressCta={() =>
          NavigationService.navigateWithParams(Routes.DiscoverV2TermsAndConditionsScreen, {
            sections: content.terms,
            tncType: 'mgm',
            navAnimation: NavigationAnimation.FromBottom,
          })
        }
      />
    </MGMInformationHintProvider>
  );
}

/** What the next friends will earn the customer. */
function RewardChoice({ isInMiles, isUnknown }: { isInMiles: boolean; isUnknown: boolean }) {
  // When the choice is unknown the text is left out, but its flexible container remains and keeps
  // the link at the right edge. The customer can thus still go and change the choice.
  const t = useTranslation();
  return (
    <View style={styles.choice}>
      <View style={styles.fill}>
        {!isUnknown && <Text type="Label1LightBlack">{t(`discover.mgm.reward.${isInMiles ? 'miles' : 'cash'}`)}</Text>}
      </View>
      <TextLink
        type="Label1MediumBrand"
        text={t('discover.mgm.reward.change')}
        onPress={() => NavigationService.navigateWithParams(Routes.DiscoverMGMSwitchRewardScreen)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.Primary.white },
  content: { paddingHorizontal: Spacings.L },
  period: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.XS,
    marginTop: Spacings.XS,
    marginBottom: Spacings.M,
  },
  choice: { flexDirection: 'row', alignItems: 'center', gap: Spacings.M },
  fill: { flex: 1 },
});
