import '#/screens/discover/posts/texts';
import '../texts';
import type { ReactNode } from 'react';
import { Image, View } from 'react-native';
import { FlowWrapper } from '#/components/flowController/FlowWrapper';
import { MoreMenuModal } from '#/components/moreMenu/MoreMenuModal';
import { SubmissionFrame } from '#/components/submission/SubmissionFrame';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { combineQueries, type QueryStatus } from '#/core/graphql/useQueryState';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useRefetchOnReturn } from '#/core/navigation/useRefetchOnReturn';
import { useSubmission } from '#/core/submission/useSubmission';
import { useTranslation } from '#/core/texts/useTranslation';
import { getDefaultImageHeight } from '#/designKit/campaignTemplate/imageHeights';
import { Colors } from '#/designKit/colors/Colors';
import { NoItemsView } from '#/designKit/emptyState/NoItemsView';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { Markdown } from '#/designKit/markdown/Markdown';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { createDynamicStyleSheet } from '#/designKit/styleSheet/createDynamicStyleSheet';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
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

export interface ShownCampaign {
  campaignId: string;
  startDate: string;
  endDate: string;
  targetSpend: number;
  mileageRewardValue?: number | null;
}

type Props<Campaign> = {
  boundedContext: 'cards' | 'investments';
  campaignId: string;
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
  const styles = useStyles();
  const { menuItems, moreMenuIsVisible, closeMoreMenu, onMoreMenuPress } = useMoreMenu();
  const content = useZephyrCampaignProgressContent({ boundedContext, campaignIds: [campaignId] });
  const {
    accountExists,
    hasMembershipError,
    membershipRefetch,
    isLoading: isLoadingMembership,
  } = usePersonalZephyrInfo();
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const joining = useSubmission(enrolInZephyrCampaign, {
    onDone: (enrolment) => NavigationService.navigateWithParams(Routes.ZephyrCampaignEnrolledScreen, enrolment),
    onRefused: (error) => openErrorAlert({ errorCodeToTranslate: error.errorCode }),
  });
  useRefetchOnReturn(() => {
    void query.refetch();
    void membershipRefetch();
  });

  const membership = { isLoading: isLoadingMembership, hasError: hasMembershipError, refetch: membershipRefetch };
  const { isLoading, hasError, refetch } = combineQueries(query, content, membership);
  const campaign = query.data?.find((each) => each.campaignId === campaignId);
  const texts = content.getCampaignProgressContent(campaignId);
  if (isLoading && !(campaign && texts)) return <FullscreenLoadingWheel withNavbar />;
  if (hasError) return <FullscreenError withNavbar refetch={refetch} />;
  if (!campaign || !texts) {
    return (
      <FlowWrapper hasHeader leftComponent={BackButtonProps}>
        <NoItemsView
          imageType="promotions"
          title={t('cards.zephyr.campaign.notFound.title')}
          description={t('cards.zephyr.campaign.notFound.description')}
        />
      </FlowWrapper>
    );
  }

  const hasJoined = isEnrolled(campaign);
  const join = () =>
    accountExists
      ? joining.submit({ campaignId })
      : NavigationService.navigateWithParams(Routes.ZephyrAddAccountForCampaignEnrollScreen, { campaignId });

  return (
    <SubmissionFrame submission={joining} onLeave={NavigationService.goBack}>
      <FlowWrapper
        hasHeader
        leftComponent={BackButtonProps}
        centerComponent={t('cards.zephyr.title')}
        rightComponent={{ icon: 'moreHz', onPress: onMoreMenuPress }}
      >
        <UserInputTemplate
          disableEnteringAnimation
          useDefaultVerticalPadding={false}
          isFooterBlurred={false}
          primaryBtn={{
            label: t(hasJoined ? 'cards.zephyr.campaign.joined' : 'cards.zephyr.campaign.join'),
            isDisabled: hasJoined,
            isLoading: joining.isSubmitting,
            onPress: join,
          }}
        >
          <Image source={{ uri: texts.imageUrl }} resizeMode="cover" aria-hidden style={styles.picture} />
          <View style={styles.panel}>
            <View style={styles.block}>
              <Text type="H2BoldBlack" role="heading">
                {texts.title}
              </Text>
              <Text type="Label1LightBlack">{texts.description}</Text>
            </View>
            {hasJoined && (
              <View style={styles.block}>
                <Text type="H4BoldBlack" role="heading">
                  {t('cards.zephyr.campaign.progress')}
                </Text>
                {renderProgress(campaign, texts)}
              </View>
            )}
            <CampaignDetailRewardTargetSpend
              campaignDetailsContent={texts}
              targetSpend={campaign.targetSpend}
              rewardValue={campaign.mileageRewardValue ?? undefined}
            />
            <CampaignDetailRewardTable campaignDetailsContent={texts} />
            <CampaignDetailPromotionPeriod
              campaignDetailsContent={texts}
              startDate={campaign.startDate}
              endDate={campaign.endDate}
            />
            <View style={styles.block}>
              <Text type="H4BoldBlack" role="heading">
                {t('discover.terms.title')}
              </Text>
              <Markdown>{texts.terms}</Markdown>
            </View>
          </View>
        </UserInputTemplate>
      </FlowWrapper>
      <MoreMenuModal isVisible={moreMenuIsVisible} onClose={closeMoreMenu} menuItems={menuItems} />
      {errorAlert}
    </SubmissionFrame>
  );
}

/** The panel covers the lower half of the picture. */
const useStyles = createDynamicStyleSheet(({ selectOnScreenHeightSize }) => {
  const height = getDefaultImageHeight(selectOnScreenHeightSize);
  return {
    picture: { width: '100%', height, marginBottom: -height / 2 },
    panel: {
      gap: Spacings.L,
      padding: Spacings.L,
      borderRadius: Theme.borderRadius.xxl,
      backgroundColor: Colors.Primary.white,
    },
    block: { gap: Spacings.S },
  };
});
