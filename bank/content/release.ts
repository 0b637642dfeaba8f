export const LANDING_THEMES = ['Trust Blue', 'White', 'Black'] as const;

/** What the bank has published about the app itself. The practice page changes it. */
export interface Release {
  minimumVersion: string;
  latestVersion: string;
  showMaintenanceScreen: boolean;
  canContinueToApp: boolean;
  whitelistVersions: string[];
  blacklistVersions: string[];
  /** Null while there is no landing before login. */
  landingTheme: (typeof LANDING_THEMES)[number] | null;
}

export const FIRST_RELEASE: Release = {
  minimumVersion: '1.0.0',
  latestVersion: '1.0.0',
  showMaintenanceScreen: false,
  canContinueToApp: false,
  whitelistVersions: [],
  blacklistVersions: [],
  landingTheme: null,
};
