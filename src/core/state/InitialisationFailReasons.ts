/**
 * Gives four failure reasons as constants, and their values as a union type.
 */
export const InitialisationFailReasons = {
  ConnectionError: 'CONNECTION_ERROR',
  Timeout: 'TIMEOUT',
  Generic: 'GENERIC',
  Maintenance: 'MAINTENANCE',
} as const;
export type InitialisationFailReasons = (typeof InitialisationFailReasons)[keyof typeof InitialisationFailReasons];
