import '#/domain/content/texts';
import './texts';
import { getBannerStyles } from '#/components/campaignPage/discoverStyles';
import { HeaderBackgroundView } from '#/components/campaignPage/HeaderBackgroundView';
import { FlowWrapper } from '#/components/flowController/FlowWrapper';
import { MoreMenuModal } from '#/components/moreMenu/MoreMenuModal';
import { useMoreMenuModal } from '#/components/moreMenu/useMoreMenuModal';
import { errorCodeOf } from '#/core/errors/errorCodeOf';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { combineQueries } from '#/core/graphql/useQueryState';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes, type ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import {
  useCampaignContent,
  useEnrolledCampaign,
  useEnrollFeeWaiverCampaign,
  useGetFeeWaiverCampaignById,
} from '#/domain/cards/feeWaiver/campaignHooks';
import { useStandardMenuItems } from '#/domain/service/useStandardMenuItems';
import { CampaignContent } from './CampaignContent';

const openTerms = () =>
  NavigationService.navigateWithParams(Routes.DiscoverV2TermsAndConditionsScreen, {
    sections: [],
    tncType: 'fee-waiver',
  });

export function FeeWaiverCampaignDetailScreen({ route }: ScreenProps<'FeeWaiverCampaignDetail'>) {
  const { campaignId } = route.params;
  const t = useTranslation();
  const { selectOnScreenHeightSize } = useDimensions();
  const content = useCampaignContent(campaignId);
  const campaign = useGetFeeWaiverCampaignById(campaignId);
  const { isKnown, isEnrolled, ...enrolment } = useEnrolledCampaign(campaignId);
  const { enrollCampaign, loading } = useEnrollFeeWaiverCampaign(campaignId);
  const menuItems = useStandardMenuItems();
  const { moreMenuIsVisible, openMoreMenu, closeMoreMenu } = useMoreMenuModal();
  const { errorAlert, openErrorAlert } = useErrorAlert();

  const { campaignStartsAt, campaignEndsAt, campaignDaysLeft } = campaign;
  const { getCampaignTranslations } = content;
  const { isLoading, hasError, refetch } = combineQueries(
    content,
    campaign,
    // Once it is known, a later reading that is slow or fails changes nothing.
    ...(isKnown ? [] : [enrolment]),
  );
  if (isLoading) return <FullscreenLoadingWheel withNavbar />;
  if (hasError || !campaignStartsAt || !campaignEndsAt) return <FullscreenError withNavbar refetch={refetch} />;

  const bannerImageLink = getCampaignTranslations('cards.feeWaiverCampaign.bannerImageLink');
  const join = {
    label: t(isEnrolled ? 'cards.feeWaiver.joined' : 'cards.feeWaiver.join'),
    isDisabled: isEnrolled,
    isLoading: loading,
    onPress: () =>
      enrollCampaign().catch((error: unknown) => openErrorAlert({ errorCodeToTranslate: errorCodeOf(error) })),
  };

  return (
    <FlowWrapper
      hasHeader
      centerComponent={t('cards.feeWaiver.title')}
      leftComponent={BackButtonProps}
      rightComponent={{ icon: 'moreHz', onPress: openMoreMenu }}
    >
      <UserInputTemplate
        disableEnteringAnimation
        useDefaultVerticalPadding={false}
        primaryBtn={campaignDaysLeft < 0 ? undefined : join}
      >
        {bannerImageLink ? (
          <HeaderBackgroundView bannerImageLink={bannerImageLink} styles={getBannerStyles(selectOnScreenHeightSize)} />
        ) : null}
        <CampaignContent {...{ getCampaignTranslations, campaignStartsAt, campaignEndsAt, campaignDaysLeft }}>
          <Button type="tertiary" label={t('discover.terms.title')} onPress={openTerms} />
        </CampaignContent>
      </UserInputTemplate>
      <MoreMenuModal isVisible={moreMenuIsVisible} onClose={closeMoreMenu} menuItems={menuItems} />
      {errorAlert}
    </FlowWrapper>
  );
}
