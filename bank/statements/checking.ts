/** How long a customer has to object to what a statement says. */
export const DAYS_TO_OBJECT = { accounts: 90, credit: 60 } as const;

/** At the foot of a statement. */
export const askToCheck = (days: number): readonly string[] => [
  `Please check this statement, and tell us within ${days} days if anything is wrong.`,
  `請核對此月結單。如有錯漏，請於 ${days} 日內通知我們。`,
];
