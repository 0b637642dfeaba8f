import type { Feature } from '#/core/features/feature';
import { routesOf } from '#/core/navigation/routesOf';

type PaymentFlowKind = 'PAYMENT' | 'FUTURE_PAYMENT' | 'APPROVE';

export type LimitScreenParams = {
  /** In Hong Kong dollars. */
  amountToTransfer?: number;
  paymentFlow?: PaymentFlowKind;
  /** False when the limit for payees who are not registered must allow the amount too. */
  isRegisteredPayee?: boolean;
  /** Called once, after a change or without one. It closes the screen. */
  onCancelClose?: () => void;
  /** Called after a change, once the screen has closed itself. */
  onSuccessClose?: (amount: number) => void;
};

export type LimitModalScreenName =
  | 'SetDailyTransferLimit'
  | 'SetLocalTransferLimit'
  | 'SetATMLimit'
  | 'SetMerchantPurchaseLimit'
  | 'SetOverseasATMLimit'
  | 'SetOverseasTransferLimit'
  | 'SetTransferLimits';

declare module '#/core/navigation/routes' {
  interface RouteParams {
    SettingsLimits: undefined;
    SetLocalTransferLimit: undefined;
    SetDailyTransferLimit: undefined;
    SetOverseasTransferLimit: undefined;
    SetATMLimit: undefined;
    SetOverseasATMLimit: undefined;
    SetMerchantPurchaseLimit: undefined;
    SetCNPLimit: undefined;
    SetLocalTransferLimitModal: undefined;
    SetTransactionLimitModal: { screen: LimitModalScreenName; params?: LimitScreenParams };
  }
}

const modal = { animation: 'slide_from_bottom' } as const;

export const limitsFeature: Feature = {
  name: 'limits',
  routes: routesOf(async () => (await import('./screens')).screens, {
    SettingsLimits: {},
    SetLocalTransferLimit: {},
    SetDailyTransferLimit: {},
    SetOverseasTransferLimit: {},
    SetATMLimit: {},
    SetOverseasATMLimit: {},
    SetMerchantPurchaseLimit: {},
    SetCNPLimit: {},
    SetLocalTransferLimitModal: modal,
    SetTransactionLimitModal: modal,
  }),
  errors: async () => (await import('#/domain/payments/limits/LimitErrors')).LimitErrors,
};
