/*
 * Shows how a finished enrolment ended: the amount held, the bonus and the dates, under a text
 * that depends on whether the reward amount is above 0. The route's id is looked up among the
 * completed enrolments, and amounts give way to a placeholder when balances are hidden. A button
 * for joining again appears only when a campaign can be joined, so the page waits for that check
 * as well as for the enrolments before it draws.
 */
import '../texts';
import { HIDDEN_AMOUNT } from '#/components/amount/HIDDEN_AMOUNT';
import { AccountPage } from '#/components/cardPage/AccountPage';
import { FactRows } from '#/components/cardPage/FactRows';
import { amountWithCurrency } from '#/components/numbers/money';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Card } from '#/designKit/card/Card';
import { Divider } from '#/designKit/divider/Divider';
import { NoItemsView } from '#/designKit/emptyState/NoItemsView';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { useHideAccountBalance } from '#/domain/accounts/data/useHideAccountBalance';
import {
  CASA_NEW_FUND_CAMPAIGN_COMPLETED_ENROLMENT_STATUSES,
  useCasaNewFundCampaignEnrolments,
} from '#/domain/deposits/newFunds/useCasaNewFundCampaignEnrolments';
import { EnrolmentFacts } from './EnrolmentFacts';
import { useHasAvailableNewFundsCampaign } from './useHasAvailableNewFundsCampaign';

export function CasaNewFundSummaryScreen({ route }: ScreenProps<'CasaNewFundSummary'>) {
  return <CasaNewFundSummaryScreenComponent id={route.params.id} />;
}

/**
 * Takes this summary's place instead of opening on top of it.
 */
const openOffer = () => NavigationService.replace(Routes.CasaNewFundDetail, {});

export function CasaNewFundSummaryScreenComponent({ id }: { id: string }) {
  const t = useTranslation();
  const offer = useHasAvailableNewFundsCampaign();
  const { hasHiddenAccountBalance: isHidden } = useHideAccountBalance();
  const { enrolments, isLoading, hasError, refetch } = useCasaNewFundCampaignEnrolments({
    statuses: CASA_NEW_FUND_CAMPAIGN_COMPLETED_ENROLMENT_STATUSES,
  });
  // Runs before the loading check, when the list may still be undefined, hence the optional
  // chaining.
  const enrolment = enrolments?.find((finished) => finished.id === id);

  if (isLoading || offer.isLoading) return <FullscreenLoadingWheel withNavbar />;
  // An id that matches no completed enrolment ends here too, just like a failed request.
  if (hasError || !enrolment) return <FullscreenError withNavbar leftButtonType="back" refetch={refetch} />;

  // Masked here, while the bonus is masked inside EnrolmentFacts, so both need the same isHidden.
  const held = isHidden ? HIDDEN_AMOUNT : amountWithCurrency(enrolment.balance, enrolment.denomination);
  return (
    <AccountPage
      title={t('accounts.newFunds.enrolment.card.title')}
      primaryBtn={
        offer.hasAvailableCampaign ? { label: t('accounts.newFunds.summary.again'), onPress: openOffer } : undefined
      }
    >
      <NoItemsView
        imageType="success"
        imageSize="MODULE"
        title={t('accounts.newFunds.summary.title')}
        description={t(`accounts.newFunds.summary.${enrolment.rewardAmount > 0 ? 'description' : 'withoutBonus'}`)}
      />
      <Card disableShadow px="M" py="XS">
        <FactRows facts={[[t('accounts.newFunds.held'), held]]} />
        <Divider />
        <EnrolmentFacts enrolment={enrolment} isHidden={isHidden} />
      </Card>
    </AccountPage>
  );
}
