/*
 * Shows one campaign with a button to join it. The id from the route feeds three readings, namely
 * the texts, the campaign and whether the customer has joined, and also the submission that joins.
 * Until the needed readings have answered, a loading wheel, an error or a not-found page stands in
 * for the content. After that the label of the button, and whether it can be pressed, follow the
 * enrolment. A successful join changes the cached list from which the enrolment is read, so the
 * button switches to joined by itself.
 */
import './texts';
import '../../zephyr/texts';
import { getBannerStyles } from '#/components/campaignPage/discoverStyles';
import { HeaderBackgroundView } from '#/components/campaignPage/HeaderBackgroundView';
import { NotFoundPage } from '#/components/errorPages/NotFoundPage';
import { FlowWrapper } from '#/components/flowController/FlowWrapper';
import { MoreMenuModal } from '#/components/moreMenu/MoreMenuModal';
import { useMoreMenuModal } from '#/components/moreMenu/useMoreMenuModal';
import { SubmissionFrame } from '#/components/submission/SubmissionFrame';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { combineQueries } from '#/core/graphql/useQueryState';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { useCampaignContent } from '#/domain/cards/feeWaiver/campaignHooks';
import { useStandardMenuItems } from '#/domain/service/useStandardMenuItems';
import { CampaignContent } from './CampaignContent';
import { useEnrolledCampaign, usePromoCampaignById } from './cumulativeCampaigns';
import { useEnrollCampaign } from './useEnrollCampaign';

export function CumulativeSpendCampaignDetailScreen({ route }: ScreenProps<'CumulativeSpendCampaignDetailScreen'>) {
  const { campaignId } = route.params;
  const t = useTranslation();
  const { selectOnScreenHeightSize } = useDimensions();
  const content = useCampaignContent(campaignId);
  const campaign = usePromoCampaignById(campaignId);
  // With a cached list the value is there at once, while the network is still asked. The rest,
  // enrolment, is the status of that reading and counts below only as long as isEnrolled is
  // undefined.
  const { isEnrolled, ...enrolment } = useEnrolledCampaign(campaignId);
  const { errorAlert, openErrorAlert } = useErrorAlert();
  // Only a refusal comes back to this page, as an alert with the translated error code. A success
  // navigates on inside the hook.
  const { submission, enrollCampaign, loading } = useEnrollCampaign(campaignId, ({ errorCode }) =>
    openErrorAlert({ errorCodeToTranslate: errorCode }),
  );
  const menuItems = useStandardMenuItems();
  const { moreMenuIsVisible, openMoreMenu, closeMoreMenu } = useMoreMenuModal();

  const { campaignStartsAt, campaignEndsAt, campaignDaysLeft, rewardTiers } = campaign;
  const { getCampaignTranslations } = content;
  const { isLoading, hasError, refetch } = combineQueries(
    content,
    campaign,
    // Once it is known, a later reading that is slow or fails changes nothing.
    ...(isEnrolled === undefined ? [enrolment] : []),
  );
  // The order of these checks matters: isFound is also false while the campaign is loading or has
  // failed, so it may be judged only after both are ruled out. All hooks stand above the returns,
  // since React needs the same hooks in every render.
  if (isLoading) return <FullscreenLoadingWheel withNavbar />;
  if (hasError) return <FullscreenError withNavbar refetch={refetch} />;
  if (!campaign.isFound) {
    return (
      <NotFoundPage
        title={t('cards.zephyr.campaign.notFound.title')}
        description={t('cards.zephyr.campaign.notFound.description')}
      />
    );
  }

  // An empty or missing link leaves the header picture out.
  const banner = getCampaignTranslations('cards.cumulativeCampaign.bannerImageLink');
  // Only a definite false lets the customer join. True gives the joined label on a disabled
  // button, and undefined gives the join label, disabled as well.
  const join = {
    label: t(isEnrolled ? 'cards.cumulativeCampaign.joined' : 'cards.cumulativeCampaign.join'),
    isDisabled: isEnrolled !== false,
    isLoading: loading,
    onPress: enrollCampaign,
  };

  // At 0 days left the button is still shown; from -1 on it is left out.
  return (
    <SubmissionFrame submission={submission} onLeave={NavigationService.goBack}>
      <FlowWrapper hasHeader leftComponent={BackButtonProps} rightComponent={{ icon: 'moreHz', onPress: openMoreMenu }}>
        <UserInputTemplate
          disableEnteringAnimation
          tabIndex={0}
          useDefaultVerticalPadding={false}
          primaryBtn={campaignDaysLeft < 0 ? undefined : join}
        >
          {banner ? (
            <HeaderBackgroundView bannerImageLink={banner} styles={getBannerStyles(selectOnScreenHeightSize)} />
          ) : null}
          <CampaignContent
            {...{ getCampaignTranslations, campaignStartsAt, campaignEndsAt, campaignDaysLeft, rewardTiers }}
          />
        </UserInputTemplate>
        <MoreMenuModal isVisible={moreMenuIsVisible} onClose={closeMoreMenu} menuItems={menuItems} />
        {errorAlert}
      </FlowWrapper>
    </SubmissionFrame>
  );
}
