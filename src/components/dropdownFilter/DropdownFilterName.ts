/**
 * Lists the filter names; each key equals its value, so the type fits both.
 */
export const DropdownFilterName = {
  Date: 'Date',
  Accounts: 'Accounts',
  Amount: 'Amount',
  Categories: 'Categories',
  Status: 'Status',
  EventType: 'EventType',
} as const;
export type DropdownFilterName = keyof typeof DropdownFilterName;
