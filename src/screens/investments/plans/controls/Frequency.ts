/** How often a plan buys, as the drawer of run days knows it. */
export const Frequency = {
  DAILY: 'Daily',
  WEEKLY: 'Weekly',
  SEMIMONTHLY: 'Semimonthly',
  MONTHLY: 'Monthly',
  MONTHLY_MULTIPLE: 'Monthly_Multiple',
} as const;
export type Frequency = (typeof Frequency)[keyof typeof Frequency];
