import type { FeatureCardHookResult } from '#/app/dashboard/wallet/FeatureCardHookResult';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { parseLinkedAccount } from '#/domain/cards/data/parseLinkedAccount';
import { useCurrentLinkedAccount } from '#/domain/cards/data/useCurrentLinkedAccount';
import { useCreditRepaymentDetails } from '#/domain/credit/repayment/useCreditRepaymentDetails';
import { useDashboard } from '#/domain/customer/overview/useDashboard';
import { useIdleCard } from '#/screens/cards/face/idleCard';
import type { DigitalCardDetailProps } from './DigitalCardDetail';

/** The main card, and what can be spent with it. It reads the same records as the home's rows and the credit card. */
export function usePaymentCard() {
  const describeIdle = useIdleCard('Dashboard');
  const { mainCard: card, isLinkedToCredit, isLoading, hasError, refetch } = useCurrentLinkedAccount();
  const dashboard = useDashboard();
  const credit = useCreditRepaymentDetails();
  const account = isLinkedToCredit ? credit.creditAccount : dashboard.customer?.mainAccount;
  const spending = account && parseLinkedAccount(account);
  const idle = card ? describeIdle(card) : undefined;

  const detail: DigitalCardDetailProps = {
    hasError: hasError && !card,
    lockReason: idle?.reason,
    action: idle?.action,
    onRetry: refetch,
    last4: card?.last4,
    isLinkedToCredit,
    isLoading: isLoading || (isLinkedToCredit ? credit : dashboard).isLoading,
    available: spending?.availableBalance,
    spent: isLinkedToCredit && spending ? Math.abs(spending.creditSpent) : undefined,
  };
  const result: FeatureCardHookResult<DigitalCardDetailProps, DigitalCardDetailProps> = {
    show: Boolean(card) || isLoading || hasError,
    detailProps: detail,
    taglineProps: detail,
    onPress: () => NavigationService.navigateWithParams(Routes.CardHub),
  };
  return { ...result, cardType: card?.productRef };
}
