import { contentfulGraphqlClient } from '#/core/content/contentfulGraphqlClient';
import { useLocale } from '#/core/texts/useLocale';
import { useGetMaintenanceAndAppVersionsQuery } from './appVersion.generated';
import { facadeMaintenanceAndAppVersionsResult } from './facadeMaintenanceAndAppVersionsResult';

export function useAppVersions() {
  const locale = useLocale();
  const { data } = useGetMaintenanceAndAppVersionsQuery({ client: contentfulGraphqlClient, variables: { locale } });
  return { appVersionInfo: facadeMaintenanceAndAppVersionsResult(data)?.appVersionInfo };
}
