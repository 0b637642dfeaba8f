import { prefetch } from '#/core/graphql/prefetch';
import { NoticeType } from '#/core/graphql/schema.generated';
import { useRefetchOnReturn } from '#/core/navigation/useRefetchOnReturn';
import { useLocale } from '#/core/texts/useLocale';
import { logInsuranceWarning } from '#/domain/insurance/logInsuranceWarning';
import {
  DashboardNoticesDocument,
  type DashboardNoticesQuery,
  useDashboardNoticesQuery,
} from '#/domain/notifications/notices/notices.generated';

const useVariables = (boundedContext: string) => ({
  filter: { boundedContext, type: NoticeType.ServiceNotice },
  locale: useLocale(),
});

/** For the press that opens the hub, where a notice that came after the policies would push them down. */
export function useAskForInsuranceNotices() {
  const variables = useVariables('insurance');
  return () => prefetch({ query: DashboardNoticesDocument, variables });
}

export function useServiceNotice(boundedContext: string, idPart: string) {
  const { data, loading, error, refetch } = useDashboardNoticesQuery({
    variables: useVariables(boundedContext),
    // The insurer tells nobody when its maintenance begins or ends.
    fetchPolicy: 'cache-and-network',
  });
  useRefetchOnReturn(() => refetch().catch(logInsuranceWarning));
  const noticeOf = (answer?: DashboardNoticesQuery) => answer?.dashboardNotices.find(({ id }) => id.includes(idPart));
  return {
    // A refresh that fails doesn't end the maintenance that was announced.
    data: noticeOf(data),
    loading: loading && !data,
    error,
    refetch: () => refetch().then((answer) => noticeOf(answer.data)),
  };
}

/** The insurer's maintenance notice. */
export const useServiceBannerQuery = (boundedContext: string) =>
  useServiceNotice(boundedContext, 'insurance-service-notice-ostrel-maintenance');
