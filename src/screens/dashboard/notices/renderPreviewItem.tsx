/*
 * Maps each notice type to a component that fixes its picture and the screen it opens. The tray
 * calls renderPreviewItem, which picks the component and passes the dismiss callback through it to
 * the card.
 */
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useIsFxHubRevampEnabled } from '#/screens/foreignExchange/exchange/flags';
import { type NoticeCallbacks, NoticeCard } from './NoticeCard';
import { DashboardNoticeType } from './noticeTypes';

function DashboardCardRenewalNotice(callbacks: NoticeCallbacks) {
  const open = () => NavigationService.navigateWithParams(Routes.CardRenewalVerifyAddress);
  return <NoticeCard type={DashboardNoticeType.CARD_RENEW} picture="noticeCardRenewal" onPress={open} {...callbacks} />;
}

function DashboardLoanNotice(callbacks: NoticeCallbacks) {
  const open = () => NavigationService.navigateWithParams(Routes.LoanHubHome);
  return <NoticeCard type={DashboardNoticeType.LOAN} picture="noticeLoan" onPress={open} {...callbacks} />;
}

/**
 * The flag is read by a hook during render, so the destination is settled before the press.
 */
function OverseasNotice(callbacks: NoticeCallbacks) {
  const hub = useIsFxHubRevampEnabled() ? Routes.ForeignExchangeHubV2 : Routes.ForeignExchangeHub;
  const open = () => NavigationService.navigateWithParams(hub);
  return <NoticeCard type={DashboardNoticeType.OVERSEA_FX} picture="noticeOverseas" onPress={open} {...callbacks} />;
}

/**
 * A new notice type needs an entry here, or nothing is drawn for it.
 */
const NOTICES = { CARD_RENEW: DashboardCardRenewalNotice, LOAN: DashboardLoanNotice, OVERSEA_FX: OverseasNotice };

export function renderPreviewItem({ item, ...callbacks }: NoticeCallbacks & { item: DashboardNoticeType }) {
  // Rendered as an element, not called as a function, so that the hook in OverseasNotice belongs
  // to a component of its own.
  const Shown = NOTICES[item];
  return Shown ? <Shown {...callbacks} /> : null;
}
