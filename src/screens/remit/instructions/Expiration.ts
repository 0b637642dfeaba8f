/**
 * Names the ways a schedule can end, each value equal to its key because the type below reads the
 * keys.
 */
export const Expiration = {
  NEVER_EXPIRES: 'NEVER_EXPIRES',
  EXPIRE_ON_DATE: 'EXPIRE_ON_DATE',
  EXPIRE_ON_EXECUTIONS: 'EXPIRE_ON_EXECUTIONS',
} as const;
export type Expiration = keyof typeof Expiration;
