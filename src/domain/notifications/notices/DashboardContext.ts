import { createContext } from 'react';
import type { Tour } from '#/components/tutorialTooltip/useTooltipV2';
import { TooltipKey } from '#/core/state/TooltipKey';
import { NoticeItemActions, type NoticeState } from './noticeTypes';

type DashboardContextValue = Omit<Tour, 'gradient'> & Partial<Pick<Tour, 'gradient'>> & NoticeState;

const doNothing = async () => {};

/** The state of the tutorial and of the notices, which the logged-in shell holds and the dashboard's widgets take part in. */
export const DashboardContext = createContext<DashboardContextValue>({
  tooltipType: TooltipKey.APP_V2_TUTORIAL,
  showTooltip: false,
  tooltipStep: 1,
  maxTooltipStep: 1,
  isTooltipCentered: false,
  isScreenLoading: false,
  toolTipRef: { current: [] },
  closeTooltip: doNothing,
  onNextTooltip: doNothing,
  setHasClosed: doNothing,
  setIsScreenLoading: doNothing,
  setIsTooltipReady: doNothing,
  setToolTipRefWithStep: doNothing,
  setTooltipWasShown: doNothing,
  noticeItems: [],
  notices: [],
  noticeItemData: null,
  noticeItemAction: NoticeItemActions.None,
  isNoticeLoading: false,
  hasNoticeError: false,
  isNoticeRecoverPopupVisible: false,
  dismissNotice: doNothing,
  recoverNotice: doNothing,
  finishNoticeAction: doNothing,
  refreshNoticeType: doNothing,
});
