export const WalletStatus = {
  Loading: 'LOADING',
  /** The card can be added. */
  Idle: 'IDLE',
  Added: 'ADDED',
  /** This phone has no such wallet, or its check failed. */
  NotSupported: 'NOT_SUPPORTED',
} as const;
export type WalletStatus = (typeof WalletStatus)[keyof typeof WalletStatus];

export const ApplePayStatus = WalletStatus;
export type ApplePayStatus = WalletStatus;

export const GooglePaySupportStatus = WalletStatus;
export type GooglePaySupportStatus = WalletStatus;
