import { useState } from 'react';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import {
  DashboardNoticeType,
  type Notice,
  NoticeItemActions,
  type NoticeState,
} from '#/domain/notifications/notices/noticeTypes';
import { useBankNotices } from '#/domain/notifications/notices/useBankNotices';
import { useNoticeItems } from '#/domain/notifications/notices/useNoticeItems';
import { useDismissLoanNoticeUseCase } from './loanNoticeDismissal';

const keyOf = ({ id, status }: Notice) => `${id} ${status}`;
const logFailure = (error: unknown) => Logger.error(error, {}, { squad: Squad.FEAS, journey: Journey.DASHBOARD });

/**
 * What the bank has to say, of the kinds that the customer's flags allow. It is a hook of its own because the compiler
 * keeps nothing that is made before one hook and used after it, and a new list draws the whole home screen again.
 */
function useCurrentNotices() {
  const { noticeItems: allowed } = useNoticeItems();
  const { data, loading, error, refetch } = useBankNotices();
  const current = allowed.flatMap((type) => data?.dashboardNotices.find((notice) => notice.type === type) ?? []);
  return { allowed, current, loading, hasError: Boolean(error), refetch };
}

/** A dismissed notice stays away until the next login. That of a loan is remembered once it can no longer be recovered. */
export function useDashboardNotices(): NoticeState {
  const { allowed, current, loading, hasError, refetch } = useCurrentNotices();
  const [dismissed, setDismissed] = useState<readonly string[]>([]);
  const [inHand, setInHand] = useState<{ notice: Notice; action: NoticeItemActions }>();

  const loanNotice = current.find(({ type }) => type === DashboardNoticeType.LOAN);
  const loan = useDismissLoanNoticeUseCase({
    loanNoticeStatus: loanNotice?.status,
    customerDocumentsUploadProcessId: loanNotice?.id ?? '',
  });
  const notices = current
    .filter((notice) => !dismissed.includes(keyOf(notice)))
    .filter((notice) => notice !== loanNotice || !(loan.isLoading || loan.isLoanNoticeDismissed));
  const isRecoverable = inHand?.action === NoticeItemActions.Dismiss;

  function finishNoticeAction() {
    if (isRecoverable && loanNotice && keyOf(inHand.notice) === keyOf(loanNotice))
      loan.dismissLoanNotice().catch(logFailure);
    setInHand(undefined);
  }

  return {
    notices,
    noticeItems: allowed.filter((type) => notices.some((notice) => notice.type === type)),
    noticeItemData: inHand?.notice ?? null,
    noticeItemAction: inHand?.action ?? NoticeItemActions.None,
    isNoticeLoading: loading,
    hasNoticeError: hasError,
    isNoticeRecoverPopupVisible: isRecoverable,
    finishNoticeAction,
    refreshNoticeType: () => void refetch().catch(logFailure),
    async dismissNotice(notice) {
      finishNoticeAction();
      setDismissed([...dismissed, keyOf(notice)]);
      setInHand({ notice, action: NoticeItemActions.Dismiss });
    },
    async recoverNotice() {
      if (!inHand) return;
      setDismissed(dismissed.filter((key) => key !== keyOf(inHand.notice)));
      setInHand({ ...inHand, action: NoticeItemActions.Recover });
    },
  };
}
