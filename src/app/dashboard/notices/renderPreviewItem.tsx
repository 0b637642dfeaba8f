import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useIsFxHubRevampEnabled } from '#/domain/fx/exchange/flags';
import { DashboardNoticeType } from '#/domain/notifications/notices/noticeTypes';
import { NoticeCard, type NoticeOptions } from './NoticeCard';

function DashboardCardRenewalNotice(options: NoticeOptions) {
  const open = () => NavigationService.navigateWithParams(Routes.CardRenewalVerifyAddress);
  return <NoticeCard type={DashboardNoticeType.CARD_RENEW} picture="noticeCardRenewal" onPress={open} {...options} />;
}

function DashboardLoanNotice(options: NoticeOptions) {
  const open = () => NavigationService.navigateWithParams(Routes.LoanHubHome);
  return <NoticeCard type={DashboardNoticeType.LOAN} picture="noticeLoan" onPress={open} {...options} />;
}

function OverseasNotice(options: NoticeOptions) {
  const hub = useIsFxHubRevampEnabled() ? Routes.ForeignExchangeHubV2 : Routes.ForeignExchangeHub;
  const open = () => NavigationService.navigateWithParams(hub);
  return <NoticeCard type={DashboardNoticeType.OVERSEA_FX} picture="noticeOverseas" onPress={open} {...options} />;
}

const NOTICES = { CARD_RENEW: DashboardCardRenewalNotice, LOAN: DashboardLoanNotice, OVERSEA_FX: OverseasNotice };

export function renderPreviewItem({ item, ...options }: NoticeOptions & { item: DashboardNoticeType }) {
  const Shown = NOTICES[item];
  return Shown ? <Shown {...options} /> : null;
}
