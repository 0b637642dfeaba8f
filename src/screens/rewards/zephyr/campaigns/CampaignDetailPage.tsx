/*
 * Shows one miles campaign in full and lets the customer join it. Three readings feed the page:
 * the campaigns from the caller's query, the texts, and the customer's membership. Their combined
 * status decides between loading, error, not found and the page itself. Joining runs as a
 * submission that leads to the success screen or an alert, and customers without an account are
 * sent to add one first.
 */
import { useNow } from '#/components/dates/useNow';
import '#/domain/content/texts';
import '../texts';
import type { ReactNode } from 'react';
import { NotFoundPage } from '#/components/errorPages/NotFoundPage';
import { MoreMenuModal } from '#/components/moreMenu/MoreMenuModal';
import { PageBlock, PicturePage } from '#/components/picturePage/PicturePage';
import { SubmissionFrame } from '#/components/submission/SubmissionFrame';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { combineQueries, type QueryStatus } from '#/core/graphql/useQueryState';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useRefetchOnReturn } from '#/core/navigation/useRefetchOnReturn';
import { useSubmission } from '#/core/submission/useSubmission';
import { useTranslation } from '#/core/texts/useTranslation';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { Markdown } from '#/designKit/markdown/Markdown';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { Text } from '#/designKit/text/Text';
import { hasEnded } from '#/domain/rewards/campaigns/getDaysCount';
import {
  CampaignDetailPromotionPeriod,
  CampaignDetailRewardTable,
  CampaignDetailRewardTargetSpend,
} from '../../campaigns/details/detailBlocks';
import { useMoreMenu } from '../entry/useMoreMenu';
import { usePersonalZephyrInfo } from '../membership/usePersonalZephyrInfo';
import { enrolInZephyrCampaign } from './enrolInZephyrCampaign';
import { useZephyrCampaignProgressContent } from './useZephyrCampaignProgressContent';
import type { ZephyrCampaignContent } from './zephyrProgress';

/**
 * The fields that card and investment campaigns must share to be shown here. Whatever differs
 * between them is left to the caller's isEnrolled and renderProgress.
 */
interface ShownCampaign {
  campaignId: string;
  startDate: string;
  endDate: string;
  targetSpend: number;
  mileageRewardValue?: number | null;
}

/**
 * The type parameter ties the query to both callbacks, so each caller gets its own campaign type
 * back without a cast.
 */
type Props<Campaign> = {
  boundedContext: 'cards' | 'investments';
  campaignId: string;
  /**
   * The whole list is passed in, and the page picks its campaign from it by id.
   */
  query: QueryStatus & { data: readonly Campaign[] | undefined };
  isEnrolled: (campaign: Campaign) => boolean;
  /** How far the customer has come. */
  renderProgress: (campaign: Campaign, content: ZephyrCampaignContent) => ReactNode;
};

/** One miles campaign, with the way to join it. */
export function CampaignDetailPage<Campaign extends ShownCampaign>({
  boundedContext,
  campaignId,
  query,
  isEnrolled,
  renderProgress,
}: Props<Campaign>) {
  const t = useTranslation();
  const now = useNow();
  const { menuItems, moreMenuIsVisible, closeMoreMenu, onMoreMenuPress } = useMoreMenu();
  // The hook takes a list of ids, hence the list of one.
  const content = useZephyrCampaignProgressContent({ boundedContext, campaignIds: [campaignId] });
  const {
    accountExists,
    hasMembershipError,
    membershipRefetch,
    isLoading: isLoadingMembership,
  } = usePersonalZephyrInfo();
  const { errorAlert, openErrorAlert } = useErrorAlert();
  // On success the enrolment, which holds the campaign id, becomes the parameters of the next
  // screen.
  const joining = useSubmission(enrolInZephyrCampaign, {
    onDone: (enrolment) => NavigationService.navigateWithParams(Routes.ZephyrCampaignEnrolledScreen, enrolment),
    onRefused: (error) => openErrorAlert({ errorCodeToTranslate: error.errorCode }),
  });
  // Enrolment and account may both have changed on another screen, so both are read again. The
  // results show up through the hooks, which is why the promises are not awaited.
  useRefetchOnReturn(() => {
    void query.refetch();
    void membershipRefetch();
  });

  // Gives the membership the same shape as the two queries, so that all three can be combined.
  const membership = { isLoading: isLoadingMembership, hasError: hasMembershipError, refetch: membershipRefetch };
  const { isLoading, hasError, refetch } = combineQueries(query, content, membership);
  // Undefined while the data is not there, and also when the id is not in the list.
  const campaign = query.data?.find((each) => each.campaignId === campaignId);
  const texts = content.getCampaignProgressContent(campaignId);
  // The wheel shows only while something needed is absent. When the page is read again with
  // campaign and texts at hand, it stays on screen.
  if (isLoading && !(campaign && texts)) return <FullscreenLoadingWheel withNavbar />;
  // Worked out before the error check, which depends on it.
  const hasJoined = campaign !== undefined && isEnrolled(campaign);
  // Whoever has joined has nothing to decide here, so a later reading that fails changes nothing.
  if (hasError && !(hasJoined && texts)) return <FullscreenError withNavbar refetch={refetch} />;
  // Comes after loading and error, so that a campaign counts as not found only once the readings
  // have ended without failure.
  if (!campaign || !texts) {
    return (
      <NotFoundPage
        title={t('cards.zephyr.campaign.notFound.title')}
        description={t('cards.zephyr.campaign.notFound.description')}
      />
    );
  }

  // Depends on the current time from useNow, not on anything the bank says about the campaign. An
  // ended campaign loses its target-spend block and its button is disabled.
  const isOver = hasEnded(campaign.endDate, now);
  // Text keys rather than texts. The end of the campaign takes precedence over both: a customer
  // who has joined one that is over reads the ended label.
  const standing = hasJoined ? 'cards.zephyr.campaign.joined' : 'cards.zephyr.campaign.join';
  // Without an account no order is sent. The campaign id goes along to the other screen, so that
  // the enrolment can go on from there.
  const join = () =>
    accountExists
      ? joining.submit({ campaignId })
      : NavigationService.navigateWithParams(Routes.ZephyrAddAccountForCampaignEnrollScreen, { campaignId });

  // The frame surrounds the page because it follows the joining submission. The menu and the alert
  // sit beside the page inside it.
  return (
    <SubmissionFrame submission={joining} onLeave={NavigationService.goBack}>
      <PicturePage
        pictureUrl={texts.imageUrl}
        centerComponent={t('cards.zephyr.title')}
        rightComponent={{ icon: 'moreHz', onPress: onMoreMenuPress }}
        primaryBtn={{
          label: t(isOver ? 'cards.zephyr.campaign.notFound.title' : standing),
          isDisabled: hasJoined || isOver,
          isLoading: joining.isSubmitting,
          onPress: join,
        }}
      >
        <PageBlock>
          <Text type="H2BoldBlack" role="heading">
            {texts.title}
          </Text>
          <Text type="Label1LightBlack">{texts.description}</Text>
        </PageBlock>
        {hasJoined && (
          <PageBlock title={t('cards.zephyr.campaign.progress')}>{renderProgress(campaign, texts)}</PageBlock>
        )}
        {!isOver && (
          <CampaignDetailRewardTargetSpend
            campaignDetailsContent={texts}
            targetSpend={campaign.targetSpend}
            rewardValue={campaign.mileageRewardValue ?? undefined}
          />
        )}
        <CampaignDetailRewardTable campaignDetailsContent={texts} />
        <CampaignDetailPromotionPeriod
          campaignDetailsContent={texts}
          startDate={campaign.startDate}
          endDate={campaign.endDate}
        />
        <PageBlock title={t('discover.terms.title')}>
          <Markdown>{texts.terms}</Markdown>
        </PageBlock>
      </PicturePage>
      <MoreMenuModal isVisible={moreMenuIsVisible} onClose={closeMoreMenu} menuItems={menuItems} />
      {errorAlert}
    </SubmissionFrame>
  );
}
