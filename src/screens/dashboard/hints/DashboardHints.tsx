/*
 * Holds the dashboard's hints back until the tooltip is gone and the main dashboard query has
 * stopped loading, then mounts them together. They share one result of useHints through
 * HintsContext, from which a hint can read whether it may speak.
 */
import { use } from 'react';
import { useIsLoadingDashboardData } from '../home/useIsLoadingDashboardData';
import { DashboardContext } from '../notices/DashboardContext';
import { CreditBlocked } from './CreditBlocked';
import { CreditClosedTooltip } from './CreditClosedTooltip';
import { CreditInsightsBox } from './CreditInsightsBox';
import { HintsContext } from './HintsContext';
import { InsuranceInsightsBox } from './InsuranceInsightsBox';
import { MCVSameNameTransferInsightBox } from './MCVSameNameTransferInsightBox';
import { PaymentReminder } from './PaymentReminder';
import { useHints } from './useHints';
import { ZephyrInsightsBox } from './ZephyrInsightsBox';

/** Nothing while the tutorial speaks. It comes with the holdings below it, so that they need not move. */
export function DashboardHints() {
  const { showTooltip } = use(DashboardContext);
  const isDashboardLoading = useIsLoadingDashboardData();
  return showTooltip || isDashboardLoading ? null : <DashboardHintsComponent />;
}

/**
 * Kept apart from DashboardHints so that useHints and the hooks inside the hints run only after
 * the gate has opened. Hooks cannot be called conditionally, so in one component useHints would
 * run during loading too.
 */
function DashboardHintsComponent() {
  return (
    <HintsContext value={useHints()}>
      <CreditBlocked />
      <PaymentReminder />
      <InsuranceInsightsBox />
      <MCVSameNameTransferInsightBox />
      <CreditInsightsBox />
      <CreditClosedTooltip />
      <ZephyrInsightsBox />
    </HintsContext>
  );
}
