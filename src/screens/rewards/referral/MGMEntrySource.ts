/** Where a referral page was opened from. */
export const MGMEntrySource = { DASHBOARD_DRAWER: 'DashboardDrawer' } as const;
export type MGMEntrySource = (typeof MGMEntrySource)[keyof typeof MGMEntrySource];
