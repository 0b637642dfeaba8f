/** Where a referral page was opened from. */
export const MGMEntrySource = {
  TOP_MGM_CTA: 'DashboardTopCTA',
  TOP_MGM_CTA_V2: 'DashboardTopCTAv2',
  BOTTOM_MGM_CTA: 'DashboardBottomCTA',
  DASHBOARD_DRAWER: 'DashboardDrawer',
  DISCOVER_HOME: 'DiscoverHome',
  MORE_MENU: 'MoreMenu',
  PROGRESS: 'Rewards hub - Progress',
  PUSH_NOTIFICATION: 'PushNotification',
  DEEP_LINK: 'DeepLink',
  KIV_PLUS: 'KivPlus',
  TOP_MGM_CTA_ICON: 'DashboardTopCTAIcon',
  TOP_MGM_CTA_PILL: 'DashboardTopCTAPill',
} as const;
/**
 * A union of the values, not the keys: 'DashboardTopCTA' fits, 'TOP_MGM_CTA' doesn't. Sharing the
 * object's name lets one import serve as both value and type.
 */
export type MGMEntrySource = (typeof MGMEntrySource)[keyof typeof MGMEntrySource];
