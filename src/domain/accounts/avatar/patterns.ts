/**
 * Lists the pattern names once, for the compiler and the running code alike: the union type is
 * derived from the list, and the converter searches it to turn loose text into a member of that
 * union.
 */
export const BACKGROUND_PATTERN_TYPES = [
  'Zephyr',
  'Borrow',
  'CardCredit',
  'CashBackBg',
  'Circle1',
  'Circle2',
  'InvestmentAccount',
  'LoanApplication',
  'KivAccount',
  'KivCredit',
  'KivCreditV2',
  'PayrollHub',
  'Promotions',
  'Reward',
  'RewardDashboard',
  'RewardHub',
  'RewardHubBanner',
  'RewardHubV2',
  'Ring1',
  'Ring2',
  'SharedAccount1',
  'SharedAccount2',
  'SharedAccount3',
  'SharedAccount4',
  'Lumen',
  'TimeDeposit1',
  'TimeDeposit2',
  'TimeDeposit3',
  'TimeDeposit4',
  'TimeDeposit5',
  'TimeDeposit6',
  'TimeDeposit7',
  'Woosh1',
  'Woosh2',
  'InsuranceHub',
  'NewFunds',
] as const;
export type BackgroundPatternType = (typeof BACKGROUND_PATTERN_TYPES)[number];

/** A pattern that this version does not know still gives the goal a face. */
export function convertStringToBackgroundPatternType(text: string | null | undefined): BackgroundPatternType {
  // The match is exact and case-sensitive: 'Ring1' comes back as it is, while 'ring1' and null
  // both give 'Circle1'.
  return BACKGROUND_PATTERN_TYPES.find((name) => name === text) ?? 'Circle1';
}
