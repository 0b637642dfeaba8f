/** The codes of the bank's own push messages. A feature adds its codes here, and their handlers to its record. */
export const NotificationMessageCode = {
  TD_ACCOUNT_OPEN: 'TD_ACCOUNT_OPEN',
  TD_AUTO_RENEW_OPEN: 'TD_AUTO_RENEW_OPEN',
} as const;
export type NotificationMessageCode = (typeof NotificationMessageCode)[keyof typeof NotificationMessageCode];

export const isNotificationMessageCode = (code: string | undefined): code is NotificationMessageCode =>
  code !== undefined && Object.hasOwn(NotificationMessageCode, code);
