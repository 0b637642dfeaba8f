import { Tagger } from '#/core/analytics/Tagger';
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { calculatePayroll } from '#/screens/accounts/payroll/calculatePayroll';
import { dashboardTaggings } from '../../dashboardTaggings';
import type { FeatureCardHookResult } from '../../wallet/FeatureCardHookResult';
import type { PayrollFeatureCardDetailProps } from './PayrollFeatureCardDetail';

declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    payroll_dashboard_feature_card: true;
  }
}

type Payroll = { customer: { payrollSummary?: Parameters<typeof calculatePayroll>[0] } };

function openPayroll() {
  Tagger.track(dashboardTaggings.reward_card_clicked);
  NavigationService.navigateWithParams(Routes.PayrollHub);
}

export function usePayrollCard(
  data: Payroll | undefined,
): FeatureCardHookResult<PayrollFeatureCardDetailProps, Record<never, never>> {
  const isEnabled = useIsCustomerFeatureFlagEnabled('payroll_dashboard_feature_card');
  const payroll = calculatePayroll(data?.customer.payrollSummary);
  return { show: isEnabled && payroll.totalSalary > 0, detailProps: payroll, taglineProps: {}, onPress: openPayroll };
}
