import validRange from 'semver/ranges/valid';
import type { GetMaintenanceAndAppVersionsQuery } from './appVersion.generated';

/** The entry, or nothing where it is missing or garbled: a version that is none must not lock everybody out. */
export function facadeMaintenanceAndAppVersionsResult(data: GetMaintenanceAndAppVersionsQuery | undefined) {
  const entry = data?.maintenanceAndAppVersions;
  if (!entry?.appVersionInfo || !entry.maintenance) return undefined;
  const { minimumVersion, latestVersion } = entry.appVersionInfo;
  return [minimumVersion, latestVersion].every((version) => !version || validRange(`>=${version}`)) ? entry : undefined;
}
