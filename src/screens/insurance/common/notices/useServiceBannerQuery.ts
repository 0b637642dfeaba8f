import { NoticeType } from '#/core/graphql/schema.generated';
import { useLocale } from '#/core/texts/useLocale';
import { useDashboardNoticesQuery } from '#/domain/notifications/notices/notices.generated';

export function useServiceNotice(boundedContext: string, idPart: string) {
  const { data, loading, error, refetch } = useDashboardNoticesQuery({
    variables: { filter: { boundedContext, type: NoticeType.ServiceNotice }, locale: useLocale() },
  });
  const notice = error ? undefined : data?.dashboardNotices.find(({ id }) => id.includes(idPart));
  return { data: notice, loading, error, refetch };
}

/** The insurer's maintenance notice. */
export const useServiceBannerQuery = (boundedContext: string) =>
  useServiceNotice(boundedContext, 'insurance-service-notice-ostrel-maintenance');
