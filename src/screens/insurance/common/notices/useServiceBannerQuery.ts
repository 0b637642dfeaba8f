import { apolloClient } from '#/core/graphql/apolloClient';
import { NoticeType } from '#/core/graphql/schema.generated';
import { useLocale } from '#/core/texts/useLocale';
import { DashboardNoticesDocument, useDashboardNoticesQuery } from '#/domain/notifications/notices/notices.generated';

const useVariables = (boundedContext: string) => ({
  filter: { boundedContext, type: NoticeType.ServiceNotice },
  locale: useLocale(),
});

/** For the press that opens the hub, where a notice that came after the policies would push them down. */
export function useAskForInsuranceNotices() {
  const variables = useVariables('insurance');
  return () => void apolloClient.query({ query: DashboardNoticesDocument, variables }).catch(() => undefined);
}

export function useServiceNotice(boundedContext: string, idPart: string) {
  const { data, loading, error, refetch } = useDashboardNoticesQuery({ variables: useVariables(boundedContext) });
  const notice = error ? undefined : data?.dashboardNotices.find(({ id }) => id.includes(idPart));
  return { data: notice, loading, error, refetch };
}

/** The insurer's maintenance notice. */
export const useServiceBannerQuery = (boundedContext: string) =>
  useServiceNotice(boundedContext, 'insurance-service-notice-ostrel-maintenance');
