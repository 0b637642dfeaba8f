/** Which reminder a customer with an overdue repayment gets at login. */
export const DPD_DUE_DAYS = { NO_LOGIN_REMINDER: 0, FIRST_LOGIN_REMINDER: 1, SECOND_LOGIN_REMINDER: 2 } as const;
export type DPD_DUE_DAYS = (typeof DPD_DUE_DAYS)[keyof typeof DPD_DUE_DAYS];
