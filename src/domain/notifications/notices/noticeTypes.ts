import type { DashboardNoticesQuery } from './notices.generated';

export const DashboardNoticeType = { CARD_RENEW: 'CARD_RENEW', LOAN: 'LOAN', OVERSEA_FX: 'OVERSEA_FX' } as const;
export type DashboardNoticeType = (typeof DashboardNoticeType)[keyof typeof DashboardNoticeType];

export const NoticeItemActions = { None: 'None', Dismiss: 'Dismiss', Recover: 'Recover' } as const;
export type NoticeItemActions = (typeof NoticeItemActions)[keyof typeof NoticeItemActions];

export type Notice = DashboardNoticesQuery['dashboardNotices'][number];

export type NoticeState = {
  /** The kinds that have something to show, in order. */
  noticeItems: readonly DashboardNoticeType[];
  notices: readonly Notice[];
  /** The notice in hand: just dismissed, or on its way back. */
  noticeItemData: Notice | null;
  noticeItemAction: NoticeItemActions;
  isNoticeLoading: boolean;
  /** The last reading failed, so that there may be more than is shown. */
  hasNoticeError: boolean;
  isNoticeRecoverPopupVisible: boolean;
  dismissNotice: (notice: Notice) => Promise<void>;
  recoverNotice: () => Promise<void>;
  finishNoticeAction: () => void;
  refreshNoticeType: () => void;
};
