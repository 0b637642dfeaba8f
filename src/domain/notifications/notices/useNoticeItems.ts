import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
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
export function useNoticeItems(): { noticeItems: DashboardNoticeType[] } {
  const hasRenewal = useIsCustomerFeatureFlagEnabled('card_renewal');
  const hasReviewTray = useIsCustomerFeatureFlagEnabled('manual_review_notice_tray');
  const hasManualReview = useIsCustomerFeatureFlagEnabled('cash_loan_manual_review');
  const hasOverseas = useIsCustomerFeatureFlagEnabled('geo_notice_tray');

  return {
    noticeItems: [
      ...(hasRenewal ? [DashboardNoticeType.CARD_RENEW] : []),
      ...(hasReviewTray && hasManualReview ? [DashboardNoticeType.LOAN] : []),
      ...(hasOverseas ? [DashboardNoticeType.OVERSEA_FX] : []),
    ],
  };
}
