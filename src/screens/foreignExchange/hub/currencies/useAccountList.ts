import { useBonusInterestAccounts } from '#/screens/accounts/data/useBonusInterestAccounts';
import { useShowTotalAsset } from '#/screens/accounts/home/useShowTotalAsset';
import {
  CASA_NEW_FUND_CAMPAIGN_ACTIVE_ENROLMENT_STATUSES,
  useCasaNewFundCampaignEnrolments,
} from '#/screens/accounts/ramplet/useCasaNewFundCampaignEnrolments';
import { useCasaNewFundCampaign } from '#/screens/accounts/timeDeposits/products/useCasaNewFundCampaign';
import { useTimeDepositAccounts } from '#/screens/accounts/timeDeposits/useTimeDepositAccounts';
import { useDashboard } from '#/screens/dashboard/home/useDashboard';
import { useInvestmentBalances } from '#/screens/investments/account/useInvestmentBalances';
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
