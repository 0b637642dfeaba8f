/*
 * Lists the notices in full on a page of their own, with their texts uncut and no way to dismiss
 * them. Notices, loading state and error come from the shared context, and its refresh serves both
 * the return from a notice's page and the retry button.
 */
import './texts';
import { Fragment, use } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { GroundPage } from '#/components/groundPage/GroundPage';
import { useTranslation } from '#/core/texts/useTranslation';
import { NoItemsView } from '#/designKit/emptyState/NoItemsView';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { Spacings } from '#/designKit/theme/Spacings';
import { DashboardContext } from '#/domain/notifications/notices/DashboardContext';
import { NoticePlaceholder } from './NoticeCard';
import { renderPreviewItem } from './renderPreviewItem';

export function DashboardNoticeTrayScreen() {
  const t = useTranslation();
  const { noticeItems, isNoticeLoading, hasNoticeError, refreshNoticeType } = use(DashboardContext);
  const isEmpty = noticeItems.length === 0;

  // Notices already here stay visible during a reload and above an error. The placeholder needs an
  // empty list, and the message that there are none also waits until loading has ended without an
  // error.
  return (
    <GroundPage title={t('dashboard.notice.title')}>
      <ScrollView contentContainerStyle={styles.list}>
        {noticeItems.map((item) => (
          <Fragment key={item}>{renderPreviewItem({ item, onRefreshed: refreshNoticeType, isWhole: true })}</Fragment>
        ))}
        {isEmpty && isNoticeLoading && <NoticePlaceholder />}
        {hasNoticeError && !isNoticeLoading && <ErrorBlock imageSize="MODULE" onRetryPress={refreshNoticeType} />}
        {isEmpty && !isNoticeLoading && !hasNoticeError && (
          <NoItemsView imageType="noResult" title={t('dashboard.notice.none')} />
        )}
      </ScrollView>
    </GroundPage>
  );
}

const styles = StyleSheet.create({ list: { gap: Spacings.SM, padding: Spacings.M } });
