/*
 * Shows the notices in a plain row that does not snap to pages, or nothing when there are none.
 */
import { useNoticeItems } from '#/domain/notifications/notices/useNoticeItems';
import { NoticeRow } from './NoticeRow';
import { renderPreviewItem } from './renderPreviewItem';

/** The notices without paging or sliding. */
export function DashboardNoticeListView() {
  const { noticeItems } = useNoticeItems();
  return noticeItems.length > 0 ? <NoticeRow renderItem={(item) => renderPreviewItem({ item })} /> : null;
}
