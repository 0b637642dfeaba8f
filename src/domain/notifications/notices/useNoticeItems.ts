import { type CustomerFlagTest, isCustomerFeatureFlagEnabled } from '#/core/flags/isCustomerFeatureFlagEnabled';
import { useTypedSelector } from '#/core/state/hooks';
import { DashboardNoticeType } from './noticeTypes';

declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    card_renewal: true;
    cash_loan_manual_review: true;
    geo_notice_tray: true;
    manual_review_notice_tray: true;
  }
}

/** The kinds of notice that the customer's flags allow. */
export const listNoticeItems = (isEnabled: CustomerFlagTest): DashboardNoticeType[] => [
  ...(isEnabled('card_renewal') ? [DashboardNoticeType.CARD_RENEW] : []),
  ...(isEnabled('manual_review_notice_tray') && isEnabled('cash_loan_manual_review') ? [DashboardNoticeType.LOAN] : []),
  ...(isEnabled('geo_notice_tray') ? [DashboardNoticeType.OVERSEA_FX] : []),
];

export function useNoticeItems(): { noticeItems: DashboardNoticeType[] } {
  const flags = useTypedSelector((state) => state.app.customerFeatureFlags);
  return { noticeItems: listNoticeItems(isCustomerFeatureFlagEnabled(flags)) };
}
