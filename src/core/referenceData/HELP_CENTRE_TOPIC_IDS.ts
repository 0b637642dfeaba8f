/**
 * Fixes the help centre's topic ids as a readonly list of literals.
 */
export const HELP_CENTRE_TOPIC_IDS = [
  { id: 'accountsAndDeposits' },
  { id: 'accountClosure' },
  { id: 'cards' },
  { id: 'marketing' },
  { id: 'onboarding' },
  { id: 'others' },
  { id: 'payments' },
  { id: 'reportLoss' },
] as const;
