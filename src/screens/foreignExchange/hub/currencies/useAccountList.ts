import { useShowTotalAsset } from '#/domain/accounts/balance/useShowTotalAsset';
import { useBonusInterestAccounts } from '#/domain/accounts/data/useBonusInterestAccounts';
import { useDashboard } from '#/domain/customer/overview/useDashboard';
import { useCasaNewFundCampaign } from '#/domain/deposits/newFunds/useCasaNewFundCampaign';
import {
  CASA_NEW_FUND_CAMPAIGN_ACTIVE_ENROLMENT_STATUSES,
  useCasaNewFundCampaignEnrolments,
} from '#/domain/deposits/newFunds/useCasaNewFundCampaignEnrolments';
import { useTimeDepositAccounts } from '#/domain/deposits/useTimeDepositAccounts';
import { useInvestmentBalances } from '#/domain/investments/useInvestmentBalances';
import { useHubBalances } from '../useHubBalances';

export function useAccountList() {
  const balances = useHubBalances();
  const timeDeposits = useTimeDepositAccounts({});
  const investments = useInvestmentBalances();
  const bonusInterest = useBonusInterestAccounts();
  const enrolments = useCasaNewFundCampaignEnrolments({ statuses: CASA_NEW_FUND_CAMPAIGN_ACTIVE_ENROLMENT_STATUSES });
  const campaigns = useCasaNewFundCampaign();
  const featureCards = useDashboard();
  const { isKivPlusTotalAssetEnabled } = useShowTotalAsset();
  const sources = [
    balances,
    timeDeposits,
    investments,
    bonusInterest,
    enrolments,
    campaigns,
    ...(isKivPlusTotalAssetEnabled ? [featureCards] : []),
  ];

  return { ...balances, refetch: () => Promise.all(sources.map(({ refetch }) => refetch())) };
}
