import type { GetMaintenanceAndAppVersionsQuery } from './appVersion.generated';

/** The entry, or nothing where a part of it is missing. */
export function facadeMaintenanceAndAppVersionsResult(data: GetMaintenanceAndAppVersionsQuery | undefined) {
  const entry = data?.maintenanceAndAppVersions;
  return entry?.appVersionInfo && entry.maintenance ? entry : undefined;
}
