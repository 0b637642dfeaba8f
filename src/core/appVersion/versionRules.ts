import satisfies from 'semver/functions/satisfies';
import validRange from 'semver/ranges/valid';
import { config } from '#/core/config/config';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { IS_ANDROID } from '#/platform/device/operatingSystem';

type Bound = string | null | undefined;

/** The app versions that may show a content entry. An empty bound is no bound. */
export type VersionBounds = {
  iOsMinimumVersion?: Bound;
  androidMinimumVersion?: Bound;
  iOsMaximumVersion?: Bound;
  androidMaximumVersion?: Bound;
};

/** A slip in the content, such as "3.1.O", is no bound either: it must not lock everybody out. */
function isWithin(operator: '>=' | '<=', bound: Bound): boolean {
  if (!bound) return true;
  const range = validRange(operator + bound);
  if (range) return satisfies(config.appVersion, range);
  Logger.warn('A version bound is unreadable', { bound }, { squad: Squad.OPS_TECH, journey: Journey.APP_INIT });
  return true;
}

export const isCompatibleWithMinVersion = (min: Bound): boolean => isWithin('>=', min);

export const isCompatibleWithMaxVersion = (max: Bound): boolean => isWithin('<=', max);

export const checkEntryCompatibility = (min: Bound, max: Bound): boolean =>
  isCompatibleWithMinVersion(min) && isCompatibleWithMaxVersion(max);

/** The browser goes by the bounds of iOS. */
export const checkVersionCompatibilityByOS = (iosMin: Bound, androidMin: Bound, iosMax: Bound, androidMax: Bound) =>
  IS_ANDROID ? checkEntryCompatibility(androidMin, androidMax) : checkEntryCompatibility(iosMin, iosMax);

export const checkVersionCompatibilityWithVersionInfo = (entry: VersionBounds): boolean =>
  checkVersionCompatibilityByOS(
    entry.iOsMinimumVersion,
    entry.androidMinimumVersion,
    entry.iOsMaximumVersion,
    entry.androidMaximumVersion,
  );

/** An app behind the latest major version must be updated, also when it is above the minimum. */
export const checkAppVersionCompatible = ({ min, latest }: { min: Bound; latest?: Bound }): boolean =>
  config.skipVersionCheck || (isCompatibleWithMinVersion(min) && isCompatibleWithMinVersion(latest?.split('.')[0]));

type MaintenanceRule = {
  appVersion: string;
  showMaintenanceScreen: boolean;
  whitelistVersions: readonly string[];
  blacklistVersions: readonly string[];
};

export function showMaintenanceScreenCheck(rule: MaintenanceRule): boolean {
  if (config.skipMaintenanceCheck || !rule.showMaintenanceScreen) return false;
  if (rule.whitelistVersions.includes(rule.appVersion)) return false;
  return rule.blacklistVersions.length === 0 || rule.blacklistVersions.includes(rule.appVersion);
}
